using Salon.Engine;

namespace Salon.Client.GameKit;

/// The one box in which a table speaks to its player. The type of a message says how long it stays and what follows.
public sealed class TableAlert
{
    readonly Component owner;
    readonly Node? box;
    readonly Label? message;
    readonly Label? title;
    readonly Dictionary<int, (double Seconds, Action? Then)> types = [];
    DelayedCall? hiding;

    /// The box and its message are found by their names, so they must be shown when the scene opens.
    public TableAlert(Component owner, Label? title)
    {
        this.owner = owner;
        this.title = title;
        box = Find.ByName("AlertBox");
        message = Find.ByName("AlertMsg")?.GetInChildren<Label>();
        Hide();
    }

    public bool IsUp => box?.Active == true;

    public int Type { get; private set; }

    public string Message => message?.Text ?? "";

    /// Messages of other types stay until something hides them.
    public TableAlert With(int type, double seconds, Action? then = null)
    {
        types[type] = (seconds, then);
        return this;
    }

    public void Show(string text, int type)
    {
        Type = type;
        Write("Alert !", text);
        if (box is not null)
            box.Active = true;
        if (!types.TryGetValue(type, out var ending))
            return;
        hiding = owner.After(ending.Seconds, () =>
        {
            Hide();
            ending.Then?.Invoke();
        });
    }

    public void Hide()
    {
        Write("", "");
        if (box is not null)
            box.Active = false;
    }

    /// Hides it and spares the next message the time that this one had left.
    public void HideAtOnce()
    {
        hiding?.Cancel();
        Hide();
    }

    void Write(string heading, string text)
    {
        if (title is not null)
            title.Text = heading;
        if (message is not null)
            message.Text = text;
    }
}
