/*
 * Checks that a test reads the table from what is visibly drawn, first through a full roulette
 * round and then with a label faded almost to nothing.
 */
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Tests.GameKit;

public class DrawnTests
{
    [Fact]
    public void A_test_reads_what_the_player_sees_of_a_round()
    {
        using var evening = Evening.At("ERoulette", balance: 1000);
        evening.Chip(10);
        evening.Bet(BetType.STRAIGHT, "17");
        evening.Bet(BetType.STRAIGHT, "17");
        evening.Bet(BetType.OTHER, "1");
        evening.Seconds(1);
        // Three chips of 10 leave 1000 - 30 = 970, and the two on 17 are read as one pile of 20.
        Assert.Equal((970, 30), (evening.Drawn.Balance, evening.Drawn.Stake));
        Assert.Equal([20, 10], evening.Drawn.Chips.OrderDescending());
        Assert.Equal("PLACE YOUR BETS", evening.Drawn.Sign);

        evening.House.NextResult(17);
        evening.Click("Spin");
        evening.Seconds(12);
        var drawn = evening.Drawn;
        // The 20 on 17 come back 36-fold, 20 × 36 = 720, while the 10 on the other bet returns
        // nothing.
        Assert.Equal(("17", 720, evening.House.Balance), (drawn.Result, drawn.Win, drawn.Balance));
        Assert.Equal(["17"], drawn.Strip);

        evening.OpenWindow("History", within: 5);
        Assert.Equal(("17", "30", "720"), (Row("NUMBER"), Row("PLAY"), Row("WON")));
        string Row(string caption) => evening.Drawn.History[^1][caption];
    }

    [Fact]
    public void Invisible_things_are_not_read()
    {
        using var evening = Evening.At("ERoulette", balance: 1000);
        var balance = Find.ByName("Balance")!.Get<Label>()!;
        // At this opacity the label counts as unseen, so no number is left to parse.
        balance.DrawnAlpha = 0.1f;
        Assert.Throws<FormatException>(() => evening.Drawn.Balance);
    }
}
