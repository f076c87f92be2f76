using Salon.Engine;

namespace Salon.Client.Skins;

/// Applies the skins that the program has chosen to sign-in and lobby.
public static class SkinChoice
{
    /// Call it after Casino.Register and before the first scene opens.
    public static void Apply(ModernUiBootstrap.Skin skin) => StartUp.Before(() => Scenes.Loaded += (scene, _) => AddSkin(scene, skin));

    static void AddSkin(Scene scene, ModernUiBootstrap.Skin skin)
    {
        switch (skin, scene.Name)
        {
            case (ModernUiBootstrap.Skin.Mirel, "Loading"):
                ModernUiBootstrap.Attach<MirelLoginSkin>("QelMirelLogin", scene);
                break;
            case (ModernUiBootstrap.Skin.Mirel, "MainMenu"):
                ModernUiBootstrap.Attach<MirelLobbySkin>("QelMirelLobby", scene);
                break;
            case (ModernUiBootstrap.Skin.Modern, "Loading"):
                ModernUiBootstrap.Attach<ModernLoginSkin>("QelModernLogin", scene);
                break;
            case (ModernUiBootstrap.Skin.Modern, "MainMenu"):
                ModernUiBootstrap.Attach<ModernLobbySkin>("QelModernLobby", scene);
                break;
        }
    }
}
