using SkiaSharp;

namespace Salon.Client.Art;

public sealed class Gradient
{
    /// Gold leaf from top to bottom: the hard step at half height is the polish.
    public static readonly Gradient Foil = new(
        (0, Palette.Gold50), (0.18f, Palette.Gold100), (0.5f, Palette.Hex(0xD9B877)),
        (0.51f, Palette.Hex(0xC49A4A)), (0.8f, Palette.Hex(0xA9864A)), (1, Palette.Hex(0x7A5C2E)));

    /// A gold edge under the lamp: bright facing it, dark on the far side, then a little light from the table.
    public static readonly Gradient Edge = new(
        (0, Palette.Gold50), (0.28f, Palette.Gold300), (0.62f, Palette.Gold700), (0.86f, Palette.Gold900), (1, Palette.Gold500));

    /// Gilt letters, from the top of the capitals to the baseline.
    public static readonly Gradient Gilt = new(
        (0, Palette.Gold50), (0.3f, Palette.Gold100), (0.62f, Palette.Gold300), (1, Palette.Gold500));

    /// Lathe-turned gold, as a full sweep.
    public static readonly Gradient Turned = new(
        (0, Palette.Hex(0xB98E46)), (0.12f, Palette.Hex(0xDDBB78)), (0.25f, Palette.Hex(0xA8823F)), (0.48f, Palette.Hex(0xC9A35E)),
        (0.64f, Palette.Gold50), (0.72f, Palette.Hex(0xE8CC92)), (0.86f, Palette.Hex(0xBF954B)), (1, Palette.Hex(0xB98E46)));

    public Gradient(params ReadOnlySpan<(float At, SKColor Color)> stops)
    {
        Colors = new SKColor[stops.Length];
        Stops = new float[stops.Length];
        for (var i = 0; i < stops.Length; i++)
            (Stops[i], Colors[i]) = stops[i];
    }

    public Gradient(SKColor from, SKColor to) : this((0, from), (1, to)) { }

    public SKColor[] Colors { get; }
    public float[] Stops { get; }
}
