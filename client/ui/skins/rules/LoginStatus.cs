/*
 * Turns a raw status text into a LoginStatusInfo: Map trims the text, and the first phrase it
 * begins with decides state, tone, message and button. Each result is built by Message, mostly
 * through Progress, Error, Warning or Notice, which preset tone and icon; "with" then adjusts a
 * copy for the special cases. Conditions that Map doesn't produce, such as SessionLost or the
 * TooLong ones, are properties to be asked for directly. Nothing is stored, so calls may come in
 * any order.
 */
using Salon.Client.Mirel.Core;

namespace Salon.Client.Skins;

/// Maps the texts of the session's status label to what the sign-in card shows.
public static class LoginStatus
{
    public static LoginStatusInfo Idle => Message(LoginState.Idle, StatusTone.Trust, "18+ · FOR AMUSEMENT ONLY", MirelIcon.None);
    public static LoginStatusInfo ServerUnavailable =>
        Warning(LoginState.ServerUnavailable, "The lounge is temporarily unavailable. Please try again shortly.");
    public static LoginStatusInfo SessionLost =>
        Notice(LoginState.SessionLost, "Your session ended because the connection was lost. Please sign in again.");
    public static LoginStatusInfo DroppedAfterConnect => Error(LoginState.SignInFailed, "Sign-in failed. Please try again.");
    public static LoginStatusInfo ConnectTooLong =>
        Warning(LoginState.Timeout, "Connecting to the server is taking too long. Tap SIGN IN to retry.");
    public static LoginStatusInfo VerifyTooLong => Warning(LoginState.Timeout, SignInLimit.TakesLong);
    public static LoginStatusInfo EnterTooLong => Warning(LoginState.Timeout, SignInLimit.TakesLong);
    public static LoginStatusInfo RememberHint => Notice(LoginState.Hint, "Enter your username and password to enable Remember me");
    public static LoginStatusInfo SignedInElsewhere =>
        Warning(LoginState.AlreadyLoggedIn, "This account is already signed in on another device.");

    /// <summary>
    /// A user of " Ann " gives "Welcome, Ann. Preparing your table…"; null or blank leaves out the
    /// comma and the name.
    /// </summary>
    public static LoginStatusInfo Entering(string? user)
    {
        var welcome = string.IsNullOrWhiteSpace(user) ? "Welcome" : "Welcome, " + user.Trim();
        var step = Progress(LoginState.Entering, "WELCOME", welcome + ". Preparing your table…", 3, false);
        // Progress presets a busy button without an icon; both are replaced here, while the label
        // and step 3 stay.
        return step with { Cta = CtaMode.Success, Icon = MirelIcon.Check };
    }

    /// <summary>
    /// Matching by prefix lets a text carry extra details at its end. Null, empty and blank texts
    /// all become Idle, and an unknown text is shown unchanged as a notice. The phrases must
    /// therefore keep matching the label's wording: a reworded one falls through to Unknown and
    /// loses its tone, its field marks and its button mode.
    /// </summary>
    public static LoginStatusInfo Map(string? text) => (text ?? "").Trim() switch
    {
        "" => Idle,
        var t when Starts(t, "Please Wait Establishing A Connection") =>
            Progress(LoginState.Connecting, "CONNECTING", "Connecting to the server…", 1, false),
        var t when Starts(t, "Connection Established") => Progress(LoginState.Connected, "CONNECTING", "Connected", 1, true),
        var t when Starts(t, "Checking Entered Credentials") =>
            Progress(LoginState.Verifying, "VERIFYING", "Verifying your credentials…", 2, false),
        var t when Starts(t, "Username and Password should not be empty") =>
            Error(LoginState.EmptyFields, "Enter your username and password.") with { Cta = CtaMode.Dormant, Fields = FieldMark.EmptyOnes },
        var t when Starts(t, "Can't connect to server") => Error(LoginState.NetworkError, "Can't reach the server.") with
        {
            Cta = CtaMode.Retry,
            CtaLabel = "TRY AGAIN",
            Detail = Reason(t) ?? "Check your internet connection.",
            Shake = true,
        },
        var t when Starts(t, "Invalid user name") =>
            Error(LoginState.WrongUser, "Username not recognised.") with { Fields = FieldMark.Username },
        var t when Starts(t, "Invalid password") =>
            Error(LoginState.WrongPassword, "Incorrect password.") with { Fields = FieldMark.Password, RestoreUsername = true },
        var t when Starts(t, "User is banned") =>
            Error(LoginState.Banned, "This account has been blocked. Contact your administrator.") with { Icon = MirelIcon.Lock },
        var t when Starts(t, "User already logged") => SignedInElsewhere with { RestoreUsername = true },
        var t when Starts(t, "Please contact administrator") =>
            Error(LoginState.ContactAdmin, "Your account needs attention. Contact your administrator."),
        var t when Starts(t, "Maintenance") => ServerUnavailable,
        var t when Starts(t, "Please Use The Latest Version") =>
            Warning(LoginState.UpdateRequired, "A newer version is required. Please update the app.") with { Cta = CtaMode.Dormant },
        var t when Starts(t, "Network is not Responded") => Error(LoginState.Timeout, "Connection timed out. Please sign in again."),
        var t when Starts(t, "Login failed") => DroppedAfterConnect with { Detail = t },
        var t => Notice(LoginState.Unknown, t),
    };

    /// <summary>
    /// Ignores case but not leading spaces, which is why Map trims first.
    /// </summary>
    public static bool Starts(string text, string prefix) => text.StartsWith(prefix, StringComparison.OrdinalIgnoreCase);

    /// The text in brackets, otherwise the first of several lines.
    public static string? Reason(string text)
    {
        // In "Can't connect to server (host down)" the brackets are at 24 and 34, so the result is
        // "host down".
        var open = text.IndexOf('(');
        // The search starts at the opening bracket, so that an earlier ")" can't end the range.
        // Without an opening bracket both are −1 and the test below fails.
        var close = open < 0 ? -1 : text.IndexOf(')', open);
        // Needs at least one character between the brackets: "()" or an unclosed "(" goes on to
        // the line break.
        if (close > open + 1)
            return text[(open + 1)..close].Trim();
        var lineEnd = text.IndexOf('\n');
        // Null tells Map to use its own advice about the internet connection.
        return lineEnd < 0 ? null : text[..lineEnd].Trim();
    }

    /// <summary>
    /// Connecting and Connected share step 1 and the same label; only done tells them apart.
    /// </summary>
    public static LoginStatusInfo Progress(LoginState state, string cta, string message, int step, bool done) =>
        Message(state, StatusTone.Progress, message, MirelIcon.None) with
        {
            Cta = CtaMode.Busy,
            CtaLabel = cta,
            Step = step,
            StepDone = done,
        };

    /// <summary>
    /// Members not set here keep the defaults of LoginStatusInfo until a caller changes them using
    /// "with".
    /// </summary>
    public static LoginStatusInfo Message(LoginState state, StatusTone tone, string message, MirelIcon icon) =>
        new() { State = state, Tone = tone, Message = message, Icon = icon };

    static LoginStatusInfo Error(LoginState state, string message) => Message(state, StatusTone.Error, message, MirelIcon.Error);
    static LoginStatusInfo Warning(LoginState state, string message) => Message(state, StatusTone.Warn, message, MirelIcon.Warning);
    static LoginStatusInfo Notice(LoginState state, string message) => Message(state, StatusTone.Info, message, MirelIcon.Info);
}
