namespace Salon.Rules.RouletteNeighbours;

public static class NeighbourRules
{
    /// Neighbour bets are sent to the house as straights, so they have no spots on the cloth.
    public static readonly RouletteCloth Cloth = RouletteCloth.SingleZero(maxBetPerNumber: 10_000);

    public static readonly RoundCycle Timer = new()
    {
        YellowFrom = 20,
        RedFrom = 40,
        SendFrom = 41,
        CountdownEnd = 50,
        DrawAt = 52,
        PayAt = 53,
        Length = 59,
        AskTimeAt = [30, 49],
    };

    public static readonly RoundCycle MiniTimer = new()
    {
        YellowFrom = 20,
        RedFrom = 30,
        SendFrom = 31,
        CountdownEnd = 35,
        DrawAt = 37,
        PayAt = 38,
        Length = 49,
        AskTimeAt = [20, 34],
    };
}
