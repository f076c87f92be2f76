namespace Salon.Tests;

/// What the restless player, the pictures and the bench must know of a table.
/// PlayOneRound: at a table at rest, at any second of its round, lays a small stake by clicks and plays it. A timed table
/// waits until it takes bets; a hand of several moves is played to its last move. The caller waits for the result.
public sealed record Habits(string Room, Action<Evening> PlayOneRound)
{
    /// Seconds from any moment until the table can be at rest again.
    public double LongestRound { get; init; } = 80;

    /// What the house may delay, repeat and drop.
    public string[] Answers { get; init; } = ["MR"];

    /// A result without a hand may be like any other, so a player whose bets were refused must be told.
    public bool SettlesWithoutHand { get; init; }

    /// Buttons that bring the table to rest, by the names of their nodes; also Take, Stand, Fold.
    public string[] Tidies { get; init; } = ["Refresh", "Close", "Rebet", "Clear"];

    /// Whether a chip would be taken now, at a timed table.
    public Func<bool>? TakesBets { get; init; }

    /// What the transcript of the line tells: rounds with results that are arranged, until the last is settled. The player has
    /// just sat down, at a timed table in the third second, and is led out afterwards if he hasn't left.
    public Action<Evening>? PlayForTranscript { get; init; }

    /// How the table shows results. The first one wins on the bets of the moment "betting", the others lose in PlayOneRound.
    public Outcome[] Outcomes { get; init; } = [];

    /// What the rules' list promises, line by line, as far as it tells amounts.
    public Promise[] Promises { get; init; } = [];

    /// Makes this the next result.
    public Action<Evening, string> Arrange { get; init; } = (evening, result) => evening.House.NextResult(result);

    /// The cells of its last results, the newest first.
    public Func<Drawn, IReadOnlyList<string>> Strip { get; init; } = drawn => drawn.Strip;

    /// Of a cell of strip or history, what an Outcome can know.
    public Func<string, string> Foreseen { get; init; } = cell => cell;

    /// A result goes to the strip with the next round.
    public bool StripLags { get; init; }

    /// The total bet reads 0 once a hand is settled.
    public bool ClearsStake { get; init; }

    public bool HasChips { get; init; } = true;

    /// Of the moment "betting", what lies out of sight.
    public double HiddenStakes { get; init; }

    /// The second of a round at which the clock in the ring reads 0.
    public int? Countdown { get; init; }

    public bool TakesTopUps { get; init; } = true;

    /// Beyond "arrival", "result", "history" and "rules"; one of these names replaces the usual picture.
    public Moment[] Moments { get; init; } = [];
}
