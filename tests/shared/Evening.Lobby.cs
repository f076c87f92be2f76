using Salon.Net;

namespace Salon.Tests;

public sealed partial class Evening
{
    /// Opens the lobby anew, as if the house had named these rooms and no others before.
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
