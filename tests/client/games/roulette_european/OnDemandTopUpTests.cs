/*
 * Checks that chips added by the house during an evening reach the balance exactly once, whether
 * the table is idle, in a round or has its bet refused. The top-up is announced first and joins
 * the balance when RefreshChips takes it.
 */
using Salon.Engine;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public class OnDemandTopUpTests : AtTheOnDemandTable
{
    [Fact]
    public void A_top_up_waits_to_be_taken()
    {
        evening.House.TopUp(500);
        evening.House.TopUp(200);
        evening.Frames(3);
        Assert.True(TestHost.Sees("Refresh"));
        Table.AddChip10();
        Evening.PressSpot(OTHER, 1);
        // The bet is refused while the top-up waits, so the result is 1000 + 700, with no 10
        // missing.
        Assert.Equal("Accept Refresh Amount", Evening.AlertText);
        Table.RefreshChips();
        Assert.Equal(1700, Table.ShownBalance);
        Assert.False(TestHost.Sees("Refresh"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_top_up_in_a_round_is_in_the_balance_after_it(bool isRefused)
    {
        Bet();
        if (isRefused)
            evening.House.All.RefuseNextBet("ann");
        // With the answer a second late, the 100 come before it and the 5 after it.
        evening.House.All.DelayNextAnswer("ann", TimeSpan.FromSeconds(1), "MR");
        evening.House.All.NextResult("ERoulette", "0");
        evening.Press(Key.Enter);
        evening.House.TopUp(100);
        evening.Seconds(2);
        evening.House.TopUp(5);
        evening.Frames(3);
        evening.Until(() => !Table.BIsWheelRotating());
        Table.RefreshChips();
        Assert.Equal(isRefused ? "1105.00" : "1095.00", Evening.LabelText("Balance"));
        Assert.Equal(evening.House.Balance, Table.dBalance);
    }
}
