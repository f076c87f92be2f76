/*
 * Shared start and helpers for tests that run an evening with a skin. AtSignIn builds the evening
 * and stops at the sign-in card, and InLobby continues from there into the lobby. The properties
 * read the screen by searching the live nodes at each call, so they hold no state between tests.
 */
using Salon.Client.Mirel.Core;
using Salon.Client.Skins;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Tests.Skins;

/// Evenings with a skin.
static class Skinned
{
    public static Evening AtSignIn(ModernUiBootstrap.Skin skin = ModernUiBootstrap.Skin.Mirel, string? folder = null, Action? scenes = null)
    {
        Screen.Window = new(1280, 720);
        // The skin is chosen first and the test's own callback runs after it, so whatever a test
        // registers comes later than the skin's setup.
        var evening = new Evening(folder: folder, scenes: () =>
        {
            SkinChoice.Apply(skin);
            scenes?.Invoke();
        });
        // Short enough that the intro is still running when the test takes over.
        evening.Seconds(0.2);
        return evening;
    }

    public static Evening InLobby(string? rooms = null, ModernUiBootstrap.Skin skin = ModernUiBootstrap.Skin.Mirel)
    {
        var evening = AtSignIn(skin);
        evening.SignIn();
        if (rooms is not null)
            evening.ListRooms(rooms);
        evening.Seconds(2);
        return evening;
    }

    public static string AllRooms =>
        string.Join('`', RoomCatalogue.All().SelectMany(category => category.rooms).Select(room => room.stringID));

    /// Returns the first node of that name that the skin shows; the classic lobby has nodes of the same name.
    public static Node Part(string name) => Find.AllByName(name).First(node => node.GetInParents<Canvas>()!.Root.Enabled);

    public static LoginState State => Find.ByType<MirelLoginSkin>()!.State;

    /// <summary>
    /// A missing curtain also reads as 0, so a test that needs it removed must look for the object
    /// itself.
    /// </summary>
    public static float Curtain => Find.ByType<MirelLoginCurtain>()?.Opacity ?? 0;

    public static string Toast => TestHost.Sees("Toast") ? TestHost.Text("Toast") : "";

    public static string Status =>
        TestHost.Sees("Line1") ? TestHost.Text("Line1") : TestHost.Sees("StatusSlot") ? TestHost.Text("StatusSlot") : "";

    public static void TypeCredentials(this Evening evening, string password = Evening.Password)
    {
        evening.Type(Evening.Player);
        evening.Press(Key.Tab);
        evening.Type(password);
    }

    /// The house can only be told to delay its answers once it knows the player.
    public static void SignInAwaitingChips(this Evening evening, double seconds)
    {
        // Starts the sign-in directly, without key or click, so the credentials must have been
        // typed before.
        evening.Session.LoginUser();
        evening.Session.netServer.AddEventListener(NetEvent.CONNECTION, _ => evening.House.Delay("chips", seconds));
    }

    public static void AssertNoErrors() => Assert.DoesNotContain(Log.Recent, line => line.Level == LogLevel.Error);
}
