using Salon.Engine;

namespace Salon.Platform.Graphics;

/// Uploads textures to the graphics card, for a few milliseconds per frame. Unpainted textures are painted by workers in
/// the meantime, in parallel.
sealed class TextureUploads
{
    static readonly TimeSpan most = TimeSpan.FromMilliseconds(5);

    readonly TimeProvider clock = TimeProvider.System;
    long began;
    bool patient;

    /// patient: uploads everything immediately, however long it takes.
    public void Begin(bool patient)
    {
        GpuTexture.FreeUnused();
        began = clock.GetTimestamp();
        this.patient = patient;
    }

    /// Whether there is time for more in this frame.
    public bool HasTime => patient || clock.GetElapsedTime(began) < most;

    /// Returns false if the texture has to wait for a later frame.
    public bool Bring(Texture texture)
    {
        if (texture.OnGpu is GpuTexture ready)
        {
            ready.Update(texture);
            return true;
        }
        if (!patient && !texture.IsPainted)
            texture.PaintLater();
        else if (HasTime)
            texture.OnGpu = new GpuTexture(texture);
        return texture.OnGpu is not null;
    }

    public static int IdOf(Texture texture)
    {
        if (texture.OnGpu is not GpuTexture ready)
            texture.OnGpu = ready = new(texture);
        return ready.Id;
    }
}
