using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;
using static Salon.Client.GameKit.RulesText;

namespace Salon.Client.Roulette;

/// The text of the rules window, from the same list that the house uses to check and pay bets. Playing: how a round works.
public sealed record RouletteRules(string Playing)
{
    public static readonly RouletteRules
        OnDemand = new("Spin plays your bets."),
        Autoplay = new(OnDemand.Playing + " Autoplay spins again with the same bets."),
        Timed = new(Clock("the wheel spins"));

    static readonly (BetType Kind, string Name)[] bets =
    [
        (BetType.STRAIGHT, "Straight"), (BetType.SPLIT, "Split"), (BetType.STREET, "Street"), (BetType.CORNER, "Corner"),
        (BetType.ZERO, "Top line"), (BetType.LINE, "Line"), (BetType.DOZEN, "Dozen"), (BetType.COLUMN, "Column"),
        (BetType.OTHER, "Outside"),
    ];

    /// The paragraph about this table only.
    public string Besides { get; init; } = "";

    public string PaysCaption { get; init; } = "PAYS";

    public Func<ClothSpot, string> Pays { get; init; } = spot => $"{spot.Returns - 1} : 1";

    public RowColumn[] Columns =>
    [
        new("BET", 84) { Ink = Words.ButtonInk }, new("COVERS", 100), new(PaysCaption, 72, Anchor.MiddleRight),
        new("LIMITS", 118, Anchor.MiddleRight),
    ];

    public string Text(RouletteCloth cloth, RouletteTexts texts) => string.Join("\n\n", ((string[])
    [
        "Choose a chip, then click numbers, the lines between them or the fields around them. " +
        $"{TakingBack} After a round, " + (texts.ChipBeforeRebet is null
            ? $"{texts.RebetWord} places the same bets again."
            : $"press {texts.RebetWord} first; it places the same bets again."),
        Playing,
        Besides,
        (cloth.Numbers.Contains(0) ? "If a zero comes up, only bets on it win. " : "") +
        $"Each bet is divided among its numbers; the shares on one number can add up to {Grouped(cloth.StraightMax)}.",
    ]).Where(paragraph => paragraph != ""));

    /// Bets with a zero pay the same as others of their size; only the bet on five numbers has a line of its own.
    public RowCell[][] Lines(RouletteCloth cloth) =>
    [
        .. from bet in bets
           let spot = cloth.Spots.FirstOrDefault(spot => spot.Kind == bet.Kind && (bet.Kind != BetType.ZERO || spot.Numbers.Length == 5))
           where spot is not null
           select Line(bet.Kind == BetType.DOZEN && spot.Numbers.Length == 6 ? "Six" : bet.Name, spot),
    ];

    RowCell[] Line(string name, ClothSpot spot) =>
    [
        name, spot.Numbers.Length == 1 ? "1 number" : $"{spot.Numbers.Length} numbers",
        Pays(spot), $"{spot.MinBet} – {Grouped(spot.MaxBet)}",
    ];
}
