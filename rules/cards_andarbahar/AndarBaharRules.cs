namespace Salon.Rules.CardsAndarBahar;

public enum BetPos { Andhar, Bahar }

public enum BetType { None = 1 }

/// What table and house agree on.
public static class AndarBaharRules
{
    public const string Room = "AndarBaharTimer";

    public const int MinBet = 10, MaxTotalBet = 50_000;

    /// Times the stake. Bahar gets the first card, and so wins a little more often.
    public const double AndarReturns = 2, BaharReturns = 1.9;

    public const double SecondsACard = 0.5;

    /// The "winamount" of a player who had no bet.
    public const string NoWin = "-1";

    public static readonly ChipSet Chips = new(10, 20, 50, 100, 500, 1000, 3000, 5000, 10000);

    /// The result's one number is the side that has won.
    public static readonly Board Board =
        new([SpotOf(BetPos.Andhar, AndarReturns), SpotOf(BetPos.Bahar, BaharReturns)], MinBet, MaxTotalBet);

    /// Its length is that of a round with one card dealt.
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
