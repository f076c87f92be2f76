/*
 * Plays evenings at named roulette rooms and checks that the pawn, the amounts on the cloth, the
 * tooltip, the sign, the alert line and an open window neither cover nor contradict one another. A
 * test opens an Evening, places stakes, plays to a chosen result and then reads what is drawn. The
 * table, the amounts and the alert are reached through static members, so the evening must be open
 * before they are read. Several messages come only after some time, so the waits before the
 * assertions are part of what is tested.
 */
using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Tests.Roulette;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.Roulette;

/// At no roulette does one thing get in another's way.
public class FurnitureTests
{
    static RouletteTable Table => RoulettePlay.Roulette;

    /// <summary>
    /// Searches the cloth anew at each access, so a count taken after a click is not that of an
    /// earlier list.
    /// </summary>
    static List<Label> Amounts => Find.ByName("BetRegion")!.GetAllInChildren<Label>();

    /// <summary>
    /// The chips of 50 and 10 on number 8 make one stack, so a single label must say 60. After
    /// Rebet the same stake lies there again, and tagsOnStack is the number of labels then left in
    /// BetRegion: one in the first two rooms, none in Roulette12.
    /// </summary>
    [Theory]
    [InlineData("ERoulette", 1)]
    [InlineData("SpecialRoulette12", 1)]
    [InlineData("Roulette12", 0)]
    public void The_pawn_tells_the_stake_that_it_stands_on(string room, int tagsOnStack)
    {
        using var evening = Evening.At(room);
        evening.Place(50, STRAIGHT, 8);
        evening.Place(10, STRAIGHT, 8);
        evening.PlayTo(8);
        Assert.Equal("60", Assert.Single(Amounts).Text);
        // Finding the text is not enough: the label must hang below the FallingPawn, or the amount
        // would be told by the stack and not by the pawn.
        Assert.NotNull(Amounts[0].Node.GetInParents<FallingPawn>());

        evening.Click("Rebet");
        evening.Frames(2);
        Assert.Equal(tagsOnStack, Amounts.Count);
    }

    /// <summary>
    /// In ERoulette the pawn lands on 9, beside the stake on 8. In the other two rooms the result
    /// is the staked number itself, and even then no amount may be left in BetRegion.
    /// </summary>
    [Theory]
    [InlineData("ERoulette", 9)]
    [InlineData("RouletteNeighbours", 8)]
    [InlineData("SpecialAmRouletteTimer", 8)]
    public void A_pawn_on_bare_cloth_tells_nothing(string room, int result)
    {
        using var evening = Evening.At(room);
        evening.Place(50, STRAIGHT, 8);
        evening.PlayTo(result);
        Assert.Empty(Amounts);
    }

    /// <summary>
    /// The pointer stays where the last chip was placed, so the tooltip has to follow the doubling
    /// without being called up again. With STRAIGHT, two chips of 10 give 20 before and 40 after; a
    /// stale tooltip would give 20 twice. The expected pair is taken from the drawn stake, so no
    /// figure is needed for NEIGHBOUR.
    /// </summary>
    [Theory]
    [InlineData("ERoulette", STRAIGHT)]
    [InlineData("ERouletteTimer", STRAIGHT)]
    [InlineData("ERouletteMiniTimer", STRAIGHT)]
    [InlineData("RouletteNeighbours", NEIGHBOUR)]
    [InlineData("RouletteNeighboursTimer", NEIGHBOUR)]
    [InlineData("RouletteNeighboursMiniTimer", NEIGHBOUR)]
    [InlineData("SpecialRoulette12", STRAIGHT)]
    [InlineData("JoloRouletteTimer", STRAIGHT)]
    public void The_tooltip_under_a_resting_pointer_tells_the_doubled_stake(string room, Rules.BetType kind)
    {
        using var evening = Evening.At(room);
        evening.Place(10, kind, 8);
        evening.Place(10, kind, 8);
        var before = Tip();
        evening.Press(Key.D);
        evening.Seconds(1);
        Assert.Equal((evening.Drawn.Stake / 2, evening.Drawn.Stake), (before, Tip()));

        double Tip() => Drawn.Number(Drawn.Read(evening.Drawn.In<PointerTip>()));
    }

