using System.Globalization;

namespace Salon.Rules.WheelCricket;

/// The bets of the cricket tables as one string: "0,2,1`3`10,2`12`5" is a fixed 0, the number of bets, and the type,
/// position and amount of each.
public static class BetsText
{
    public static string Write(IReadOnlyList<(int Type, string Position, double Amount)> bets) =>
        $"0,{bets.Count}," + string.Join(',', bets.Select(bet =>
            string.Create(CultureInfo.InvariantCulture, $"{bet.Type}`{bet.Position}`{bet.Amount:0.###############}")));

    /// Returns null if the text has any other form.
    public static List<(int Type, string Position, double Amount)>? TryRead(string? text)
    {
        if (text == "0,0,")
            return [];
        if (text?.Split(',') is not ["0", var count, .. var items] || count != $"{items.Length}")
            return null;
        var bets = new List<(int, string, double)>();
        foreach (var item in items)
        {
            if (item.Split('`') is not [var type, var position, var amount]
                || !int.TryParse(type, NumberStyles.None, CultureInfo.InvariantCulture, out var kind)
                || !Money.TryRead(amount, out var chips))
                return null;
            bets.Add((kind, position, chips));
        }
        return bets;
    }
}
