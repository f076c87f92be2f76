using Raylib_cs;
using Salon.Engine;
using static Salon.Platform.Xlib;

namespace Salon.Platform;

/// Names keys by the letters of the player's keyboard layout, since Raylib only reports a key's position.
sealed unsafe class KeyboardLayout(XServer? server)
{
    const uint TheKeyboard = 0x100;

    /// The character keys of a US keyboard; each row starts with the system's key code of its first key.
    static readonly (int First, string Keys)[] rows =
        [(10, "1234567890-="), (24, "QWERTYUIOP[]"), (38, "ASDFGHJKL;'`"), (51, "\\ZXCVBNM,./")];

    /// In a layout without Latin letters, such as Greek, the keys have the same names as on a US keyboard.
    public Key NameOf(KeyboardKey key)
    {
        var place = KeyNames.Of(key);
        if (server is null || CodeOf((char)key) is not { } code)
            return place;
        var state = new KeyboardState();
        XkbGetState(server.Display, TheKeyboard, &state);
        if (LetterAt(code, state.Group) is var letter and not Key.None)
            return letter;
        return place is >= Key.A and <= Key.Z && HasLetters(state.Group) ? Key.None : place;
    }

    bool HasLetters(int group) =>
        rows.Any(row => Enumerable.Range(row.First, row.Keys.Length).Any(code => LetterAt(code, group) != Key.None));

    Key LetterAt(int code, int group) =>
        XkbKeycodeToKeysym(server!.Display, (byte)code, group, 0) is >= 'a' and <= 'z' and var letter ? Key.A + ((int)letter - 'a') : Key.None;

    static int? CodeOf(char key)
    {
        foreach (var (first, keys) in rows)
            if (keys.IndexOf(key) is >= 0 and var at)
                return first + at;
        return null;
    }
}
