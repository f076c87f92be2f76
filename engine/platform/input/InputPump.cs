using System.Numerics;
using System.Text;
using Raylib_cs;
using Salon.Engine;
using MouseButton = Raylib_cs.MouseButton;

namespace Salon.Platform;

/// Hands what the player did since the last look to the game. Raylib tells states, not events, so whoever looks rarely
/// misses short clicks.
sealed class InputPump
{
    static readonly Vector2 outside = new(-1, -1);
    static readonly MouseButton[] buttons = [MouseButton.Left, MouseButton.Right, MouseButton.Middle];

    readonly bool[] down = new bool[buttons.Length];
    readonly List<KeyboardKey> held = [];
    Vector2 pointer = outside;

    /// Returns whether Alt+Enter was pressed, which belongs to the window.
    public bool Collect()
    {
        CollectPointer();
        var togglesFullScreen = CollectKeys();
        while (Raylib.GetCharPressed() is > 0 and var character)
            Type(character);
        return togglesFullScreen;
    }

    void CollectPointer()
    {
        var place = Raylib.GetMousePosition();
        place = new(place.X, Raylib.GetScreenHeight() - place.Y);
        if (!Raylib.IsCursorOnScreen() && !down.Contains(true))
            place = outside;
        if (place != pointer)
            InputFeed.Move(pointer = place);

        for (var i = 0; i < buttons.Length; i++)
            if (Raylib.IsMouseButtonDown(buttons[i]) != down[i])
            {
                down[i] = !down[i];
                InputFeed.Button((Engine.MouseButton)i, down[i]);
            }

        var turned = Raylib.GetMouseWheelMoveV();
        if (turned != Vector2.Zero)
            InputFeed.Wheel(turned);
    }

    bool CollectKeys()
    {
        var togglesFullScreen = false;
        for (var i = held.Count - 1; i >= 0; i--)
        {
            var key = held[i];
            if (Raylib.IsKeyPressedRepeat(key))
                InputFeed.Repeat(KeyNames.Of(key));
            if (Raylib.IsKeyDown(key))
                continue;
            held.RemoveAt(i);
            Send(key, false);
        }
        // Presses are queued, so a key that is up again by now is in here, too; it goes up at the next look.
        while ((KeyboardKey)Raylib.GetKeyPressed() is not KeyboardKey.Null and var key)
        {
            if (key == KeyboardKey.Enter && (Raylib.IsKeyDown(KeyboardKey.LeftAlt) || Raylib.IsKeyDown(KeyboardKey.RightAlt)))
            {
                togglesFullScreen = true;
                continue;
            }
            if (held.Contains(key))
                Send(key, false);
            else
                held.Add(key);
            Send(key, true);
        }
        return togglesFullScreen;
    }

    void Send(KeyboardKey key, bool goesDown)
    {
        var name = KeyNames.Of(key);
        var hasTwin = !goesDown && held.Exists(other => other != key && KeyNames.Of(other) == name);
        if (name != Key.None && !hasTwin)
            InputFeed.Key(name, goesDown);
    }

    static void Type(int character)
    {
        Span<char> units = stackalloc char[2];
        if (!Rune.TryCreate(character, out var rune))
            return;
        foreach (var unit in units[..rune.EncodeToUtf16(units)])
            InputFeed.Text(unit);
    }
}
