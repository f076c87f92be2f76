namespace Salon.Client.Mirel.Core;

public enum LoginState
{
    Idle,
    Connecting,
    Connected,
    Verifying,
    Entering,
    EmptyFields,
    NetworkError,
    WrongUser,
    WrongPassword,
    Banned,
    AlreadyLoggedIn,
    ContactAdmin,
    ServerUnavailable,
    UpdateRequired,
    Timeout,
    SessionLost,
    SignInFailed,
    Hint,
    Unknown,
}

/// How the sign-in button looks and whether it can be pressed.
public enum CtaMode
{
    Normal,
    Busy,
    Retry,
    Dormant,
    Success,
}

/// Which input fields are marked as wrong.
[Flags]
public enum FieldMark
{
    None = 0,
    Username = 1,
    Password = 2,
    EmptyOnes = 4,
}

/// Everything that the sign-in card shows at one moment of a sign-in.
public record struct LoginStatusInfo
{
    public LoginState State;
    public StatusTone Tone;
    public CtaMode Cta;

    /// Null for the mode's own text.
    public string? CtaLabel;
    public string Message;
    public string? Detail;

    /// 1 to 3, or 0 when no sign-in is in progress.
    public int Step;
    public bool StepDone;
    public MirelIcon Icon;
    public FieldMark Fields;
    public bool RestoreUsername;
    public bool Shake;

    /// A sign-in is in progress or done.
    public readonly bool Busy => Cta is CtaMode.Busy or CtaMode.Success;
}
