/*
 * Runs timed roulette on the American cloth. Joining players get the payouts and the recent
 * results, and the draw isn't announced separately, because Answer puts the number into the "MR"
 * next to the win.
 */
using Salon.Net;
using Salon.Rules.RouletteSpecial;

namespace Salon.GameServer.RouletteSpecial;

/// Number and win are sent in one "MR", at the draw.
public class TimedAmericanRoom(string id) : TimedRoom(id, new RouletteGame(SpecialRules.TimedAmerican), SpecialRules.Timer)
{
    const int ResultsTold = 5;

    protected override bool IsCounted => true;

    protected override bool TellsResultsTo(Seat seat) => true;

    protected override void Describe(Seat seat, NetObject state)
    {
        base.Describe(seat, state);
        // After the draw, "1" would lock the table for the next round.
        state.PutUtfString("betssent", HasBets(seat) && !IsDrawn ? "1" : "0");
        // At most the last five results are sent, joined like "7`12`30"; early on there may be
        // fewer.
        state.PutUtfString("pastresults", string.Join('`', Past.TakeLast(ResultsTold)));
    }

    protected override void Welcome(Seat seat)
    {
        PayoutDetails.Send(seat, SpecialRules.TimedAmerican);
        base.Welcome(seat);
    }

    protected override NetObject? Announcement(string result) => null;

    protected override NetObject Answer(Seat seat, Hand? hand, IReadOnlyList<Bet> bets, string result)
    {
        var message = base.Answer(seat, hand, bets, result);
        // Set whether or not there is a hand, so a player without bets learns the number too.
        message.PutUtfString("result", result);
        return message;
    }
}
