using Salon.Rules.WheelSingle;

namespace Salon.GameServer.WheelSingle;

public static class SingleWheelRooms
{
    static readonly BoardGame game = new(SingleWheelRules.Board, SingleWheelRules.Pays.AllOdds);

    public static Room[] All() =>
    [
        new WheelRoom("SingleChance", game, new(SingleWheelRules.Pays, "innerwheelresult")),
        new KitWheelRoom("SingleChanceTimer", game, new(SingleWheelRules.Pays, "wheelresult")),
        new TargetRoom(),
    ];
}
