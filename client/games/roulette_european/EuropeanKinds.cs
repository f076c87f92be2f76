/*
 * Holds the settings of the three European tables, each derived from the one before. Static fields
 * are initialised from top to bottom, so this order must stay: a kind moved above its source would
 * copy from null.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Rules;

namespace Salon.Client.RouletteEuropean;

public static class EuropeanKinds
{
    public static readonly RouletteKind OnDemand = new(
        RouletteCloth.European, WheelPlan.European, new ClothPlan("KIVO 36"), new SpinTuning(2, SpeedAfterStop: 25), ResultsInStrip: 15)
    {
        DoubleKeepsBeckoning = true,
    };

    public static readonly RouletteKind Timed = OnDemand with
    {
        Spin = new SpinTuning(1.5f, SpeedAfterStop: 20),
        ChosenChipScale = 1.32f,
        PlacedChipScale = 1.5f,
        SoundsRestakes = true,
        DoubleKeepsBeckoning = false,
        ChipRefusals = AlertKind.Refusal,
        NeedsLinkToLeave = true,
    };

    /// <summary>
    /// Keeps the spin of 1.5 and the chip scales from Timed.
    /// </summary>
    public static readonly RouletteKind MiniTimer = Timed with { Prompts = AlertKind.Refusal, NeedsLinkToLeave = false };
}
