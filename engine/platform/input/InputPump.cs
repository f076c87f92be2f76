using System.Numerics;
using System.Text;
using Raylib_cs;
using Salon.Engine;

namespace Salon.Platform;

/// Passes new input on to the game.
sealed class InputPump(XServer? server)
{
    static readonly Vector2 outside = new(-1, -1);

    readonly MouseButtons buttons = new(server);
    readonly KeyboardLayout layout = new(server);
    /// The pressed keys, with their names at that time: the keyboard layout may change before they are released.
    readonly Dictionary<KeyboardKey, Key> held = [];
    Vector2 pointer = outside;

    /// Returns whether Alt+Enter was pressed, which toggles full screen and isn't passed on.
    public bool Collect()
    {
        buttons.Count();
        Raylib.PollInputEvents();
        CollectPointer();
        return CollectKeys();
    }

    void CollectPointer()
    {
        var place = Raylib.GetMousePosition();
        place = new(place.X, Raylib.GetScreenHeight() - place.Y);
        if (!Raylib.IsCursorOnScreen() && !buttons.AnyDown)
            place = outside;
        if (place != pointer)
            InputFeed.Move(pointer = place);

        buttons.Collect();

        var turned = Raylib.GetMouseWheelMoveV();
        if (turned != Vector2.Zero)
            InputFeed.Wheel(turned);
    }

    /// Raylib queues presses and characters, each in order, but a release only shows in the key's state.
    bool CollectKeys()
    {
        var togglesFullScreen = false;
        while ((KeyboardKey)Raylib.GetKeyPressed() is not KeyboardKey.Null and var key)
        {
            if (key == KeyboardKey.Enter && held.ContainsValue(Key.Alt))
            {
                togglesFullScreen = true;
                continue;
            }
            Release(key);
            held.Add(key, layout.NameOf(key));
            Send(held[key], true);
            if (Writes(key))
                Type(Raylib.GetCharPressed());
        }
        while (Raylib.GetCharPressed() is > 0 and var character)
            Type(character);
        foreach (var (key, name) in held)
        {
            if (Raylib.IsKeyPressedRepeat(key))
                InputFeed.Repeat(name);
            if (!Raylib.IsKeyDown(key))
                Release(key);
        }
        return togglesFullScreen;
    }

    static bool Writes(KeyboardKey key) =>
        key is >= KeyboardKey.Space and < KeyboardKey.Escape or >= KeyboardKey.Kp0 and <= KeyboardKey.KpEqual and not KeyboardKey.KpEnter;

    /// If two keys have the same name, such as the Shift keys, the name is released with the last of them.
    void Release(KeyboardKey key)
    {
        if (held.Remove(key, out var name) && !held.ContainsValue(name))
            Send(name, false);
    }

    static void Send(Key name, bool goesDown)
    {
        if (name != Key.None)
            InputFeed.Key(name, goesDown);
    }

    static void Type(int character)
    {
        Span<char> units = stackalloc char[2];
        if (character == 0 || !Rune.TryCreate(character, out var rune))
            return;
        foreach (var unit in units[..rune.EncodeToUtf16(units)])
            InputFeed.Text(unit);
    }
}
