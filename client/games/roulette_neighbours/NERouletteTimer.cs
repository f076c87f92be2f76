using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Engine;

namespace Salon.Client.RouletteNeighbours;

// The neighbour roulette with a round of 59 seconds. Its logic is in a file of its own.

public abstract class NERGameManagerTimer : TimedRoulette;

/// Places a chip when the button is pressed, and another every half second while it is held.
public sealed class NERAllBetsTimer : NeighbourSpot, IPointerDown
{
    const double waitingTime = 0.5;

    public override void OnClick() => Selection.Current = null;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button != MouseButton.Left)
            return;
        StopRoutine(nameof(PlaceTheBetContinously));
        StartRoutine(PlaceTheBetContinously());
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        base.OnPointerExit(pointer);
        StopRoutine(nameof(PlaceTheBetContinously));
    }

    IEnumerator<Wait> PlaceTheBetContinously()
    {
        while (!gameLogic.WasRefused(PlaceBet))
        {
            yield return Wait.Seconds(waitingTime);
            if (!Input.Held(MouseButton.Left))
                break;
        }
        yield return Wait.Until(() => m_bRemoveBet || Input.Touches.Count == 0);
        if (m_bRemoveBet && gameLogic.TakesBets)
            PlaceBet();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (Input.WentUp(MouseButton.Left))
            StopRoutine(nameof(PlaceTheBetContinously));
    }
}

public sealed class NERBallSpeedManagerTimer : RouletteBall
{
    public RotateCoroutine newBallManager = null!;

    public override void SetPosition(int _numberToStop)
    {
        base.SetPosition(_numberToStop);
        newBallManager.numberToStop = _numberToStop;
    }
}

public sealed class NERBallCollisionForceTimer : RoulettePocket;

/// Turns hidden below the flat wheel, which makes the sounds and shows the result.
public sealed class NERBaseRotationTimer : WheelTurner<NERBaseRotationTimer>
{
    protected override void OnStop()
    {
    }
}

public sealed class NERCloseCamTimer : RouletteCamera;

public sealed class NERShowResultsTimer : RouletteResults;

public sealed class NERTimerAndroid : LinkTooltip;
