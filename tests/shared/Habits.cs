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

    /// Buttons that bring the table to rest, by the names of their nodes; also Take, Stand, Fold.
    public string[] Tidies { get; init; } = ["Refresh", "Close", "Rebet", "Clear"];

    /// Whether a chip would be taken now, at a timed table.
    public Func<bool>? TakesBets { get; init; }

    /// What the transcript of the line tells: rounds with results that are arranged, until the last is settled. The player has
    /// just sat down, at a timed table in the third second, and is led out afterwards if he hasn't left.
    public Action<Evening>? PlayForTranscript { get; init; }

    public bool TakesTopUps { get; init; } = true;

    /// Beyond "arrival", "result", "history" and "rules"; one of these names replaces the usual picture.
    public Moment[] Moments { get; init; } = [];
}
