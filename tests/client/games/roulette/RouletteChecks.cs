using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using Salon.Tests.Roulette;

namespace Salon.Client.Tests.Games.Roulette;

/// Checks that every roulette must pass.
static class RouletteChecks
{
    const string TooLate = "request arrived at invalid time";

    /// The ways in which the house reports that bets came too late.
    public static TheoryData<string, string> LateBets => new() { { "INVALID_BET", TooLate }, { "MR", TooLate }, { "MR", " -1 " } };

    /// Returns the rows of the history, from the top: "1. 17: 10, 360".
    public static IEnumerable<string> Lines(this RouletteTable table) =>
        table.history.Rows.Select(row => $"{row[0].Text}. {row[2].Text}: {row[3].Text}, {row[4].Text}");

    public static void LateBetsAreToldAndTheTableIsLeft(string room, string command, string comment)
    {
        using var evening = Evening.At(room, second: 3);
        RoulettePlay.PlayOneRound(evening);
        evening.UntilSent();
        var told = new NetObject();
        foreach (var (key, value) in new[] { ("comment", comment), ("winamount", "0"), ("handid", "0"), ("realchips", "10000") })
            told.PutUtfString(key, value);
        evening.House.Say(command, told);
        evening.Frames(3);
        Assert.Equal("Play request did not reach the server in time,Play amount not deducted", Evening.AlertText);
        evening.UntilScene("MainMenu", within: 3.2);
    }

    /// The table starts with a count that is ten seconds ahead, and asks the house. It takes the answer for late until the next
    /// round's says the same, and ignores what other tables are told.
    public static void TheHouseSetsTheCount(string room, int sendsAt)
    {
        using var evening = Evening.InLobby();
        evening.House.Relay = frame => frame
            .Replace("\"timer\":[\"i\",3]", frame.Contains("\"LR\"") ? "\"timer\":[\"i\",13]" : "\"timer\":[\"i\",3]")
            .Replace($"\"game_name\":[\"s\",\"{room}\"]", $"\"game_name\":[\"s\",\" {room.ToUpperInvariant()} \"]");
        evening.SitDownEarly(room);
        var told = new NetObject();
        told.PutUtfString("game_name", "AndarBaharTimer");
        told.PutInt("timer", 20);
        evening.House.Say("TIME", told);
        foreach (var ahead in (int[])[10, 0])
        {
            evening.UntilSent();
            Assert.Equal(sendsAt - ahead, (int)evening.House.IntoRound(room)!.Value.TotalSeconds);
            evening.Seconds(20);
        }
    }

    /// A click fails if something else is in the way.
    public static void EverySpotTakesItsChipAndTheHousePays(string room, int spots, int result)
    {
        using var evening = Evening.At(room, balance: 1000, second: 1);
        var table = RoulettePlay.Roulette;
        var cloth = table.Kind.Cloth;
        foreach (var spot in cloth.Spots)
            evening.Place(2, spot.Kind, spot.Position);
        Assert.Equal(spots, table.allBetsInfo.Count);
        Assert.Equal(1000 - 2 * spots, table.ShownBalance);
        evening.PlayRounds(result);

        var won = cloth.Spots.Where(spot => spot.Numbers.Contains(result)).Sum(spot => 2 * spot.Returns);
        Assert.Equal(1000 - 2 * spots + won, evening.House.Balance);
        Assert.Equal(evening.House.Balance, table.ShownBalance);
        foreach (var open in (Action[])[table.ShowHistory, table.ShowRules])
        {
            open();
            evening.Seconds(0.5);
            Assert.Empty(Evening.BadTexts());
        }
        Assert.DoesNotContain(Log.Recent, line => line.Level != LogLevel.Info);
    }
}
