/*
 * Plays the three-reel slot room against a simulated house, from the stake through the spin to the
 * credited win. The habits Stake and Spin set up a round, and the tests then step the clock and
 * read the reels, the sign and both balances. The main rule is that the stake leaves the balance
 * at once while a win shows only after the reels have stopped, even if top-ups, refusals or
 * repeated messages come in between.
 */
using Salon.Client.Cards;
using Salon.Client.Slot;
using Salon.Engine;
using Salon.Net;
using Salon.Rules.Cards;
using Salon.Rules.Slot;
using static Salon.Tests.Slot.SlotHabits;

namespace Salon.Client.Tests.Games.Slot;

public class SlotRoundTests
{
    /// <summary>
    /// These cards make no paying hand, so a spin on them simply costs the stake.
    /// </summary>
    const string Room = "ThreeReelSlots", Losing = "S2 DJ H9";

    static ThreeReelSlotManager Table => (ThreeReelSlotManager)Evening.Table;

    static List<Reel> Reels => Find.AllByType<Reel>();

    /// <summary>
    /// Gives one letter per reel in the order in which they are found, so "-TT" means that the
    /// first has stopped and the other two still turn.
    /// </summary>
    static string Turning => string.Concat(Reels.Select(reel => reel.IsTurning ? 'T' : '-'));

    /// <summary>
    /// Follows one spin at about 1.6, 2.1, 2.6 and 2.8 seconds, with the reels stopping half a
    /// second apart. The pair of nines returns its stake of 5, so the balance goes from 250.75 to
    /// 245.75 and back, but only after the last stop. Spin stays locked for a while after that.
    /// </summary>
    [Fact]
    public void The_reels_stop_one_after_another_and_only_then_is_the_win_credited()
    {
        using var evening = Evening.At(Room, 250.75);
        Assert.False(Table.spinButton.Interactable);
        Stake(evening, "5");
        Spin(evening, "S2 H9 D9", 1.6);
        Assert.Equal(("TTT", true), (Turning, Table.betInput.ReadOnly));
        // The second cell is left out of the comparison, and the row is already there while all
        // the reels turn.
        Assert.Equal(["1", "S2 H9 D9", "5", "5"], Table.history.Rows.Single().Where((_, i) => i != 1).Select(cell => cell.Text));
        evening.Seconds(0.5);
        Assert.Equal("-TT", Turning);
        evening.Seconds(0.5);
        Assert.Equal(("--T", 245.75), (Turning, Table.ShownBalance));
        evening.Seconds(0.2);
        Assert.Equal((250.75, false), (Table.ShownBalance, Table.spinButton.Interactable));
        evening.Seconds(1.3);
        Assert.Equal([false, true, true], Reels.Select(reel => reel.ShadowForCard.Active));
        Assert.True(Table.spinButton.Interactable);
        Assert.Equal(("RETURNED 5", 250.75, 5), (evening.Drawn.Sign, evening.Drawn.Balance, evening.Drawn.Stake));
        Assert.Empty(Evening.BadTexts());
    }

    /// <summary>
    /// The blur is made of several copies of the card's picture, so the number of quads drawn with
    /// the first reel's texture tells a spinning reel from a still one.
    /// </summary>
    [Fact]
    public void A_reel_is_blurred_while_it_spins_and_sharp_once_it_stops()
    {
        static int Copies() => InterfaceDrawing.Draw().Items.ToArray()
            .Where(item => item.Texture == Reels[0].Result.Texture).Max(item => item.QuadCount);

        using var evening = Evening.At(Room, 100);
        Stake(evening, "10");
        Spin(evening, Losing, 1.4);
        Assert.InRange(Copies(), 3, 9);
        evening.Seconds(3);
        Assert.Equal(1, Copies());
    }

    [Fact]
    public void The_reels_spin_until_a_late_result_arrives_and_then_stop_on_its_cards()
    {
        using var evening = Evening.At(Room, 100);
        Stake(evening, "10");
        evening.House.Delay("MR", 6);
        Spin(evening, "HA HK HQ", 5.9);
        // Clicks during the wait must do nothing: a second spin would take another 10 and leave 80
        // instead of 90.
        evening.Click("Clear");
        evening.Click("Spin");
        Assert.Equal(("TTT", 90), (Turning, Table.ShownBalance));
        foreach (var next in (string[])["-TT", "--T", "---"])
            evening.Until(() => Turning == next, 1.2);
        Assert.Equal(
            PlayingCard.ParseAll("HA HK HQ").Select(card => CardSprites.Of(card, SlotCabinetPainter.CardWidth)),
            Reels.Select(reel => reel.Result.Sprite));
        Assert.Equal((1090, 1090), (Table.ShownBalance, evening.House.Balance));
    }

    /// <summary>
    /// The first spin costs 10 and leaves its cards on the reels. The refused one gives its 10
    /// back, adds no row and must not leave its own cards showing.
    /// </summary>
    [Fact]
    public void A_refused_spin_returns_the_stake_and_the_reels_go_back_to_their_cards()
    {
        using var evening = Evening.At(Room, 100);
        Stake(evening, "10");
        Spin(evening, Losing);
        evening.House.RefuseNextBet();
        Spin(evening, "HA HK HQ");
        Assert.Equal((90, 1), (Table.ShownBalance, Table.history.Rows.Count));
        Assert.Equal(Losing, string.Join(' ', Reels.Select(reel => reel.Result.Sprite!.Name)));
        Assert.Equal("Your bet was not accepted, and you have your chips back.", Table.Alerts.Message);
    }

