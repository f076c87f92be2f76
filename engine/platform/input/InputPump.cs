using System.Numerics;
using System.Text;
using Raylib_cs;
using Salon.Engine;

namespace Salon.Platform;

/// Hands what the player did since the last look to the game.
sealed class InputPump : IDisposable
{
    static readonly Vector2 outside = new(-1, -1);

    readonly MouseButtons buttons = new();
    readonly List<KeyboardKey> held = [];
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
            if (key == KeyboardKey.Enter && (held.Contains(KeyboardKey.LeftAlt) || held.Contains(KeyboardKey.RightAlt)))
            {
                togglesFullScreen = true;
                continue;
            }
            if (held.Contains(key))
                Send(key, false);
            else
                held.Add(key);
            Send(key, true);
            if (Writes(key))
                Type(Raylib.GetCharPressed());
        }
        while (Raylib.GetCharPressed() is > 0 and var character)
            Type(character);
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
        return togglesFullScreen;
    }

    static bool Writes(KeyboardKey key) =>
        key is >= KeyboardKey.Space and < KeyboardKey.Escape or >= KeyboardKey.Kp0 and <= KeyboardKey.KpEqual and not KeyboardKey.KpEnter;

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
        if (character == 0 || !Rune.TryCreate(character, out var rune))
            return;
        foreach (var unit in units[..rune.EncodeToUtf16(units)])
            InputFeed.Text(unit);
    }

    public void Dispose() => buttons.Dispose();
}
