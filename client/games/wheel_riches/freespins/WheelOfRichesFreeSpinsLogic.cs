/*
 * Links the table, the button and the free-spin wheel. ActivateFreeSpins stores the count and
 * makes the offer, Spin accepts one press and starts the wheel, and the wheel calls back for its
 * sound and, once it has shown the result, for the report to the table.
 */
using Salon.Engine;

namespace Salon.Client.WheelRiches;

/// The panel with the free-spin wheel and its button.
public sealed class WheelOfRichesFreeSpinsLogic : Component
{
    public WheelOfRichesFreeSpins freeSpins = null!;
    public Node btnFreeSpin = null!;
    public WheelOfRichesLogic gameLogic = null!;
    public AudioSource audioSrc = null!;

    /// Whether the button can start the wheel.
    public bool activeFreeSpins
    {
        get;
        private set => btnFreeSpin.Active = field = value;
    }

    public void ActivateFreeSpins(bool enabled, int spinsCount)
    {
        freeSpins.SpinsCount = spinsCount;
        activeFreeSpins = enabled;
        // Rewinds for a new offer alone, so switching the offer off leaves the wheel where it
        // stopped.
        if (enabled)
            freeSpins.Rewind();
    }

    public void Spin()
    {
        if (!activeFreeSpins)
            return;
        activeFreeSpins = false;
        freeSpins.StartRotating();
    }

    public void PlaySound()
    {
        audioSrc.Loop = true;
        if (!audioSrc.IsPlaying)
            audioSrc.Play();
    }

    public void StopSound() => audioSrc.Stop();

    public void CheckIfFreeSpinWheelHasStop() => gameLogic.OnFreeSpinsStop(freeSpins.SpinsCount);
}