    /// <summary>
    /// The stake on 8 loses to 9. One second later the tooltip must be gone, though nothing has
    /// moved the pointer from the spot.
    /// </summary>
    [Theory]
    [InlineData("RouletteNeighbours")]
    [InlineData("RouletteNeighboursTimer")]
    [InlineData("RouletteNeighboursMiniTimer")]
    [InlineData("ERouletteTimer")]
    [InlineData("JoloRouletteTimer")]
    public void Where_the_chips_are_hidden_after_a_round_the_tooltip_tells_no_stake(string room)
    {
        using var evening = Evening.At(room);
        evening.Place(50, STRAIGHT, 8);
        evening.PlayTo(9);
        evening.Seconds(1);
        Assert.Empty(evening.Drawn.In<PointerTip>());
        // Leaving the spot and returning asks for the tooltip afresh. Without this the test would
        // only show that the old one had vanished, not that a new one stays away until betting
        // opens.
        Table.PointAway();
        Table.PointAt(Evening.Spot(STRAIGHT, 8));
        evening.UntilBetting();
        Assert.Empty(evening.Drawn.In<PointerTip>());
    }

    /// <summary>
    /// The counterpart of the test above: once a new chip of 10 lies on the spot, the tooltip must
    /// speak again. A room added to TimedMessageTests.Rooms is tested here too.
    /// </summary>
    [Theory]
    [MemberData(nameof(TimedMessageTests.Rooms), MemberType = typeof(TimedMessageTests))]
    public void After_a_round_without_a_stake_the_tooltip_tells_the_next_one(string room)
    {
        using var evening = Evening.At(room);
        evening.PlayTo(9);
        evening.UntilBetting();
        evening.Place(10, STRAIGHT, 8);
        Table.PointAway();
        Table.PointAt(Evening.Spot(STRAIGHT, 8));
        evening.Step();
        Assert.Equal("10", Drawn.Read(evening.Drawn.In<PointerTip>()));
    }

    /// <summary>
    /// No chip is placed, so the invitation stands as soon as the evening opens. Opening the rules
    /// must empty the alert line at once, as no frame is awaited in between.
    /// </summary>
    [Theory]
    [InlineData("SpecialAmRouletteTimer")]
    [InlineData("JoloRouletteTimer")]
    [InlineData("RouletteNeighboursMiniTimer")]
    public void The_invitation_makes_way_for_a_window(string room)
    {
        using var evening = Evening.At(room);
        Assert.Equal("Please Place The Bet", Evening.AlertText);
        evening.Click("Rules");
        Assert.Equal("", Evening.AlertText);
    }

    /// <summary>
    /// From 400, the lost stake leaves 300. Rebet takes 100 and Double another 100, which leaves
    /// 100 with 200 on the cloth. A second Double would need 200, so it is refused.
    /// </summary>
    [Theory]
    [InlineData("ERoulette")]
    [InlineData("RouletteNeighbours")]
    [InlineData("ERouletteTimer")]
    [InlineData("ERouletteMiniTimer")]
    [InlineData("RouletteNeighboursTimer")]
    [InlineData("RouletteNeighboursMiniTimer")]
    public void Replay_and_double_take_the_last_chip_and_no_more(string room)
    {
        using var evening = Evening.At(room, balance: 400);
        evening.Place(100, STRAIGHT, 8);
        evening.PlayRounds(9);
        evening.UntilBetting();
        evening.Seconds(7);
        Assert.Equal("9 TRY AGAIN BET OR PRESS REPLAY", evening.Drawn.Sign);
        evening.Click("Rebet");
        evening.Click("Double");
        Assert.Equal((100, 200), (Table.ShownBalance, Table.totalBet));
        evening.Click("Double");
        Assert.Equal(("Insufficient Balance!", 100), (Evening.AlertText, Table.ShownBalance));
        // The refused Double must have taken nothing, not even a part: the last 100 still buys a
        // chip, which brings the balance to 0 and the stake to 300.
        evening.Place(100, STRAIGHT, 8);
        Assert.Equal((0, 300), (Table.ShownBalance, Table.totalBet));
    }

