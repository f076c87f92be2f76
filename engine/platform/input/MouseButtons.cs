using SDL;
using Salon.Engine;
using static SDL.SDL3;

namespace Salon.Platform;

/// Passes presses and releases on. On X11, SDL misses the release of a button that is held while the player switches windows.
/// It then takes the next press for the same one and only tells its release.
sealed unsafe class MouseButtons
{
    SDL_MouseButtonFlags down, heldAway, releasedAway, missed;

    public bool AnyDown => down != 0;

    public void Take(SDLButton button, bool goesDown)
    {
        var flag = (SDL_MouseButtonFlags)(1u << (int)button - 1);
        if (!goesDown && missed.HasFlag(flag))
            Tell(button, true);
        Tell(button, goesDown);
        down = goesDown ? down | flag : down & ~flag;
        heldAway &= ~flag;
        missed &= ~flag;
    }

    public void LoseFocus() => (heldAway, down) = (heldAway | down, 0);

    /// Call it after all waiting events: a release that SDL does tell comes before the second look.
    public void Look()
    {
        if (heldAway == 0)
            return;
        var released = heldAway & ~SDL_GetGlobalMouseState(null, null);
        missed |= released & releasedAway;
        heldAway &= ~missed;
        releasedAway = released;
    }

    static void Tell(SDLButton button, bool goesDown)
    {
        MouseButton? name = button switch
        {
            SDLButton.SDL_BUTTON_LEFT => MouseButton.Left,
            SDLButton.SDL_BUTTON_RIGHT => MouseButton.Right,
            SDLButton.SDL_BUTTON_MIDDLE => MouseButton.Middle,
            _ => null,
        };
        if (name is { } known)
            InputFeed.Button(known, goesDown);
    }
}
