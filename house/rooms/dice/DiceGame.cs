using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer.Dice;

/// Three dice, and what a family's tables are told of them: the same in its plain and its timed room.
public abstract class DiceGame(Board board) : BoardGame(board, ThreeDice.Odds)
{
    /// The "MR" of a player, who may have no hand in a timed round.
    public abstract NetObject Result(int[] dice, Hand? hand, decimal balance);

    /// The "MR" of bets that were not taken.
    public abstract NetObject Refusal();

    /// Answers a table that asks for limits or payouts.
    public void TellDetails(Seat seat, string command)
    {
        if (command == "BETDETAILS_REQ" && Limits() is { } limits)
            seat.Tell("BETDETAILS", limits);
        else if (command == "PAYOUTDETAILS_REQ" && Payouts() is { } payouts)
            seat.Tell("PAYOUTDETAILS", payouts);
    }

    protected virtual NetObject? Limits() => null;

    protected virtual NetObject? Payouts() => null;

    /// The dice as texts, under "dice1result" to "dice3result".
    public static NetObject Faces(int[] dice)
    {
        var told = new NetObject();
        for (var i = 0; i < dice.Length; i++)
            told.PutUtfString($"dice{i + 1}result", $"{dice[i]}");
        return told;
    }

    /// A result that is all text.
    protected static NetObject TextResult(int[] dice, Hand? hand, decimal balance)
    {
        var told = Faces(dice);
        told.PutUtfString("dicestotal", $"{dice.Sum()}");
        told.PutUtfString("facesflag", string.Join(',', dice.Distinct().Order().Select(face => $"face{face}")));
        told.PutUtfString("handid", $"{hand?.Number ?? 0}");
        told.PutUtfString("realchips", Chips.Text(balance));
        told.PutUtfString("winamount", Chips.Text(hand?.Win ?? 0));
        return told;
    }

    protected static NetObject Comment(string comment)
    {
        var told = new NetObject();
        told.PutUtfString("comment", comment);
        return told;
    }
}
