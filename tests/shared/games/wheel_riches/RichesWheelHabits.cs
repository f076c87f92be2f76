/*
 * Describes how to play the wheel of riches, where one spin can lead on to a bonus or to free
 * spins. Plain results run from 0 to 36; those starting with 37 bring up btnBonus and those with
 * 38 btnFreeSpin, followed by the numbers of the feature. Spin queues a result and starts it,
 * Reach stops at a feature's button, and PlayOut carries the round to its end through
 * PlayFeatures. Place chooses spots by bet type as well as by position.
 */
using Salon.Client.Wheel;
using Salon.Client.WheelRiches;
using Salon.Engine;
using Salon.Rules.WheelRiches;

namespace Salon.Tests.WheelRiches;

public static class RichesWheelHabits
{
    /// <summary>
    /// Looked up afresh on each use, so it follows the scene that is open. PlayFeatures keeps one
    /// instance for the whole round.
    /// </summary>
    public static WheelOfRichesLogic Table => Find.ByType<WheelOfRichesLogic>()!;

    public static Habits[] All =>
    [
        new("WheelOfRiches", PlayOneRound)
        {
            // Equals the limit of the last wait in PlayFeatures; keep the two in step.
            LongestRound = 260,
            Answers = ["MR", "MRFS"],
            ResetButtons = ["Refresh", "Close", "btnFreeSpin", "btnBonus", "Rebet", "Clear"],
            Promises =
            [
                Promise.Of("Number", RichesBoard.Board, RichesBoard.Straight, 7, 7),
                Promise.Of("Color", RichesBoard.Board, RichesBoard.Outside, 3, 7),
                Promise.Of("Even, odd", RichesBoard.Board, RichesBoard.Outside, 6, 7),
                Promise.Of("Half", RichesBoard.Board, RichesBoard.Outside, 7, 7),
            ],
            Outcomes = [new("26", "26"), new("4", "4")],
            LongestLoss = "38-4-4-4",
            Results = Enumerable.Range(0, 37).Select(number => new Outcome($"{number}", $"{number}")),
            Spots = Spots,
            StripLags = true,
            PlayForTranscript = PlayForTranscript,
            Moments =
            [
                new("betting", evening => { Bets(evening); evening.Seconds(0.6); }),
                new("deciding", evening => { Bets(evening); Spin(evening, "17"); evening.Seconds(1.1); }),
                new("result", evening => { Bets(evening); PlayOut(evening, "26"); evening.Seconds(1.2); }),
                new("free-spins", evening => { Bets(evening); Reach(evening, "38-26-3-9", "btnFreeSpin"); evening.Seconds(1); }),
                new("granted", evening =>
                {
                    Bets(evening);
                    Reach(evening, "38-26-3-9", "btnFreeSpin");
                    evening.Click("btnFreeSpin");
                    // The click only starts the free spins. The picture has to wait for the flag
                    // that shows the result, with 15 seconds as the limit.
                    evening.Until(() => Table.FreeSpinsLogic.freeSpins.ShowResult, 15);
                    evening.Seconds(0.1);
                }),
                new("series", evening =>
                {
                    Bets(evening);
                    Reach(evening, "38-3-26-9", "btnFreeSpin");
                    evening.Click("btnFreeSpin");
                    // Ends when the history holds exactly two rows, so it relies on starting with
                    // fewer. The 3.6 seconds then run on into the series.
                    evening.Until(() => Table.history.Rows.Count == 2, 40);
                    evening.Seconds(3.6);
                }),
                new("bonus", evening =>
                {
                    Bets(evening);
                    Reach(evening, "37-20", "btnBonus");
                    evening.Seconds(1);
                    evening.Click("btnBonus");
                    evening.Seconds(3.2);
                }),
                new("history", evening =>
                {
                    Bets(evening);
                    foreach (var result in (string[])["17", "37-5", "4", "38-26-3", "0"])
                    {
                        PlayOut(evening, result);
                        // Betting must be open again before the next spin, and this call also
                        // repeats the bets if Rebet can be pressed.
                        evening.AwaitBetting();
                    }
                    evening.Click("History");
                    evening.Seconds(0.5);
                }),
            ],
        },
    ];

