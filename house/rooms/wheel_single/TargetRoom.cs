using Salon.Net;
using Salon.Rules;
using Salon.Rules.WheelSingle;

namespace Salon.GameServer.WheelSingle;

/// Every win is held until the player takes it.
public sealed class TargetRoom() : CountedWheelRoom(
    "JoloTargetTimer", new BoardGame(SingleWheelRules.TargetBoard, SingleWheelRules.Pays.AllOdds),
        new(SingleWheelRules.Pays, "wheelresult"))
{
    protected override void Describe(Seat seat, NetObject state)
    {
        base.Describe(seat, state);
        state.PutUtfString("takebtnflag", seat.Held > 0 ? "1" : "0");
    }

    protected override void Pay(Hand hand, Wager wager, string result)
    {
        base.Pay(hand, wager, result);
        hand.Hold();
    }

    protected override void Handle(Seat seat, string command, NetObject parameters)
    {
        if (command == "REQ_TAKE")
            Take(seat);
        else
            base.Handle(seat, command, parameters);
    }

    void Take(Seat seat)
    {
        var numbers = ResultNumbers.TryRead(seat.HeldFrom?.Result) ?? [0, 0];
        var message = HeldWins.Take(seat, areBetsSent: HasBets(seat) && !IsDrawn);
        message.PutInt("bonus", numbers[1]);
        message.PutUtfString("lastresult", $"{numbers[0]}");
        seat.Send("TAKE", message);
    }
}
