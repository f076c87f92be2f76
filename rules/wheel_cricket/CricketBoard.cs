namespace Salon.Rules.WheelCricket;

/// The wheel of eleven players. Every round has a multiplier, which the house sends as its value.
public static class CricketBoard
{
    public const int Players = 11;

    /// The bet type of odd and even, and the position of each.
    public const int Parity = 2, Odd = 11, Even = 12;

    public static readonly WheelPays Pays = new(Players, OneField: 7, Min: 2, Max: 5000)
    {
        Bonus = Odds.Of((1, 74), (2, 14), (3, 6), (4, 4), (6, 2)),
        Times = value => value,
    };

    public static readonly Board Board =
        new([.. Pays.Straights, Pays.Odd(Parity, Odd), Pays.Even(Parity, Even)], TableMin: 2, TableMax: 20_000);
}
