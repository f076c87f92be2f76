using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.GameKit;

/// Rounds based on the round-timer kit: the countdown runs to its end; "MR" is followed by a pause, after which the house
/// is asked for the second of the next round.
public sealed class KitRounds : IRounds
{
    public const string RedZone = "RedZone", YellowZone = "YellowZone";

    /// If fewer seconds are left when betting closes, the bets are sent at once.
    const int SecondsForALateSend = 8;

    /// A table with a stake gives up before this; one without continues with the round that is running by then.
    const int ResultOverdue = 31;

    const double LongestSilence = 30;

    readonly IKitTable table;
    readonly PhaseReporter reporter;
    readonly TimerControllerModule countdown;
    readonly Func<NetObject, double> pause;
    bool hasJoined, awaitsTime, redZoneActivityCompleted;
    int timesAsked;
    double? sendAt;

    /// When the house was first asked for the time without an answer since.
    double? unansweredSince;

    /// pause: seconds between a result and the request for the time.
    public KitRounds(IKitTable table, RoundCycle cycle, TimerControllerModule countdown, Func<NetObject, double> pause)
    {
        this.table = table;
        this.countdown = countdown;
        this.pause = pause;
        reporter = new PhaseReporter(table);
        Cycle = cycle;
        countdown.zones =
        [
            new(YellowZone, cycle.CountdownEnd - cycle.YellowFrom),
            new(RedZone, cycle.CountdownEnd - cycle.RedFrom),
        ];
    }

    public RoundCycle Cycle { get; }

    /// The second in the last "TIME".
    public float tot { get; private set; }

    public bool canUpdateTimer { get; set; }

    /// Joins the running round, or waits for the next. The first step calls this, unless the table already has.
    public void Join()
    {
        if (hasJoined)
            return;
        hasJoined = true;
        var timeModule = countdown.Node.Get<TimerGameModule>() ?? new TimerGameModule();
        timeModule.Intialize(table.Session, Cycle.CountdownEnd, table, countdown, 0);
        if (!reporter.IsOpen)
            reporter.Close();
    }

    public void Step()
    {
        Join();
        var second = countdown.SecondOfRound;
        if (countdown.runTimer)
            reporter.Show(countdown.SecondsLeft, Cycle.PhaseAt(Cycle.CountdownEnd - countdown.SecondsLeft));
        else
            reporter.Show(0, RoundPhase.Closed);
        if (second >= sendAt)
        {
            sendAt = null;
            if (second < Cycle.DrawAt)
                table.SendBets();
        }
        if (second >= Cycle.DrawAt + ResultOverdue)
            WaitForNextRound(0);
        if (Time.Now >= unansweredSince + LongestSilence)
            table.checkNetWork1();
    }

    public void Handle(string command, NetObject message)
    {
        Join();
        if (command == "MR")
            WaitForNextRound(pause(message));
        else if (command == "TIME" && IsForThisTable(message))
            TakeTime(message.GetInt("timer"));
    }

    bool IsForThisTable(NetObject message) =>
        table.TakesAnyTime
        || message.GetUtfString("game_name") is not { } name
        || name.Trim().Equals(table.loadLevelLabel, StringComparison.OrdinalIgnoreCase);

    void TakeTime(int second)
    {
        unansweredSince = null;
        if (second < 0 || second >= Cycle.DrawAt)
            return;
        if (!awaitsTime)
        {
            CatchUp(second);
            return;
        }
        tot = second;
        awaitsTime = redZoneActivityCompleted = false;
        canUpdateTimer = true;
        if (timesAsked > 1)
            table.AskTime();
        timesAsked = 0;
    }

    /// If an answer was delayed, the countdown is behind; the answers to the repeated requests show by how much.
    void CatchUp(int second)
    {
        if (canUpdateTimer && countdown.waitFlag)
            tot = Math.Max(tot, second);
        else if (second > countdown.SecondOfRound)
            countdown.UpdateTimer(second);
    }

    void WaitForNextRound(double seconds)
    {
        sendAt = null;
        awaitsTime = false;
        countdown.StartTimer((float)seconds, true, Cycle.CountdownEnd, table);
        reporter.Close();
    }

    internal void GetTime()
    {
        awaitsTime = true;
        unansweredSince ??= Time.Now;
        timesAsked++;
        if (!table.IsLeaving)
            table.AskTime();
    }

    /// Tells the table about the new round before any zone, even if that is already the red one.
    internal float SetTime()
    {
        reporter.BeginRound();
        reporter.Open();
        return tot;
    }

    internal void Reset()
    {
        if (!countdown.runTimer)
            reporter.Close();
    }

    internal void SetUpZoneRelatedProcess(string name, float left)
    {
        if (left > Cycle.CountdownEnd - Cycle.RedFrom)
        {
            reporter.Open();
        }
        else if (name == RedZone && !redZoneActivityCompleted)
        {
            redZoneActivityCompleted = true;
            sendAt = left < SecondsForALateSend ? 0 : Cycle.SendFrom;
            reporter.Close();
        }
    }
}
