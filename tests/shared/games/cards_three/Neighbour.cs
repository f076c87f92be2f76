/*
 * Seats a second player at the three-card table over an in-memory connection that runs on the
 * evening's clock. The constructor opens the line, logs in, joins the room, sends TL and asks for
 * a seat, in that order. Say puts further commands on the same line until Leave closes it.
 * SitBeside is separate: it takes the evening's own player to the table by clicking.
 */
using Salon.Client.CardsThree;
using Salon.Engine;
using Salon.Net;
using Salon.Tests.Cards;

namespace Salon.Tests.CardsThree;

/// Another player at the three-card table, with his own connection to the evening's house.
public sealed class Neighbour
{
    readonly MemoryTransport line;

    public Neighbour(Evening evening, string name)
    {
        line = new MemoryTransport(evening.House.All.Connect, evening.Clock);
        line.Open();
        var account = new NetObject();
        account.PutUtfString("password", Evening.Password);
        account.PutInt("uitype", 0);
        account.PutInt("version", 80);
        line.Send(new()
        {
            Kind = MessageKind.Login,
            UserName = name,
            Password = Evening.Password,
            Zone = "checkingserver",
            Params = account
        });
        line.Send(new() { Kind = MessageKind.JoinRoom, RoomName = "ZuzuZeriz" });
        Say("TL");
        var seat = new NetObject();
        seat.PutUtfString("tid", "TABLE0");
        seat.PutInt("pos", 4);
        Say("JOIN", seat);
    }

    /// <summary>
    /// Without parameters it sends an empty NetObject, so Params is never null.
    /// </summary>
    public void Say(string command, NetObject? parameters = null) =>
        line.Send(new() { Kind = MessageKind.Extension, Cmd = command, Params = parameters ?? new() });

    public void Leave() => line.Close();

    /// Takes the evening's player from the list to the table.
    public static ZuzuZerizGameLogic SitBeside(Evening evening)
    {
        evening.Click("BtnTop");
        evening.Seconds(0.2);
        evening.Play("Join0");
        // The table's logic is looked up only once BetText has appeared.
        evening.Await("BetText");
        evening.Seconds(0.2);
        return Find.ByType<ZuzuZerizGameLogic>()!;
    }
}
