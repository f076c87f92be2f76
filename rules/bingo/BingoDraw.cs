using static Salon.Rules.Bingo.BingoRules;

namespace Salon.Rules.Bingo;

/// A number for each letter, 0 for none. Written "3-0-15-17-24", and with the bonus "3-0-15-17-24-bonus".
public sealed record BingoDraw(int[] Numbers, bool IsBonus)
{
    const string BonusMark = "-bonus";

    public static BingoDraw By(Random chance) => new(
        [.. Enumerable.Range(0, Side).Select(column => chance.Next(BlankOneIn) == 0 ? 0 : Side * column + 1 + chance.Next(Side))],
        chance.Next(BonusOneIn) == 0);

    /// Returns null if the text isn't a possible draw.
    public static BingoDraw? Read(string text)
    {
        var isBonus = text.EndsWith(BonusMark, StringComparison.Ordinal);
        int[] numbers = [.. (isBonus ? text[..^BonusMark.Length] : text).Split('-').Select(part => int.TryParse(part, out var n) ? n : -1)];
        var fits = numbers.Length == Side && numbers.Index().All(at => at.Item == 0 || at.Item > 0 && (at.Item - 1) / Side == at.Index);
        return fits ? new(numbers, isBonus) : null;
    }

    /// Returns the numbers that pay on a ticket. With five marks at most, there can only be one line.
    public int[] LineOn(int ticket)
    {
        for (var row = 0; row < Side; row++)
        {
            var marks = 0;
            for (var column = 0; column <= Side; column++)
            {
                if (column < Side && Numbers[column] == Number(ticket, column, row))
                    marks++;
                else if (Pays(marks) > 0)
                    return Numbers[(column - marks)..column];
                else
                    marks = 0;
            }
        }
        return [];
    }

    /// Returns how many times the ticket's bet is paid.
    public int Returns(int ticket) => Pays(LineOn(ticket).Length) * (IsBonus ? BonusTimes : 1);

    public override string ToString() => string.Join('-', Numbers) + (IsBonus ? BonusMark : "");
}
