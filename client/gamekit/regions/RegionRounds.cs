using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.GameKit;

/// The rounds of a timed table of regions. Its bets go out in the moment in which they close, be there any or none.
public sealed class RegionRounds : IRounds, ITimedTable
{
    readonly RegionTable table;
    readonly RoundTimer timer;
    readonly RoundCycle cycle;
    readonly CountedRounds counted;
    long? drawnAt;

    RegionRounds(RegionTable table, RoundTimer timer, RoundCycle cycle)
    {
        this.table = table;
        this.timer = timer;
        this.cycle = cycle;
        var session = table.networkManager;
        counted = new CountedRounds(this, cycle, session.SecondOfRound);
        // He has left in this round and come back: the house still has his bets.
        if (session.betSent == "1" && session.timeValue >= 0 && session.timeValue < cycle.DrawAt - 1)
            table.ExpectResult(hasStakes: true, within: cycle.DrawAt - session.timeValue + TableLogic.LongestAnswer);
    }

    /// With the lengths that the room has told; none if it has told none. Bets close at the second that the game has.
    public static RegionRounds? Of(RegionTable table, RoundTimer timer, RoundCycle game)
    {
        var (gametime, effectstime) = (table.networkManager.gametime, table.networkManager.effectstime);
        if (gametime <= 0)
            return null;
        timer.SetZoneTime(gametime);
        return new(table, timer, game with { CountdownEnd = gametime, DrawAt = gametime, Length = gametime + Math.Max(1, effectstime) });
    }

    /// The dice are thrown, which the house does at the end of the countdown. False if they were a moment ago.
    /// isExpected: for the first result since bets were closed.
    public bool SetCorrectTimer(bool isExpected)
    {
        var now = Time.Clock.GetTimestamp();
        if (!isExpected && drawnAt is { } last && Time.Clock.GetElapsedTime(last, now).TotalSeconds < cycle.Length / 2.0)
            return false;
        drawnAt = now;
        counted.JumpToDraw();
        return true;
    }

    void IRounds.Step() => counted.Step();

    void IRounds.Hear(string command, NetObject message)
    {
    }

    void ITimedTable.OpenBets()
    {
        var wasClosed = !table.canAcceptBet;
        table.OpenBets();
        if (wasClosed && !table.bMsgDirty && !table.IsGameInProgress)
            table.showAlertBox(table.Prompt(), AlertKind.Notice);
    }

    void ITimedTable.CloseBets()
    {
        table.CloseBets();
        if (counted.Second < cycle.RedFrom || counted.Second >= cycle.DrawAt)
            return;
        SalonButton.Sound("ModernUI/Audio/mirel_nomorebets", 1);
        table.ForgetRound();
        table.SendBet();
    }

    void ITimedTable.SendBets()
    {
    }

    void ITimedTable.AskTime()
    {
    }

    void ITimedTable.ShowClock(int left, RoundPhase phase) => timer.UpdateClockTime(cycle.CountdownEnd - left);
}
