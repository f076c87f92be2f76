using Salon.Client.Roulette;
using Salon.Engine;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Session;

public class TableTests
{
    [Fact]
    public void Sit_down_play_leave_and_come_back()
    {
        using var table = Evening.At("ERoulette", balance: 1000);
        table.Chip(10);
        table.Bet(STRAIGHT, "17");
        table.House.NextResult(17);
        table.Press(Key.Enter);
        table.Until(() => table.Drawn.Win is not null, within: 10);
        Assert.Equal(("1350.00", 1350.0), (table.Text("balanceLabel"), table.House.Balance));

        Find.ByType<RouletteTable>()!.LevelSelect();
        table.UntilScene("MainMenu");
        Assert.Equal("1350", TestHost.Text("Balance"));
        table.SitDown("ERoulette");
        table.Seconds(0.1);
        Assert.Equal("1350.00", table.Text("balanceLabel"));
    }

    [Fact]
    public void A_link_lost_at_the_table_leads_to_the_sign_in_and_back()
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
    public void Straight_to_a_table(bool isRemembered)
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
            Assert.Equal(guest, evening.Session.userID);
        }
    }
}
