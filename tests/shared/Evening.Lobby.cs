using Salon.Net;

namespace Salon.Tests;

public sealed partial class Evening
{
    /// Reopens the lobby, as if the house had listed only these rooms.
    public void ListRooms(string rooms)
    {
        var (list, before) = (new NetObject(), Engine.Scenes.Active);
        list.PutUtfString("listrooms", rooms);
        Session.games.Clear();
        House.Say("availRooms", list);
        Session.getChips();
        Until(() => Engine.Scenes.Active != before);
    }
}
