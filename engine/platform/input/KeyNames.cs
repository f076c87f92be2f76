using SDL;
using Salon.Engine;
using static SDL.SDL_Keycode;

namespace Salon.Platform;

/// Names keys by what they do in the player's keyboard layout. Where it has no Latin letters, SDL gives those of a US keyboard.
static class KeyNames
{
    static readonly Key[] padWithoutDigits =
        [Key.End, Key.Down, Key.PageDown, Key.Left, Key.None, Key.Right, Key.Home, Key.Up, Key.PageUp, Key.Insert, Key.Delete];

    public static Key Of(in SDL_KeyboardEvent press) => press.scancode switch
    {
        >= SDL_Scancode.SDL_SCANCODE_KP_1 and <= SDL_Scancode.SDL_SCANCODE_KP_PERIOD and var place => OnPad(place, press.mod),
        _ => Of(press.key),
    };

    static Key OnPad(SDL_Scancode place, SDL_Keymod modifiers)
    {
        var at = place - SDL_Scancode.SDL_SCANCODE_KP_1;
        if ((modifiers & (SDL_Keymod.SDL_KMOD_NUM | SDL_Keymod.SDL_KMOD_SHIFT)) != SDL_Keymod.SDL_KMOD_NUM)
            return padWithoutDigits[at];
        return place == SDL_Scancode.SDL_SCANCODE_KP_PERIOD ? Key.PadPoint : Key.Pad0 + (at + 1) % 10;
    }

    static Key Of(SDL_Keycode key) => key switch
    {
        >= SDLK_A and <= SDLK_Z => Key.A + (int)(key - SDLK_A),
        >= SDLK_0 and <= SDLK_9 => Key.Digit0 + (int)(key - SDLK_0),
        >= SDLK_F1 and <= SDLK_F12 => Key.F1 + (int)(key - SDLK_F1),
        SDLK_KP_ENTER => Key.PadEnter,
        SDLK_KP_PLUS => Key.PadPlus,
        SDLK_KP_MINUS => Key.PadMinus,
        SDLK_RETURN => Key.Enter,
        SDLK_TAB or SDLK_LEFT_TAB => Key.Tab,
        SDLK_SPACE => Key.Space,
        SDLK_ESCAPE => Key.Escape,
        SDLK_BACKSPACE => Key.Backspace,
        SDLK_DELETE => Key.Delete,
        SDLK_INSERT => Key.Insert,
        SDLK_LEFT => Key.Left,
        SDLK_RIGHT => Key.Right,
        SDLK_UP => Key.Up,
        SDLK_DOWN => Key.Down,
        SDLK_HOME => Key.Home,
        SDLK_END => Key.End,
        SDLK_PAGEUP => Key.PageUp,
        SDLK_PAGEDOWN => Key.PageDown,
        SDLK_LSHIFT or SDLK_RSHIFT => Key.Shift,
        SDLK_LCTRL or SDLK_RCTRL => Key.Control,
        SDLK_LALT or SDLK_RALT => Key.Alt,
        SDLK_LGUI or SDLK_RGUI => Key.Command,
        _ => Key.None,
    };
}
