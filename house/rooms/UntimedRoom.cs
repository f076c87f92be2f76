using Salon.Net;

namespace Salon.GameServer;

/// A room that answers each "MD" at once with an "MR".
public class UntimedRoom(string id, BetGame game) : Room(id)
{
    protected virtual string BetCommand => "MD";

    protected override void Handle(Seat seat, string command, NetObject parameters)
    {
        if (command != BetCommand)
            return;
        Hand hand;
        Wager wager;
        try
        {
            wager = game.Accept(parameters);
            hand = seat.Stake(wager.Total);
        }
        catch (BetRefused refusal)
        {
            Log($"refused {seat.Name}: {refusal.Message}");
            seat.Send("MR", Refusal(seat));
            return;
        }
        var result = TakeResult();
        hand.Pay(wager.PaysBack(result));
        Settle(result, hand);
        seat.Send("MR", Answer(seat, hand, wager.Bets, result));
    }

    protected override string DrawResult(Random chance) => game.Draw(chance);

    protected override bool CanCome(string result) => game.CanCome(result);

    /// Returns the "MR" of a settled hand. Overridden for tables with other keys.
    protected virtual NetObject Answer(Seat seat, Hand hand, IReadOnlyList<Bet> bets, string result) =>
        Result("0", result, hand.Win, hand.Number, seat.Balance);

    /// Returns the "MR" for refused bets: nothing is charged, and the table gives the stakes back.
    protected virtual NetObject Refusal(Seat seat) => Result("1", "0", 0, 0, seat.Balance);

    static NetObject Result(string comment, string result, decimal win, long hand, decimal balance)
    {
        var answer = new NetObject();
        answer.PutUtfString("comment", comment);
        answer.PutUtfString("wheelresult", result);
        answer.PutUtfString("winamount", Chips.Text(win));
        answer.PutUtfString("handid", hand.ToString());
        answer.PutUtfString("realchips", Chips.Text(balance));
        return answer;
    }
}
