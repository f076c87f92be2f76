/*
 * Describes the timed Andar Bahar table for the shared tests and offers the steps of a player
 * there. A result is given as a number of cards, which Arrange turns into a deal that ends with
 * the first card matching the house card. Bet places chips, AwaitWin and AwaitOpenBets follow the
 * round, and the transcript and the moments are made of these. The table runs by its own clock, so
 * the steps wait for it instead of starting a round.
 */
using Salon.Client.CardsAndarBahar;
using Salon.Engine;
using Salon.Rules.Cards;
using Salon.Rules.CardsAndarBahar;
using Salon.Tests.Cards;

namespace Salon.Tests.CardsAndarBahar;

public static class AndarBaharHabits
{
    public static Habits[] All =>
    [
        new("AndarBaharTimer", PlayOneRound)
        {
            // The outcomes 34 and 20 and the longest loss 48 are even, so Bahar, on which
            // PlayOneRound bets, loses with each. The longest moment takes 49 instead, with which
            // Bahar wins. "waiting" sits down at 40.2, just after the countdown has reached 0 at
            // second 40.
            Answers = ["PMR", "MR", "TIME"],
            TakesBets = () => Table.canBet,
            PlayForTranscript = PlayForTranscript,
            Arrange = (evening, cards) => evening.Arrange(int.Parse(cards)),
            Promises =
            [
                Promise.Of("Andar", AndarBaharRules.Board, BetType.None, (int)BetPos.Andhar, (int)BetPos.Andhar),
                Promise.Of("Bahar", AndarBaharRules.Board, BetType.None, (int)BetPos.Bahar, (int)BetPos.Bahar),
            ],
            Outcomes = [new("34", "A"), new("20", "A")],
            LongestLoss = "48",
            Spots = () => [(TestHost.Shown("Andhar"), "ANDAR PAYS ×2"), (TestHost.Shown("Bahar"), "BAHAR PAYS ×1.9")],
            Countdown = 40,
            Foreseen = cell => cell.Split(' ')[^1],
            Moments =
            [
                new("betting", evening => { Bets(evening); evening.Seconds(2); }, Second: 330),
                new("deciding", Deciding),
                new("result", evening => { Bets(evening); evening.Arrange(34); evening.AwaitWin(); evening.Seconds(1.9); }, Second: 330),
                new("longest", evening => { Bets(evening); evening.Arrange(49); evening.AwaitWin(); evening.Seconds(1.9); }),
                new("rebet", evening => { Bets(evening); evening.AwaitWin(); evening.Await("Rebet"); evening.Seconds(2.5); }),
                new("waiting", evening => { }, Second: 40.2),
            ],
        },
    ];

    public static AndharBaharGameManager Table => Find.ByType<AndharBaharGameManager>()!;

    static int Dealt => Table.dealer.ActiveCards.Count;

    /// Sets the number of cards in the next deal. Bahar wins if it is odd.
    public static void Arrange(this Evening evening, int cards)
    {
        // The matching card depends on the house card, so that one must be open first.
        evening.Until(() => Table.dealer.houseCard.Face is not null);
        var house = Table.dealer.houseCard.Face!.Value;
        // Leaving out the rank of the house card keeps the deal from ending early. A pack of 52
        // leaves 48 others, so with the match 49 cards are the longest deal; 1 gives the match
        // alone.
        var others = PlayingCard.Deck.Where(card => card.Rank != house.Rank).ToArray();
        // The number of cards is also the seed, so the same number and house card give the same
        // deal again.
        new Random(cards).Shuffle(others);
        var match = PlayingCard.Deck.First(card => card.Rank == house.Rank && card != house);
        evening.House.NextResult(string.Join(' ', others.Take(cards - 1).Append(match)));
    }

    public static void Bet(this Evening evening, string side, params int[] chips)
    {
        foreach (var chip in chips)
        {
            // A chip that is already chosen isn't clicked again: two bets of 50 in a row need one
            // click on the chip and two on the side.
            if (Table.BetAmt != chip)
                evening.Click($"{chip}-Chip");
            evening.Click(side);
        }
    }

    /// <summary>
    /// Looks at the light of a betting spot, so it works in a round without bets too.
    /// </summary>
    public static void AwaitWin(this Evening evening) =>
        evening.Until(() => Table.ActiveChips.Any(spot => spot.light.Active), 80, "the win");

    /// Waits until there is time for a few clicks.
    public static void AwaitOpenBets(this Evening evening) =>
        evening.Until(() => Table.canBet && Table.timerController.SecondsLeft > 8, 80, "betting");

    static void PlayOneRound(Evening evening)
    {
        evening.AwaitOpenBets();
        if (TestHost.Sees("Rebet"))
            evening.Play("Rebet", "Clear");
        evening.Bet("Bahar", 10);
    }

    /// Plays a round with bets, one without, and one with bets that are refused.
    static void PlayForTranscript(Evening evening)
    {
        evening.Bet("Bahar", 50);
        evening.Bet("Andhar", 100, 20);
        // Four cards are even, so the 120 on Andhar win and the 50 on Bahar lose.
        PlayOn(evening, cards: 4);
        PlayOn(evening, cards: 1);
        evening.Bet("Andhar", 20);
        evening.House.RefuseNextBet();
        PlayOn(evening, cards: 1);
    }

    static void PlayOn(Evening evening, int cards)
    {
        evening.Arrange(cards);
        // Waiting for the win first makes sure that the open bets are those of the next round, not
        // of this one.
        evening.AwaitWin();
        evening.AwaitOpenBets();
        evening.Step();
    }

    static void Deciding(Evening evening)
    {
        Bets(evening);
        evening.Arrange(20);
        // Stops at 12 cards of a deal of 20, while the match is still to come.
        evening.Until(() => Dealt == 12, 60);
        evening.Seconds(0.25);
    }

    static void Bets(Evening evening)
    {
        evening.AwaitOpenBets();
        evening.Bet("Bahar", 50);
        evening.Bet("Andhar", 50, 100);
    }
}
