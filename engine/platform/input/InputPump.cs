using System.Numerics;
using System.Text;
using Raylib_cs;
using Salon.Engine;

namespace Salon.Platform;

/// Hands what the player did since the last look to the game.
sealed class InputPump(XServer? server)
{
    static readonly Vector2 outside = new(-1, -1);

    readonly MouseButtons buttons = new(server);
    readonly KeyboardLayout layout = new(server);
    /// With the names that they had when they went down: the layout may change in between.
    readonly Dictionary<KeyboardKey, Key> held = [];
    Vector2 pointer = outside;

    /// Returns whether Alt+Enter was pressed, which belongs to the window.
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

    /// Presses and characters are queued, each in their order; releases show in the keys' states only.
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

    /// Of two keys with one name, such as the Shift keys, the last one counts.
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
