using System.Globalization;
using Salon.Client.GameKit;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// What the rules window says, from the same list by which the house checks and pays.
static class RouletteRules
{
    static readonly (BetType Kind, string Name, string Covers)[] bets =
    [
        (BetType.STRAIGHT, "Straight", "1 number"), (BetType.SPLIT, "Split", "2 numbers"), (BetType.STREET, "Street", "3 numbers"),
        (BetType.CORNER, "Corner", "4 numbers"), (BetType.LINE, "Line", "6 numbers"), (BetType.DOZEN, "Dozen", "12 numbers"),
        (BetType.COLUMN, "Column", "12 numbers"), (BetType.OTHER, "Outside", "18 numbers"),
    ];

    public static string Text(RouletteCloth cloth, bool isTimed) =>
        "Choose a chip, then lay it on the cloth: on numbers, on the lines between them, or on the fields around them. " +
        "A right click takes a bet back.\n\n" +
        (isTimed
            ? "The ring counts the seconds that are left. When it turns red, bets are closed and the wheel spins for all players."
            : "Spin, or the Enter key, sends your bets to the wheel. Autoplay spins again with the same bets.") +
        "\n\nWhen zero comes, only bets on zero win. " +
        $"At most {Grouped(cloth.StraightMax)} may lie on one number, and {Grouped(cloth.TableMax)} on the table.";

    public static RuleLine[] Lines(RouletteCloth cloth) => [.. bets.Select(bet =>
    {
        var spot = cloth.Spots.First(spot => spot.Kind == bet.Kind);
        return new RuleLine(bet.Name, bet.Covers, $"{36 / spot.Numbers.Length - 1} : 1", $"{spot.MinBet} – {Grouped(spot.MaxBet)}");
    })];

    static string Grouped(double amount) => amount.ToString("#,0", CultureInfo.InvariantCulture);
}
