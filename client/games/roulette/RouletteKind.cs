using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// What distinguishes one roulette from another, apart from how its rounds start.
public sealed record RouletteKind(RouletteCloth Cloth, WheelPlan Wheel, ClothPlan Print, SpinTuning Spin, int ResultsInStrip)
{
    /// If true, a result joins the strip only when the player moves on to the next round.
    public bool StripWaits { get; init; }

    public float ChosenChipScale { get; init; } = 1.3f;

    /// The size of the chips on the cloth.
    public float PlacedChipScale { get; init; } = 1;

    /// If true, a spot shows a single chip with its total instead of a stack.
    public bool ShowsTotals { get; init; }

    /// If a double exceeds both limits, it is refused because of the spot's limit, not the number's.
    public bool ChecksSpotsFirst { get; init; }

    /// Seconds before AnimateChipClear clears the cloth.
    public double SweepDelay { get; init; }

    /// Whether repeating and doubling the bets sounds like placing a chip.
    public bool SoundsRestakes { get; init; }

    /// If true, Double goes on attracting the player after it has been pressed.
    public bool DoubleKeepsBeckoning { get; init; }

    /// The kind of alert that tells the player why a chip was refused.
    public AlertKind ChipRefusals { get; init; } = AlertKind.Notice;

    /// The same for Rebet and the windows, and for the invitation to bet.
    public AlertKind Prompts { get; init; } = AlertKind.Notice;

    /// Whether nothing on the table can be clicked while a window is open.
    public bool WindowsBarClicks { get; init; }

    /// If false, Leave is disabled while no bets are taken.
    public bool MayLeaveAnyTime { get; init; }

    /// If true, the player of a timed table can't leave while the connection is lost.
    public bool NeedsLinkToLeave { get; init; }
}
