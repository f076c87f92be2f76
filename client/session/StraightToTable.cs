using System.Security.Cryptography;
using Salon.Engine;

namespace Salon.Client.Session;

/// Signs in and joins a room automatically, with the remembered account or, if the house creates accounts for new names,
/// as this machine's guest. Otherwise it joins the room once the player has signed in.
public sealed class StraightToTable : Component
{
    internal const string GuestName = "guestID", GuestPassword = "guestPassword";

    string room = "";
    bool allowsGuests;

    /// Call it from a start-up hook after the first scene.
    public static void Begin(string room, bool allowsGuests)
    {
        var node = new Node("StraightToTable");
        node.KeepAcrossScenes();
        node.Add<StraightToTable>(way => (way.room, way.allowsGuests) = (room, allowsGuests));
    }

    static NetworkManager Session => Find.ByTag("NetworkManager")!.Get<NetworkManager>()!;

    protected override void OnStart()
    {
        var session = Session;
        if (session.userName.Text == "" && allowsGuests)
            (session.userName.Text, session.password.Text) = Guest();
        if (session.userName.Text != "")
            session.LoginUser();
    }

    protected override void OnFrame()
    {
        if (Scenes.Active.Name != "MainMenu")
            return;
        Session.JoinGameRoom(room);
        Node.Destroy();
    }

    static (string Name, string Password) Guest()
    {
        var name = Preferences.GetString(GuestName);
        if (name != "" && Secrets.Open(Preferences.GetString(GuestPassword)) is { } kept)
            return (name, kept);
        name = $"guest-{RandomNumberGenerator.GetInt32(10_000):0000}";
        var password = RandomNumberGenerator.GetHexString(32);
        Preferences.Set(GuestName, name);
        Preferences.Set(GuestPassword, Secrets.Seal(password) ?? "");
        Preferences.Save();
        return (name, password);
    }
}
