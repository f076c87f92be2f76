using System.Text.RegularExpressions;
using Salon.Client.Wheel;
using Salon.Net;

namespace Salon.Client.Tests.Games.Wheel;

/// Helpers for the tests of tables with one wheel.
public static class WheelWords
{
    public static OneWheelTable Table => WheelPlay.Table;

    public static string Alert => Table.Alerts.Message;

    /// For the sweeps: places a chip on 7, unless the last round's chip is repeated.
    public static void PlaceOne(Evening evening)
    {
        evening.AwaitBetting();
        if (Table.totalBet == 0)
            evening.PlaceOn(10, 7);
    }

    public static IEnumerable<string> Fields(int count) => Enumerable.Range(0, count).Select(number => $"{number}-{number % 3}");

    /// The bets on the table: "7:10 3:5".
    public static string Bets => string.Join(' ', Table.allBetsInfo.Select(bet => $"{bet.betpos}:{bet.betPlaced}"));

    /// The strip from its oldest cell: "7 3(2X)". If a number is a picture, the picture's name ends in it.
    public static string Cells => string.Join(' ', Table.m_prevResults!.Tablets.Select(cell =>
        (cell.Text == "" ? Regex.Match(cell.Sign!.Name, @"\d+$").Value : cell.Text) + (cell.Bonus == "" ? "" : $"({cell.Bonus})")));

    public static List<string> Sent(this Evening evening, string command) =>
        [.. evening.House.Heard.Where(line => line.Contains($"\"{command}\""))];

    /// Converts "key=value key=value" to a message in which all values are texts.
    public static NetObject Told(string values)
    {
        var told = new NetObject();
        foreach (var pair in values.Split(' ').Select(pair => pair.Split('=')))
            told.PutUtfString(pair[0], pair[1]);
        return told;
    }

    /// Returns the table's alert after the action.
    public static string AlertAfter(Action action)
    {
        Table.HideAlertBox();
        action();
        return Alert;
    }

    public static void UntilSecond(this Evening evening, double second) =>
        evening.Seconds((second + Table.Cycle!.Length - evening.House.Seconds % Table.Cycle.Length) % Table.Cycle.Length);
}
