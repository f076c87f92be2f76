using Salon.Rules.Digits;

namespace Salon.Rules.WheelDouble;

/// Two rings give a number from 00 to 99. Bets are placed on the number, on the outer digit (bahar) or on the inner one
/// (andar).
public static class DoubleRules
{
    public const int NumberType = 1, AndarType = 2, BaharType = 5;
    public const int NumberMax = 1000, DigitMax = 5000;

    public static readonly Board Board = new(
        [
            .. DigitSpots.Of(NumberType, 100, NumberMax, DigitSpots.Number),
            .. DigitSpots.Of(AndarType, 10, DigitMax, result => result[1]),
            .. DigitSpots.Of(BaharType, 10, DigitMax, result => result[0]),
        ],
        DigitSpots.MinBet,
        TableMax: 200_000);

    public static readonly Odds Multiplier = Odds.Of((0, 96), (1, 3), (2, 1));

    public static readonly IReadOnlyList<Odds> Draws = [Odds.Even(10), Odds.Even(10), Multiplier];

    public static readonly RoundCycle Cycle = new()
    {
        YellowFrom = 35,
        RedFrom = 50,
        SendFrom = 54,
        CountdownEnd = 60,
        DrawAt = 60,
        Length = 69,
    };
}
