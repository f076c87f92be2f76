using SDL;
using static SDL.SDL3;

namespace Salon.Platform;

/// A window with OpenGL 3.3.
sealed unsafe class SystemWindow : IDisposable
{
    readonly SDL_GLContextState* context;

    /// Throws a PlatformException that tells the player why no window can be opened.
    public SystemWindow(string title, int width, int height, SDL_WindowFlags flags = 0)
    {
        Desktop.Connect();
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

    public void Dispose()
    {
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(Handle);
        SDL_Quit();
    }
}
