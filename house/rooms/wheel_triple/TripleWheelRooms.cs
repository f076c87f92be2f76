using Salon.Net;
using Salon.Rules;
using Salon.Rules.Digits;
using Salon.Rules.WheelTriple;

namespace Salon.GameServer.WheelTriple;

public static class TripleWheelRooms
{
    public static Room[] All() => [new TripleRoom(), new TimedTripleRoom()];

    static NetObject WithResult(NetObject message, string result)
    {
        var numbers = ResultNumbers.Read(result);
        message.PutInt("wheel1result", numbers[0]);
        message.PutInt("wheel2result", numbers[1]);
        message.PutInt("wheel3result", numbers[2]);
        message.PutUtfString("bonus", ResultNumbers.Write(numbers[3]));
        return message;
    }

    sealed class TripleRoom() : UntimedRoom("TripleWheel", new BoardGame(TripleRules.Board, TripleRules.Draws))
    {
        protected override NetObject Answer(Seat seat, Hand hand, IReadOnlyList<Bet> bets, string result) =>
            WithResult(base.Answer(seat, hand, bets, result), result);

        protected override NetObject Refusal(Seat seat) => WithResult(base.Refusal(seat), "0-0-0-0");
    }

    sealed class TimedTripleRoom()
        : KitRoom("TripleWheelTimer", new BoardGame(TripleRules.TimedBoard, TripleRules.Draws), TripleRules.Cycle)
    {
        protected override bool TellsResultsTo(Seat seat) => true;

        /// Sends nothing: the round's "MR" reports the refusal by having no hand.
        protected override void Refuse(Seat seat)
        {
        }

        protected override string PastText(string result) => DigitSpots.PastText(result);

        protected override NetObject Answer(Seat seat, Hand? hand, IReadOnlyList<Bet> bets, string result)
        {
            var message = WithResult(base.Answer(seat, hand, bets, result), result);
            message.PutUtfString("totalbet", Chips.Text(hand?.Stake ?? 0));
            return message;
        }
    }
}
