/*
 * Describes four roulette rooms to the shared tests: two spun by hand, one of them with only
 * twelve numbers, and two on a countdown. The double zero is number 37 in bets and results and is
 * labelled 00. Each room takes its pictures from RoulettePlay.Moments with one of the three bet
 * layouts below. The timed rooms have their own transcript, and the Jolo room goes on to play a
 * win that is collected on a later visit.
 */
using Salon.Rules.RouletteSpecial;
using Salon.Tests.Roulette;
using static Salon.Rules.BetType;

namespace Salon.Tests.RouletteSpecial;

public static class SpecialRouletteHabits
{
    static readonly Outcome[] outcomes = [new("37", "00"), new("8", "8")];

    /// <summary>
    /// Puts the top line between the corner and the line bet. The slice drops the first four
    /// promises, which are the inside bets already added, so 4 must match their number; the result
    /// has nine promises.
    /// </summary>
    static readonly Promise[] timedPromises =
    [
        .. RoulettePlay.InsideBets(SpecialRules.TimedAmerican), Promise.Of("Top line", SpecialRules.TimedAmerican, ZERO, 9),
        .. RoulettePlay.PromisesOf(SpecialRules.TimedAmerican)[4..],
    ];

    /// <summary>
    /// Written out because this cloth promises no line bet, and its dozen bet goes by the name
    /// "Six".
    /// </summary>
    static readonly Promise[] twelvePromises =
    [
        .. RoulettePlay.InsideBets(SpecialRules.Twelve), Promise.Of("Six", SpecialRules.Twelve, DOZEN, 1),
        Promise.Of("Column", SpecialRules.Twelve, COLUMN, 1), Promise.Of("Outside", SpecialRules.Twelve, OTHER, 1),
    ];

    /// <summary>
    /// In the calls to Moments the number after the bets is the spin time and the rest are results:
    /// "6, 2, 6, 1, 9, 4" waits 6 seconds and plays 2, 6, 1, 9 and 4. The first result has to win
    /// with the bets. The transcript of the twelve-number room lists its own bets, as split and
    /// corner have other positions there and the line is missing.
    /// </summary>
    public static Habits[] All =>
    [
        new("SpecialRoulette12", RoulettePlay.PlayOneRound)
        {
            PlayForTranscript = RoulettePlay.ForTranscript([.. RoulettePlay.BetsOnTwo, (ZERO, 3), (STRAIGHT, 37)]),
            Outcomes = outcomes,
            Spots = RoulettePlay.Spots,
            Results = RoulettePlay.ResultsOf(SpecialRules.American),
            Promises = RoulettePlay.PromisesOf(SpecialRules.American),
            Moments = RoulettePlay.Moments(AmericanBets, 2, 37, 21, 8, 14),
        },
        new("Roulette12", RoulettePlay.PlayOneRound)
        {
            PlayForTranscript = RoulettePlay.ForTranscript(
                (STRAIGHT, 2), (SPLIT, 4), (STREET, 1), (CORNER, 4), (DOZEN, 1), (COLUMN, 2), (OTHER, 2)),
            Outcomes = [new("2", "2"), new("8", "8")],
            Spots = RoulettePlay.Spots,
            Results = RoulettePlay.ResultsOf(SpecialRules.Twelve, times: 2),
            Promises = twelvePromises,
            StripLags = true,
            Moments = RoulettePlay.Moments(TwelveBets, 6, 2, 6, 1, 9, 4),
        },
        new("SpecialAmRouletteTimer", RoulettePlay.PlayOneRound)
        {
            TakesBets = () => RoulettePlay.Roulette.TakesBets,
            PlayForTranscript = PlayTimedForTranscript,
            Outcomes = outcomes,
            Spots = RoulettePlay.Spots,
            Results = RoulettePlay.ResultsOf(SpecialRules.American),
            Promises = timedPromises,
            Countdown = 50,
            StripLags = true,
            Moments = RoulettePlay.Moments(TimedBets, 5.5, 14, 21, 8, 37),
        },
        new("JoloRouletteTimer", RoulettePlay.PlayOneRound)
        {
            Answers = ["MR", "TAKE"],
            ResetButtons = ["Refresh", "Close", "TakeWin", "Rebet", "Clear"],
            TakesBets = () => RoulettePlay.Roulette.TakesBets,
            PlayForTranscript = evening =>
            {
                PlayTimedForTranscript(evening);
                // Runs second, since it starts by leaving and coming back to the table where the
                // first part ended.
                ComeBackToBetsAndWin(evening);
            },
            Outcomes = outcomes,
            Spots = RoulettePlay.Spots,
            Results = RoulettePlay.ResultsOf(SpecialRules.American),
            Promises = timedPromises,
            Countdown = 50,
            StripLags = true,
            Moments = RoulettePlay.Moments(TimedBets, 5.5, 37, 21, 8, 14),
        },
    ];

    static void PlayTimedForTranscript(Evening evening)
    {
        // Straight 37 is the bet here that cannot win on 2, so the round has a losing stake among
        // the winning ones.
        evening.PlayTwo([.. RoulettePlay.BetsOnTwo, (ZERO, 4), (STRAIGHT, 37)]);
        evening.ComeBack();
        evening.UntilSent();
    }

    /// Confirms his bets and leaves, comes back for the result, leaves again, and takes the win on the next visit.
    static void ComeBackToBetsAndWin(Evening evening)
    {
        evening.ComeBack();
        evening.Place(10, STRAIGHT, 2);
        // Confirming comes before leaving, so that the bet is at the house while the player is
        // away.
        evening.Click("BetOk");
        evening.Seconds(1);
        Evening.Table.LevelSelect();
        evening.UntilScene("MainMenu");
        evening.SitDown("JoloRouletteTimer");
        evening.Seconds(1.1);
        // Fixes 2 before the wheel starts and stops short of taking the win, which is left for the
        // visit after the next ComeBack.
        evening.PlayTo(2);
        evening.ComeBack();
        evening.TakeWin();
    }

    /// <summary>
    /// Stakes 1860. Number 37 wins its straight bet, while 14 wins both its own 10 and the 1050 on
    /// the second column, so either can stand first among a room's results.
    /// </summary>
    static void AmericanBets(Evening evening)
    {
        evening.Place(100, DOZEN, 3);
        evening.Place(100, ZERO, 6);
        evening.Place(500, OTHER, 2);
        evening.Place(1000, COLUMN, 2);
        evening.Place(50, COLUMN, 2);
        evening.Place(50, CORNER, 7);
        evening.Place(50, STRAIGHT, 37);
        evening.Place(10, STRAIGHT, 14);
    }

    static void TimedBets(Evening evening)
    {
        evening.Place(5, ZERO, 9);
        evening.Place(2, ZERO, 3);
        evening.Place(10, ZERO, 7);
        // The three zero bets add 17 to the American layout, which makes 1877.
        AmericanBets(evening);
    }

    /// <summary>
    /// Stakes 375. Number 2 wins its own 50 and the 100 on black, but loses the 150 on 9.
    /// </summary>
    static void TwelveBets(Evening evening)
    {
        evening.Place(5, SPLIT, 15);
        evening.Place(100, OTHER, 2);
        evening.Place(100, STRAIGHT, 9);
        evening.Place(50, STRAIGHT, 9);
        evening.Place(50, STRAIGHT, 2);
        evening.Place(50, DOZEN, 2);
        evening.Place(10, DOZEN, 2);
        evening.Place(10, CORNER, 3);
    }
}
