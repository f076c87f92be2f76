using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer.Dice;

/// Three dice, and the messages about them for one family of tables: the same in its untimed and its timed room.
public abstract class DiceGame(Board board) : BoardGame(board, ThreeDice.Odds)
{
    /// Returns the "MR" for one player. The hand may be null in a timed round.
    public abstract NetObject Result(int[] dice, Hand? hand, decimal balance);

    /// Returns the "MR" for refused bets.
    public abstract NetObject Refusal();

    /// Sends the limits or payouts that a table has asked for.
    public void TellDetails(Seat seat, string command)
    {
        if (command == "BETDETAILS_REQ" && Limits() is { } limits)
            seat.Send("BETDETAILS", limits);
        else if (command == "PAYOUTDETAILS_REQ" && Payouts() is { } payouts)
            seat.Send("PAYOUTDETAILS", payouts);
    }

    protected virtual NetObject? Limits() => null;

    protected virtual NetObject? Payouts() => null;

    /// Returns the dice as strings, under "dice1result" to "dice3result".
    public static NetObject Faces(int[] dice)
    {
        var message = new NetObject();
        for (var i = 0; i < dice.Length; i++)
            message.PutUtfString($"dice{i + 1}result", $"{dice[i]}");
        return message;
    }

    /// Returns a result whose values are all strings.
    protected static NetObject TextResult(int[] dice, Hand? hand, decimal balance)
    {
        var message = Faces(dice);
        message.PutUtfString("dicestotal", $"{dice.Sum()}");
        message.PutUtfString("facesflag", string.Join(',', dice.Distinct().Order().Select(face => $"face{face}")));
        message.PutUtfString("handid", $"{hand?.Number ?? 0}");
        message.PutUtfString("realchips", Chips.Text(balance));
        message.PutUtfString("winamount", Chips.Text(hand?.Win ?? 0));
        return message;
    }

    protected static NetObject Comment(string comment)
    {
        var message = new NetObject();
        message.PutUtfString("comment", comment);
        return message;
    }
}
