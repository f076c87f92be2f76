using Salon.Engine;

namespace Salon.Client.GameKit;

/// Each table says for itself how long a kind stays and what follows it.
public enum AlertKind
{
    Notice = 1,
    LinkLost = 2,
    Refusal = 3,
    Farewell = 10,
    Waiting = 100,
}

/// What becomes of a passing message that comes while another one is up.
public enum NewAlert
{
    /// It is shown for its whole time.
    Replaces,

    /// It is shown for the time that the other one had left.
    ReplacesWords,

    IsDropped,
}

/// The one box in which a table speaks to its player. A message that stays, or after which the table closes, is never
/// dropped for a passing one, nor displaced or hidden by it.
public sealed class TableAlert(Component owner, AlertBox? box)
{
    public const string Heading = "Alert !";

    readonly Dictionary<AlertKind, (double Seconds, Action? Then)> endings = [];
    readonly HashSet<AlertKind> followed = [];
    NewAlert rule;
    DelayedCall? hiding;
    bool isPassing;

    public bool IsUp => Message.Length > 0;

    public AlertKind Kind { get; private set; }

    /// Empty while none is up.
    public string Message { get; private set; } = "";

    /// While it holds, as while the table speaks through a panel of its own, passing messages are dropped.
    public Func<bool> IsSilenced { get; set; } = () => false;

    public TableAlert WhileUp(NewAlert newAlert)
    {
        rule = newAlert;
        return this;
    }

    /// Messages of other kinds stay until something hides them. What follows comes once, whatever is said or hidden meanwhile.
    public TableAlert With(AlertKind kind, double seconds, Action? then = null)
    {
        endings[kind] = (seconds, then);
        return this;
    }

    /// Returns whether it is shown. seconds: in place of its kind's.
    public bool Show(string text, AlertKind kind = AlertKind.Notice, double? seconds = null, string heading = Heading) =>
        Show(text, kind, seconds, heading, warns: true);

    /// Good news: no warning sign, and no title unless the table has one for it.
    public bool ShowWin(string text, double? seconds = null, string heading = "") =>
        Show(text, AlertKind.Notice, seconds, heading, warns: false);

    bool Show(string text, AlertKind kind, double? seconds, string heading, bool warns)
    {
        var ends = endings.TryGetValue(kind, out var ending);
        seconds ??= ends ? ending.Seconds : null;
        var passes = seconds is not null && ending.Then is null;
        if (passes && (IsSilenced() || IsUp && (!isPassing || rule == NewAlert.IsDropped)))
            return false;
        var keepsTime = IsUp && passes && rule == NewAlert.ReplacesWords;
        Kind = kind;
        isPassing = passes;
        Message = text;
        box?.Show(heading, text, warns);
        if (!keepsTime)
        {
            hiding?.Cancel();
            hiding = seconds is { } time ? owner.After(time, Hide) : null;
        }
        if (ending.Then is { } then && followed.Add(kind))
            owner.After(seconds!.Value, () => Follow(kind, then));
        return true;
    }

    public void Hide()
    {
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
