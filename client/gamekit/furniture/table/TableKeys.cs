using Salon.Engine;

namespace Salon.Client.GameKit;

/// The keys that all tables share: Enter plays, C clears, D doubles and Delete places the last bets again.
public enum HouseKey { Enter, C, D, Delete }

/// A table's keys, as listed in its rules.
public sealed class TableKeys : Component
{
    readonly SortedList<HouseKey, string> house = [];
    readonly List<(string[] Caps, string Does)> own = [];
    readonly List<(HouseKey Key, Node Button)> bound = [];

    /// Keys are ignored while a window is open.
    internal Func<bool> IsWindowOpen = () => false;

    public IEnumerable<(string[] Caps, string Does)> Told => house.Select(key => ((string[])[$"{key.Key}"], key.Value)).Concat(own);

    internal bool PlaysByEnter => house.ContainsKey(HouseKey.Enter);

    /// Makes the key press whichever of the buttons is visible.
    public void Bind(HouseKey key, string does, params Node[] buttons)
    {
        Tell(key, does);
        bound.AddRange(buttons.Select(button => (key, button)));
    }

    /// Lists a key that the table's logic reads itself.
    public void Tell(HouseKey key, string does) => house[key] = does;

    /// Lists keys that only this table has.
    public void Tell(string[] caps, string does) => own.Add((caps, does));

    public void TellClearAndDouble()
    {
        Tell(HouseKey.C, "Clear");
        Tell(HouseKey.D, "Double");
    }

    /// Removes keys that a family's furniture has listed.
    public void Omit(params HouseKey[] keys) => Array.ForEach(keys, key => house.Remove(key));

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

    static bool WentDown(HouseKey key) => key switch
    {
        HouseKey.Enter => PlayKey.WentDown,
        HouseKey.C => Input.WentDown(Key.C),
        HouseKey.D => Input.WentDown(Key.D),
        _ => Input.WentDown(Key.Delete) || Input.WentDown(Key.PadPoint),
    };
}
