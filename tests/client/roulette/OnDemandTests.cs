/*
 * Plays one winning hand at the on-demand table through Sitting and checks the labels at each
 * stage.
 */
using Salon.Client.RouletteEuropean;
using Salon.Engine;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Roulette;

public class OnDemandTests
{
    [Fact]
    public void A_round_from_chip_to_win()
    {
        using var sitting = new Sitting<ERGameLogic>("ERoulette", balance: 1000);
        Assert.Equal("1000.00", sitting.Text("Balance"));
        sitting.Table.AddChip10();
        sitting.Bet(STRAIGHT, 17);
        Assert.Equal("990.00", sitting.Text("Balance"));
        // The result is fixed before Enter sends the bets.
        sitting.House.NextResult("ERoulette", "17");
        sitting.Press(Key.Enter);
        sitting.Host.Until(() => sitting.Text("Win") != "", within: 10);

        // The win includes the stake: 10 × 36 = 360, and 990 + 360 = 1350.
        Assert.Equal("<color=#11F02EFF> You Won  : 360</color>", sitting.Text("Win"));
        Assert.Equal("1350.00", sitting.Text("Balance"));
        Assert.Equal("     17\n", sitting.Text("Strip"));
        Assert.True(sitting.Shows("Rebet"));
        Assert.DoesNotContain(Log.Recent, line => line.Level != LogLevel.Info);
    }
}
