/*
 * Lets the house refuse, drop or repeat answers and cut the link, and checks that the on-demand
 * table either recovers with the right balance or leads to the sign-in. Each fault is ordered
 * before the bets are sent, since it applies to the next bet or answer.
 */
using Salon.Engine;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public class OnDemandTroubleTests : AtTheOnDemandTable
{
    [Fact]
    public void Bets_that_the_house_refuses_come_back()
    {
        evening.House.All.RefuseNextBet("ann");
        Bet();
        evening.Press(Key.Enter);
        evening.Frames(3);
        Assert.Equal("Internal server problem occured please try again", Evening.AlertText);
        Assert.Equal(("1000.00", 0.0, false), (Evening.LabelText("Balance"), Table.totalBet, Table.BIsWheelRotating()));
        // 1350 is reached only if the refused 10 came back before the new bet.
        Spin(win: true);
        Assert.Equal(1350, Table.ShownBalance);
    }

    [Fact]
    public void A_lost_link_leads_to_the_sign_in()
    {
        Bet();
        evening.House.All.CutLink("ann");
        evening.UntilScene("Loading", within: 3.5);
        Assert.False(evening.Session.loginFlag);
    }

    [Fact]
    public void A_result_that_never_comes_leads_to_the_sign_in()
    {
        Bet();
        evening.House.All.DropNextAnswer("ann", "MR");
        evening.Press(Key.Enter);
        evening.Seconds(29);
        Assert.False(Table.IsAtRest);
        evening.Seconds(2);
        // The warning must be up 31 seconds after the spin, though the table was still waiting at
        // 29. The scene changes after it.
        Assert.Contains("Please Wait Network is not Responding", evening.Drawn.Alert);
        evening.UntilScene("Loading", within: 3);
    }

    [Fact]
    public void Results_without_a_hand_sign_nobody_out()
    {
        for (var round = 0; round < 2; round++)
        {
            Bet();
            evening.House.All.DropNextAnswer("ann", "MR");
            Table.sendBetsInfo();
            evening.Frames(3);
            var result = new Net.NetObject();
            foreach (var (key, value) in new[] { ("wheelresult", "5"), ("winamount", "0"), ("handid", "0"), ("realchips", "900") })
                result.PutUtfString(key, value);
            evening.House.Say("MR", result);
            // Both results carry hand id 0, and the second must still bring the wheel to rest.
            Settled();
        }
        Assert.Equal("ERoulette", Evening.Scene);
        Assert.Equal(["-----", "-----"], Table.history.Rows.Select(row => row[1].Text));
    }

    [Fact]
    public void A_repeated_answer_spins_once()
    {
        evening.House.All.RepeatNextAnswer("ann", "MR");
        Spin(win: true);
        evening.Seconds(10);
        // A second payment would give 1710 and a second row.
        Assert.Equal((1350, 1), (Table.ShownBalance, Table.history.Rows.Count));
    }
}
