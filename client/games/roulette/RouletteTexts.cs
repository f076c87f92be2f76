namespace Salon.Client.Roulette;

/// What the roulettes say differently, some by one letter only.
public sealed record RouletteTexts
{
    public static readonly RouletteTexts OnDemand = new();

    public static readonly RouletteTexts Timed = new()
    {
        SomeBetsAtMaximum = "Some Bets Will Reach MaxBet Limit, While Doing Double",
    };

    public string RebetWord { get; init; } = "Replay";

    /// The limit follows.
    public string StraightMaximum { get; init; } = "Straight play should be less than ";

    public string SomeBetsAtMaximum { get; init; } = "SomeBets Will Reach MaxBet Limit, While Doing Double";

    /// Refuses a chip while the bets of the round before are on offer. None: they make way for it.
    public string? ChipBeforeRebet { get; init; }

    public string RemovalBeforeRebet { get; init; } = "Please Click on Replay button";

    public string RebetPrompt { get; init; } = "Please click on Replay button";

    /// The sign says "You won" whatever a hand has brought, be it nothing.
    public bool AlwaysSaysWon { get; init; } = true;

    /// The balance no longer covers the bets of the round before. None: they go without a word, and their result stays.
    public string? CannotReplay { get; init; } = "Insufficient Balance to Replay";
}
