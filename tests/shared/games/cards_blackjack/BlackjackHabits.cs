/*
 * Describes the blackjack table for the shared tests and plays arranged shoes there. Place stakes
 * on a spot, Deal from the common card steps arranges the cards and starts the hand, and Play
 * presses the buttons as they appear. The string of cards and the list of buttons belong together:
 * a hit too many or too few gives the later hands and the dealer other cards. Split is also the
 * opening of several moments and of the history.
 */
using Salon.Client.CardsBlackjack;
using Salon.Engine;
using Salon.Rules.CardsBlackjack;
using Salon.Tests.Cards;

namespace Salon.Tests.CardsBlackjack;

/// Cards for the shoe are given in the order of the deal: the dealer's open card, the spots, his hidden card, the spots again.
public static class BlackjackHabits
{
    public static Habits[] All =>
    [
        new("Blackjack", PlayOneRound)
        {
            // In the winning outcome, the hands have 19 and 17, and the dealer goes from 16 to 26
            // with the last king. In the longest loss, the player stands on 16, while the dealer
            // draws five more cards to reach 17.
            Answers = ["DEAL_RES", "HIT_RES", "STAND_RES", "DOUBLE_RES", "SPLIT_RES", "INSURANCE_RES", "GETACTIONS_RES", "NOBJ", "FINAL"],
            ClearsStake = true,
            Promises =
            [
                new("Blackjack", BlackjackRules.BlackjackReturns), new("Win", BlackjackRules.WinReturns), new("Push", 1),
                new("Double", BlackjackRules.WinReturns), new("Split", BlackjackRules.WinReturns),
                new("Insurance", BlackjackRules.InsuranceReturns),
            ],
            Spots = () => Find.AllByType<BlackjackBetRegion>().Select(spot => (spot.Node, "Spades")),
            Card = card => NewCards.LoadAll()[card],
            Outcomes =
            [
                new("DT S9 CK D6 HT H7 SK", "") { History = "S9 HT DT D6 SK CK H7" },
                new("DK C8 DA H9", "") { History = "C8 H9 DK DA" },
            ],
            LongestLoss = "D2 S8 DA H8 DA DA DA DT DA",
            ResetButtons = ["Refresh", "Close", "No", "Stand", "Rebet", "Clear"],
            PlayForTranscript = PlayForTranscript,
            Moments =
            [
                new("betting", evening => { Bets(evening); evening.Seconds(0.6); }),
                new("dealing", evening => { Bets(evening); evening.Deal("DA SA C8 D6 HK H8"); evening.Seconds(2.18); }),
                new("insurance",
                    evening => { Bets(evening); evening.Deal("DA SA C8 D6 HK H8"); evening.Await("Yes"); evening.Seconds(0.5); }),
                new("deciding", Split),
                new("result", evening => { Split(evening); evening.Play("Double"); evening.AwaitResult(); evening.Seconds(1.5); }),
                new("clearing", evening => { Split(evening); evening.Play("Stand"); evening.AwaitResult(); evening.Seconds(2.85); }),
                new("lost", Lost),
                new("long-hands", LongHands),
                new("history", History),
            ],
        },
    ];

    public static BlackjackGameLogic Table => Find.ByType<BlackjackGameLogic>()!;

    /// <summary>
    /// The spot is clicked first, since the chips then go to it.
    /// </summary>
    public static void Place(this Evening evening, int spot, params int[] chips)
    {
        evening.Click($"Spot{spot}");
        foreach (var chip in chips)
            evening.Click($"{chip}-Chip");
    }

    public static void AwaitResult(this Evening evening) => evening.Until(() => Table.winAmtLabel.HasNews, 30, "the result");

    static void PlayOneRound(Evening evening)
    {
        if (TestHost.Sees("Rebet"))
            evening.Play("Rebet", "Clear");
        evening.Place(3, 10);
        evening.Click("Deal");
        // Ends when the result shows, the game is over or the player has left the table. Insurance
        // is declined, and otherwise the hand stands; while neither button is there, the loop only
        // lets time pass.
        while (Evening.Scene == "Blackjack" && Table.IsGameInProgress && !Table.winAmtLabel.HasNews)
        {
            (Find.ByName("No") ?? Find.ByName("Stand"))?.Get<Button>()!.Press();
            evening.Seconds(0.2);
        }
    }

    /// In the first round, one hand is insured and split into one that busts and one that is doubled to a push; the other hand loses.
    /// In the second round, one hand has blackjack and the other wins.
    static void PlayForTranscript(Evening evening)
    {
        evening.Place(9, 50);
        evening.Place(3, 100);
        // After the split, the first hand goes from 18 to 23, and the second doubles 11 to 17,
        // level with the dealer's ace and six. The other hand stands on 16 and loses.
        evening.Deal("DA S8 C9 D6 H8 C7 SK C3 C5 S6");
        evening.Play("Yes", "No", "Split", "Hit", "Double", "Stand", "Rebet");
        // Blackjack needs no move, so the one Stand belongs to the hand with 19, which beats the
        // dealer's 17.
        evening.Deal("DT SA C9 D7 HK HK");
        evening.Play("Stand");
        evening.Await("Rebet");
    }

    static void Bets(Evening evening)
    {
        // Stakes 650 on spot 3 and 160 on spot 9.
        evening.Place(3, 500, 100, 50);
        evening.Place(9, 100, 50, 10);
    }

    static void Split(Evening evening)
    {
        Bets(evening);
        // The first hand is blackjack, and the eights are split into 14 and 11. The hit busts the
        // 14 with 24, which leaves the 11 to decide: Double makes it 20 with the nine and beats
        // the dealer's 17, and Stand loses.
        evening.Deal("DA SA C8 D6 HK H8 D6 S3 SQ C9");
        evening.Play("Yes", "Split", "Hit");
        evening.Await("Double");
        evening.Seconds(0.6);
    }

    static void Lost(Evening evening)
    {
        Bets(evening);
        // The dealer's king and ace end the round without a button: 17 loses, and the other
        // blackjack is a push.
        evening.Deal("DK SA C8 DA HK H9");
        evening.AwaitResult();
        evening.Seconds(1.2);
    }

    static void LongHands(Evening evening)
    {
        Bets(evening);
        // The split hands grow to six cards with 15 and seven cards with 16. The last Stand is for
        // the ace and five, and then the dealer draws six cards, from 5 to 25.
        evening.Deal("D2 S2 CA D3 H2 H5 C2 D2 S3 C3 D4 HA H2 SA H3 C2 H4 D2 S2 C3 H2 DA ST");
        evening.Play("Split", "Hit", "Hit", "Hit", "Hit", "Stand", "Hit", "Hit", "Hit", "Hit", "Hit", "Stand", "Stand");
        evening.AwaitResult();
        evening.Seconds(1.2);
    }

    static void History(Evening evening)
    {
        Split(evening);
        // Standing on the 11 ends the first round; Rebet then brings back the same stakes for the
        // second, where both hands stand and the dealer busts.
        evening.Play("Stand", "Rebet");
        evening.Deal("DT S9 CK D6 HT H7 SK");
        evening.Play("Stand", "Stand");
        evening.Await("Rebet");
        evening.Click("History");
        evening.Seconds(0.6);
    }
}
