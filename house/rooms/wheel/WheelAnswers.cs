using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer;

/// The "MR" of the tables with one wheel. All its values are strings. ResultKey is the key of the winning field.
public sealed record WheelAnswers(WheelPays Pays, string ResultKey)
{
    const string NoError = "0", Refused = "The bets were not accepted";

    /// Returns the "MR" for one player. The hand is null if he only watched.
    public NetObject Result(Seat seat, Hand? hand, string result)
    {
        var numbers = ResultNumbers.Read(result);
        var win = hand?.Win ?? 0;
        var message = new NetObject();
        message.PutUtfString("handid", $"{hand?.Number ?? 0}");
        message.PutUtfString("comment", NoError);
        message.PutUtfString(ResultKey, $"{numbers[0]}");
        message.PutUtfString("bonus", $"{numbers[1]}");
        message.PutUtfString("bonusamount", $"{(long)Math.Round(win - win / Pays.Times(numbers[1]), 2)}");
        message.PutUtfString("bonuscomboamount", "0");
        message.PutUtfString("winamount", Chips.Text(win));
        message.PutUtfString("realchips", Chips.Text(seat.Balance));
        message.PutUtfString("totalbet", Chips.Text(hand?.Stake ?? 0));
        return message;
    }

    public static NetObject Refusal(Seat seat)
    {
        var message = new NetObject();
        message.PutUtfString("handid", "0");
        message.PutUtfString("comment", Refused);
        foreach (var key in (string[])["bonus", "bonusamount", "bonuscomboamount", "winamount"])
            message.PutUtfString(key, "0");
        message.PutUtfString("realchips", Chips.Text(seat.Balance));
        return message;
    }
}
