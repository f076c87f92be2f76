using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer;

/// A timed room for tables whose countdown runs to its end, pauses after the result, and restarts from the "TIME" that
/// they ask for. Such a countdown takes 0 and 1 to mean that the clock is stopped, so no second below 2 is sent.
public class KitRoom(string id, BetGame game, RoundCycle cycle) : TimedRoom(id, game, cycle)
{
    /// A table that waits for the next round should wake up well within it, not right at its start.
    static readonly TimeSpan WakingMargin = TimeSpan.FromSeconds(1);

    readonly HashSet<Seat> awaitTime = [];

    protected override int FirstSecondTold => 2;

    protected override void Describe(Seat seat, NetObject state)
    {
        base.Describe(seat, state);
        state.PutUtfString("nextHandStart", Milliseconds(UntilNextRound + WakingMargin));
    }

    protected override NetObject? Announcement(string result) => null;

    protected override void SendTime(Seat seat)
    {
        if (IsDrawn)
            awaitTime.Add(seat);
        else
            base.SendTime(seat);
    }

    protected override NetObject Time()
    {
        var time = base.Time();
        time.PutInt("nextHandStart", (int)UntilNextRound.TotalMilliseconds);
        return time;
    }

    protected override void OnRoundBegan()
    {
        foreach (var seat in Seats.Where(awaitTime.Contains).ToList())
            base.SendTime(seat);
        awaitTime.Clear();
    }
}
