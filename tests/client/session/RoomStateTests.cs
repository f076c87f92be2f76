/*
 * Sends room messages to a signed-in session and checks what it keeps for the table: the second,
 * the balance, past results and payouts. State builds the "LR" message, and At uses it to enter an
 * empty scene named after the room, so no table code interferes. The count combines the timer
 * value sent with the time on the static stopwatch NetworkManager.st. Two later tests set the
 * session's fields by hand, and the last uses a real table.
 */
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Tests.Session;

/// What the house sends about a room, and what a table finds in the session.
public class RoomStateTests
{
    /// <summary>
    /// Past results are left out when null, not sent as an empty text. The session keeps
    /// resultToCome as shouldWait.
    /// </summary>
    static NetObject State(int timer = 12, string resultToCome = "1", string? past = null)
    {
        var state = new NetObject();
        state.PutDouble("realchips", 77.5);
        state.PutUtfString("resultToCome", resultToCome);
        state.PutUtfString("nextHandStart", "3000");
        if (past is not null)
            state.PutUtfString("pastresults", past);
        state.PutInt("timer", timer);
        return state;
    }

    static Evening At(string room, NetObject state)
    {
        var evening = Evening.InLobby(scenes: () => Scenes.Register(room, () => { }));
        // No join was requested here, so the room's name must be set before the "LR" message
        // arrives.
        evening.Session.currentRoomName = room;
        evening.House.Say("LR", state);
        evening.UntilScene(room);
        return evening;
    }

    /// <summary>
    /// The second is the timer plus the elapsed time, rounded with halves going up: 12 + 0.3 gives
    /// 12, 12 + 0.5 gives 13, 12 + 10.3 gives 22. With resultToCome "0", or in the last two rooms,
    /// it stays at 12.
    /// </summary>
    [Theory]
    [InlineData("ERouletteTimer", "1", 0.3, 12)]
    [InlineData("ERouletteTimer", "1", 0.5, 13)]
    [InlineData("ERouletteTimer", "1", 10.3, 22)]
    [InlineData("ERouletteTimer", "0", 10, 12)]
    [InlineData("JoloTargetTimer", "1", 10, 12)]
    [InlineData("DoubleChanceTimer", "1", 10, 12)]
    public void The_session_counts_the_seconds_if_the_table_does_not(string room, string resultToCome, double after, int second)
    {
        using var evening = At(room, State(12, resultToCome));
        // Entering the room has already used some time on the stopwatch, so only the rest is
        // stalled.
        evening.Stall(after - NetworkManager.st.Elapsed.TotalSeconds);
        Assert.Equal(second, evening.Session.timeValue);
        Assert.Equal(after, NetworkManager.st.Elapsed.TotalSeconds, 0.001);
    }

    [Fact]
    public void A_new_room_state_restarts_the_count_and_a_result_ends_it()
    {
        using var evening = At("ERouletteTimer", State(12));
        evening.Seconds(2);
        evening.House.Say("LR", State(30));
        evening.Seconds(5.5);
        // 30 plus 5.5 seconds gives 36; had the first count gone on, it would be near 20.
        Assert.Equal(36, evening.Session.timeValue);
        evening.House.Say("MR", new NetObject());
        // "MR" ends the count, so these five seconds change nothing.
        evening.Seconds(5);
        Assert.Equal(36, evening.Session.timeValue);
    }

    [Fact]
    public void The_session_passes_balance_results_and_state_to_the_table()
    {
        using var evening = At("ERouletteTimer", State(past: "7`12``5"));
        evening.House.Say("CHTBT", new NetObject());
        evening.Frames(3);
        Assert.Equal((77.5, "3000", "1"), (evening.Session.dRealChips, evening.Session.nextHandStart, evening.Session.shouldWait));
        // The empty text between two backticks is kept, so later results do not move up.
        Assert.Equal(["7", "12", "", "5"], evening.Session.gamePastResult);
        Assert.Equal(12, evening.Session.dataobject!.GetInt("timer"));
        Assert.Contains(evening.House.Heard, frame => frame.Contains("HTBT"));
    }

    /// <summary>
    /// This state has no timer, which leaves the second at -1.
    /// </summary>
    [Fact]
    public void The_wheel_of_riches_sends_its_balance_in_a_nested_object()
    {
        var state = new NetObject();
        var player = new NetObject();
        player.PutDouble("realchips", 5);
        state.PutNetObject("userinfo", player);
        using var evening = At("WheelOfRiches", state);
        Assert.Equal((5.0, -1), (evening.Session.dRealChips, evening.Session.timeValue));
    }

    /// <summary>
    /// Second plus offset decides: 58 leaves the second at 50, while 59 sets it to 0 and clears
    /// totflag. waitFlag is set in both rows.
    /// </summary>
    [Theory]
    [InlineData(50, 8, 50)]
    [InlineData(50, 9, 0)]
    public void The_count_restarts_at_the_length_of_a_round(int second, int offset, int expected)
    {
        using var evening = new Evening();
        evening.Seconds(1);
        var session = evening.Session;
        (session.timeValue, session.totflag) = (second, true);
        session.setTimeValue(offset);
        Assert.Equal((expected, expected > 0, true), (session.timeValue, session.totflag, session.waitFlag));
    }

    /// <summary>
    /// A second far below zero does not restart at 0: -100 becomes -2, while -49 becomes 0.
    /// </summary>
    [Theory]
    [InlineData(-100, 0, -2)]
    [InlineData(-49, 0, 0)]
    [InlineData(20, 49, 0)]
    [InlineData(20, 0, 20)]
    public void The_short_round_restarts_by_its_own_rule(int second, int offset, int expected)
    {
        using var evening = new Evening();
        evening.Session.timeValue = second;
        evening.Session.setMiniTimerValue(offset);
        Assert.Equal(expected, evening.Session.timeValue);
    }

    [Fact]
    public void Each_payout_is_assigned_to_its_kind_of_bet()
    {
        using var evening = Evening.InLobby();
        var inside = new NetObject();
        inside.PutDouble("STRAIGHTBETSPAY", 3.5);
        var payouts = new NetObject();
        payouts.PutNetObject("insideBets", inside);
        evening.House.Say("payoutdetails", payouts);
        evening.Frames(2);
        // Without "aw" the message is ignored. The values are static, so this also needs them to
        // be 0 when the test starts.
        Assert.Equal(0, WheelGamesPayoutDetails.straightBet);
        payouts.PutBool("aw", true);
        evening.House.Say("payoutdetails", payouts);
        evening.Frames(2);
        // A kind of bet missing from the message reads as 0.
        Assert.Equal((3.5, 0.0), (WheelGamesPayoutDetails.straightBet, WheelGamesPayoutDetails.dozenBet));
    }

    /// <summary>
    /// The limit for a timed table is 2 seconds; the untimed one is kept even after an hour.
    /// </summary>
    [Theory]
    [InlineData("ERouletteTimer", 1.9, false)]
    [InlineData("ERouletteTimer", 2, true)]
    [InlineData("ERoulette", 3600, false)]
    public void After_the_computer_sleeps_a_timed_table_is_joined_again(string room, double away, bool again)
    {
        using var evening = Evening.At(room);
        var handle = Scenes.Active.Handle;
        evening.Sleep(away);
        evening.Seconds(1);
        // The scene has the same name after joining again, so only its handle tells a new table
        // from the old one.
        Assert.Equal(again, Scenes.Active.Handle != handle);
        Assert.Equal(room, Evening.Scene);
    }
}
