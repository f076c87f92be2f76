using System.Globalization;

namespace Salon.Platform;

/// MaximizedFullScreen is a full screen that returns to a maximized window.
[Flags]
enum WindowMode { Normal = 0, Maximized = 1, FullScreen = 2, MaximizedFullScreen = 3 }

/// The window's size, position and mode as the player left them. Unless the mode is Normal, they are what it returns to.
readonly record struct WindowPlace(int X, int Y, int Width, int Height, WindowMode Mode)
{
    public const int MinWidth = 640, MinHeight = 480;

    const string Name = "window";

    public static WindowPlace? Remembered()
    {
        var parts = Engine.Preferences.GetString(Name).Split(' ');
        var numbers = new int[4];
        if (parts.Length != 5 || !Enum.TryParse<WindowMode>(parts[4], out var mode))
            return null;
        for (var i = 0; i < 4; i++)
            if (!int.TryParse(parts[i], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out numbers[i]))
                return null;
        return new(numbers[0], numbers[1], numbers[2], numbers[3], mode);
    }

    public void Remember() => Engine.Preferences.Set(Name, FormattableString.Invariant($"{X} {Y} {Width} {Height} {Mode}"));

    /// Makes sure that the window is large enough and its title bar within reach on one of the displays. Otherwise it is
    /// centred on the first one.
    public WindowPlace On(IReadOnlyList<ScreenArea> displays)
    {
        const int grasp = 64;
        foreach (var display in displays)
        {
            var reachable = X + Width > display.X + grasp && X < display.X + display.Width - grasp
                && Y >= display.Y && Y < display.Y + display.Height - grasp;
            if (reachable)
                return Sized(display);
        }
        var first = displays[0];
        var sized = Sized(first);
        return sized with { X = first.X + (first.Width - sized.Width) / 2, Y = first.Y + (first.Height - sized.Height) / 2 };
    }

    WindowPlace Sized(ScreenArea display) => this with
    {
        Width = Math.Clamp(Width, MinWidth, Math.Max(MinWidth, display.Width)),
        Height = Math.Clamp(Height, MinHeight, Math.Max(MinHeight, display.Height)),
    };
}

/// A display's area on the desktop.
readonly record struct ScreenArea(int X, int Y, int Width, int Height);
