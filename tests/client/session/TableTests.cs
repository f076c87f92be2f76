/*
 * Follows a player to a roulette table and back, through a win, a lost connection and a direct
 * start. Evening.At gives an evening already seated at a table, while a plain Evening starts at
 * the sign-in screen. Later steps of each test depend on what earlier ones left behind, such as a
 * balance or a name.
 */
using Salon.Client.Roulette;
using Salon.Engine;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Session;

public class TableTests
{
    [Fact]
    public void A_player_can_sit_down_play_leave_and_return()
    {
        using var table = Evening.At("ERoulette", balance: 1000);
        table.Chip(10);
        table.Bet(STRAIGHT, "17");
        table.House.NextResult(17);
        table.Press(Key.Enter);
        table.Until(() => table.Drawn.Win is not null, within: 10);
        // The stake of 10 leaves 990, and a win on a single number returns 36 times 10, stake
        // included: 990 + 360 = 1350.
        Assert.Equal(("1350.00", 1350.0), (table.Text("balanceLabel"), table.House.Balance));

        Find.ByType<RouletteTable>()!.LevelSelect();
        table.UntilScene("MainMenu");
        Assert.Equal("1350", TestHost.Text("Balance"));
        table.SitDown("ERoulette");
        table.Seconds(0.1);
        Assert.Equal("1350.00", table.Text("balanceLabel"));
    }

    [Fact]
    public void After_losing_the_connection_at_a_table_the_player_can_sign_in_and_return()
    {
        using var table = Evening.At("ERoulette", balance: 1000);
        table.House.CutLink();
        table.UntilScene("Loading");
        Assert.Equal("", TestHost.Text("username"));
        table.SignIn();
        table.SitDown("ERoulette");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_program_can_open_a_table_directly(bool isRemembered)
    {
        using var folder = new TemporaryFolder();
        if (isRemembered)
            folder.Write("preferences.json", $$"""{ "userID": "Ann", "passWord": "{{Evening.Password}}", "remember": 1 }""");
        string guest;
        using (var evening = new Evening(folder: folder.Path))
        {
            StraightToTable.Begin("ERouletteTimer", allowsGuests: true);
            evening.UntilScene("ERouletteTimer");
            guest = evening.Session.userID;
            Assert.Equal(isRemembered, guest == "Ann");
        }
        using (var evening = new Evening(folder: folder.Path))
        {
            StraightToTable.Begin("ERoulette", allowsGuests: true);
            evening.UntilScene("ERoulette");
            // The second start must find the same name through the folder, for a guest as well as
            // for the remembered player.
            Assert.Equal(guest, evening.Session.userID);
        }
    }
}
