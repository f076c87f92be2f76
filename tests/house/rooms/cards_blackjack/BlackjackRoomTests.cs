using Salon.GameServer.CardsBlackjack;
using Salon.Rules.Cards;
using Salon.Rules.CardsBlackjack;

namespace Salon.GameServer.Tests.Games.CardsBlackjack;

public sealed class BlackjackRoomTests : IDisposable
{
    readonly TestHouse house = new(new BlackjackRoom());
    readonly Guest guest;
    readonly decimal first;

    public BlackjackRoomTests()
    {
        guest = house.Guest("ann", "Blackjack");
        first = house.House.BalanceOf("ann");
    }

    double Gain => (double)(house.House.BalanceOf("ann") - first);

    public void Dispose() => house.Dispose();

    [Theory]
    [InlineData(3, 9, 0, 0)]
    [InlineData(3, 10_001, 0, 0)]
    [InlineData(3, 10.5, 0, 0)]
    [InlineData(3, -50, 9, 100)]
    [InlineData(4, 50, 0, 0)]
    [InlineData(3, 50, 3, 50)]
    [InlineData(3, 10_000, 9, 10_000)]
    [InlineData(0, 0, 0, 0)]
    public void A_bad_deal_is_refused_and_moves_no_chip(int spot, double stake, int other, double otherStake)
    {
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
    public void A_move_that_is_not_open_changes_nothing(string command, int position)
    {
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
    public void Nothing_tells_the_hidden_card_before_the_insurance_is_answered()
    {
        string DealWith(string hidden)
        {
            house.House.NextResult("Blackjack", $"DA S8 {hidden} H8");
            Deal((3, 100));
            var told = guest.Take("DEAL_RES");
            Move("HIT", 3);
            told.PutInt("hit", guest.Take("HIT_RES").GetInt("status"));
            told.PutUtfString("handid", guest.Heard());
            guest.Join("Blackjack");
            guest.Heard();
            return told.GetDump();
        }
        Assert.Equal(DealWith("CK"), DealWith("C5"));
    }

    [Theory]
    [InlineData("DT ST C9 H6", null, -100)]
    [InlineData("DT ST C9 H6 CK", "HIT", -100)]
    [InlineData("DA ST CK HT", null, -100)]
    [InlineData("DT S8 C9 H8 C2 C3", "SPLIT", -200)]
    [InlineData("DT ST C9 HT", null, 100)]
    public void Who_is_cut_off_stands_with_what_he_has(string cards, string? move, double gain)
    {
        house.House.NextResult("Blackjack", cards);
        Deal((3, 100));
        if (move != null)
            Move(move, 3);
        house.House.CutLink("ann");
        Assert.Equal(gain, Gain);
    }

    [Fact]
    public void A_double_that_cannot_be_paid_leaves_the_hand_open()
    {
        house.House.NextResult("Blackjack", "DT S5 C9 H6 CT");
        Deal((3, (double)first));
        Move("DOUBLE", 3);
        Assert.Equal(101, guest.Take("DOUBLE_RES").GetInt("status"));
        Move("HIT", 3);
        Move("GETACTIONS", -1);
        Assert.Equal((double)first, Gain);
    }

    /// A million hands leave the return uncertain by 0.11 %. They take minutes: SALON_HANDS=1000000 ./test house Basic_strategy
    [Fact]
    public void Basic_strategy_at_the_room_gets_nearly_all_back()
    {
        var hands = int.Parse(Environment.GetEnvironmentVariable("SALON_HANDS") ?? "10000");
        house.House.TopUp("ann", 10_000_000);
        for (var i = 0; i < hands; i++)
        {
            PlayHand();
            guest.Heard();
            house.Log.RemoveAll(line => !line.StartsWith("ERROR"));
        }
        var returned = 1 + (Gain - 10_000_000) / (10.0 * hands);
        var leeway = hands < 1_000_000 ? 3.5 / Math.Sqrt(hands) : 0;
        Assert.InRange(returned, 0.99 - leeway, 1 + leeway);
    }

    [Fact]
    public void Basic_strategy_gets_back_between_99_and_100_percent_of_a_million_hands()
    {
        var chance = new Random(5);
        double gain = 0;
        for (var i = 0; i < 1_000_000; i++)
        {
            var round = new BlackjackRound(new Shoe(BlackjackRules.Decks, chance), [(3, 1)]);
            if (round.OffersInsurance)
                round.Insure(false);
            while (round.Current is { } hand)
            {
                Action move = BasicStrategy.Move(hand.Cards, round.Dealer.Cards[0], round.ActionsOf(hand)) switch
                {
                    BJAction.HIT => round.Hit,
                    BJAction.STAND => round.Stand,
                    BJAction.DOUBLEDOWN => round.Double,
                    _ => () => round.Split(),
                };
                move();
            }
            round.Finish();
            gain += round.Hands.Sum(hand => hand.ReturnAgainst(round.Dealer) - hand.Stake);
        }
        Assert.InRange(1 + gain / 1_000_000, 0.99, 1);
    }

    void PlayHand()
    {
        Deal((3, 10));
        var dealt = guest.Take("DEAL_RES");
        var open = PlayingCard.Parse(dealt.GetUtfString("dealerCard"));
        if (dealt.GetBool("insurance"))
            Move("INSURANCE", 3);
        if (!guest.Read().Exists(message => message.Cmd == "FINAL"))
        {
            PlayDecks(dealt, open);
            Move("GETACTIONS", -1);
        }
        guest.Take("FINAL");
    }

    void PlayDecks(NetObject told, PlayingCard open)
    {
        foreach (INetObject deck in told.GetNetArray("decksdata")!)
        {
            List<PlayingCard> cards = [.. deck.GetUtfStringArray("cardslist")!.Select(PlayingCard.Parse)];
            for (var codes = deck.GetIntArray("nextactions"); codes?.Length > 0;)
            {
                var action = BasicStrategy.Move(cards, open, [.. codes.Select(code => (BJAction)code)]);
                var command = action == BJAction.DOUBLEDOWN ? "DOUBLE" : $"{action}";
                Move(command, deck.GetInt("deckposition"));
                var answer = guest.Take(command + "_RES");
                if (action == BJAction.SPLIT)
                    PlayDecks(answer, open);
                if (action == BJAction.HIT)
                    cards.Add(PlayingCard.Parse(answer.GetUtfString("card")));
                codes = answer.GetIntArray("validactions");
            }
        }
    }

    void Deal(params (int Spot, double Stake)[] bets)
    {
        var sent = new NetArray();
        foreach (var (spot, stake) in bets)
        {
            var bet = new NetObject();
            bet.PutInt("betposition", spot);
            bet.PutDouble("betamount", stake);
            sent.AddNetObject(bet);
        }
        var deal = new NetObject();
        deal.PutNetArray("dealbets", sent);
        guest.Say("DEAL", deal);
    }

    void Move(string command, int position)
    {
        var move = new NetObject();
        move.PutInt("betposition", position);
        guest.Say(command, move);
    }
}
