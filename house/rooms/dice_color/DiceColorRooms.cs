using Salon.GameServer.Dice;
using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer.DiceColor;

public static class DiceColorRooms
{
    public static Room[] All() => [new DiceRoom("DiceColor", new DiceColorGame())];
}

sealed class DiceColorGame() : DiceGame(DiceColorRules.Board)
{
    /// The table expects exactly this text.
    const string NoWin = "0.0";

    public override NetObject Result(int[] dice, Hand? hand, decimal balance)
    {
        var message = TextResult(dice, hand, balance);
        if (hand?.Win is not > 0)
            message.PutUtfString("winamount", NoWin);
        return message;
    }

    /// Returns a result without a balance: the table then ends the round and keeps the balance it shows.
    public override NetObject Refusal() => Comment("1");
}
