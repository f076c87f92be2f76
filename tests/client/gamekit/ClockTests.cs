/*
 * Checks at which second a table opens, closes and sends its bets, with the clock of KitRounds and
 * with that of CountedRounds. SitDown brings a player to a minimal table, ProbeTable, whose
 * callbacks note their turns together with the house's time. PlayUntil moves on to a given second
 * of a later round, and Story joins the turns into one string to compare. In between, the tests
 * stall the client or drop, delay, rename or invent messages, to see whether the clock finds its
 * way back without losing a round or sending too late.
 */
using Salon.Client.GameKit;
using Salon.Client.Session;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using Salon.Tests;

namespace Salon.Client.Tests.GameKit;

/// Both clocks with a real room: a round has 49 s, with the draw at 41 and "MR" at 42.
public class ClockTests
{
    const string Room = "ERouletteMiniTimer";

    static readonly RoundCycle cycle = RoundCycle.KitWheel;

    sealed class ProbeTable : TableLogic, IKitTable
    {
        /// <summary>
        /// SitDown sets these fields after adding the table, and OnStart reads them, so it has to
        /// run later than Add.
        /// </summary>
        public bool OnKit;
        public TimerControllerModule Countdown = null!;
        public Action<string> Note = null!;
        public (int Left, RoundPhase Phase) Shown;

        public KitRounds Kit { get; private set; } = null!;
        /// <summary>
        /// Throws at a table on the kit clock, whose Rounds are of the other type.
        /// </summary>
        public CountedRounds Counted => (CountedRounds)Rounds!;
        public override string loadLevelLabel => Room;
        public override bool IsAtRest => true;

        public void OpenBets() => Note("open");
        public void CloseBets() => Note("close");
        public void SendBets() => Note("send");
        public void AskTime() => Send("GET_TIME", new NetObject());
        public void ShowClock(int left, RoundPhase phase) => Shown = (left, phase);

        protected override void OnStart()
        {
            base.OnStart();
            // CountedRounds is set by "MR", which comes a second after the draw, so its cycle has
            // 42 in place of 41.
            Rounds = OnKit
                ? Kit = new KitRounds(this, cycle, Countdown, _ => 8)
                : new CountedRounds(this, cycle with { DrawAt = 42 }, networkManager.SecondOfRound, setBy: "MR");
        }

        protected override void Handle(string command, NetObject parameters)
        {
        }

        protected override void SetAlertTypes(TableAlert alerts)
        {
        }

        protected override void OnLinkLost() => Note("lost");
    }

    readonly List<(string Turn, double At)> turns = [];

    string Story => string.Join(' ', turns.Select(turn => turn.Turn));

    static ProbeTable Probe => Find.ByType<ProbeTable>()!;

    /// <summary>
    /// Seats the player at the given second of the house's second round. tamper can change the
    /// session before the table is built.
    /// </summary>
    Evening SitDown(bool onKit, double second, Action<NetworkManager>? tamper = null)
    {
        turns.Clear();
        Evening? evening = null;
        // The scene is built only when the player sits down. By then the variable is set, which it
        // isn't yet while InLobby runs.
        evening = Evening.InLobby(scenes: () => Scenes.Register(Room, () =>
        {
            tamper?.Invoke(evening!.Session);
            var canvas = Node.WithRect("Canvas");
            canvas.Add<Canvas>();
            var table = canvas.Add<ProbeTable>();
            table.balanceLabel = Node.WithRect("Balance", canvas).Add<Label>().Node.Add<RollingNumber>();
            table.playerIDLabel = Node.WithRect("Player", canvas).Add<Label>();
            table.Countdown = TimerControllerModule.AddTo(canvas);
            table.OnKit = onKit;
            table.Note = turn => turns.Add((turn, evening!.House.Seconds));
        }));
        evening.Frame = TimeSpan.FromSeconds(0.1);
        // With the house at 3 and second 5, this waits 49 + 5 - 3 = 51 s. Adding a whole round
        // keeps the wait from being negative.
        evening.Seconds(cycle.Length + second - evening.House.Seconds);
        evening.SitDown(Room);
        return evening;
    }

