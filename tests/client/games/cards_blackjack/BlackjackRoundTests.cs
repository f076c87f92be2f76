/*
 * Plays whole blackjack hands against the house and checks totals, ribbons, balances and the
 * history once they are settled. A test places chips, hands `Deal` the cards in the order they
 * leave the shoe, and then presses buttons by name. Cards go to the dealer, then to each spot from
 * the left, twice round; the rest are drawn as the moves and the dealer need them. The later tests
 * disturb the exchange with refused, repeated and missing answers or with top-ups, none of which
 * may make the table count chips twice.
 */
using Salon.Client.CardsBlackjack;
using Salon.Engine;
using Salon.Rules.CardsBlackjack;
using Salon.Tests.Cards;
using Salon.Tests.CardsBlackjack;
using static Salon.Tests.CardsBlackjack.BlackjackHabits;

namespace Salon.Client.Tests.Games.CardsBlackjack;

public sealed class BlackjackRoundTests : IDisposable
{
    /// <summary>
    /// A new evening for each case, so every balance below is reckoned from 1000.
    /// </summary>
    readonly Evening evening = Evening.At("Blackjack", balance: 1000);

    /// The totals and ribbons on the table, the dealer's last.
    static string Marks => string.Join(", ", Table.DeckRegions.OfType<BJDeckRegion>().Where(hand => hand.marks.Total != "")
        .Select(hand => hand.marks.Total + (hand.marks.Result == BJResult.UNKNOWN ? "" : $" {hand.marks.Result}")));

    public void Dispose() => evening.Dispose();

