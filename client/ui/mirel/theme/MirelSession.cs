using System.Globalization;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// State that sign-in and lobby share across scene loads.
public static class MirelSession
{
    static NetworkErrorWindow networkErrors = new(60);
    static int? openedHandle;

    static MirelSession() => Statics.OnReset(() =>
    {
        CurrentScene = LastScene = null;
        UserSignedOut = ModalOpen = LoginIntroPlayed = LobbyIntroPlayed = false;
        ForgetPlayer();
        networkErrors = new(60);
        openedHandle = null;
    });

    public static string? CurrentScene { get; set; }
    public static string? LastScene { get; set; }

    /// Whether the player signed out, rather than lost the connection.
    public static bool UserSignedOut { get; set; }
    public static bool ModalOpen { get; set; }
    public static bool LoginIntroPlayed { get; set; }
    public static bool LobbyIntroPlayed { get; set; }
    public static bool HasBalance { get; set; }
    public static double LastBalance { get; set; }

    /// The page or tab that the player last chose in the lobby.
    public static string? LobbyPage { get; set; }

    public static string Stamp => string.Create(CultureInfo.InvariantCulture, $"at {Time.RealNow:0.00} s");

    /// Whether the player is back at the sign-in without having signed out.
    public static bool SessionLostNotice => CurrentScene == "Loading" && LastScene is not null && !UserSignedOut;

    public static void RememberBalance(double value)
    {
        LastBalance = value;
        HasBalance = true;
    }

    public static void ForgetBalance()
    {
        LastBalance = 0;
        HasBalance = false;
    }

    static void ForgetPlayer()
    {
        ForgetBalance();
        LobbyPage = null;
    }

    /// Returns whether another error occurred within the last minute.
    public static bool RecordNetworkError() => networkErrors.Record(Time.ClockSeconds);

    /// Called for every scene that isn't opened on top of another. The same load counts once.
    public static void SceneOpened(Scene scene)
    {
        if (openedHandle == scene.Handle)
            return;
        openedHandle = scene.Handle;
        LastScene = CurrentScene;
        CurrentScene = scene.Name;
        if (CurrentScene == "Loading")
            ForgetPlayer();
    }

    /// This build has no development options.
    public static bool DevFlag(string name) => false;

    public static string? DevValue(string name) => null;
}
