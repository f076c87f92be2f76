namespace Salon.Rules.RouletteSpecial;

public static class SpecialRules
{
    /// The layout's other zero bets cover 0 at places where this cloth has 00.
    public static readonly RouletteCloth American = new(RouletteLayout.American, [1, 2, 3, 6], 10_000, straightMax: 10_000);

    public static readonly RouletteCloth TimedAmerican =
        new(RouletteLayout.TimedAmerican, [1, 2, 3, 4, 5, 6, 7, 8, 9], 5000, straightMax: 5000);

    public static readonly RouletteCloth Twelve = new(RouletteLayout.Twelve, [], 3000, straightMax: 3000);

    /// Number and win are sent in one message, which also sets the table's clock.
    public static readonly RoundCycle Timer = new()
    {
        YellowFrom = 25,
        RedFrom = 40,
        SendFrom = 44,
        CountdownEnd = 50,
        DrawAt = 50,
        PayAt = 50,
        Length = 59,
        AskTimeAt = [],
    };
}
