using Salon.Engine;

namespace Salon.Client.GameKit;

/// The keys that all tables share: Enter plays, C clears, D doubles and Delete places the last bets again.
public enum SharedKey { Enter, C, D, Delete }

/// A table's keys, as listed in its rules.
public sealed class TableKeys : Component
{
    readonly SortedList<SharedKey, string> shared = [];
    readonly List<(string[] Caps, string Does)> own = [];
    readonly List<(SharedKey Key, Node Button)> bound = [];

    /// Keys are ignored while a window is open.
    internal Func<bool> IsWindowOpen = () => false;

    public IEnumerable<(string[] Caps, string Does)> Listed => shared.Select(key => ((string[])[$"{key.Key}"], key.Value)).Concat(own);

    internal bool PlaysByEnter => shared.ContainsKey(SharedKey.Enter);

    /// Makes the key press whichever of the buttons is visible.
    public void Bind(SharedKey key, string does, params Node[] buttons)
    {
        List(key, does);
        bound.AddRange(buttons.Select(button => (key, button)));
    }

    /// Lists a key that the table's logic reads itself.
    public void List(SharedKey key, string does) => shared[key] = does;

    /// Lists keys that only this table has.
    public void List(string[] caps, string does) => own.Add((caps, does));

    public void ListClearAndDouble()
    {
        List(SharedKey.C, "Clear");
        List(SharedKey.D, "Double");
    }

    /// Removes keys that a family's furniture has listed.
    public void Omit(params SharedKey[] keys) => Array.ForEach(keys, key => shared.Remove(key));

    protected override void OnFrame()
    {
        foreach (var (key, button) in bound)
            if (WentDown(key) && button.Shown && !IsWindowOpen())
            {
                button.Get<Button>()!.Press();
                break;
            }
    }

    /// Escape deselects the control that was selected with the keyboard, so that Enter plays again.
    protected override void OnLateFrame()
    {
        if (Selection.ByKeys && Input.WentDown(Key.Escape))
            Selection.Current = null;
    }

    static bool WentDown(SharedKey key) => key switch
    {
        SharedKey.Enter => PlayKey.WentDown,
        SharedKey.C => Input.WentDown(Key.C),
        SharedKey.D => Input.WentDown(Key.D),
        _ => Input.WentDown(Key.Delete) || Input.WentDown(Key.PadPoint),
    };
}
