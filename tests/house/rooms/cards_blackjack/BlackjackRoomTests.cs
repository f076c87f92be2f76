/*
 * Tests the rules of the blackjack room with fixed cards. NextResult lists them in the order of
 * dealing: the dealer's open card, one card for each spot, the dealer's hidden card, a second card
 * for each spot, then the cards drawn later. Status 100 means an accepted command and 101 a
 * refused one. Gain shows what the round has cost or brought so far.
 */
namespace Salon.GameServer.Tests.Games.CardsBlackjack;

public sealed class BlackjackRoomTests : AtBlackjack
{
    [Theory]
    [InlineData(3, 9, 0, 0)]
    [InlineData(3, 10_001, 0, 0)]
    [InlineData(3, 10.5, 0, 0)]
    [InlineData(3, -50, 9, 100)]
    [InlineData(4, 50, 0, 0)]
    [InlineData(3, 50, 3, 50)]
    [InlineData(3, 10_000, 9, 10_000)]
    [InlineData(0, 0, 0, 0)]
    public void A_bad_deal_is_refused_and_costs_nothing(int spot, double stake, int other, double otherStake)
    {
        // Spot 0 stands for no bet, so the last case sends an empty list.
        Deal([.. new[] { (spot, stake), (other, otherStake) }.Where(bet => bet.Item1 != 0)]);
        Assert.NotEqual(100, guest.Take("DEAL_RES").GetInt("status"));
        Assert.Equal(0, Gain);
    }

    [Theory]
    [InlineData("HIT", 9)]
    [InlineData("SPLIT", 3)]
    [InlineData("SURRENDER", 3)]
    [InlineData("INSURANCE", 3)]
    [InlineData("DEAL", 3)]
    [InlineData("GETACTIONS", -1)]
    [InlineData("GETACTIONS", 9)]
    public void An_impossible_move_changes_nothing(string command, int position)
    {
        // Spot 3 gets ST and S6, which are no pair, so SPLIT is impossible. The C5 must still be
        // next after the refusals: 16 + 5 = 21.
        house.House.NextResult("Blackjack", "D9 ST C8 DT S6 H8 C5");
        Deal((3, 100), (9, 100));
        guest.Heard();
        Move(command, position);
        Assert.All(guest.Read(), message => Assert.Equal(101, message.Params!.GetInt("status")));
        guest.Heard();
        Move("HIT", 3);
        Assert.Equal("21", guest.Take("HIT_RES").GetUtfString("cardssum"));
        Assert.Equal(-200, Gain);
    }

    [Fact]
    public void Nothing_reveals_the_hidden_card_before_the_insurance_is_decided()
    {
        string DealWith(string hidden)
        {
            house.House.NextResult("Blackjack", $"DA S8 {hidden} H8");
            Deal((3, 100));
            var told = guest.Take("DEAL_RES");
            Move("HIT", 3);
            told.PutInt("hit", guest.Take("HIT_RES").GetInt("status"));
            // Overwrites the hand number, which may differ between the deals, with the commands
            // heard, so that they are compared as well.
            told.PutUtfString("handid", guest.Heard());
            guest.Join("Blackjack");
            guest.Heard();
            return told.GetDump();
        }
        // CK gives the dealer a blackjack and C5 does not, yet all that the player is told must be
        // equal.
        Assert.Equal(DealWith("CK"), DealWith("C5"));
    }

    [Theory]
    [InlineData("DT ST C9 H6", null, -100)]
    [InlineData("DT ST C9 H6 CK", "HIT", -100)]
    [InlineData("DA ST CK HT", null, -100)]
    [InlineData("DT S8 C9 H8 C2 C3", "SPLIT", -200)]
    [InlineData("DT ST C9 HT", null, 100)]
    public void A_player_who_loses_the_connection_stands_on_every_hand(string cards, string? move, double gain)
    {
        house.House.NextResult("Blackjack", cards);
        Deal((3, 100));
        if (move != null)
            Move(move, 3);
        house.House.CutLink("ann");
        Assert.Equal(gain, Gain);
    }

    [Fact]
    public void A_double_beyond_the_balance_is_refused_and_the_hand_goes_on()
    {
        house.House.NextResult("Blackjack", "DT S5 C9 H6 CT");
        // The whole balance is staked, so nothing is left for the double. The CT stays in the shoe
        // for the hit: 11 + 10 = 21 beats 19.
        Deal((3, (double)first));
        Move("DOUBLE", 3);
        Assert.Equal(101, guest.Take("DOUBLE_RES").GetInt("status"));
        Move("HIT", 3);
        Move("GETACTIONS", -1);
        Assert.Equal((double)first, Gain);
    }
}
