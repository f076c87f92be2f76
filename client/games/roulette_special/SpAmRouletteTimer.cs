/*
 * Runs the timed American table and keeps its close camera in step with the wheel. The camera is
 * off at the start, when bets are sent and when the final number is set, which is also when it
 * learns where to stop. The turner's OnStop calls CheckIfWheelHasStop, which switches the camera
 * on, and shows the number a moment later. Showing a number also announces its colour to the
 * listeners of resultTextColor.
 */
using Salon.Client.Art;
using Salon.Client.Roulette;
using Salon.Engine;

namespace Salon.Client.RouletteSpecial;

// The American roulette with a round of 59 seconds.

public abstract class SpAmGameManagerTimer : TimedAmericanRoulette;

public sealed class SpAmGameLogicTimer : SpAmGameManagerTimer
{
    public CloseCamera closeCamManager = null!;

    public override string loadLevelLabel => "SpecialAmRouletteTimer";

    public override RouletteKind Kind => SpecialKinds.Timed;

    public override RouletteTexts Texts => SpecialKinds.Texts;

    protected override void OnStart()
    {
        base.OnStart();
        closeCamManager.EnableDisable(false);
    }

    public override void SendBetDetails()
    {
        base.SendBetDetails();
        closeCamManager.EnableDisable(false);
    }

    public override void DestFinalWheelPosition(int number)
    {
        base.DestFinalWheelPosition(number);
        closeCamManager.EnableDisable(false);
        closeCamManager.SetNumberToStop(number);
    }

    public override void CheckIfWheelHasStop()
    {
        // The camera is switched on before the base reacts to the stopped wheel.
        closeCamManager.EnableDisable(true);
        base.CheckIfWheelHasStop();
    }
}

public sealed class SpAmAllBetsTimer : RouletteSpot;

public sealed class SpAmBallSpeedManagerTimer : RouletteBall;

public sealed class SpAmBallCollisionForceTimer : RoulettePocket;

public sealed class SpAmBaseRotationTimer : WheelTurner<SpAmBaseRotationTimer>
{
    protected override void OnStop()
    {
        gameLogic.CheckIfWheelHasStop();
        // The short delay lets CheckIfWheelHasStop finish first. wheelResult1 is read when the
        // delayed call runs, not when it is scheduled.
        After(0.01, ShowNumberInHistory);
    }

    void ShowNumberInHistory() => results.ShowNumber(wheelResult1);
}

public sealed class SpAmCloseCamTimer : RouletteCamera;

public sealed class SpAmShowResultsTimer : SpecialResults
{
    /// <summary>
    /// A static event keeps its listeners beyond the life of a scene, so they are dropped on each
    /// reset of the statics.
    /// </summary>
    static SpAmShowResultsTimer() => Statics.OnReset(() => resultTextColor = null);

    /// Raised with the colour of each number that is shown.
    public static event Action<Color>? resultTextColor;

    public override void ShowNumber(int num)
    {
        base.ShowNumber(num);
        var color = Wheel.ColorOf(num);
        // Black is announced as white. Whatever is neither red nor black, such as a zero, is
        // announced as green.
        resultTextColor?.Invoke(color switch { PocketColor.Red => new(1, 0, 0), PocketColor.Black => Color.White, _ => new(0, 1, 0) });
    }
}
