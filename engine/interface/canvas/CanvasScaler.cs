using System.Numerics;

namespace Salon.Engine;

public enum ScaleMode { ConstantPixels, WithScreen, ConstantSize }
public enum ScreenMatch { WidthOrHeight, Expand, Shrink }

/// Sets the size of a canvas unit on the screen.
public sealed class CanvasScaler : Component
{
    public ScaleMode Mode { get; set; } = ScaleMode.WithScreen;
    public Vector2 Reference { get; set; } = new(1280, 720);
    public ScreenMatch Match { get; set; } = ScreenMatch.WidthOrHeight;
    /// 0 matches the width, 1 the height.
    public float MatchWeight { get; set; } = 1;
    public float ReferencePixelsPerUnit { get; set; } = 100;
    public float ConstantFactor { get; set; } = 1;
    public string PhysicalUnit { get; set; } = "points";
    public float FallbackDpi { get; set; } = 96;
    public float SpriteDpi { get; set; } = 96;
    public float DynamicPixelsPerUnit { get; set; } = 1;

    public float Factor
    {
        get
        {
            if (Mode == ScaleMode.ConstantPixels)
                return ConstantFactor;
            if (Mode == ScaleMode.ConstantSize)
                return (Screen.Dpi > 0 ? Screen.Dpi : FallbackDpi) / 72;
            float wide = Screen.Width / Reference.X, high = Screen.Height / Reference.Y;
            return Match switch
            {
                ScreenMatch.Expand => Math.Min(wide, high),
                ScreenMatch.Shrink => Math.Max(wide, high),
                _ => MathF.Pow(2, Maths.Lerp(MathF.Log2(wide), MathF.Log2(high), MatchWeight)),
            };
        }
    }
}
