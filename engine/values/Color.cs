/*
 * Color holds floats for calculating and Color32 holds bytes for vertices; they convert into each
 * other implicitly. Going to bytes clamps and rounds, so values outside 0..1 are lost, while a
 * Color32 survives the way to Color and back unchanged.
 */
using System.Globalization;
using System.Numerics;

namespace Salon.Engine;

/// A straight (not premultiplied) colour with four channels, 0..1.
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    /// <summary>
    /// The red channel is in the highest of the three bytes: 0xFF8000 gives 1, 0.502 and 0.
    /// </summary>
    public static Color Hex(int rgb, float alpha = 1) =>
        new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public static Color Lerp(Color from, Color to, float t) => (Color)Vector4.Lerp(from, to, Math.Clamp(t, 0, 1));

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public static implicit operator Vector4(Color c) => new(c.R, c.G, c.B, c.A);
    public static explicit operator Color(Vector4 v) => new(v.X, v.Y, v.Z, v.W);

    /// Reads "#RRGGBB" or "#RRGGBBAA", with or without the "#".
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        text = text.TrimStart('#');
        // Set before the checks, so the result is white when the text can't be read.
        color = White;
        if (text.Length is not (6 or 8) || !uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits))
            return false;
        // Six digits get an opaque alpha appended, so that both lengths are unpacked in the same
        // way: FF8000 becomes FF8000FF.
        if (text.Length == 6)
            bits = bits << 8 | 255;
        color = new((bits >> 24) / 255f, (bits >> 16 & 255) / 255f, (bits >> 8 & 255) / 255f, (bits & 255) / 255f);
        return true;
    }
}

/// A vertex colour: 8 bits per channel, straight alpha, rounded half to even.
public readonly record struct Color32(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Color32 White = new(255, 255, 255);

    public static implicit operator Color32(Color c) => new(Byte(c.R), Byte(c.G), Byte(c.B), Byte(c.A));
    public static implicit operator Color(Color32 c) => new(c.R / 255f, c.G / 255f, c.B / 255f, c.A / 255f);

    /// <summary>
    /// Clamping comes first, because a byte can't hold results beyond 255. A channel of 0.5 gives
    /// 127.5 and so 128.
    /// </summary>
    static byte Byte(float channel) => (byte)MathF.Round(Math.Clamp(channel, 0, 1) * 255, MidpointRounding.ToEven);
}
