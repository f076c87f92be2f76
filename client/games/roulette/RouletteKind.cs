using Salon.Client.Art;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// What distinguishes one roulette from another, apart from how its rounds start.
public sealed record RouletteKind(RouletteCloth Cloth, WheelPlan Wheel, ClothPlan Print, SpinTuning Spin, int ResultsInStrip)
{
    /// If true, a result joins the strip only when the player moves on to the next round.
    public bool StripWaits { get; init; }

    /// If true, a spot shows a single chip with its total instead of a stack.
    public bool ShowsTotals { get; init; }

    /// If a double exceeds both limits, it is refused because of the spot's limit, not the number's.
    public bool ChecksSpotsFirst { get; init; }
}
