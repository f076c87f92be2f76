using Salon.Engine;

namespace Salon.Platform.Graphics;

/// Brings textures to the card, a few milliseconds' worth a frame. Those that aren't painted yet are painted by workers
/// meanwhile, all at once.
sealed class TextureUploads
{
    static readonly TimeSpan most = TimeSpan.FromMilliseconds(5);

    readonly TimeProvider clock = TimeProvider.System;
    long began;
    bool patient;

    /// patient: whatever is asked for comes at once.
    public void Begin(bool patient)
    {
        GpuTexture.FreeUnused();
        began = clock.GetTimestamp();
        this.patient = patient;
    }

    /// Whether more may be made in this frame.
    public bool HasTime => patient || clock.GetElapsedTime(began) < most;

    /// False where it must wait for a later frame.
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

    public static uint IdOf(Texture texture)
    {
        if (texture.OnGpu is not GpuTexture ready)
            texture.OnGpu = ready = new(texture);
        return ready.Id;
    }
}
