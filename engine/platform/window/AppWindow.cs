using System.Numerics;
using Raylib_cs;

namespace Salon.Platform;

/// The program's only window. Its size, position and mode are saved in the preferences.
sealed class AppWindow
{
    const int FirstWidth = 1280, FirstHeight = 720;

    readonly FullScreen? manager;
    WindowPlace normal;
    bool fillsAlone;

    public AppWindow(string title, XServer? server)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow | ConfigFlags.VSyncHint | ConfigFlags.HiddenWindow);
        Raylib.InitWindow(FirstWidth, FirstHeight, title);
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(WindowPlace.MinWidth, WindowPlace.MinHeight);
        manager = FullScreen.Find(server);

        var scale = Scale;
        var remembered = WindowPlace.Remembered();
        normal = (remembered ?? new(int.MinValue, 0, (int)(FirstWidth * scale), (int)(FirstHeight * scale), WindowMode.Normal))
            .On(Displays());
        Raylib.SetWindowSize(normal.Width, normal.Height);
        Raylib.SetWindowPosition(normal.X, normal.Y);
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        if (normal.Mode.HasFlag(WindowMode.Maximized))
            Raylib.MaximizeWindow();
        if (!normal.Mode.HasFlag(WindowMode.FullScreen))
            return;
        normal = normal with { Mode = normal.Mode & ~WindowMode.FullScreen };
        TurnFullScreen(true);
    }

    public Vector2 Size => new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
    public bool Minimized => Raylib.IsWindowMinimized();
    public bool Focused => Raylib.IsWindowFocused();
    public double FramesPerSecond => Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor()) is > 0 and var rate ? rate : 60;

    /// The display's scale factor: 2 on a high-density display.
    public float Scale => Raylib.GetWindowScaleDPI().X is > 0 and var scale ? scale : 1;

    bool IsFullScreen => fillsAlone || manager is { IsOn: true };

    public void ToggleFullScreen()
    {
        NotePlace();
        TurnFullScreen(!IsFullScreen);
    }

    /// Saves the window's size, position and mode for the next start.
    public void Remember()
    {
        NotePlace();
        (IsFullScreen ? normal with { Mode = normal.Mode | WindowMode.FullScreen } : normal).Remember();
    }

    void TurnFullScreen(bool on)
    {
        if (!fillsAlone && manager is { IsOffered: true })
            manager.Ask(on);
        else if (fillsAlone = on)
            Fill(Displays()[Raylib.GetCurrentMonitor()]);
        else
            Shrink();
    }

    static void Fill(ScreenArea display)
    {
        Raylib.SetWindowState(ConfigFlags.UndecoratedWindow);
        Raylib.SetWindowPosition(display.X, display.Y);
        Raylib.SetWindowSize(display.Width, display.Height);
    }

    void Shrink()
    {
        Raylib.ClearWindowState(ConfigFlags.UndecoratedWindow);
        Raylib.SetWindowSize(normal.Width, normal.Height);
        Raylib.SetWindowPosition(normal.X, normal.Y);
        if (normal.Mode == WindowMode.Maximized)
            Raylib.MaximizeWindow();
    }

    void NotePlace()
    {
        if (IsFullScreen || Minimized)
            return;
        if (Raylib.IsWindowMaximized())
        {
            normal = normal with { Mode = WindowMode.Maximized };
            return;
        }
        var (place, size) = (Raylib.GetWindowPosition(), Size);
        normal = new((int)place.X, (int)place.Y, (int)size.X, (int)size.Y, WindowMode.Normal);
    }

    static ScreenArea[] Displays()
    {
        var displays = new ScreenArea[Math.Max(1, Raylib.GetMonitorCount())];
        for (var i = 0; i < displays.Length; i++)
        {
            var place = Raylib.GetMonitorPosition(i);
            displays[i] = new((int)place.X, (int)place.Y, Raylib.GetMonitorWidth(i), Raylib.GetMonitorHeight(i));
        }
        return displays;
    }
}
