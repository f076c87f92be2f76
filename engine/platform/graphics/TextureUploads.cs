using Salon.Engine;

namespace Salon.Platform.Graphics;

/// Brings textures to the card, a few milliseconds' worth a frame.
sealed class TextureUploads
{
    static readonly TimeSpan most = TimeSpan.FromMilliseconds(5);

    readonly TimeProvider clock = TimeProvider.System;
    long began;
    bool patient;

    /// patient: whatever is asked for comes at once.
    public void Begin(bool patient)
    {
        CardTexture.FreeUnused();
        began = clock.GetTimestamp();
        this.patient = patient;
    }

    /// False where it must wait for a later frame.
    public bool Bring(Texture texture)
    {
        if (texture.OnCard is CardTexture ready)
            ready.Update(texture);
        else if (patient || clock.GetElapsedTime(began) < most)
            texture.OnCard = new CardTexture(texture);
        else
            return false;
        return true;
    }

    public static uint IdOf(Texture texture)
    {
        if (texture.OnCard is not CardTexture ready)
            texture.OnCard = ready = new(texture);
        return ready.Id;
    }
}
