using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.GameKit;

/// The clock of a timed table of regions: it opens and closes the bets.
public sealed class RegionRounds : IRounds, ITimedTable
{
    readonly RegionTable table;
    readonly RoundTimer timer;
    readonly CountedRounds counted;
    long? drawnAt;

    /// The round of the clock in which bets were open last.
    int openRound;

    RegionRounds(RegionTable table, RoundTimer timer, RoundCycle cycle)
    {
        this.table = table;
        this.timer = timer;
        Cycle = cycle;
        counted = new CountedRounds(this, cycle, table.networkManager.SecondOfRound);
        openRound = counted.Clock.Round;
    }

    public RoundCycle Cycle { get; }

    /// Returns null if the room hasn't sent its times. The second at which bets close comes from the game.
    public static RegionRounds? Of(RegionTable table, RoundTimer timer, RoundCycle game)
    {
        var (gametime, effectstime) = (table.networkManager.gametime, table.networkManager.effectstime);
        if (gametime <= 0)
            return null;
        timer.SetZoneTime(gametime);
        return new(table, timer, game with { CountdownEnd = gametime, DrawAt = gametime, Length = gametime + Math.Max(1, effectstime) });
    }

    /// Called when the house has sent the dice, which it does at the end of the countdown. Returns false if the message is a
    /// repeat. isExpected: whether this is the first result since the bets were sent.
    public bool SetCorrectTimer(bool isExpected)
    {
        // After a stall, the clock may not have moved on yet.
        counted.Step();
        var now = Time.Clock.GetTimestamp();
        if (!isExpected && drawnAt is { } last && Time.Clock.GetElapsedTime(last, now).TotalSeconds < Cycle.Length - Cycle.DrawAt)
            return false;
        drawnAt = now;
        counted.JumpToDraw();
        return true;
    }

    void IRounds.Step() => counted.Step();

    void IRounds.Handle(string command, NetObject message)
    {
    }

    void ITimedTable.OpenBets()
    {
        openRound = counted.Clock.Round;
        table.OpenBets();
    }

    /// The bets are sent at the same moment. After a stall it can be too late for that: the house has drawn, or is in its next
    /// round. Between two rounds, a player who has just sat down has none to send.
    void ITimedTable.CloseBets() => table.CloseBets(
        isInTime: openRound == counted.Clock.Round && counted.Second >= 0 && counted.Second < Cycle.DrawAt);

    void ITimedTable.SendBets()
    {
    }

    void ITimedTable.AskTime()
    {
    }

    void ITimedTable.ShowClock(int left, RoundPhase phase) => timer.UpdateClockTime(Cycle.CountdownEnd - left);
}
