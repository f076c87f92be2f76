using static Salon.Platform.Xlib;

namespace Salon.Platform;

/// Checks for a display before a window is opened, since Raylib ends the process if there is none.
public static class Display
{
    /// Says in one sentence why no window can be opened; null if it can.
    public static string? Trouble()
    {
        if (!OperatingSystem.IsLinux())
            return null;
        var name = Environment.GetEnvironmentVariable("DISPLAY");
        try
        {
            var display = XOpenDisplay(null);
            if (display == 0)
                return string.IsNullOrEmpty(name)
                    ? "There is no display to open a window on: DISPLAY is not set."
                    : $"The display \"{name}\" does not answer, so no window can be opened.";
            var draws = XQueryExtension(display, "GLX", out _, out _, out _) != 0;
            XCloseDisplay(display);
            return draws ? null : $"The display \"{name}\" has no OpenGL, so nothing could be drawn on it.";
        }
        catch (DllNotFoundException)
        {
            return "No window can be opened: the library libX11 is not installed.";
        }
    }
}