    /// <summary>
    /// The type is needed because positions repeat: 7 is both a straight number and an outside
    /// group. A search by position alone could click the wrong one. A position missing from its
    /// type throws.
    /// </summary>
    public static void Place(Evening evening, int chip, int type, params int[] positions)
    {
        evening.TakeChip(chip);
        foreach (var position in positions)
            evening.Click(Table.dictBetRegions[type].First(spot => spot.BetPosNumber == position).Node);
    }

    public static void Spin(Evening evening, string result)
    {
        // The result has to be queued before the click that asks for it.
        evening.House.NextResult(result);
        evening.Click("Spin");
    }

    /// Spins until that button is available.
    public static void Reach(Evening evening, string result, string button)
    {
        Spin(evening, result);
        evening.Until(() => TestHost.Sees(button), 15, button);
        // Gives the button half a second after it appears, before the caller clicks it or takes
        // the picture.
        evening.Seconds(0.5);
    }

    public static void PlayOut(Evening evening, string result)
    {
        Spin(evening, result);
        PlayFeatures(evening);
    }

    static IEnumerable<(Node, string)> Spots()
    {
        // Outside positions count from 1, hence the index less one: position 6 gives groups[5],
        // ODD.
        string[] groups = ["RED", "CYAN", "YELLOW", "PINK", "EVEN", "ODD", Half(7), Half(8)];
        return Find.AllByType<WheelSpot>().Select(spot => (spot.Node, spot.IsStraight ? spot.BetPos : groups[spot.BetPosNumber - 1]));

        static string Half(int group)
        {
            // Finds the numbers of a group by asking the board, in rising order, and names the
            // group by the first and last: one covering 1 to 18 would read "1–18". An empty group
            // would throw.
            var covered = Enumerable.Range(0, RichesBoard.Numbers).Where(number => RichesBoard.Covers(group, number)).ToList();
            return $"{covered[0]}–{covered[^1]}";
        }
    }

    /// <summary>
    /// Queues no result, so the round may bring a feature; PlayFeatures copes with either case.
    /// </summary>
    static void PlayOneRound(Evening evening)
    {
        evening.AwaitBetting();
        Place(evening, 10, RichesBoard.Straight, 7);
        evening.Click("Spin");
        PlayFeatures(evening);
    }

    /// Plays a number, the bonus, free spins, and bets that are refused.
    static void PlayForTranscript(Evening evening)
    {
        Place(evening, 10, RichesBoard.Straight, 17);
        Place(evening, 25, RichesBoard.Outside, 6);
        // The bets on 17 and on position 6, ODD, both match the plain 17. The next two results
        // lead through the bonus and the free spins.
        foreach (var result in (string[])["17", "37-5", "38-17-4"])
        {
            PlayOut(evening, result);
            evening.AwaitBetting();
        }
        evening.House.RefuseNextBet();
        evening.Click("Spin");
        // After a refusal the table must take bets again before Clear is clicked.
        evening.Until(() => Table.TakesBets, 5, "the refusal");
        evening.Click("Clear");
    }

    static void PlayFeatures(Evening evening)
    {
        var table = Table;
        // Expects the wheel to be turning already. The flag stays up while a feature waits for its
        // button, so the button must end this wait too. "17" ends with the flag down, "37-5" with
        // btnBonus in sight.
        evening.Until(() => !table.bIsWheelRotating || TestHost.Sees("btnFreeSpin") || TestHost.Sees("btnBonus"), 45, "the wheel's stop");
        // Enter is for a waiting feature only; a plain round has already stopped and also passes
        // the last wait at once.
        if (table.bIsWheelRotating)
            evening.Press(Key.Enter);
        evening.Until(() => !table.bIsWheelRotating, 260, "the round's end");
    }

    static void Bets(Evening evening)
    {
        // Number 26 is listed twice, with 25 and 5, so a result of 26 finds 30 on its spot.
        foreach (var (number, chip) in ((int, int)[])[(0, 5), (7, 10), (12, 2), (17, 50), (31, 100), (26, 25), (26, 5)])
            Place(evening, chip, RichesBoard.Straight, number);
        Place(evening, 100, RichesBoard.Outside, 2);
        Place(evening, 25, RichesBoard.Outside, 6, 6);
    }
}
