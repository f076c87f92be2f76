/*
 * Plays whole rounds at a digit wheel table and checks bets, balance, history and autoplay. The
 * trials take the room and the kind of bet as arguments and read the number of rings from the
 * table, so one trial can serve different wheels. Most follow one path: place a chip, steer the
 * house, wait for the rings to turn, for the result to be shown or for bets to open, then compare
 * the table with the house. The extension methods read or drive an evening for them. Table and
 * Alert go through the static Evening, so one evening at a time can be in use.
 */
using Salon.Client.Digits;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Tests.Games.Digits;

/// Tests that both digit wheels must pass, and helpers for their tests.
static class DigitTrials
{
    /// <summary>
    /// Asked for anew at each use, so a trial that leaves and sits down again reads the table of
    /// its present visit.
    /// </summary>
    public static DigitTable Table => Evening.Digits;

    public static string Alert => Table.Alerts.Message;

    /// Returns the last results as the player sees them, newest first.
    public static IReadOnlyList<string> LastResults(this Evening evening) => AllHabits.Of(Evening.Scene).Strip(evening.Drawn);

    /// Opens the history and returns its oldest round.
    public static IReadOnlyDictionary<string, string> FirstRow(this Evening evening)
    {
        evening.OpenWindow("History", 20);
        // The newest round comes first in the history, so the oldest is at the end.
        return evening.Drawn.History[^1];
    }

    /// Returns the bets of each "MD" so far, as "type/position:amount ...".
    public static List<string> SentBets(this Evening evening) =>
    [
        .. evening.House.Heard.Select(FrameSerializer.ParseFrame).Where(frame => frame?.Cmd == "MD").Select(frame => string.Join(' ',
            frame!.Params!.GetNetArray("MDOS")!.Cast<INetObject>()
                .Select(bet => $"{bet.GetInt("bettype")}/{bet.GetUtfString("betpos")}:{bet.GetDouble("betamount")}"))),
    ];

    /// Returns the stake that the player sees on a spot's cell.
    public static double StakeOn(Enum kind, int name) =>
        Evening.DigitSpot(kind, name).Cells[0] is { IsPlayed: false } cell ? cell.Stake : 0;

    public static void RightClick(this Evening evening, Enum kind, object name) =>
        evening.Click(Evening.DigitSpot(kind, name).Node, MouseButton.Right);

    /// Sits down at a timed table after rounds with these results.
    public static Evening SitDownAfter(string room, int length, params string[] results)
    {
        var evening = Evening.InLobby();
        // The results are queued with the house before any time passes, so that the coming draws
        // use them in this order.
        Array.ForEach(results, result => evening.House.All.NextResult(room, result));
        evening.Frame = TimeSpan.FromSeconds(0.25);
        // One round length for each result: three results at 60 seconds take 180 seconds. The
        // coarse frame of a quarter second keeps that to 720 frames.
        evening.Seconds(results.Length * length);
        evening.SitDown(room);
        // The evening is still open and belongs to the caller, who has to dispose of it.
        return evening;
    }

    public static NetObject Told(params (string Key, object Value)[] values)
    {
        var told = new NetObject();
        foreach (var (key, value) in values)
        {
            // Whole numbers are stored as int. Everything else, a double included, goes in as
            // text, so a value that the table reads as a number of another type cannot be passed
            // this way.
            if (value is int whole)
                told.PutInt(key, whole);
            else
                told.PutUtfString(key, $"{value}");
        }
        return told;
    }

    /// Spins with a bet that the house refuses, and waits for the end of the round.
    public static Evening SpinRefused(string room, Enum kind, int spot)
    {
        var evening = Evening.At(room, balance: 1000);
        evening.PlaceOn(kind, 10, spot);
        evening.House.RefuseNextBet();
        evening.Click("Spin");
        // The refusal is told soon after the click, while the end of the round takes until Rebet
        // appears.
        evening.Seconds(0.3);
        Assert.Equal("Internal server problem occured please try again", Alert);
        evening.Until(() => TestHost.Sees("Rebet"), 20);
        // A refused bet makes no hand, so the label shows dashes and the stake of 10 is back in
        // the 1000. The caller gets the evening open and disposes of it.
        Assert.Equal(("-----", 1000), (evening.Text("HandIdLabel"), Table.ShownBalance));
        return evening;
    }

    /// In ten rounds, every ring stops at every digit; every other answer is late.
    public static void EveryRingStopsOnItsDigit(string room, Enum kind, int framesASecond)
    {
        using var evening = Evening.At(room, second: 3);
        evening.Frame = TimeSpan.FromSeconds(1.0 / framesASecond);
        evening.PlaceOn(kind, 10, 7);
        var spins = Table.wheelPanel.Spins;
        for (var round = 0; round < 10; round++)
        {
            // Rings are three digits apart, so they stop at different places. In round 4 they get
            // 4, 7, 0 and so on. Over rounds 0 to 9 each ring meets every digit once.
            int[] digits = [.. spins.Select((_, ring) => (round + 3 * ring) % 10)];
            if (round > 0)
                evening.RebetWhenOffered();
            // Odd rounds get their answer late, by 3 seconds at a timed table and 13 at an untimed
            // one, so the rings must also stop right after a longer turn.
            if (round % 2 == 1)
                evening.House.Delay("MR", Table.IsTimed ? 3 : 13);
            evening.TurnRingsTo(string.Join('-', digits) + "-0");
            evening.Until(() => !spins.Any(spin => spin.IsTurning));

            // Remaining is what a ring still has to go to its digit. It may not be negative and
            // may not exceed 0.06.
            Assert.All(spins.Zip(digits), pair => Assert.InRange(pair.First.Remaining(pair.Second), 0, 0.06));
            // One row more per round proves that a late answer is neither lost nor entered twice.
            Assert.Equal(round + 1, Table.history.Rows.Count);
            Assert.Equal(evening.House.Balance, Table.ShownBalance);
        }
    }

