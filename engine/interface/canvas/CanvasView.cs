using System.Numerics;

namespace Salon.Engine;

/// How a canvas is projected onto the screen.
public sealed partial class Canvas
{
    static int views;

    /// The camera that shows it; null if it is drawn on top of all cameras.
    internal Camera? Eye =>
        Mode == CanvasMode.Overlay ? null : Camera.IfAlive() ?? (Mode == CanvasMode.World ? Salon.Engine.Camera.Main : null);

    /// From world coordinates to device pixels of the screen, y downwards.
    [field: NotCopied] internal Matrix3x2 ToPixels { get; private set; }

    [field: NotCopied] internal Matrix3x2 FromPixels { get; private set; }

    /// Changes whenever ToPixels does; unique across all canvases.
    [field: NotCopied] internal int ViewVersion { get; private set; }

    /// The camera's part of the screen.
    [field: NotCopied] internal Clip ViewClip { get; private set; }

    /// Device pixels per canvas unit in the current frame.
    [field: NotCopied] internal float DrawnFactor { get; private set; }

    internal void Look()
    {
        var (unit, origin) = (Vector2.One, Vector2.Zero);
        var clip = Clip.None;
        if (Eye is { } eye)
        {
            unit = eye.PixelScale;
            origin = eye.ToScreen(Vector3.Zero);
            if (eye.View != new Area(0, 0, 1, 1))
                clip = PixelsOf(eye.View);
        }
        var toPixels = new Matrix3x2(unit.X, 0, 0, -unit.Y, origin.X, Screen.Height - origin.Y);
        var factor = ScaleFactor;
        if (toPixels == ToPixels && clip == ViewClip && factor == DrawnFactor)
            return;
        (ToPixels, ViewClip, DrawnFactor) = (toPixels, clip, factor);
        FromPixels = new(1 / unit.X, 0, 0, -1 / unit.Y, -toPixels.M31 / unit.X, toPixels.M32 / unit.Y);
        ViewVersion = ++views;
    }

    static Clip PixelsOf(Area view) =>
        new(view.Left * Screen.Width, (1 - view.Top) * Screen.Height, view.Right * Screen.Width, (1 - view.Bottom) * Screen.Height, 0, 0);
}
