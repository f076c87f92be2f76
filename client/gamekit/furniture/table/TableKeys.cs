using Salon.Engine;

namespace Salon.Client.GameKit;

/// The keys that all tables agree on: Enter plays, C clears, D doubles and Delete lays the last bets again.
public enum HouseKey { Enter, C, D, Delete }

/// A table's keys, as its rules list them.
public sealed class TableKeys : Component
{
    readonly SortedList<HouseKey, string> house = [];
    readonly List<(string[] Caps, string Does)> own = [];
    readonly List<(HouseKey Key, Node Button)> bound = [];

    /// No key counts behind a window.
    internal Func<bool> IsWindowOpen = () => false;

    public IEnumerable<(string[] Caps, string Does)> Told => house.Select(key => ((string[])[$"{key.Key}"], key.Value)).Concat(own);

    internal bool PlaysByEnter => house.ContainsKey(HouseKey.Enter);

    /// The key presses whichever of the buttons is there.
    public void Bind(HouseKey key, string does, params Node[] buttons)
    {
        Tell(key, does);
        bound.AddRange(buttons.Select(button => (key, button)));
    }

    /// For a key that the table's logic reads itself.
    public void Tell(HouseKey key, string does) => house[key] = does;

    /// For keys that only this table has.
    public void Tell(string[] caps, string does) => own.Add((caps, does));

    public void TellClearAndDouble()
    {
        Tell(HouseKey.C, "Clear");
        Tell(HouseKey.D, "Double");
    }

    /// Takes back what a family's furniture has told.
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

    /// Escape lets go of the control that the keys have selected, so that Enter plays again.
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
