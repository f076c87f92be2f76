using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer;

/// A wheel that the player spins.
public class WheelRoom(string id, BetGame game, WheelAnswers answers) : UntimedRoom(id, game)
{
    protected override NetObject Answer(Seat seat, Hand hand, IReadOnlyList<Bet> bets, string result) => answers.Result(seat, hand, result);

    protected override NetObject Refusal(Seat seat) => WheelAnswers.Refusal(seat);
}

/// A timed wheel that runs on the round-timer kit.
public class KitWheelRoom(string id, BetGame game, WheelAnswers answers) : KitRoom(id, game, RoundCycle.KitWheel)
{
    readonly RefusedSeats refused = new(answers);

    protected override bool TellsResultsTo(Seat seat) => true;

    protected override void Refuse(Seat seat) => refused.Add(seat, IsDrawn);

    protected override NetObject Answer(Seat seat, Hand? hand, IReadOnlyList<Bet> bets, string result) =>
        refused.Answer(seat, hand, result);
}

/// A timed wheel whose tables count the seconds themselves.
public class CountedWheelRoom(string id, BetGame game, WheelAnswers answers) : TimedRoom(id, game, RoundCycle.CountedWheel)
{
    readonly RefusedSeats refused = new(answers);

    protected override bool IsCounted => true;

    protected override bool TellsResultsTo(Seat seat) => true;

    protected override NetObject? Announcement(string result) => null;

    protected override void Refuse(Seat seat) => refused.Add(seat, IsDrawn);

    protected override NetObject Answer(Seat seat, Hand? hand, IReadOnlyList<Bet> bets, string result) =>
        refused.Answer(seat, hand, result);
}

/// Remembers whose bets were refused. Timed wheels have no message for that, so the round's "MR" reports it.
sealed class RefusedSeats(WheelAnswers answers)
{
    readonly System.Runtime.CompilerServices.ConditionalWeakTable<Seat, Seat> seats = [];

    /// Adds a seat whose bets were refused. After the draw that isn't needed: the "MR" on its way has no hand anyway.
    public void Add(Seat seat, bool isDrawn)
    {
        if (!isDrawn)
            seats.TryAdd(seat, seat);
    }

    public NetObject Answer(Seat seat, Hand? hand, string result) =>
        seats.Remove(seat) && hand is null ? WheelAnswers.Refusal(seat) : answers.Result(seat, hand, result);
}
