using SkiaSharp;

namespace Salon.Client.Art;

public static class Palette
{
    public static readonly SKColor
        Gold50 = Hex(0xFBF3DF), Gold100 = Hex(0xF1DFB6), Gold300 = Hex(0xE3C58A),
        Gold500 = Hex(0xC9A35E), Gold700 = Hex(0x9C7A3C), Gold900 = Hex(0x5E4722);

    public static readonly SKColor
        TextPrimary = Hex(0xF4EEE2), TextSecondary = Hex(0xCFC6B4),
        TextOnGold = Hex(0x1A140A), LightOnGold = Hex(0xFFF3D6);

    public static readonly SKColor
        Ruby = Hex(0xA3192E), LampLight = Hex(0xFFE9C4),
        Live = Hex(0x3FBF86), LiveText = Hex(0x7FE0B0), Warn = Hex(0xE0A548), Alarm = Hex(0xFF4A4A);

    public static SKColor Hex(uint rgb) => new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb);

    public static SKColor Black(float opacity) => SKColors.Black.Faded(opacity);

    public static SKColor White(float opacity) => SKColors.White.Faded(opacity);

    public static SKColor Faded(this SKColor color, float opacity) =>
        color.WithAlpha((byte)MathF.Round(color.Alpha * Math.Clamp(opacity, 0, 1)));

    public static SKColor Mixed(this SKColor color, SKColor other, float share) => new(
        Between(color.Red, other.Red, share),
        Between(color.Green, other.Green, share),
        Between(color.Blue, other.Blue, share),
        Between(color.Alpha, other.Alpha, share));

    public static SKColor Darkened(this SKColor color, float light) =>
        new((byte)(color.Red * light), (byte)(color.Green * light), (byte)(color.Blue * light), color.Alpha);

    static byte Between(byte a, byte b, float share) => (byte)MathF.Round(a + (b - a) * share);
}
