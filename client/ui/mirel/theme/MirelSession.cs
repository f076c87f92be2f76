using System.Globalization;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// What sign-in and lobby tell each other across scene loads.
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

    /// As opposed to having lost the link.
    public static bool UserSignedOut { get; set; }
    public static bool ModalOpen { get; set; }
    public static bool LoginIntroPlayed { get; set; }
    public static bool LobbyIntroPlayed { get; set; }
    public static bool HasBalance { get; set; }
    public static double LastBalance { get; set; }

    /// The page or tab that the player last chose in the lobby.
    public static string? LobbyPage { get; set; }

    public static string Stamp => string.Create(CultureInfo.InvariantCulture, $"at {Time.RealNow:0.00} s");

    /// Back at the sign-in without having signed out.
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

    /// Answers whether another error came within the last minute.
    public static bool RecordNetworkError() => networkErrors.Record(Time.ClockSeconds);

    /// For every scene opened on its own; the same load counts once.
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