    /// The player leaves after his bets have been sent, and is back before the draw.
    public static void WhoComesBackSeesHisBetsPlayedOnce(string room, Enum kind, int second, string result)
    {
        using var evening = Evening.At(room, second: second);
        evening.PlaceOn(kind, 10, 7);
        evening.House.NextResult(result);
        // The player must not leave before his bets are with the house, or there would be nothing
        // to come back to.
        evening.Until(() => evening.SentBets().Count == 1, 20);
        Table.LevelSelect();
        evening.UntilScene("MainMenu");
        evening.SitDown(room);

        evening.Until(() => Table.Shown is not null, 20);

        // From 10,000 the stake of 10 goes off and 90 comes in, which makes 10,080. The house and
        // the table must agree, and one row means that the hand was entered once.
        Assert.Equal((10_080, 10_080, 1), (evening.House.Balance, Table.ShownBalance, Table.history.Rows.Count));
        Assert.Equal(["10", "90"], Table.history.Rows[0][^2..].Select(cell => cell.Text));
        evening.Until(() => Table.TakesBets, 10);
        evening.PlaceOn(kind, 10, 3);
        // The new chip stands alone on its spot and costs 10, so nothing of the played bet is
        // charged again.
        Assert.Equal((10, 10_070), (StakeOn(kind, 3), Table.ShownBalance));
    }

    /// The bets were never sent, because the table was frozen until after the first draw, or the second.
    public static void BetsThatAStallKeptBackReturnBeforeTheResult(string room, Enum kind, int second, int draws)
    {
        using var evening = Evening.At(room, second: second);
        evening.PlaceOn(kind, 10, 7);
        // The first draw has 7 on every ring and the second 6, as in 7-7-7-0 and 6-6-6-0 with
        // three rings. The bet on 7 would win the first, so a payout for unsent bets would show.
        string[] results =
            [.. Enumerable.Range(0, draws).Select(draw => string.Join('-', Table.wheelPanel.Spins.Select(_ => 7 - draw)) + "-0")];
        Array.ForEach(results, evening.House.NextResult);

        // 20 seconds carry the table over one draw, and a whole cycle is added for the second.
        evening.Stall(20 + (draws - 1) * Table.Cycle!.Length);
        evening.Until(() => Table.Turning is not null, 2);
        evening.Seconds(1);

        var drawn = evening.Drawn;
        // The stake is back one second after the rings begin to turn, before any result is shown.
        Assert.Equal((10_000, 0, 0), (drawn.Balance, drawn.Stake, drawn.Chips.Count));
        Assert.Contains(TableLogic.UnsentAlert, drawn.Alert);
        evening.Until(() => Table.Shown is not null, 20);
        Assert.Equal((0, 10_000), (Table.history.Rows.Count, Table.ShownBalance));
        evening.Until(() => Table.TakesBets, 20);
        evening.Seconds(5);
        // The player had no hand in these rounds, but the strip must still list every draw, also
        // one that fell during the stall.
        Assert.Equal(draws, evening.LastResults().Count);
        evening.PlaceOn(kind, 10, 3);
        Assert.Equal(9990, Table.ShownBalance);
    }

    /// Only a player with bets is told, as soon as the result arrives.
    public static void RefusedBetsReturnBeforeTheResult(string room, Enum kind, int second)
    {
        foreach (var hasBets in (bool[])[true, false])
        {
            using var evening = Evening.At(room, second: second);
            if (hasBets)
            {
                evening.PlaceOn(kind, 10, 7);
                evening.House.RefuseNextBet();
            }
            evening.Until(() => Table.Turning is not null, 30);
            evening.Seconds(1);

            var drawn = evening.Drawn;
            Assert.Equal((10_000, 0, 0), (drawn.Balance, drawn.Stake, drawn.Chips.Count));
            // Both runs end with the same balance and no chips. The alert is what sets them apart:
            // without bets there is nothing to tell.
            Assert.Equal((hasBets, hasBets), (drawn.Alert?.Contains(TableLogic.UnsentAlert) == true, Alert != ""));
            evening.Until(() => Table.Shown is not null, 20);
            Assert.Equal((0, 10_000), (Table.history.Rows.Count, Table.ShownBalance));
        }
    }

