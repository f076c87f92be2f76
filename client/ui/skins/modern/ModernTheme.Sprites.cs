/*
 * Holds the palette and fonts and paints the sprites in code. Paint calls a function for each
 * pixel and makes a texture of the results; the sprites are painted on first use and then kept,
 * the rounded ones by radius. All but Gradient are white with varying alpha, so that the picture
 * showing them supplies the colour.
 */
using System.Numerics;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Colours, type and sprites of the Modern skins: gold on dark navy.
public static partial class ModernTheme
{
    public static readonly Color
        BgTop = Hex("#151C36"), BgBottom = Hex("#070A16"), Card = Hex("#141B32"), CardRaised = Hex("#1C2544"), Field = Hex("#0C1226"),
        Gold = Hex("#E8B44A"), GoldLight = Hex("#F7D88C"), TextColor = Hex("#F2F4F8"), Muted = Hex("#8C96B0"), Ink = Hex("#0B1020"),
        Live = Hex("#35D07F"), Danger = Hex("#FF6B6B");

    static readonly Dictionary<int, Sprite> rounded = [];

    public static Font? Heading => LoadFont("ModernUI/Oswald-Bold");
    public static Font? Body => LoadFont("ModernUI/Roboto-Regular");
    public static Font? BodyBold => LoadFont("ModernUI/Roboto-Bold");

    public static Sprite Gradient => field ??= Paint(2, 256, (_, y) => Color.Lerp(BgBottom, BgTop, y / 255f));

    /// <summary>
    /// Alpha falls with the square of the closeness to the centre: 1 there, 0.25 at 32 pixels and 0
    /// from 64 on.
    /// </summary>
    public static Sprite Glow =>
        field ??= Paint(128, 128, (x, y) => White(MathF.Pow(Math.Max(0, 1 - Vector2.Distance(new(x, y), new(64)) / 64), 2)));

    /// Opaque at the bottom, transparent at the top.
    public static Sprite Fade => field ??= Paint(2, 64, (_, y) => White(1 - ArtMath.Smooth(0, 63, y)));

    public static Sprite Shine => field ??= Paint(64, 2, (x, _) => White(MathF.Pow(MathF.Sin(x * MathF.PI / 63), 2)));

    /// <summary>
    /// Text that can't be parsed gives a transparent colour, not an exception.
    /// </summary>
    public static Color Hex(string text) => Color.TryParse(text, out var colour) ? colour : Color.Clear;

    public static Sprite Rounded(int radius)
    {
        // Radius 12 gives a side of 28 and borders of 13, which leaves 2 pixels in the middle to
        // stretch while the corners keep their shape.
        var (side, edge) = (2 * radius + 4, radius + 1);
        return rounded.GetValueOrDefault(radius) ?? (rounded[radius] = Paint(side, side, Cover, new(edge, edge, edge, edge)));

        Color Cover(int x, int y)
        {
            var centre = new Vector2(x + 0.5f, y + 0.5f);
            // Distance from the nearest point of the inner square whose corners are the arcs'
            // centres. A pixel exactly radius away gets alpha 0.5, which smooths the edge.
            var beyond = Vector2.Distance(centre, Vector2.Clamp(centre, new(radius), new(side - radius)));
            return White(Math.Clamp(radius - beyond + 0.5f, 0, 1));
        }
    }

    static Font? LoadFont(string path) => Resources.Load<Font>(path) ?? Resources.Load<Font>("Arial.ttf");

    static Color White(float alpha) => Color.White.WithAlpha(alpha);

    /// Rows count from the bottom.
    static Sprite Paint(int width, int height, Func<int, int, Color> pixel, Border border = default)
    {
        var colours = new Color32[width * height];
        for (var i = 0; i < colours.Length; i++)
            colours[i] = pixel(i % width, i / width);
        return new(Texture.FromColors(width, height, colours), border: border);
    }
}