    [Theory]
    [InlineData("Roulette12", "9 TRY AGAIN PRESS REBET")]
    [InlineData("ERouletteTimer", "9 TRY AGAIN BET OR PRESS REPLAY")]
    public void The_sign_asks_for_the_same_while_a_window_is_open(string room, string sign)
    {
        using var evening = Evening.At(room);
        evening.Place(10, STRAIGHT, 8);
        evening.PlayTo(9);
        evening.UntilBetting();
        // The sign must already show its request when the window opens. The second after ShowRules
        // then gives it time to change, which it must not do.
        evening.Seconds(5);
        Table.ShowRules();
        evening.Seconds(1);
        Assert.Equal(sign, evening.Drawn.Sign);
    }

    /// <summary>
    /// From 15, a chip of 50 is refused and one of 10 accepted, which leaves 5. The accepted chip
    /// must clear the alert that the refused one raised.
    /// </summary>
    [Theory]
    [InlineData("ERoulette")]
    [InlineData("JoloRouletteTimer")]
    public void A_refusal_goes_when_the_player_does_what_he_may(string room)
    {
        using var evening = Evening.At(room, balance: 15, stay: 3.5);
        evening.Place(50, STRAIGHT, 8);
        Assert.Equal("Insufficient Balance To Place Bet", Evening.AlertText);
        evening.Place(10, STRAIGHT, 8);
        Assert.Equal("", Evening.AlertText);
        // The order counts. The first D would need 10 and finds 5; the chip of 5 then brings the
        // balance to 0, so the second D is refused as well and there is again an alert for C to
        // clear.
        foreach (var act in (Action[])[() => evening.Place(5, STRAIGHT, 9), () => evening.Press(Key.C)])
        {
            evening.Press(Key.D);
            Assert.Equal("Insufficient Balance!", Evening.AlertText);
            act();
            Assert.Equal("", Evening.AlertText);
        }
    }

    /// <summary>
    /// With a balance of 1.5 the alert line is empty from the start, where
    /// The_invitation_makes_way_for_a_window finds the invitation in three of these rooms.
    /// </summary>
    [Theory]
    [InlineData("ERouletteTimer")]
    [InlineData("RouletteNeighboursMiniTimer")]
    [InlineData("SpecialAmRouletteTimer")]
    [InlineData("JoloRouletteTimer")]
    public void Who_has_no_chips_is_not_invited(string room)
    {
        using var evening = Evening.At(room, balance: 1.5);
        Assert.Equal("", Evening.AlertText);
    }

    [Fact]
    public void Who_has_placed_a_chip_is_not_invited()
    {
        using var evening = Evening.At("RouletteNeighboursTimer");
        // This round is played without a stake, so it leaves no bets of the player's to repeat,
        // and the alert line is judged by the new chip alone.
        evening.PlayTo(9);
        evening.UntilBetting();
        evening.Place(10, STRAIGHT, 8);
        evening.Seconds(7);
        Assert.Equal("", Evening.AlertText);
    }

    [Fact]
    public void No_invitation_comes_over_an_open_window()
    {
        using var evening = Evening.At("RouletteNeighboursTimer");
        evening.PlayRounds(8);
        evening.UntilBetting();
        Table.ShowRules();
        // Waits for the rebet button to become usable, not for a fixed time, so that the alert is
        // read when the table has reached that state behind the window.
        evening.Until(() => Table.rebetButton.Get<Button>()!.Interactable, 7);
        Assert.Equal("", Evening.AlertText);
    }

    /// <summary>
    /// Both answers must clear the call: repeating the old bets, or placing a new chip instead.
    /// </summary>
    [Theory]
    [InlineData("SpecialAmRouletteTimer", true)]
    [InlineData("ERouletteTimer", true)]
    [InlineData("ERouletteTimer", false)]
    public void The_call_for_a_rebet_goes_when_it_is_answered(string room, bool repeats)
    {
        using var evening = Evening.At(room);
        evening.Place(10, STRAIGHT, 8);
        evening.PlayTo(9);
        // Only the beginning is compared, so the button may have a different name after "Re" from
        // room to room.
        evening.Until(() => Evening.AlertText.StartsWith("Please click on Re"), 5);
        if (repeats)
            evening.Click("Rebet");
        else
            evening.Place(10, STRAIGHT, 8);
        Assert.Equal("", Evening.AlertText);
    }
}
