using System.Numerics;

namespace Salon.Engine;

/// The area of the picture, in device pixels, y upwards: the largest 16:9 rectangle in the window for scenes on the stage,
/// otherwise the whole window.
public static class Screen
{
    static Vector2 window = new(1280, 720);

    static Screen() => Statics.OnReset(() => { Dpi = 96; OnStage = IsUnseen = false; });

    public static bool OnStage { get; internal set; }
    public static float Dpi { get; set; } = 96;
    /// The window is minimized or covered. Fewer frames are enough then.
    public static bool IsUnseen { get; set; }
    public static Vector2 Window { get => window; set => window = Vector2.Max(value, Vector2.One); }

    /// Where the picture is in the window, from its lower left corner.
    public static Area Area
    {
        get
        {
            if (!OnStage)
                return new(0, 0, window.X, window.Y);
            var width = Math.Min(window.X, MathF.Round(window.Y * 16 / 9));
            var height = Math.Min(window.Y, MathF.Round(width * 9 / 16));
            return new(MathF.Floor((window.X - width) / 2), MathF.Floor((window.Y - height) / 2), width, height);
        }
    }

    public static float Width => Area.Width;
    public static float Height => Area.Height;
    public static Area SafeArea => new(0, 0, Width, Height);
    public static float Aspect => Width / Height;
}
