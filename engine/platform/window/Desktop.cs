using SDL;
using static SDL.SDL3;

namespace Salon.Platform;

/// The connection to the player's desktop, through X11 or Wayland.
public static class Desktop
{
    static readonly string[] names = ["WAYLAND_DISPLAY", "DISPLAY"];

    /// Throws a PlatformException that tells the player why no window can be opened.
    public static void Connect()
    {
        var displays = names.Select(Environment.GetEnvironmentVariable).Where(name => !string.IsNullOrEmpty(name)).ToList();
        if (OperatingSystem.IsLinux() && displays.Count == 0)
            throw new PlatformException("There is no display to open a window on: neither DISPLAY nor WAYLAND_DISPLAY is set.");
        SetHints();
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new PlatformException($"No window can be opened on the display \"{string.Join(" or ", displays)}\": {SDL_GetError()}");
        if (SDL_GetCurrentVideoDriver() == "x11")
            XErrors.Survive();
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
    }

    static void SetHints()
    {
        // Desktops group windows and find their icons by this name.
        SDL_SetHint(SDL_HINT_APP_ID, "Salon");
        // With it, some window managers make every click arrive twice.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2", "0");
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        // It would take the mouse for each click, and some window managers then lose the next one.
        SDL_SetHint(SDL_HINT_MOUSE_AUTO_CAPTURE, "0");
        // Otherwise, each touch would also come as a click.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
        SDL_SetHint(SDL_HINT_PEN_TOUCH_EVENTS, "0");
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1");
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");
        // Without this folder, the Wayland library reports an error even if the window then opens on X11.
        if (OperatingSystem.IsLinux() && !Path.IsPathRooted(Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR")))
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11,wayland");
    }
}

/// The message is a sentence for the player.
public sealed class PlatformException(string message) : Exception(message);
