using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Tests;

/// What the restless player, the pictures and the bench need to know about a table.
/// PlayOneRound: starting from a table at rest, at any second of its round, places a small stake by clicking and plays it. At a timed
/// table it waits for betting to open; a hand of several moves is played to its last move. The caller waits for the result.
public sealed record Habits(string Room, Action<Evening> PlayOneRound)
{
    /// The longest time in seconds, from any moment, until the table can be at rest again.
    public double LongestRound { get; init; } = 80;

    /// The messages that the house may delay, repeat and drop.
    public string[] Answers { get; init; } = ["MR"];

    /// If true, a result without a hand can be like any other, so a player whose bets were refused must be told.
    public bool SettlesWithoutHand { get; init; }

    /// Buttons that bring the table to rest, by the names of their nodes. Some tables also need Take, Stand or Fold.
    public string[] ResetButtons { get; init; } = ["Refresh", "Close", "Rebet", "Clear"];

    /// At a timed table, returns whether it would accept a chip now.
    public Func<bool>? TakesBets { get; init; }

    /// Plays the rounds of the wire transcript, with arranged results, until the last one is settled. The player has just sat
    /// down, at a timed table in the third second. If he is still there at the end, the caller makes him leave.
    public Action<Evening>? PlayForTranscript { get; init; }

    /// How the table shows results. The first one wins with the bets of the moment "betting", the others lose in PlayOneRound.
    public Outcome[] Outcomes { get; init; } = [];

    /// A result that loses in PlayOneRound, if showing it can take much longer than usual.
    public string? LongestLoss { get; init; }

    /// Every field, pocket and side that can come, each in one of these results.
    public IEnumerable<Outcome> Results { get; init; } = [];

    /// The places to bet, and what is painted or written on each.
    public Func<IEnumerable<(Node Spot, string Words)>> Spots { get; init; } = () => [];

    /// Returns the card that the table shows for a code such as "HQ", if it has cards.
    public Func<string, Sprite?> Card { get; init; } =
        code => Find.AllByType<NamedSprites>().Select(pack => pack.GetSpriteOfName(code)).FirstOrDefault(card => card is not null);

    /// What the list in the rules promises, line by line, if the line gives amounts.
    public Promise[] Promises { get; init; } = [];

    /// Makes this the next result.
    public Action<Evening, string> Arrange { get; init; } = (evening, result) => evening.House.NextResult(result);

    /// The cells of the table's last results, newest first.
    public Func<Drawn, IReadOnlyList<string>> Strip { get; init; } = drawn => drawn.Strip;

    /// Reduces a cell of the strip or the history to what an Outcome can know.
    public Func<string, string> Foreseen { get; init; } = cell => cell;

    /// If true, a result is added to the strip only in the next round.
    public bool StripLags { get; init; }

    /// If true, the last round's bets stay on the table unpaid, and the first change of the bets pays for them.
    public bool StakesOldBetsOnChange { get; init; }

    /// If true, the total bet reads 0 once a hand is settled.
    public bool ClearsStake { get; init; }

    public bool HasChips { get; init; } = true;

    /// The part of the stakes of the moment "betting" that isn't visible.
    public double HiddenStakes { get; init; }

    /// The second of a round at which the clock in the ring reads 0.
    public int? Countdown { get; init; }

    /// Moments besides "arrival", "result", "history" and "rules"; one with such a name replaces the usual picture.
    public Moment[] Moments { get; init; } = [];
}
