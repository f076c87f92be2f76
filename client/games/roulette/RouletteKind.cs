using Salon.Client.Art;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// What tells one roulette from another, apart from the way in which its rounds come about.
public sealed record RouletteKind(RouletteCloth Cloth, WheelPlan Wheel, ClothPlan Print, SpinTuning Spin, int ResultsInStrip)
{
    /// A result joins the strip only when the player turns to the next round.
    public bool StripWaits { get; init; }

    /// One chip tells what lies on a spot, in place of a stack.
    public bool ShowsTotals { get; init; }

    /// A double that passes two limits is refused for that of the spot, not for that of the number.
    public bool ChecksSpotsFirst { get; init; }
}