    /// Autoplay starts with the next round, and only those rounds are counted.
    public static void AutoplaySwitchedOnDuringASpinBeginsWithItsResult(string room, Enum kind)
    {
        using var evening = Evening.At(room);
        evening.PlaceOn(kind, 10, 7);
        evening.Click("Spin");
        evening.Seconds(2);
        evening.Click("Toggle");
        evening.Until(() => Table.Shown is not null, 20);
        evening.Seconds(3.8);
        // 3.8 seconds after the result the next round has not begun. One bet has been sent and the
        // counter is still at 10, so the spin under way was not counted.
        Assert.Equal(
            (1, "10", true, false),
            (evening.SentBets().Count, evening.Text("AutospinValue"), TestHost.Sees("Stop"), TestHost.Sees("Rebet")));

        evening.Seconds(0.4);

        // The pause ends between 3.8 and 4.2 seconds. The next bet then goes out and takes the
        // counter from 10 to 9.
        Assert.Equal((2, "9"), (evening.SentBets().Count, evening.Text("AutospinValue")));
        Assert.Equal(evening.House.Balance, Table.ShownBalance);
    }

    /// Stop is pressed while the rings turn, or when they have stopped.
    public static void StopEndsAutoplayAfterTheResult(string room, Enum kind, bool duringSpin)
    {
        using var evening = Evening.At(room);
        evening.PlaceOn(kind, 10, 7);
        evening.Click("More");
        evening.Click("Toggle");
        evening.Click("Spin");
        evening.Seconds(1);
        // During a spin this returns at once. Otherwise it waits for the pause in which autoplay
        // is about to begin the next round.
        evening.Until(() => duringSpin || Table.autowaittime, 15);
        evening.Click("Stop");
        evening.Step();
        // The notice makes sense only while a spin is still to end. In the pause autoplay stops
        // without a word.
        Assert.Equal((duringSpin ? "Autoplay ends with this spin!" : "", false), (Alert, TestHost.Sees("Stop")));
        Assert.DoesNotContain(TestHost.DrawnGraphics(), thing => thing is { Name: "IsOn", Alpha: > 0 });

        evening.Until(() => TestHost.Sees("Rebet"), 15);
        Assert.NotNull(Table.Shown);
        evening.Click("Rebet");
        evening.PlaceOn(kind, 10, 7);
        // Six seconds are longer than the pause between autoplay rounds, so a round that started
        // by itself would be seen here.
        evening.Seconds(6);

        // Rebet and one more chip make 20. The counter stays at 24 and one bet has been sent, that
        // of the first spin.
        Assert.Equal((20, "24", 1), (Table.totalBet, evening.Text("AutospinValue"), evening.SentBets().Count));
    }

    /// Tested after a round in which the player had no bets, or in which the house refused them.
    public static void AChipAfterARoundWithoutAHandIsSeenAsAChip(string room, Enum kind, int second, string result, bool wasRefused)
    {
        using var evening = Evening.At(room, second: second);
        if (wasRefused)
        {
            evening.PlaceOn(kind, 10, 7);
            evening.House.RefuseNextBet();
        }
        evening.TurnRingsTo(result);
        evening.Until(() => Table.TakesBets, 10);

        evening.PlaceOn(kind, 10, 3);

        // The new chip counts as a stake and nothing is left on 7. Only 10 is missing from 10,000,
        // so a refused chip has been given back.
        Assert.Equal((10, 0, 9990), (StakeOn(kind, 3), StakeOn(kind, 7), Table.ShownBalance));
    }

    public static void WhoSitsDownAtAnySecondHasHisBetPlayed(string room, Enum kind, int length, int closesAt)
    {
        using var evening = Evening.InLobby();
        evening.Frame = TimeSpan.FromSeconds(0.2);
        for (var second = 0; second < length; second++)
        {
            // Moves to 0.1 seconds past the wanted second of a round. With a length of 60, second
            // 5 and the house at 130, this is (5.1 - 10 + 60) % 60 = 55.1, which leads to 185.1.
            // Adding the length keeps the remainder from being negative.
            evening.Clock.Advance(TimeSpan.FromSeconds((second + 0.1 - evening.House.Seconds % length + length) % length));
            evening.SitDown(room);
            // Up to 4 seconds before closing, bets must open within a second. Later the player
            // waits for the next round: with length 60 and closing at 40, second 36 allows 60 - 36
            // + 3 = 27 seconds.
            var untilOpen = second < closesAt - 4 ? 1 : length - second + 3;
            evening.Until(() => Table.TakesBets && Table.TimerLabel!.SecondsLeft > 12, untilOpen, $"open bets after second {second}");
            evening.PlaceOn(kind, 10, 7);
            Assert.Equal(10, Table.totalBet);

            // Each visit opens a new table whose history starts empty, so its first row is the
            // hand of this visit.
            evening.Until(() => Table.history.Rows.Count == 1, length + 10, $"the hand after second {second}");

            // The house counts hands over the whole evening, so each visit must add exactly one.
            Assert.Equal(second + 1, evening.House.All.HandsOf(Evening.Player));
            Assert.Equal(evening.House.Balance, Table.ShownBalance);
            Table.LevelSelect();
            evening.UntilScene("MainMenu");
        }
    }
}
