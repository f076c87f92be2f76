/*
 * Places chips on a spot for as long as it is pressed. A press starts a routine that bets at once
 * and then every half second until a bet is refused. Leaving the spot, releasing the button or a
 * table that takes no bets stops the routine.
 */
using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Client.WheelSingle;

/// Takes a chip when it is pressed, and another every half second while it is held.
public sealed class SingleChanceBetRegion : WheelSpot, IPointerDown
{
    public enum BetType { NONE, STRAIGHT, OTHER }

    const double watingTime = 0.5;

    public BetType betType => (BetType)BetTypeNumber;

    bool mouseButtonheld => (Input.Held(MouseButton.Left) || Input.Touches.Count > 0) && ((SingleChanceGameManager)gameLogic).isAbleToBet;

    /// <summary>
    /// Left empty because the press has already placed the chip, and the click that follows must
    /// not add another.
    /// </summary>
    public override void OnClick()
    {
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button != MouseButton.Left)
            return;
        // Ends a routine that is still running, so that two of them never bet side by side.
        StopRoutines();
        StartRoutine(PlaceTheBetContinously());
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        base.OnPointerExit(pointer);
        StopRoutines();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!mouseButtonheld)
            StopRoutines();
    }

    IEnumerator<Wait> PlaceTheBetContinously()
    {
        while (!gameLogic.WasRefused(PlaceBet))
            yield return Wait.Seconds(watingTime);
        // After a refusal the routine waits for a long touch, and then tries one more chip if the
        // table still takes any.
        yield return Wait.Until(() => IsLongTouch);
        if (gameLogic.TakesChips)
            PlaceBet();
    }
}
