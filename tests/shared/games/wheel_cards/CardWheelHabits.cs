/*
 * Describes how to play the card wheel in its untimed and its timed room, and what each result
 * shows. A result such as "7-1" is an index into cards and a bonus step, and the same index is the
 * position of that card's spot. Both rooms share the outcomes, promises, moments and transcript,
 * while betting and waiting go through WheelPlay and WheelTranscript.
 */
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules;
using Salon.Rules.WheelCards;

namespace Salon.Tests.WheelCards;

public static class CardWheelHabits
{
    /// <summary>
    /// The shared history moment clicks a button named History; here the history is a tab of the
    /// menu, so that moment is filtered out and replaced below.
    /// </summary>
    static readonly Moment[] moments =
    [
        .. WheelPlay.Moments(Bets, "7-0", "2-1", "4-0", "12-2", "9-0", "0-0", "11-0").Where(moment => moment.Name != "history"),
        new("menu", evening => OpenMenu(evening), Second: 3),
        new("rules", evening => OpenMenu(evening, "RulesTab"), Second: 3),
        new("history", evening =>
        {
            Bets(evening);
            foreach (var result in (string[])["7-0", "12-2", "3-0"])
            {
                // The first round plays the bets placed above. AwaitBetting then repeats them if
                // Rebet can be pressed, and leaves betting open for the next result or the menu.
                evening.PlayTo(result);
                evening.AwaitBetting();
            }
            OpenMenu(evening, "HistoryTab");
        }, Second: 20),
    ];

    /// <summary>
    /// In "7-1" the 7 is cards[7], HQ, and the 1 stands for 2X, so the bonus win equals the game
    /// win: 2800 + 2800 = 5600. A 0 brings no multiplier.
    /// </summary>
    static readonly Outcome[] outcomes =
    [
        new("7-1", "HQ 2X")
        {
            Sign = "HQ",
            History = "HQ Heart Q (2X)",
            Panel = "YOU WON 5600 GAME WIN 2800 BONUS WIN 2800 2X",
        },
        new("3-0", "SJ") { History = "SJ Spade J" },
    ];

    /// <summary>
    /// The order is that of the board positions. The array must stay above results, whose
    /// initialiser reads it.
    /// </summary>
    static readonly string[] cards = ["CJ", "CQ", "CK", "SJ", "SQ", "SK", "HJ", "HQ", "HK", "DJ", "DQ", "DK", "JOKER"];

    static readonly IEnumerable<Outcome> results = cards.Select((card, number) => new Outcome($"{number}-0", card));

    /// <summary>
    /// With HQ drawn, 7 (HQ) and 18 (Hearts) match while 13 (J) and 20 (EVEN) miss, so the round
    /// mixes hits and losses.
    /// </summary>
    static readonly Action<Evening> forTranscript =
        WheelTranscript.Of("7-1", evening => { evening.PlaceOn(10, 7); evening.PlaceOn(50, 13, 18, 20); });

    static readonly Promise[] promises =
    [
        Promise.Of("Card", CardBoard.Board, WheelPays.Straight, 7, 7, 0),
        Promise.Of("Rank", CardBoard.Board, CardBoard.Rank, CardBoard.FirstRank, 0, 0),
        Promise.Of("Suit", CardBoard.Board, CardBoard.Suit, CardBoard.FirstSuit, 0, 0),
        Promise.Of("Odd", CardBoard.Board, CardBoard.Parity, CardBoard.Odd, 7, 0),
        Promise.Of("Even", CardBoard.Board, CardBoard.Parity, CardBoard.Even, 8, 0),
        .. WheelPlay.BonusPromises,
    ];

    public static Habits[] All =>
    [
        new("RavoZedaviro", PlayOneRound)
        {
            ResetButtons = ["Refresh", "Close", "Stop", "Rebet", "Clear"],
            Outcomes = outcomes,
            Results = results,
            Spots = Spots,
            Promises = promises,
            PlayForTranscript = forTranscript,
            Moments = moments,
        },
        new("RavoZedaviroTimer", PlayOneRound)
        {
            Answers = ["MR", "TIME"],
            Outcomes = outcomes,
            Results = results,
            Spots = Spots,
            Promises = promises,
            Countdown = 40,
            TakesBets = WheelTranscript.TakesBets,
            PlayForTranscript = forTranscript,
            Moments = moments,
        },
    ];

    public static void OpenMenu(Evening evening, string? tab = null)
    {
        evening.Click("Menu");
        evening.Seconds(1.1);
        if (tab is null)
            return;
        evening.Click(tab);
        evening.Seconds(0.7);
    }

    static void PlayOneRound(Evening evening)
    {
        evening.Press(Key.Escape);
        evening.Seconds(0.6);
        WheelPlay.PlayOneRound(evening);
    }

    static IEnumerable<(Node, string)> Spots()
    {
        // Indexed by board position: cards 0 to 12, ranks 13 to 15, suits 16 to 19, then EVEN 20
        // and ODD 21. A higher position would throw.
        string[] words = [.. cards, "J", "Q", "K", "Clubs", "Spades", "Hearts", "Diamonds", "EVEN", "ODD"];
        return Find.AllByType<WheelSpot>().Select(spot => (spot.Node, words[spot.BetPosNumber]));
    }

    static void Bets(Evening evening)
    {
        evening.PlaceOn(5, 12);
        evening.PlaceOn(10, 9, 17);
        evening.PlaceOn(100, 7);
        evening.PlaceOn(500, 14);
        evening.PlaceOn(50, 2, 17, 21);
    }
}
