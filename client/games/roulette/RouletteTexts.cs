namespace Salon.Client.Roulette;

/// The texts that differ between the roulettes, some by a single letter.
public sealed record RouletteTexts
{
    public static readonly RouletteTexts OnDemand = new();

    public static readonly RouletteTexts Timed = new()
    {
        SomeBetsAtMaximum = "Some Bets Will Reach MaxBet Limit, While Doing Double",
    };

    public string RebetWord { get; init; } = "Replay";

    /// The limit is appended.
    public string StraightMaximum { get; init; } = "Straight play should be less than ";

    public string SomeBetsAtMaximum { get; init; } = "SomeBets Will Reach MaxBet Limit, While Doing Double";

    /// Refuses a chip while Rebet is offered. If null, the old bets make way for the chip.
    public string? ChipBeforeRebet { get; init; }

    public string RemovalBeforeRebet { get; init; } = "Please Click on Replay button";

    public string RebetPrompt { get; init; } = "Please click on Replay button";

    /// Shown if the balance no longer covers the old bets. If null, they are removed without a message.
    public string? CannotReplay { get; init; } = "Insufficient Balance to Replay";
}
