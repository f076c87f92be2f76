/*
 * Describes to the shared tests how the war table is played: its buttons, promised returns, sample
 * outcomes and the moments worth a picture. The entries hold delegates, so nothing is clicked
 * until a test runs them with an evening. Those delegates build on Place and Bets for the stake,
 * and fix the cards through Deal. With cards given as player, dealer, player, dealer, "HK SK DA
 * C9" is a tie of kings followed by a war that the ace wins against the nine.
 */
using Salon.Client.CardsWar;
using Salon.Engine;
using Salon.Rules.CardsWar;
using Salon.Tests.Cards;

namespace Salon.Tests.CardsWar;

/// Cards for the shoe alternate between player and dealer, starting with the player's.
public static class WarHabits
{
    public static Habits[] All =>
    [
        new("CasinoWar", PlayOneRound)
        {
            ResetButtons = ["Close", "Fold", "Rebet", "Clear"],
            PlayForTranscript = PlayForTranscript,
            ClearsStake = true,
            Promises =
            [
                new("Play", WarRules.WinReturns), new("Tie", WarRules.TieBetReturns), new("War", WarRules.WonWarReturns),
                new("War", WarRules.TiedWarReturns), new("Fold", WarRules.FoldReturns),
            ],
            Outcomes = [new("HT S4", "") { History = "HT S4" }, new("C2 DQ", "") { History = "C2 DQ" }],
            Spots = () => [(TestHost.Shown("PlaySpot"), "PLAY"), (TestHost.Shown("TieSpot"), "TIE")],
            Moments =
            [
                new("betting", evening => { Bets(evening); evening.Place("TieSpot", 50, 20); evening.Seconds(0.6); }),
                new("dealing", evening => { Bets(evening); evening.Deal("HK SK"); evening.Seconds(0.75); }),
                new("deciding", evening => { Bets(evening); evening.Deal("HK SK"); evening.Await("War"); evening.Seconds(0.5); }),
                new("clash", evening => { Bets(evening); evening.Deal("HK SK"); evening.Play("War"); evening.Seconds(0.28); }),
                new("result", evening => { Bets(evening); evening.Deal("HK SK DA C9"); evening.Play("War"); evening.Seconds(4); }),
                new("top-up", evening => { Bets(evening); evening.House.TopUp(250); evening.Seconds(1); }),
                new("history", History),
            ],
        },
    ];

    /// <summary>
    /// Searches anew on each access, so it needs the table to be on screen and keeps no reference
    /// to one that has gone.
    /// </summary>
    public static CasinoWarApplication Table => Find.ByType<CasinoWarApplication>()!;

    /// <summary>
    /// Picks each chip before clicking the spot, even when the same chip comes twice. Chips 500 and
    /// 100 give the clicks 500-Chip, spot, 100-Chip, spot.
    /// </summary>
    public static void Place(this Evening evening, string spot, params int[] chips)
    {
        foreach (var chip in chips)
        {
            evening.Click($"{chip}-Chip");
            evening.Click(spot);
        }
    }

    static void PlayOneRound(Evening evening)
    {
        if (TestHost.Sees("Rebet"))
            evening.Click("Rebet");
        // Looked for after the click on Rebet, so that a stake which Rebet has put back can be
        // cleared before the 10 is placed.
        if (TestHost.Sees("Clear"))
            evening.Click("Clear");
        evening.Place("PlaySpot", 10);
        evening.Click("Deal");
        // A tie halts the round until the player decides, so waiting for open betting alone would
        // not end there.
        evening.Until(() => Table.playerModel.canPlaceBet || TestHost.Sees("War"));
        if (TestHost.Sees("War"))
            evening.Click("War");
    }

    /// Plays a win, then a tie with a tie bet that is folded, then a tie that goes to war.
    static void PlayForTranscript(Evening evening)
    {
        evening.Place("PlaySpot", 100);
        evening.Deal("HA SK");
        evening.Play("Rebet");
        evening.Place("TieSpot", 50);
        evening.Deal("H7 S7");
        evening.Play("Fold", "Rebet");
        evening.Deal("HK SK DA C9");
        evening.Play("War");
        evening.Await("Rebet");
    }

    static void Bets(Evening evening) => evening.Place("PlaySpot", 500, 100);

    static void History(Evening evening)
    {
        Bets(evening);
        // The player wins, loses and wins again, which gives the history both kinds of result.
        // Rebet after each hand puts up the stake for the next.
        foreach (var cards in (string[])["HT S4", "C2 DQ", "SA HJ"])
        {
            evening.Deal(cards);
            evening.Play("Rebet");
        }
        evening.Click("History");
        evening.Seconds(0.6);
    }
}
