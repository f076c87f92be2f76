/*
 * Measures how much of the stakes BasicStrategy wins back, once through the messages of the room
 * and once directly on BlackjackRound. The room test plays each hand with PlayHand, which leaves
 * the decisions to PlayDecks. The direct test is fast enough for a million hands and needs no
 * leeway.
 */
using Salon.Rules.Cards;
using Salon.Rules.CardsBlackjack;

namespace Salon.GameServer.Tests.Games.CardsBlackjack;

public sealed class BlackjackReturnTests : AtBlackjack
{
    /// With a million hands, the return is uncertain by 0.11 %. That takes minutes: SALON_HANDS=1000000 ./test house Basic_strategy
    [Fact]
    public void Basic_strategy_gets_nearly_all_stakes_back_from_the_room()
    {
        var hands = int.Parse(Environment.GetEnvironmentVariable("SALON_HANDS") ?? "10000");
        house.House.TopUp("ann", 10_000_000);
        for (var i = 0; i < hands; i++)
        {
            PlayHand();
            guest.Heard();
            // Only errors are kept, so the log does not grow with the number of hands.
            house.Log.RemoveAll(line => !line.StartsWith("ERROR"));
        }
        // Gain also contains the top-up, which came after first was read. A net loss of 500 in
        // 10,000 hands gives 1 - 500 / 100,000 = 0.995.
        var returned = 1 + (Gain - 10_000_000) / (10.0 * hands);
        // 10,000 hands allow 3.5 / 100 = 0.035 on either side.
        var leeway = hands < 1_000_000 ? 3.5 / Math.Sqrt(hands) : 0;
        Assert.InRange(returned, 0.99 - leeway, 1 + leeway);
    }

    [Fact]
    public void Basic_strategy_gets_back_between_99_and_100_percent_of_a_million_hands()
    {
        // The fixed seed makes every run play the same hands.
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
            // Extra stakes from splits and doubles count in the gain, but the result is measured
            // against the first stake of 1.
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
        // The hand may be over right after the deal. Read leaves the messages in place, so FINAL
        // can still be taken below.
        if (!guest.Read().Exists(message => message.Cmd == "FINAL"))
        {
            PlayDecks(dealt, open);
            Move("GETACTIONS", -1);
        }
        guest.Take("FINAL");
    }

    /// <summary>
    /// A split answers with new decks, which the recursion plays to their end. The loop stops when
    /// an answer has no actions left, whether the array is missing or empty.
    /// </summary>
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
}