    /// <summary>
    /// A result with hand id 0 gets no history row but still counts: 100 − 10 + 30 = 120. If a
    /// refusal follows, the stake comes back and the 30 isn't paid, so the balance is 100 again.
    /// </summary>
    [Theory]
    [InlineData(0, false, 90)]
    [InlineData(30, false, 120)]
    [InlineData(0, true, 100)]
    [InlineData(30, true, 100)]
    public void A_result_without_a_hand_is_settled_unless_a_refusal_follows(double won, bool isRefused, double balance)
    {
        using var evening = Evening.At(Room, 100);
        Stake(evening, "10");
        evening.House.Drop("MR");
        Spin(evening, Losing, 0.5);
        var told = new NetObject();
        told.PutUtfString("slots", "S2`DJ`H9");
        told.PutUtfString("handid", "0");
        told.PutDouble("winamt", won);
        evening.House.Say("MR", told);
        if (isRefused)
            evening.House.Say("INVALID_BET", new());
        evening.Seconds(4);
        Assert.Equal((balance, 0), (Table.ShownBalance, Table.history.Rows.Count));
    }

    /// <summary>
    /// With 19 chips and a stake of 10, only 9 are left after the loss. The sign then asks for a
    /// new bet, because pressing Spin couldn't repeat the old one.
    /// </summary>
    [Theory]
    [InlineData(100, Losing, "TRY AGAIN PRESS SPIN")]
    [InlineData(100, "HA HK HQ", "YOU WON 1000 PRESS SPIN")]
    [InlineData(19, Losing, "TRY AGAIN PLACE YOUR BETS")]
    public void The_sign_shows_the_outcome_and_then_also_what_to_press(double first, string cards, string sign)
    {
        using var evening = Evening.At(Room, first);
        Assert.Equal("PLACE YOUR BETS", evening.Drawn.Sign);
        Stake(evening, "10");
        Spin(evening, cards, 8);
        Assert.Equal(sign, evening.Drawn.Sign);
    }

    /// <summary>
    /// The top-up of 100 makes the old stake of 10 affordable again, so Spin works without a new
    /// bet. The second top-up arrives in mid-spin and must show 90 + 5 = 95, without the 1000 that
    /// the reels haven't revealed yet.
    /// </summary>
    [Fact]
    public void New_chips_make_Spin_play_again_and_do_not_reveal_a_win()
    {
        using var evening = Evening.At(Room, 10);
        Stake(evening, "10");
        Spin(evening, Losing, 6);
        evening.House.TopUp(100);
        evening.Seconds(0.5);
        Assert.Equal(100, Table.ShownBalance);

        Spin(evening, "HA HK HQ", 1);
        evening.House.TopUp(5);
        evening.Seconds(0.2);
        Assert.Equal(95, Table.ShownBalance);
        evening.Seconds(4);
        Assert.Equal((1095, 1095), (Table.ShownBalance, evening.House.Balance));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_repeated_win_message_is_not_paid_again(bool afterRefusal)
    {
        using var evening = Evening.At(Room, 100);
        NetObject win = null!;
        // Keeps just the first response after the listener is added, so that the winning message
        // can be sent again later.
        Table.netServer.AddEventListener(NetEvent.EXTENSION_RESPONSE, told => win ??= (NetObject)told.Params["params"]);
        Stake(evening, "10");
        Spin(evening, "HA HK HQ");
        if (afterRefusal)
        {
            evening.House.RefuseNextBet();
            Spin(evening, Losing);
        }
        // Holding back the real result lets the old win arrive first, while the client is waiting
        // for an answer. Paying it would add 1000; the right end is 100 − 10 + 1000 − 10 = 1080,
        // and a refused spin in between changes nothing.
        evening.House.Delay("MR", 1);
        Spin(evening, Losing, 0.2);
        evening.House.Say("MR", win);
        evening.Seconds(4);
        Assert.Equal((1080, 1080), (Table.ShownBalance, evening.House.Balance));
    }

    [Fact]
    public void Without_any_answer_the_player_ends_at_the_sign_in()
    {
        using var evening = Evening.At(Room, 100);
        Stake(evening, "10");
        evening.House.Drop("MR");
        Spin(evening, Losing, 31);
        Assert.Equal("Please Wait Network is not Responding", Table.Alerts.Message);
        evening.UntilScene("Loading");
    }

    [Fact]
    public void The_pay_table_says_which_cards_make_a_hand()
    {
        using var evening = Evening.At(Room);
        var board = Drawn.Read(evening.Drawn.In("Stage"));
        Assert.Contains("COLOR Three of one suit ×3", board);
        Assert.Contains("STRAIGHT A run of any suits ×7", board);
    }

    /// <summary>
    /// Each hand gets 500 plus its place in the list, so every payout is different and a row that
    /// reads the wrong key shows the wrong number. The second hand therefore reads ×501 and the
    /// tenth ×509.
    /// </summary>
    [Fact]
    public void The_pay_table_shows_the_payouts_sent_by_the_house()
    {
        using var evening = Evening.At(Room);
        Assert.Equal("×150", TestHost.Text("Trio-KtoJ-Same"));
        var other = new NetObject();
        foreach (var (index, hand) in SlotHands.All.Index())
            other.PutInt(hand.Key, 500 + index);
        evening.House.Say("PAYOUTDETAILS", other);
        evening.Seconds(0.1);
        Assert.Equal(("×501", "×509"), (TestHost.Text("Trio-KtoJ-Same"), TestHost.Text("Pair")));
    }
}
