using Salon.Net;
using Salon.Rules;
using Salon.Rules.Digits;
using Salon.Rules.WheelDouble;

namespace Salon.GameServer.WheelDouble;

public static class DoubleWheelRooms
{
    static readonly BoardGame game = new(DoubleRules.Board, DoubleRules.Draws);

    public static Room[] All() => [new DoubleRoom(), new TimedDoubleRoom()];

    static NetObject WithResult(NetObject message, string result)
    {
        var numbers = ResultNumbers.Read(result);
        message.PutUtfString("outerwheelresult", ResultNumbers.Write(numbers[0]));
        message.PutUtfString("innerwheelresult", ResultNumbers.Write(numbers[1]));
        message.PutUtfString("bonus", ResultNumbers.Write(numbers[2]));
        return message;
    }

    sealed class DoubleRoom() : UntimedRoom("DoubleChance", game)
    {
        protected override NetObject Answer(Seat seat, Hand hand, IReadOnlyList<Bet> bets, string result) =>
            WithResult(base.Answer(seat, hand, bets, result), result);

        protected override NetObject Refusal(Seat seat) => WithResult(base.Refusal(seat), "0-0-0");
    }

    sealed class TimedDoubleRoom() : TimedRoom("DoubleChanceTimer", game, DoubleRules.Cycle)
    {
        protected override bool IsCounted => true;

        protected override bool TellsResultsTo(Seat seat) => true;

        /// Sends nothing: the round's "MR" reports the refusal by having no hand.
        protected override void Refuse(Seat seat)
        {
        }

        protected override string PastText(string result) => DigitSpots.PastText(result);

        protected override NetObject? Announcement(string result) => null;

        protected override NetObject Answer(Seat seat, Hand? hand, IReadOnlyList<Bet> bets, string result)
        {
            var message = WithResult(base.Answer(seat, hand, bets, result), result);
            message.PutUtfString("totalbet", Chips.Text(hand?.Stake ?? 0));
            return message;
        }
    }
}
