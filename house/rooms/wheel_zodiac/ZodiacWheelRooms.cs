using Salon.Rules.WheelZodiac;

namespace Salon.GameServer.WheelZodiac;

public static class ZodiacWheelRooms
{
    static readonly BoardGame game = new(ZodiacRules.Board, ZodiacRules.Pays.AllOdds);

    public static Room[] All() =>
    [
        new WheelRoom("DorarWheel", game, new(ZodiacRules.Pays, "innerwheelresult")),
        new KitWheelRoom("DorarWheelTimer", game, new(ZodiacRules.Pays, "wheelresult")),
    ];
}
