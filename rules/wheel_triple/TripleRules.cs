/*
 * Defines the bets, odds and timing of a game with three digit rings and a multiplier. The spots
 * read the digits by their index in the result, so the order of Draws matters.
 */
using Salon.Rules.Digits;

namespace Salon.Rules.WheelTriple;

/// Three rings give a number from 000 to 999. Bets are placed on the last digit, the last two, or all three.
public static class TripleRules
{
    public const int SingleType = 2, DoubleType = 3, TripleType = 6;
    public const int SingleMax = 10_000, DoubleMax = 1000, TripleMax = 100;

    /// <summary>
    /// The number 407 wins for single 7, for double 407 % 100 = 7 and for triple 407.
    /// </summary>
    public static readonly Board Board = new(
        [
            .. DigitSpots.Of(SingleType, 10, SingleMax, result => result[2]),
            .. DigitSpots.Of(DoubleType, 100, DoubleMax, result => DigitSpots.Number(result) % 100),
            .. DigitSpots.Of(TripleType, 1000, TripleMax, DigitSpots.Number),
        ],
        DigitSpots.MinBet,
        TableMax: 300_000);

    /// <summary>
    /// Has the same spots and minimum as Board; the table's maximum alone is ten times higher.
    /// </summary>
    public static readonly Board TimedBoard = Board with { TableMax = 3_000_000 };

    public static readonly Odds Multiplier = Odds.Of((0, 95), (1, 5));

    public static readonly IReadOnlyList<Odds> Draws = [Odds.Even(10), Odds.Even(10), Odds.Even(10), Multiplier];

    public static readonly RoundCycle Cycle = new()
    {
        YellowFrom = 70,
        RedFrom = 80,
        SendFrom = 81.5,
        CountdownEnd = 90,
        DrawAt = 86,
        Length = 94,
    };
}
