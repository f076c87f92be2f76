/*
 * Holds the settings and texts that the special tables hand to the shared roulette code. American
 * stands alone, while Timed is copied from Twelve and TakeWin from Timed, so a change to Twelve
 * also reaches the other two wherever they don't set the value themselves. Static fields are
 * initialised from top to bottom, so each kind must stay below the one it copies.
 */
using Salon.Client.Roulette;
using Salon.Rules.RouletteSpecial;

namespace Salon.Client.RouletteSpecial;

public static class SpecialKinds
{
    public static readonly RouletteKind American = new(
        SpecialRules.American, DoubleZeroCloth.Wheel, new DoubleZeroCloth("AMERICAN", "WHEEL", 950),
        new SpinTuning(1, SpeedAfterStop: 25), ResultsInStrip: 15);

    public static readonly RouletteKind Twelve = new(
        SpecialRules.Twelve, TwelveCloth.Wheel, new TwelveCloth(),
        new SpinTuning(4, SpeedAfterStop: 30)
        {
            BallScale = 18,
            TorqueFactor = 1.2f,
            FirstReleaseDelay = 3,
            ReleaseDistance = 0.3f,
            OrbitShare = 0.5f,
            LastTurnSeconds = 5,
            LastTurnEasing = 0.6f,
            MiddleDegreesASecond = 40,
        },
        ResultsInStrip: 6)
    {
        StripWaits = true,
        PlacedChipScale = 1.5f,
        ShowsTotals = true,
        ChecksSpotsFirst = true,
        SweepDelay = 0.1,
        WindowsBarClicks = true,
    };

    /// <summary>
    /// Keeps Twelve's chip scale of 1.5, its totals, its waiting strip and its check of the spots.
    /// Spin is built anew instead of copied, so Twelve's release delay of 3 and release distance of
    /// 0.3 don't carry over.
    /// </summary>
    public static readonly RouletteKind Timed = Twelve with
    {
        Cloth = SpecialRules.TimedAmerican,
        Wheel = DoubleZeroCloth.Wheel,
        Print = new DoubleZeroCloth("SPECIAL", "KIVO 36", 912),
        Spin = new SpinTuning(4, SpeedAfterStop: 20) { BallScale = 16, TorqueFactor = 2, OrbitShare = 0.5f, LastTurnEasing = 1.2f },
        ResultsInStrip = 5,
        SweepDelay = 0,
        SoundsRestakes = true,
        WindowsBarClicks = false,
        MayLeaveAnyTime = true,
    };

    /// <summary>
    /// Here the spin is copied, so the ball scale of 16 and the torque factor of 2 remain and only
    /// MiddleRests changes. The strip of 5 results and the sweep delay of 0 also come from Timed.
    /// </summary>
    public static readonly RouletteKind TakeWin = Timed with
    {
        Print = new DoubleZeroCloth("QEL", "ROULETTE", 924),
        Spin = Timed.Spin with { MiddleRests = false },
        SoundsRestakes = false,
        MayLeaveAnyTime = false,
    };

    /// The texts of all tables that show a single chip on each spot.
    public static readonly RouletteTexts Texts = RouletteTexts.Timed with
    {
        RebetWord = "Rebet",
        StraightMaximum = "Max straight bet is ",
        ChipBeforeRebet = "Please Click on Rebet button",
        RemovalBeforeRebet = "Please Click on Rebet button",
        RebetPrompt = "Please click on Rebet button",
        CannotReplay = null,
    };
}
