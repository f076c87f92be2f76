/*
 * Holds the settings of the three neighbour tables, which share one printed cloth. Static fields
 * are initialised from top to bottom, so Print must stay first and Timer must stay between its
 * source and MiniTimer.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Rules.RouletteNeighbours;

namespace Salon.Client.RouletteNeighbours;

public static class NeighbourKinds
{
    internal static readonly NeighboursCloth Print = new();

    public static readonly RouletteKind OnDemand =
        new(NeighbourRules.Cloth, WheelPlan.European, Print, new SpinTuning(2, SpeedAfterStop: 25), ResultsInStrip: 15)
        {
            ChosenChipScale = 1.32f,
            PlacedChipScale = 1.5f,
            SoundsRestakes = true,
            ChipRefusals = AlertKind.Refusal,
        };

    public static readonly RouletteKind Timer = OnDemand with
    {
        Spin = new SpinTuning(2, SpeedAfterStop: 20),
        ResultsInStrip = 10,
        ChosenChipScale = 1.3f,
        NeedsLinkToLeave = true,
    };

    /// <summary>
    /// Built anew and not with "with": it takes only the spin from Timer, so Timer's chip scales
    /// and refusal setting do not carry over.
    /// </summary>
    public static readonly RouletteKind MiniTimer =
        new(NeighbourRules.Cloth, WheelPlan.European, Print, Timer.Spin, ResultsInStrip: 15) { MayLeaveAnyTime = true };
}