    /// <summary>
    /// The stake is 100. A blackjack pays 3 to 2, giving 1000 - 100 + 250 = 1150. Insurance costs
    /// 50 and returns 150, so an insured loss to a blackjack ends at 1000. A split or double stakes
    /// another 100: 5, 6 and 9 make 20 against 26, giving 1000 - 200 + 400 = 1200. An ace with a
    /// king after a split is a plain 21 that wins even money, and split aces get one card each with
    /// no further move.
    /// </summary>
    [Theory]
    [InlineData("D9 SA CT HK", "", "21 BLACKJACK, 19", 1150)]
    [InlineData("DK S9 CA HK", "", "19 LOOSE, 21 BLACKJACK", 900)]
    [InlineData("DA SA CK HK", "", "21 PUSH, 21 BLACKJACK", 1000)]
    [InlineData("DA S9 CK HK", "Yes", "19 LOOSE, 21 BLACKJACK", 1000)]
    [InlineData("DA S9 CK HK", "No", "19 LOOSE, 21 BLACKJACK", 900)]
    [InlineData("DA S9 C6 HK", "Yes Stand", "19 WIN, 17", 1050)]
    [InlineData("DA S9 C8 HK", "No Stand", "19 PUSH, 19", 1000)]
    [InlineData("D6 S5 CT H6 C9 CK", "Double", "20 WIN, 26 BURST", 1200)]
    [InlineData("DT S8 C7 H8 C6 DK SQ", "Split Hit Stand", "24 BURST, 18 WIN, 17", 1000)]
    [InlineData("DT SA C9 HA CK D5", "Split", "21 WIN, 16 LOOSE, 19", 1000)]
    [InlineData("DT S2 CT H2 C3 D4 HA S4 C5", "Hit Hit Hit Hit Hit", "21 WIN, 20", 1100)]
    [InlineData("DT SA C7 H7", "Stand", "18 WIN, 17", 1100)]
    public void After_a_hand_the_table_has_the_balance_of_the_house(string cards, string moves, string marks, double balance)
    {
        evening.Place(3, 100);
        evening.Deal(cards);
        evening.Play(moves.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        evening.AwaitResult();
        Assert.Equal(marks, Marks);
        Assert.Equal($"{balance}.00", evening.Text("balanceLabel"));
        Assert.Equal(balance, evening.House.Balance);
        evening.Await("Rebet");
        // Leaves the table a moment to clear the cards before none may be found.
        evening.Seconds(0.3);
        Assert.Empty(Find.AllByType<BJCardScript>());
    }

    [Fact]
    public void Two_spots_are_dealt_briskly_and_played_from_the_left_and_a_rebet_restores_their_chips()
    {
        // Spot 9 is staked first on purpose: spot 3 must still be dealt and played first.
        evening.Place(9, 50, 10);
        evening.Place(3, 100);
        var dealt = Time.Now;
        evening.Deal("DA SA C5 D7 H6 H6 CT");
        evening.Await("Yes");
        Assert.InRange(Time.Now - dealt, 4, 6);
        // An ace and a six count 7 or 17, five and six 11, and the dealer shows only the ace.
        Assert.Equal("7/17, 11, 11", Marks);
        Assert.Equal("It costs 50", Table.insuranceCost.Text);
        Assert.Equal(DealerState.Player4ToIdle, Table.animationState);
        evening.Play("No", "Yes", "Stand", "Double");
        evening.AwaitResult();
        Assert.Equal("17 LOOSE, 21 WIN, 18", Marks);
        // The stakes are 100 and 60, plus 30 for insuring spot 9 and 60 for doubling it, 250 in
        // all. Only spot 9 wins, and gets back twice its 120.
        Assert.Equal(["1|1|SA, H6|DA, D7|250|240", "||C5, H6, CT|||"],
            Table.historyPanel.rows.Rows.Select(row => string.Join('|', row.Select(cell => cell.Text))));
        evening.Await("Rebet");
        evening.Click("10-Chip");
        Assert.Equal("Please Click On Rebet", Table.Alerts.Message);
        evening.Click("Rebet");
        // The rebet repeats the chips first placed, 100 and 60, without insurance or double. It
        // leaves 990 - 160 = 830, and the right click gives back the last chip of spot 9, the 10,
        // which shows that single chips are restored and not just sums.
        Assert.Equal("160", evening.Text("playAmtLabel"));
        evening.Click("Spot9", MouseButton.Right);
        Assert.Equal("840.00", evening.Text("balanceLabel"));
    }

    [Theory]
    [InlineData("DA S9 C5 D7 HT H6", "Yes", 750)]
    [InlineData("DT S9 C5 D7 HT H6", "Stand", 800)]
    public void A_double_click_decides_one_hand_only(string cards, string button, double balance)
    {
        evening.Place(3, 100);
        evening.Place(9, 100);
        evening.Deal(cards);
        evening.Play(button);
        evening.Seconds(0.3);
        // The button must be gone soon after the click, so that a second click finds nothing to
        // press. It returns for spot 9, with just one insurance of 50 paid in the first case and
        // nothing more in the second.
        Assert.False(TestHost.Sees(button));
        evening.Await(button);
        Assert.Equal((9, balance), (Table.currentTurn, Table.ShownBalance));
    }

    [Fact]
    public void The_sign_says_that_the_dealer_plays_only_after_a_dealt_blackjack_is_seen()
    {
        evening.Place(3, 100);
        evening.Deal("D9 SA CT HK");
        evening.Until(() => evening.Drawn.Sign == "DEALER PLAYS", 20);
        // The dealer's total is still 9 when the sign changes, so his second card has not been
        // counted by then.
        Assert.Equal("21 BLACKJACK, 9", Marks);
    }

    [Fact]
    public void The_dealers_ace_drops_from_eleven_to_one_only_once()
    {
        evening.Place(3, 10);
        evening.Deal("DA ST C5 HT CK C9");
        evening.Play("No", "Stand");
        List<string> totals = [];
        evening.Until(() =>
        {
            // Noted at each check, so that even a brief wrong total is caught. Ace and five make
            // 16; the king would make 26, so the ace drops to one and 16 stays; the nine makes 25.
            // Taking off ten again would show 15.
            totals.Add(Table.HandAt(15).marks.Total);
            return Table.winAmtLabel.HasNews;
        });
        Assert.Equal(["11", "16", "25"], totals.Distinct());
    }

    [Fact]
    public void Without_enough_chips_no_insurance_is_offered_and_no_double_is_sent()
    {
        evening.Place(3, 1000);
        evening.Deal("DA S5 C8 H6");
        // `Play` gets to Double without answering an insurance question, so none was asked. The
        // whole balance is staked, and neither offer can be paid.
        evening.Play("Double");
        Assert.Equal("Not Enough Balance", Table.Alerts.Message);
        evening.Play("Stand");
        evening.Until(() => !Table.IsGameInProgress, 20);
        Assert.Equal("Insufficient Balance for Rebet", Table.Alerts.Message);
        Assert.False(TestHost.Sees("Rebet"));
    }

    [Fact]
    public void A_refused_deal_reopens_betting_and_is_not_added_to_the_rebet()
    {
        evening.Place(3, 50);
        evening.House.RefuseNextBet();
        evening.Press(Key.Enter);
        evening.Await("Deal");
        // Deals the same chips again after the refusal. Had the refused deal been remembered, the
        // rebet would be 100 instead of 50.
        evening.Deal("D9 SA CT HK");
        evening.Play("Rebet");
        Assert.Equal("50", evening.Text("playAmtLabel"));
    }

    [Theory]
    [InlineData("DEAL_RES")]
    [InlineData("INSURANCE_RES")]
    [InlineData("HIT_RES")]
    [InlineData("FINAL")]
    public void A_repeated_answer_counts_once(string answer)
    {
        evening.House.Repeat(answer);
        evening.Place(3, 100);
        evening.Deal("DA S9 C6 H5 C5");
        evening.Play("Yes", "Hit", "Stand", "Rebet");
        // 19 beats 17, so 1000 - 150 + 200 = 1050, and the rebet takes 100. An answer counted
        // twice would change this sum or add a row or a stake to the history.
        Assert.Equal("950.00", evening.Text("balanceLabel"));
        Assert.Equal("150", Assert.Single(Table.historyPanel.rows.Rows)[4].Text);
    }

    [Fact]
    public void A_missing_answer_leads_to_the_sign_in_and_the_losing_hand_counts()
    {
        evening.House.Drop("HIT_RES");
        evening.Place(3, 100);
        evening.Deal("DT ST C9 H6 CK");
        evening.Play("Hit");
        // Leaving doesn't spare the player the wait: the answer to his hit is still due, and the
        // alert comes after about 30 seconds. The house has dealt the king, which makes 26, so the
        // stake is lost there.
        evening.Click("Leave");
        evening.Seconds(30.5);
        Assert.Equal("Please Wait Network is not Responding", Table.Alerts.Message);
        evening.UntilScene("Loading");
        Assert.Equal(900, evening.House.Balance);
    }

    [Fact]
    public void A_top_up_counts_once_whenever_it_arrives()
    {
        evening.Place(3, 100);
        evening.Deal("DT ST C9 HT");
        evening.Await("Stand");
        evening.House.TopUp(1);
        evening.Click("Stand");
        evening.Seconds(0.3);
        evening.House.TopUp(20);
        evening.AwaitResult();
        evening.House.TopUp(300);
        evening.Play("Rebet");
        Assert.Equal("Accept Refresh Amount", Table.Alerts.Message);
        evening.Play("Refresh", "Rebet", "Clear");
        // The top-ups come before the move, just after it and after the result. 20 beats 19, so
        // 1000 + 100 + 321 = 1421, and Clear returns the chips of the rebet.
        Assert.Equal("1421.00", evening.Text("balanceLabel"));
    }
}
