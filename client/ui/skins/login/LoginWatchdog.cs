/*
 * Measures how long the current sign-in state has lasted and how long the link has been down.
 * Check has to be polled, as it notes the start of a drop as well as reporting it.
 */
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The time limits of a sign-in's steps.
sealed class LoginWatchdog
{
    const double ConnectLimit = 20, VerifyLimit = 15, EnterLimit = 10, DropGrace = 2;

    double stateSince;
    double? downSince;

    /// <summary>
    /// StateBegins doesn't clear downSince, so a drop keeps its age when Connected turns into
    /// Verifying.
    /// </summary>
    public void AttemptBegins() => downSince = null;

    public void StateBegins() => stateSince = Time.ClockSeconds;

    /// What the card must show if a limit has passed, otherwise null.
    public LoginStatusInfo? Check(LoginState state, bool isLinked)
    {
        var elapsed = Time.ClockSeconds - stateSince;
        // Keeps the first moment of a drop: down since 100, it is reported just after 102. While
        // null, the comparison below is false.
        downSince = isLinked || state is not (LoginState.Connected or LoginState.Verifying) ? null : downSince ?? Time.ClockSeconds;
        return state switch
        {
            LoginState.Connecting when elapsed > ConnectLimit => LoginStatus.ConnectTooLong,
            LoginState.Connected or LoginState.Verifying when Time.ClockSeconds - downSince > DropGrace => LoginStatus.DroppedAfterConnect,
            LoginState.Verifying when isLinked && elapsed > VerifyLimit => LoginStatus.VerifyTooLong,
            LoginState.Entering when elapsed > EnterLimit => LoginStatus.EnterTooLong,
            _ => null,
        };
    }
}
