namespace Salon.Rules.CardsAndarBahar;

public enum BetPos { Andhar, Bahar }

public enum BetType { None = 1 }

/// The rules that the table and the house share.
public static class AndarBaharRules
{
    public const string Room = "AndarBaharTimer";

    public const int MinBet = 10, MaxTotalBet = 50_000;

    /// Multiples of the stake. Bahar gets the first card, so it wins slightly more often.
    public const double AndarReturns = 2, BaharReturns = 1.9;

    public const double SecondsACard = 0.5;

    /// The "winamount" of a player without a bet.
    public const string NoWin = "-1";

    public static readonly ChipSet Chips = new(10, 20, 50, 100, 500, 1000, 3000, 5000, 10000);

    /// The only number in a result is the side that has won.
    public static readonly Board Board =
        new([SpotOf(BetPos.Andhar, AndarReturns), SpotOf(BetPos.Bahar, BaharReturns)], MinBet, MaxTotalBet);

    /// The length is that of a round in which one card is dealt.
    public static readonly RoundCycle Cycle = new()
    {
        YellowFrom = 30,
        RedFrom = 36,
        SendFrom = 36,
        CountdownEnd = 40,
        DrawAt = 40,
        PayAt = 41,
        Length = 44,
        AskTimeAt = [],
    };

    public static int LengthOfRound(int cardsDealt) => Cycle.Length + (int)(cardsDealt * SecondsACard);

    static Spot SpotOf(BetPos side, double returns) =>
        new((int)BetType.None, $"{(int)side}", MinBet, MaxTotalBet, result => result[0] == (int)side ? returns : 0);
}
