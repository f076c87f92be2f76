using System.Globalization;
using Salon.Client.GameKit;
using Salon.Rules;
using static Salon.Client.GameKit.RulesText;

namespace Salon.Client.Wheel;

/// The text of the rules window, based on the same board by which the house checks and pays.
public static class WheelRulesText
{
    public const string Spinning = "Spin plays your bets. With AUTO SPINS above 1, they are played that many times.";

    public const string Bonus = "Sometimes the wheel also shows 2X or 3X: all wins of that round are doubled or tripled.";

    /// The lines for the usual bonuses.
    public static readonly RuleLine[] BonusLines = [new("Bonus 2X", "every win", "2 ×", ""), new("Bonus 3X", "every win", "3 ×", "")];

    /// Returns how a round starts at this table, and how it is repeated.
    public static string Rounds(WheelTable table, string rebet = "Rebet") =>
        $"{(table.IsTimed ? Clock("the wheel spins") : Spinning)} {Repeating(rebet)}";

    /// field is what the player bets on, such as "a number".
    public static string Of(Board board, string field, params string[] paragraphs) => string.Join("\n\n",
    [
        $"Choose a chip, then click {field}. {TakingBack}",
        .. paragraphs,
        $"Payouts include the stake. You can bet up to {Grouped(board.TableMax)} in total.",
    ]);

    /// Returns a line with what the spot pays on its best result without a bonus. plain is the bonus that multiplies nothing.
    public static RuleLine Line(string bet, string covers, Spot spot, int fields, int plain = 0)
    {
        var pays = Enumerable.Range(0, fields).Max(number => spot.Returns([number, plain]));
        return new(bet, covers, Times(pays), Limits(spot.Min, spot.Max));
    }

    public static string Times(double pays) => string.Create(CultureInfo.InvariantCulture, $"{pays:0.###} ×");

    public static string Limits(double least, double most) => $"{Grouped(least)} – {Grouped(most)}";
}
