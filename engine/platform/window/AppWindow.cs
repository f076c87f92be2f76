using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Salon.Platform;

/// The program's only window. Its size, position and mode are saved in the preferences.
sealed unsafe class AppWindow : IDisposable
{
    const int FirstWidth = 1280, FirstHeight = 720;
    const SDL_WindowFlags Unseen = SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_OCCLUDED;

    readonly SystemWindow system;
    /// On Wayland, only the desktop places windows.
    readonly bool placesItself;
    WindowPlace normal;

    public AppWindow(string title)
    {
        system = new(title, FirstWidth, FirstHeight,
            SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        placesItself = SDL_GetCurrentVideoDriver() != "wayland";
        SDL_GL_SetSwapInterval(1);
        SDL_SetWindowMinimumSize(system.Handle, WindowPlace.MinWidth, WindowPlace.MinHeight);
        Restore();
        SDL_ShowWindow(system.Handle);
        SDL_StartTextInput(system.Handle);
    }

    /// In pixels.
    public Vector2 Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(system.Handle, &width, &height);
            return new(width, height);
        }
    }

    /// Pixels per unit in which the desktop counts sizes and the mouse's position.
    public float PixelDensity => SDL_GetWindowPixelDensity(system.Handle) is > 0 and var density ? density : 1;

    /// The display's scale factor: 2 on a high-density display.
    public float Scale => SDL_GetWindowDisplayScale(system.Handle) is > 0 and var scale ? scale : 1;

    public bool IsUnseen => Has(Unseen);
    public bool Focused => Has(SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS);

    public double FramesPerSecond =>
        SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(system.Handle)) is var mode && mode != null && mode->refresh_rate > 0
            ? mode->refresh_rate : 60;

    bool IsFullScreen => Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);

    public void SetIcons(IEnumerable<byte[]> squares) => WindowIcons.Set(system.Handle, squares);

    public void Swap() => system.Swap();

    public void ToggleFullScreen()
    {
        NotePlace();
        SDL_SetWindowFullscreen(system.Handle, !IsFullScreen);
    }

    /// Saves the window's size, position and mode for the next start.
    public void Remember()
    {
        NotePlace();
        (IsFullScreen ? normal with { Mode = normal.Mode | WindowMode.FullScreen } : normal).Remember();
    }

    void Restore()
    {
        normal = WindowPlace.Remembered()
            ?? new(int.MinValue, 0, (int)(FirstWidth * Scale), (int)(FirstHeight * Scale), WindowMode.Normal);
        var place = normal.On(Displays());
        normal = placesItself ? place : normal with { Width = place.Width, Height = place.Height };

        SDL_SetWindowSize(system.Handle, (int)(place.Width / PixelDensity), (int)(place.Height / PixelDensity));
        if (placesItself)
            SDL_SetWindowPosition(system.Handle, place.X, place.Y);
        if (place.Mode.HasFlag(WindowMode.Maximized))
            SDL_MaximizeWindow(system.Handle);
        if (place.Mode.HasFlag(WindowMode.FullScreen))
            SDL_SetWindowFullscreen(system.Handle, true);
        normal = normal with { Mode = normal.Mode & ~WindowMode.FullScreen };
    }

    void NotePlace()
    {
        if (IsFullScreen || IsUnseen)
            return;
        if (Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED))
        {
            normal = normal with { Mode = WindowMode.Maximized };
            return;
        }
        normal = normal with { Width = (int)Size.X, Height = (int)Size.Y, Mode = WindowMode.Normal };
        int x, y;
        if (placesItself && SDL_GetWindowPosition(system.Handle, &x, &y))
            normal = normal with { X = x, Y = y };
    }

    bool Has(SDL_WindowFlags any) => (SDL_GetWindowFlags(system.Handle) & any) != 0;

    static ScreenArea[] Displays()
    {
        using var displays = SDL_GetDisplays();
        var areas = new ScreenArea[displays?.Count ?? 0];
        for (var i = 0; i < areas.Length; i++)
        {
            SDL_Rect area;
            SDL_GetDisplayBounds(displays![i], &area);
            var mode = SDL_GetDesktopDisplayMode(displays[i]);
            var density = mode == null ? 1 : mode->pixel_density;
            areas[i] = new(area.x, area.y, (int)(area.w * density), (int)(area.h * density));
        }
        return areas;
    }

    public void Dispose() => system.Dispose();
}
