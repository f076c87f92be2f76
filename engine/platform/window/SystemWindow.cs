using SDL;
using static SDL.SDL3;

namespace Salon.Platform;

/// A window with OpenGL 3.3, and the connection to the desktop that it needs.
sealed unsafe class SystemWindow : IDisposable
{
    readonly SDL_GLContextState* context;

    /// Throws a PlatformException that tells the player why no window can be opened.
    public SystemWindow(string title, int width, int height, SDL_WindowFlags flags = 0)
    {
        Prepare();
        Handle = SDL_CreateWindow(title, width, height, SDL_WindowFlags.SDL_WINDOW_OPENGL | flags);
        if (Handle == null)
            throw new PlatformException($"No window can be opened: {SDL_GetError()}");
        context = SDL_GL_CreateContext(Handle);
        if (context == null)
            throw new PlatformException($"This computer's graphics driver lacks OpenGL 3.3, which the game needs: {SDL_GetError()}");
    }

    public SDL_Window* Handle { get; }

    /// The address of an OpenGL function, once a window is open.
    public static nint Function(string name) => SDL_GL_GetProcAddress(name);

    public void Swap() => SDL_GL_SwapWindow(Handle);

    static void Prepare()
    {
        // With it, some window managers make every click arrive twice.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2", "0");
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
        SDL_SetHint(SDL_HINT_PEN_TOUCH_EVENTS, "0");
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1");
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new PlatformException($"There is no display to open a window on: {SDL_GetError()}");
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
    }

    public void Dispose()
    {
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(Handle);
        SDL_Quit();
    }
}

/// The message is a sentence for the player.
public sealed class PlatformException(string message) : Exception(message);