    /// <summary>
    /// round counts from the one in which the player sat down: round 2, second 45 is 3 * 49 + 45 =
    /// 192 s on the house's clock.
    /// </summary>
    static void PlayUntil(Evening evening, int round, double second) =>
        evening.Seconds((round + 1) * cycle.Length + second - evening.House.Seconds);

    void AssertEveryOpenedRoundIsSentInTime()
    {
        // The first group is the rest of a round already under way when the player sat down. Two
        // or three whole rounds must follow.
        Assert.Matches("^(close (send )?)?(open close send ?){2,3}$", Story);
        var lastOpened = double.NaN;
        foreach (var (turn, at) in turns)
        {
            if (turn == "open")
                lastOpened = at;
            else if (turn == "send" && !double.IsNaN(lastOpened))
                Assert.InRange(at % cycle.Length, cycle.RedFrom, cycle.DrawAt);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_player_who_sits_down_at_any_second_can_play_the_next_open_round(bool onKit)
    {
        for (var second = 0; second < cycle.Length; second++)
        {
            using var evening = SitDown(onKit, second);
            // Second 45 lies after the draw, so the last round has been sent by then.
            PlayUntil(evening, 2, 45);
            AssertEveryOpenedRoundIsSentInTime();
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void No_round_is_lost_by_a_stall_at_any_second(bool onKit)
    {
        for (var second = 0; second < cycle.Length; second++)
        {
            using var evening = SitDown(onKit, 5);
            // The stalls begin at seconds 6 to 54, so the last ones fall into the next round,
            // after its bets have opened.
            PlayUntil(evening, 0, 6 + second);
            evening.Stall(3);
            PlayUntil(evening, 2, 45);
            Assert.Equal("open close send open close send open close send", Story);
            AssertEveryOpenedRoundIsSentInTime();
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_stall_past_the_draw_closes_the_round_and_sends_nothing(bool onKit)
    {
        using var evening = SitDown(onKit, 20);
        // The stall lasts from 20 to 43, beyond the draw at 41. Bets sent then would come too
        // late, so the round just closes.
        evening.Stall(23);
        PlayUntil(evening, 1, 45);
        Assert.Equal("open close open close send", Story);
    }

    [Theory]
    [InlineData("TIME", "open close send open close send open close send")]
    [InlineData("MR", "open close send open close send open close send")]
    public void The_kit_clock_recovers_from_a_lost_message(string lost, string story)
    {
        using var evening = SitDown(onKit: true, 5);
        evening.House.Drop(lost);
        PlayUntil(evening, 2, 45);
        Assert.Equal(story, Story);
        AssertEveryOpenedRoundIsSentInTime();
    }

    [Fact]
    public void A_house_that_tells_no_time_for_half_a_minute_is_lost()
    {
        using var evening = SitDown(onKit: true, 5);
        // The client no longer recognizes the answer, while the link itself stays up. The round
        // already begun is still played to its end.
        evening.House.Relay = frame => frame.Replace("\"TIME\"", "\"ELSE\"");
        var asked = 0.0;
        evening.House.Hears += frame =>
        {
            // 0 means not asked yet, so the first question counts.
            if (asked == 0 && frame.Contains("GET_TIME"))
                asked = evening.House.Seconds;
        };
        PlayUntil(evening, 2, 10);
        Assert.Equal("open close send lost", Story);
        // The half minute runs from the unanswered question, not from the last good answer.
        Assert.Equal(30, turns[^1].At - asked, 0.5);
    }

    /// <summary>
    /// What is left is 40 less the second sent: 33 at 7, and 4 at 36, where betting closes and
    /// sends at once. At 45 nothing opens. Case and outer spaces in the room's name don't matter,
    /// but the time of another room is ignored.
    /// </summary>
    [Theory]
    [InlineData(Room, 0, "open", 40)]
    [InlineData(" eroulettEminitimer ", 7, "open", 33)]
    [InlineData(Room, 36, "open close send", 4)]
    [InlineData(Room, 45, "", 0)]
    [InlineData("Bingo", 7, "", 0)]
    public void The_kit_clock_starts_at_the_second_that_the_room_sends(string room, int second, string story, int left)
    {
        using var evening = SitDown(onKit: true, 5);
        // The house's own answer would set the clock before the one made up below.
        evening.House.Drop("TIME");
        PlayUntil(evening, 1, 2);
        turns.Clear();
        var time = new NetObject();
        time.PutUtfString("game_name", room);
        time.PutInt("timer", second);
        evening.House.Say("TIME", time);
        evening.Seconds(0.4);
        Assert.Equal(story, Story);
        Assert.Equal(left, Probe.Shown.Left);
    }

    /// <summary>
    /// Seconds 3 and 12 leave 40 - 12 = 28 in either order, because a delayed answer can only name
    /// too early a second.
    /// </summary>
    [Theory]
    [InlineData(3, 12, 0, 28)]
    [InlineData(3, 12, 0.2, 28)]
    [InlineData(12, 3, 0.2, 28)]
    [InlineData(3, 36, 0.2, 4)]
    public void Of_several_delayed_answers_the_latest_second_counts(int first, int second, double between, int left)
    {
        using var evening = SitDown(onKit: true, 5);
        evening.House.Drop("TIME");
        PlayUntil(evening, 1, 2);
        turns.Clear();
        Say(first);
        if (between > 0)
            evening.Seconds(between);
        Say(second);
        evening.Seconds(0.4);
        Assert.Equal((left, left < 8 ? "open close send" : "open"), (Probe.Shown.Left, Story));

        void Say(int timer)
        {
            // Has no "game_name", and the clock must accept it all the same.
            var time = new NetObject();
            time.PutInt("timer", timer);
            evening.House.Say("TIME", time);
        }
    }

    [Theory]
    [InlineData(8)]
    [InlineData(12)]
    public void The_kit_clock_agrees_with_the_house_after_a_late_answer(int late)
    {
        using var evening = SitDown(onKit: true, 5);
        evening.House.Delay("TIME", late);
        PlayUntil(evening, 1, late + 2);
        // Seconds left and seconds gone must add up to about CountdownEnd: at second 10, about 30
        // are left. The range allows for rounding and delay.
        Assert.InRange(Probe.Shown.Left + evening.House.Seconds % cycle.Length, cycle.CountdownEnd - 1, cycle.CountdownEnd + 2);
        PlayUntil(evening, 1, 45);
        AssertEveryOpenedRoundIsSentInTime();
    }

    /// <summary>
    /// Each row spoils one of the three values: a negative second, or a text where a number
    /// belongs.
    /// </summary>
    [Theory]
    [InlineData("1", "0", -1)]
    [InlineData("soon", "0", 5)]
    [InlineData("0", "soon", 5)]
    public void The_player_leaves_a_room_whose_clock_is_unreadable(string resultToCome, string nextHandStart, int second)
    {
        using var evening = SitDown(onKit: true, 5, session =>
            (session.shouldWait, session.nextHandStart, session.timeValue) = (resultToCome, nextHandStart, second));
        evening.UntilScene("MainMenu");
        Assert.DoesNotContain("open", Story);
    }

    [Fact]
    public void The_bet_button_sends_at_once_and_betting_still_closes_at_the_usual_second()
    {
        using var evening = SitDown(onKit: false, 5);
        // The table creates its rounds in its first frame; before that, Counted has nothing to
        // return.
        evening.Step();
        Probe.Counted.SendNow();
        // The second press must not send again, and neither must the later close: the story has
        // one "send" before "close".
        Probe.Counted.SendNow();
        Assert.False(Probe.Counted.TakesBets);
        PlayUntil(evening, 1, 45);
        Assert.Equal("open send close open close send", Story);
    }
}
