/*
 * Follows a lost stake from the result into the next betting time and checks when the table offers
 * it again and what it says meanwhile. The tests place a chip on 8, play to 9 and wait for
 * betting. They then compare the alert line with whether the Rebet button can be seen, since the
 * two must agree.
 */
using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Tests.Roulette;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.Roulette;

/// What happens to a round's bets between its result and the moment when they are repeated.
public class OldBetsTests
{
    static RouletteTable Table => RoulettePlay.Roulette;

    /// <summary>
    /// From 120, the lost 50 leaves 70, so the stake of 100 is refused. The refusal must not use up
    /// the offer: Rebet still places 50 and leaves 20.
    /// </summary>
    [Theory]
    [InlineData("ERoulette", STRAIGHT)]
    [InlineData("ERouletteTimer", STRAIGHT)]
    [InlineData("ERouletteMiniTimer", STRAIGHT)]
    [InlineData("RouletteNeighbours", NEIGHBOUR)]
    [InlineData("RouletteNeighboursTimer", NEIGHBOUR)]
    [InlineData("RouletteNeighboursMiniTimer", NEIGHBOUR)]
    [InlineData("SpecialRoulette12", STRAIGHT)]
    public void A_chip_that_the_balance_does_not_cover_leaves_them_on_offer(string room, Rules.BetType kind)
    {
        using var evening = Evening.At(room, balance: 120);
        evening.Place(50, STRAIGHT, 8);
        evening.PlayTo(9);
        evening.UntilBetting();
        evening.Until(() => TestHost.Sees("Rebet"), 7);
        evening.Place(100, kind, 8);
        Assert.Equal(("Insufficient Balance To Place Bet", true), (Evening.AlertText, TestHost.Sees("Rebet")));
        evening.Click("Rebet");
        Assert.Equal((50, 20), (Table.totalBet, Table.ShownBalance));
    }

    /// <summary>
    /// From 11, the lost 10 leaves 1, too little to repeat the bet. The 100 waiting at the house
    /// would cover it, so no alert may speak of an insufficient balance.
    /// </summary>
    [Theory]
    [InlineData("ERouletteTimer", true)]
    [InlineData("ERouletteMiniTimer", true)]
    [InlineData("RouletteNeighboursTimer", false)]
    [InlineData("RouletteNeighboursMiniTimer", true)]
    public void Who_has_a_top_up_to_take_is_not_told_that_his_balance_is_insufficient(string room, bool stopsBeforeTheNextRound)
    {
        using var evening = Evening.At(room, balance: 11);
        evening.Place(10, STRAIGHT, 8);
        evening.PlayTo(9);
        evening.House.TopUp(100);
        var alerts = new HashSet<string>();
        // Collects the alert before the frames, so that one which shows only briefly is caught
        // too.
        evening.BeforeFrame += () => alerts.Add(Evening.AlertText);
        evening.UntilBetting();
        evening.Seconds(7);
        Assert.DoesNotContain(alerts, alert => alert.StartsWith("Insufficient"));
        evening.Click("Refresh");
        Assert.Equal(stopsBeforeTheNextRound, TestHost.Sees("Rebet"));
    }

    /// <summary>
    /// The same right click is made twice: it stays without a message while the button is hidden,
    /// and names Replay once the button can be seen.
    /// </summary>
    [Fact]
    public void While_Replay_is_hidden_no_message_names_it()
    {
        using var evening = Evening.At("RouletteNeighboursTimer");
        evening.Place(10, STRAIGHT, 8);
        evening.PlayTo(9);
        evening.UntilBetting();
        evening.Click(Evening.Spot(STRAIGHT, 8).Node, MouseButton.Right);
        Assert.Equal(("", false), (Evening.AlertText, TestHost.Sees("Rebet")));
        evening.Until(() => TestHost.Sees("Rebet"), 7);
        evening.Click(Evening.Spot(STRAIGHT, 8).Node, MouseButton.Right);
        Assert.Equal("Please Click on Replay button", Evening.AlertText);
    }
}
