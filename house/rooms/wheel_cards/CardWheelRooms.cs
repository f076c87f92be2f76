using Salon.Rules.WheelCards;

namespace Salon.GameServer.WheelCards;

public static class CardWheelRooms
{
    static readonly BoardGame game = new(CardBoard.Board, CardBoard.Pays.AllOdds);

    public static Room[] All() =>
    [
        new WheelRoom("RavoZedaviro", game, new(CardBoard.Pays, "innerwheelresult")),
        new KitWheelRoom("RavoZedaviroTimer", game, new(CardBoard.Pays, "result")),
    ];
}
