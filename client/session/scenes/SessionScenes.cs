using Salon.Engine;

namespace Salon.Client.Session;

public static class SessionScenes
{
    /// Notices on the sign-in, separated by "#".
    public static string Notices { get; set; } = "";

    /// The same as the sign-in shows them, each on a line.
    public static string ShownNotices => Notices.Replace('#', '\n');

    /// Call it before registering any table: the sign-in has build index 0, the lobby 1.
    public static void Register()
    {
        Scenes.Register("Loading", LoadingScene.Build, onStage: false, index: 0);
        Scenes.Register("MainMenu", MainMenuScene.Build, onStage: false, index: 1);
        Scenes.Register("SfX", SoundScene.Build);
    }
}
