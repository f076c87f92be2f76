/*
 * When the pointer meets a segment, Meet checks that the wheel may stop and that the segment's
 * name is the drawn count. It then sets ShowResult on the wheel and lets a routine toggle the
 * segment's picture until a timer, or the disabling of this component, ends it.
 */
using Salon.Engine;

namespace Salon.Client.WheelRiches;

/// The pointer of the free-spin wheel. It makes the segment blink on which the wheel stops.
public sealed class WheelofRichesFSCursorDetection : Component
{
    const double BlinkSeconds = 0.3, ShowSeconds = 2;

    public WheelOfRichesFreeSpins freeSpins = null!;

    public Picture? blinksprite { get; private set; }

    public void Meet(Node segment)
    {
        if (!freeSpins.StopRotation || segment.Name != $"{freeSpins.SpinsCount}")
            return;
        freeSpins.ShowResult = true;
        blinksprite = segment.Get<Picture>();
        StartBlinking();
    }

    protected override void OnDisable() => StopBlinking();

    void StartBlinking()
    {
        StartRoutine(BlinkSprite());
        After(ShowSeconds, StopBlinking);
    }

    IEnumerator<Wait> BlinkSprite()
    {
        while (blinksprite is not null)
        {
            blinksprite.Enabled = !blinksprite.Enabled;
            yield return Wait.Seconds(BlinkSeconds);
        }
    }

    void StopBlinking()
    {
        StopRoutine(nameof(BlinkSprite));
        // The blinking may end in either phase, so the picture is switched off explicitly.
        blinksprite?.Enabled = false;
    }
}
