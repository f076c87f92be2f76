using System.Text.RegularExpressions;
using Salon.Client.Wheel;
using Salon.Net;

namespace Salon.Client.Tests.Games.Wheel;

/// What tests of a table with one wheel do and ask again and again.
public static class WheelWords
{
    public static OneWheelTable Table => WheelPlay.Table;

    public static string Alert => Table.Alerts.Message;

    /// For the sweeps: a chip on 7, unless the last round's is repeated.
    public static void LayOne(Evening evening)
    {
        evening.AwaitBetting();
        if (Table.totalBet == 0)
            evening.LayOn(10, 7);
    }

    public static IEnumerable<string> Fields(int count) => Enumerable.Range(0, count).Select(number => $"{number}-{number % 3}");

    /// "7:10 3:5"
    public static string Bets => string.Join(' ', Table.allBetsInfo.Select(bet => $"{bet.betpos}:{bet.betPlaced}"));

    /// The strip from its oldest cell: "7 3(2X)". Where a number is a picture, its name ends in it.
    public static string Cells => string.Join(' ', Table.m_prevResults!.Tablets.Select(cell =>
        (cell.Text == "" ? Regex.Match(cell.Sign!.Name, @"\d+$").Value : cell.Text) + (cell.Bonus == "" ? "" : $"({cell.Bonus})")));

    public static List<string> Sent(this Evening evening, string command) =>
        [.. evening.House.Heard.Where(line => line.Contains($"\"{command}\""))];

    /// From "key=value key=value", all of them texts.
    public static NetObject Told(string values)
    {
        var told = new NetObject();
        foreach (var pair in values.Split(' ').Select(pair => pair.Split('=')))
            told.PutUtfString(pair[0], pair[1]);
        return told;
    }

    /// What the table answers to that alone.
    public static string AlertAfter(Action action)
    {
        Table.HideAlertBox();
        action();
        return Alert;
    }

    public static void UntilSecond(this Evening evening, double second) =>
        evening.Seconds((second + Table.Cycle!.Length - evening.House.Seconds % Table.Cycle.Length) % Table.Cycle.Length);
}
