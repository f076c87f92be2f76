using Salon.Client.Art;
using Salon.Client.Roulette;
using Salon.Rules.RouletteNeighbours;

namespace Salon.Client.RouletteNeighbours;

public static class NeighbourKinds
{
    internal static readonly NeighboursCloth Print = new();

    public static readonly RouletteKind OnDemand =
        new(NeighbourRules.Cloth, WheelPlan.European, Print, new SpinTuning(2, SpeedAfterStop: 25), ResultsInStrip: 15);

    public static readonly RouletteKind MiniTimer = OnDemand with { Spin = new SpinTuning(2, SpeedAfterStop: 20) };

    public static readonly RouletteKind Timer = MiniTimer with { ResultsInStrip = 10 };
}
