/*
 * Changes the timed American room so that wins are held after payment, until "REQ_TAKE" asks for
 * them.
 */
using Salon.Net;

namespace Salon.GameServer.RouletteSpecial;

/// Every win is held until the player takes it.
public sealed class TakeWinRoom() : TimedAmericanRoom("JoloRouletteTimer")
{
    protected override void Describe(Seat seat, NetObject state)
    {
        base.Describe(seat, state);
        // Tells a joining table whether wins are still waiting to be taken.
        state.PutUtfString("takebtnflag", seat.Held > 0 ? "1" : "0");
    }

    protected override void Pay(Hand hand, Wager wager, string result)
    {
        base.Pay(hand, wager, result);
        // The base room pays first, so the hand is held with its win.
        hand.Hold();
    }

    protected override NetObject Answer(Seat seat, Hand? hand, IReadOnlyList<Bet> bets, string result)
    {
        var message = base.Answer(seat, hand, bets, result);
        message.PutUtfString("totalbet", Chips.Text(hand?.Stake ?? 0));
        return message;
    }

    protected override void Handle(Seat seat, string command, NetObject parameters)
    {
        // Bets count as sent only until the draw; afterwards they belong to a finished draw.
        if (command == "REQ_TAKE")
            seat.Send("TAKE", HeldWins.Take(seat, areBetsSent: HasBets(seat) && !IsDrawn));
        else
            base.Handle(seat, command, parameters);
    }
}
