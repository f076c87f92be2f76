using Salon.Engine;

namespace Salon.Client.GameKit;

/// Each table decides how long each kind stays and what follows it.
public enum AlertKind
{
    Notice = 1,
    LinkLost = 2,
    Refusal = 3,
    Closing = 10,
    Waiting = 100,
}

/// What happens to a temporary message that arrives while another one is visible. A refusal is never dropped.
public enum NewAlert
{
    /// It replaces the other one and is shown for its full time.
    Replaces,

    /// It replaces the other one and is shown for the time that one had left.
    ReplacesWords,

    IsDropped,
}

/// The one box in which a table shows messages to its player. A message that stays, or after which the table closes, is
/// never dropped, replaced or hidden because of a temporary one.
public sealed class TableAlert(Component owner, AlertBox? box)
{
    public const string Heading = "Alert !";

    const double ReturnSeconds = 4;

    readonly Dictionary<AlertKind, (double Seconds, Action? Then)> endings = [];
    readonly HashSet<AlertKind> followed = [];
    NewAlert rule;
    DelayedCall? hiding;
    bool isPassing, isRefusal, isHeld;

    public bool IsUp => Message.Length > 0;

    /// Whether the player is being told why something isn't possible.
    public bool ShowsRefusal => IsUp && isRefusal;

    public AlertKind Kind { get; private set; }

    /// Empty if no message is visible.
    public string Message { get; private set; } = "";

    /// How often the player was refused something.
    public int Refusals { get; private set; }

    /// While this returns true, for example while the table uses a panel of its own, temporary messages are dropped, except
    /// refusals.
    public Func<bool> IsSilenced { get; set; } = () => false;

    /// Raised just before a refusal is shown, so that a panel of the table's own can make way.
    public event Action? Refusing;

    public TableAlert WhileUp(NewAlert newAlert)
    {
        rule = newAlert;
        return this;
    }

    /// Sets how long a kind stays. Kinds without a time stay until they are hidden. `then` runs once, whatever is shown or
    /// hidden in the meantime.
    public TableAlert With(AlertKind kind, double seconds, Action? then = null)
    {
        endings[kind] = (seconds, then);
        return this;
    }

    /// Returns whether the message is shown. seconds: replaces the usual time of its kind.
    public bool Show(string text, AlertKind kind = AlertKind.Notice, double? seconds = null, string heading = Heading) =>
        Show(text, kind, seconds, heading, warns: true, isRefusal: false);

    /// Shows good news: without a warning sign, and without a title unless the table passes one.
    public bool ShowWin(string text, double? seconds = null, string heading = "") =>
        Show(text, AlertKind.Notice, seconds, heading, warns: false, isRefusal: false);

    /// Tells the player why something isn't possible. Replaces any temporary message.
    public bool Refuse(
        string text, AlertKind kind = AlertKind.Notice, double? seconds = null, string heading = Heading, bool warns = true)
    {
        Refusals++;
        return Show(text, kind, seconds, heading, warns, isRefusal: true);
    }

    /// Tells the player why his bets have come back. Until he has had the time to read it, only a message that stays, or after
    /// which the table closes, replaces this one.
    public bool ExplainReturn(string text) =>
        Show(text, AlertKind.Notice, ReturnSeconds, Heading, warns: true, isRefusal: true, isHeld: true);

    /// Hides a temporary message. Returns false if the message has to stay.
    public bool MakeWay()
    {
        if (IsUp && !isPassing)
            return false;
        Hide();
        return true;
    }

    /// Called when the player does what he may: the last refusal no longer holds.
    public void HideRefusal()
    {
        if (ShowsRefusal)
            MakeWay();
    }

    bool Show(string text, AlertKind kind, double? seconds, string heading, bool warns, bool isRefusal, bool isHeld = false)
    {
        var ends = endings.TryGetValue(kind, out var ending);
        seconds ??= ends ? ending.Seconds : null;
        var passes = seconds is not null && ending.Then is null;
        if (passes && (IsUp && !isPassing || !isRefusal && (IsSilenced() || IsUp && rule == NewAlert.IsDropped)))
            return false;
        if (isRefusal)
            Refusing?.Invoke();
        var keepsTime = IsUp && passes && !isHeld && rule == NewAlert.ReplacesWords;
        Kind = kind;
        isPassing = passes && !isHeld;
        (this.isRefusal, this.isHeld) = (isRefusal, isHeld);
        Message = text;
        box?.Show(heading, text, warns);
        if (!keepsTime)
        {
            hiding?.Cancel();
            hiding = seconds is { } time ? owner.After(time, End) : null;
        }
        if (ending.Then is { } then && followed.Add(kind))
            owner.After(seconds!.Value, () => Follow(kind, then));
        return true;
    }

    public void Hide()
    {
        if (!isHeld)
            End();
    }

    void End()
    {
        isHeld = false;
        hiding?.Cancel();
        Message = "";
        box?.Hide();
    }

    void Follow(AlertKind kind, Action then)
    {
        followed.Remove(kind);
        then();
    }
}
