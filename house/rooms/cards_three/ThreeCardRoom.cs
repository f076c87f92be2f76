using Salon.Net;
using Salon.Rules.CardsThree;

namespace Salon.GameServer.CardsThree;

/// The three-card tables. No message of this game settles a hand, so the room moves no chips and draws no cards.
public sealed class ThreeCardRoom() : Room(ThreeCardRules.Room)
{
    readonly List<ThreeCardTable> tables = [];

    protected override void Handle(Seat seat, string command, NetObject parameters)
    {
        var own = tables.Find(table => table.Seats(seat));
        switch (command)
        {
            case "TL":
                seat.Send("TL", OpenTables());
                break;
            case "CON" when Named(parameters) != null:
                seat.Send("CON", new());
                break;
            case "JOIN":
                if ((own ?? Named(parameters))?.Join(seat, parameters.GetInt("pos")) != true)
                    seat.Send("JOIN_RES", ThreeCardMessages.NoSeat());
                break;
            case "TI" when own != null:
                seat.Send("TIR", own.Describe());
                break;
            default:
                own?.Act(seat, command);
                break;
        }
    }

    protected override void Leave(Seat seat) => tables.Find(table => table.Seats(seat))?.Leave(seat);

    protected override string DrawResult(Random chance) => "";

    protected override bool CanCome(string result) => false;

    ThreeCardTable? Named(NetObject parameters) => tables.Find(table => table.Id == parameters.GetUtfString("tid"));

    /// Returns the tables with a free seat. If all are full, a new one is added.
    NetObject OpenTables()
    {
        if (tables.TrueForAll(table => table.IsFull))
            tables.Add(new($"TABLE{tables.Count}", After));
        var list = new NetObject();
        list.PutUtfStringArray("PUBLIC", [.. tables.Where(table => !table.IsFull).Select(table => table.Id)]);
        return list;
    }
}
