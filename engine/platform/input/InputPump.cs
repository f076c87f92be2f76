using System.Numerics;
using SDL;
using Salon.Engine;
using static SDL.SDL3;
using static SDL.SDL_EventType;

namespace Salon.Platform;

/// Passes the window's events on to the game, in the order in which they happened.
sealed unsafe class InputPump(AppWindow window)
{
    const int ClickReach = 8;

    static readonly Vector2 outside = new(-1, -1);
    static readonly TimeSpan tick = TimeSpan.FromMilliseconds(1);

    /// The pressed keys, with their names at that time: the keyboard layout may change before they are released.
    readonly Dictionary<SDL_Scancode, Key> held = [];
    readonly MouseButtons buttons = new();
    Vector2 pointer = outside, pressedAt;
    bool hasLeft, togglesFullScreen;

    /// Whether the player has closed the window.
    public bool IsClosed { get; private set; }

    /// Returns when there is input, at the latest after this time.
    public static void Wait(TimeSpan most)
    {
        if (most >= tick)
            SDL_WaitEventTimeout(null, (int)most.TotalMilliseconds);
        else
            SDL_DelayNS((ulong)most.TotalNanoseconds);
    }

    public void Collect()
    {
        SDL_Event next;
        while (SDL_PollEvent(&next))
            Take(next);
        if (togglesFullScreen)
            window.ToggleFullScreen();
        togglesFullScreen = false;
        buttons.Look();
    }

    void Take(in SDL_Event next)
    {
        switch (next.Type)
        {
            case SDL_EVENT_MOUSE_MOTION:
                MoveTo(next.motion.x, next.motion.y);
                // A drag goes on outside of the window.
                if (buttons.AnyDown && Vector2.Distance(pointer, pressedAt) > ClickReach)
                    SDL_CaptureMouse(true);
                break;
            case SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EVENT_MOUSE_BUTTON_UP:
                TakeButton(next.button);
                break;
            case SDL_EVENT_MOUSE_WHEEL:
                InputFeed.Wheel(new(next.wheel.x, next.wheel.y));
                break;
            case SDL_EVENT_WINDOW_MOUSE_ENTER:
                hasLeft = false;
                break;
            case SDL_EVENT_WINDOW_MOUSE_LEAVE:
                hasLeft = true;
                LeaveUnlessPressed();
                break;
            case SDL_EVENT_KEY_DOWN:
                TakePress(next.key);
                break;
            case SDL_EVENT_KEY_UP:
                Release(next.key.scancode);
                break;
            case SDL_EVENT_TEXT_INPUT:
                foreach (var unit in next.text.GetText() ?? "")
                    InputFeed.Text(unit);
                break;
            case SDL_EVENT_FINGER_DOWN or SDL_EVENT_FINGER_MOTION or SDL_EVENT_FINGER_UP or SDL_EVENT_FINGER_CANCELED:
                TakeFinger(next.Type, next.tfinger);
                break;
            case SDL_EVENT_WINDOW_FOCUS_LOST:
                buttons.LoseFocus();
                InputFeed.FocusLost();
                break;
            case SDL_EVENT_WINDOW_LEAVE_FULLSCREEN:
                window.LeftFullScreen();
                break;
            case SDL_EVENT_QUIT:
                IsClosed = true;
                break;
        }
    }

    void MoveTo(float x, float y)
    {
        var place = new Vector2(x, y) * window.PixelDensity;
        place = new(place.X, window.Size.Y - place.Y);
        if (place != pointer)
            InputFeed.Move(pointer = place);
    }

    void TakeButton(in SDL_MouseButtonEvent press)
    {
        MoveTo(press.x, press.y);
        buttons.Take(press.Button, press.down);
        if (press.down)
            pressedAt = pointer;
        if (buttons.AnyDown)
            return;
        SDL_CaptureMouse(false);
        LeaveUnlessPressed();
    }

    void LeaveUnlessPressed()
    {
        if (hasLeft && !buttons.AnyDown)
            InputFeed.Move(pointer = outside);
    }

    /// Alt+Enter toggles full screen, and the game doesn't see that Enter. The desktop needs a moment for it, so presses that
    /// were waiting in a frozen window are counted together.
    void TakePress(in SDL_KeyboardEvent press)
    {
        if (press.repeat)
        {
            if (held.GetValueOrDefault(press.scancode) is not Key.None and var repeated)
                InputFeed.Repeat(repeated);
            return;
        }
        var name = KeyNames.Of(press);
        if (name == Key.Enter && held.ContainsValue(Key.Alt))
        {
            togglesFullScreen = !togglesFullScreen;
            return;
        }
        Release(press.scancode);
        held.Add(press.scancode, name);
        if (name != Key.None)
            InputFeed.Key(name, true);
    }

    /// If two keys have the same name, such as the Shift keys, the name is released with the last of them.
    void Release(SDL_Scancode key)
    {
        if (held.Remove(key, out var name) && name != Key.None && !held.ContainsValue(name))
            InputFeed.Key(name, false);
    }

    void TakeFinger(SDL_EventType type, in SDL_TouchFingerEvent finger)
    {
        var phase = type switch
        {
            SDL_EVENT_FINGER_DOWN => TouchPhase.Began,
            SDL_EVENT_FINGER_MOTION => TouchPhase.Moved,
            SDL_EVENT_FINGER_UP => TouchPhase.Ended,
            _ => TouchPhase.Cancelled,
        };
        InputFeed.Touch((int)finger.fingerID, phase, new Vector2(finger.x, 1 - finger.y) * window.Size);
    }
}
