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
        var told = new NetObject();
        told.PutUtfString("handid", $"{hand?.Number ?? 0}");
        told.PutUtfString("comment", NoError);
        told.PutUtfString(ResultKey, $"{numbers[0]}");
        told.PutUtfString("bonus", $"{numbers[1]}");
        told.PutUtfString("bonusamount", $"{(long)Math.Round(win - win / Pays.Times(numbers[1]), 2)}");
        told.PutUtfString("bonuscomboamount", "0");
        told.PutUtfString("winamount", Chips.Text(win));
        told.PutUtfString("realchips", Chips.Text(seat.Balance));
        told.PutUtfString("totalbet", Chips.Text(hand?.Stake ?? 0));
        return told;
    }

    public static NetObject Refusal(Seat seat)
    {
        var told = new NetObject();
        told.PutUtfString("handid", "0");
        told.PutUtfString("comment", Refused);
        foreach (var key in (string[])["bonus", "bonusamount", "bonuscomboamount", "winamount"])
            told.PutUtfString(key, "0");
        told.PutUtfString("realchips", Chips.Text(seat.Balance));
        return told;
    }
}
