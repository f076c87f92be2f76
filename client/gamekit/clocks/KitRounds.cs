using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.GameKit;

/// Rounds on the round-timer kit: the countdown runs to its end; after "MR" comes a pause, and then the house is asked
/// where the next round stands.
public sealed class KitRounds : IRounds
{
    public const string RedZone = "RedZone", YellowZone = "YellowZone";

    /// With fewer seconds left when betting closes, the bets go out at once.
    const int SecondsForALateSend = 8;

    /// A table that has staked gives up before this; one that hasn't goes on with the round that runs by then.
    const int ResultOverdue = 31;

    readonly IKitTable table;
    readonly RoundTurns turns;
    readonly TimerControllerModule countdown;
    readonly Func<NetObject, double> pause;
    bool hasJoined, awaitsTime, redZoneActivityCompleted;
    double? sendAt;

    /// pause: seconds from a result to the question for the time.
    public KitRounds(IKitTable table, RoundCycle cycle, TimerControllerModule countdown, Func<NetObject, double> pause)
    {
        this.table = table;
        this.countdown = countdown;
        this.pause = pause;
        turns = new RoundTurns(table);
        Cycle = cycle;
        countdown.zones =
        [
            new(YellowZone, cycle.CountdownEnd - cycle.YellowFrom),
            new(RedZone, cycle.CountdownEnd - cycle.RedFrom),
        ];
    }

    public RoundCycle Cycle { get; }

    /// The second that the last "TIME" told.
    public float tot { get; private set; }

    public bool canUpdateTimer { get; set; }

    /// Takes up the round that runs, or waits for the next. The first step does it, unless the table has.
    public void Join()
    {
        if (hasJoined)
            return;
        hasJoined = true;
        var timeModule = countdown.Node.Get<TimerGameModule>() ?? new TimerGameModule();
        timeModule.Intialize(table.Session, Cycle.CountdownEnd, table, countdown, 0);
        if (!turns.IsOpen)
            turns.Close();
    }

    public void Step()
    {
        Join();
        var second = countdown.SecondOfRound;
        if (countdown.runTimer)
            turns.Show(countdown.SecondsLeft, Cycle.PhaseAt(Cycle.CountdownEnd - countdown.SecondsLeft));
        else
            turns.Show(0, RoundPhase.Closed);
        if (second >= sendAt)
        {
            sendAt = null;
            if (second < Cycle.DrawAt)
                table.SendBets();
        }
        if (second >= Cycle.DrawAt + ResultOverdue)
            WaitForNextRound(0);
    }

    public void Hear(string command, NetObject told)
    {
        Join();
        if (command == "MR")
            WaitForNextRound(pause(told));
        else if (command == "TIME" && IsForThisTable(told))
            TakeTime(told.GetInt("timer"));
    }

    bool IsForThisTable(NetObject told) =>
        table.TakesAnyTime
        || told.GetUtfString("game_name") is not { } name
        || name.Trim().Equals(table.loadLevelLabel, StringComparison.OrdinalIgnoreCase);

    void TakeTime(int second)
    {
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
    }

    /// An answer that was long on its way has left the countdown behind; the answers to the repeated question tell how far.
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
        turns.Close();
    }

    internal void GetTime()
    {
        awaitsTime = true;
        if (!table.IsLeaving)
            table.AskTime();
    }

    /// The table is told of the new round before any zone, also where that is the red one already.
    internal float SetTime()
    {
        turns.BeginRound();
        turns.Open();
        return tot;
    }

    internal void Reset()
    {
        if (!countdown.runTimer)
            turns.Close();
    }

    internal void SetUpZoneRelatedProcess(string name, float left)
    {
        if (left > Cycle.CountdownEnd - Cycle.RedFrom)
        {
            turns.Open();
        }
        else if (name == RedZone && !redZoneActivityCompleted)
        {
            redZoneActivityCompleted = true;
            sendAt = left < SecondsForALateSend ? 0 : Cycle.SendFrom;
            turns.Close();
        }
    }
}
