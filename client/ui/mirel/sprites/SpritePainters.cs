/*
 * Turns a kind of sprite and up to two measures into a Piece: name, texel size, slicing border,
 * pixels per unit, pivot and the function that colours a texel. Make fills in the common fields
 * and hands the Piece to the method for its kind, which sets the size through Square or Fixed, or
 * by hand, and then assigns Fn. The painters capture locals, so scaled measures are worked out
 * once and must not change afterwards. Shapes come from ArtMath distances, which Cov and Stroke
 * turn into opacity.
 */
using System.Numerics;
using Salon.Engine;
using static Salon.Client.Mirel.Core.ArtMath;

namespace Salon.Client.Mirel;

/// Describes each kind of sprite at a density: size, border, pivot and painter.
/// Painters run once per texel, so everything that can be is computed beforehand.
static partial class SpritePainters
{
    /// <summary>
    /// The chosen method decides what a and b mean: chamfer and stroke for Ring, but height and
    /// chamfer for FoilFace, while Glow and FoilRule ignore them. A kind without a case comes back
    /// with no size or painter, so a new kind needs its case here.
    /// </summary>
    public static Piece Make(Kind kind, float a, float b, int density)
    {
        // Ppu is set before the switch because Fixed and MakeArch overwrite it.
        var p = new Piece { Kind = kind, Key = MirelArt.KeyOf(kind, a, b), Ppu = 100 * density };
        float scale = density;
        switch (kind)
        {
            case Kind.Chamfer: MakeChamfer(p, scale, a); break;
            case Kind.Ring: MakeRing(p, scale, a, b); break;
            case Kind.Deco: MakeDeco(p, scale); break;
            case Kind.Bracket: MakeBracket(p, scale); break;
            case Kind.FoilFace: MakeFoilFace(p, scale, a, b); break;
            case Kind.FoilRule: MakeFoilRule(p); break;
            case Kind.Diamond: MakeDiamond(p, scale, a); break;
            case Kind.DiamondRing: MakeDiamondRing(p, scale, a, b); break;
            case Kind.FoilDiamond: MakeFoilDiamond(p, scale, a); break;
            case Kind.Disc: MakeDisc(p, scale, a); break;
            case Kind.CircleRing: MakeCircleRing(p, scale, a, b); break;
            case Kind.Medallion: MakeDoubleRing(p, "medallion", scale, a, 1.5f, 5, 0.43f); break;
            case Kind.AgeRing: MakeDoubleRing(p, "agering", scale, a, 2, 4.5f, 0.5f); break;
            case Kind.Spinner: MakeSpinner(p, scale, a); break;
            case Kind.Chip: MakeChip(p, scale, a); break;
            case Kind.Wheel: MakeWheel(p, scale, a); break;
            case Kind.Fan: MakeFan(p, scale); break;
            case Kind.Glow: MakeGlow(p); break;
            case Kind.Halo: MakeBlurredSquare(p, "halo", hollow: true); break;
            case Kind.Shadow: MakeBlurredSquare(p, "softshadow", hollow: false); break;
            case Kind.Shine: MakeShine(p); break;
            case Kind.Fade: MakeFade(p); break;
            case Kind.Arch: MakeArch(p); break;
        }
        return p;
    }

    public static Color White(float a) => new(1, 1, 1, a);

    /// t = 0 is the bright top of the foil, 1 its dark bottom.
    public static Color Foil(float t) => MirelTheme.Evaluate(MirelTheme.FoilStops, MirelTheme.FoilColors, t);

    /// <summary>
    /// Leaves Ppu as Make set it, so a higher density adds texels while the size in units stays
    /// about the same.
    /// </summary>
    static void Square(Piece p, string name, int n, float border = 0)
    {
        p.Name = name;
        p.W = n;
        p.H = n;
        p.Border = new Vector4(border);
    }

    /// <summary>
    /// Puts Ppu back to 100, so these textures have the same texels at every density.
    /// </summary>
    static void Fixed(Piece p, string name, int w, int h, float border = 0)
    {
        p.Name = name;
        p.W = w;
        p.H = h;
        p.Ppu = 100;
        p.Border = new Vector4(border);
    }

    /// <summary>
    /// Halves round to the even neighbour, so 2.5 gives 2 and 3.5 gives 4; `least` then keeps tiny
    /// shapes from vanishing.
    /// </summary>
    static int Texels(float size, int least = 0) => Math.Max(least, (int)MathF.Round(size));

    /// <summary>
    /// Rounds up and adds a texel, so that a corner and its soft edge stay inside the part that
    /// slicing doesn't stretch.
    /// </summary>
    static int SliceBorder(float depth) => (int)MathF.Ceiling(depth) + 1;

    static void MakeChamfer(Piece p, float scale, float chamfer)
    {
        float cut = scale * chamfer;
        int border = SliceBorder(cut);
        // Two borders plus two middle texels to stretch: chamfer 4 at density 2 gives cut 8,
        // border 9 and n 20.
        int n = 2 * border + 2;
        Square(p, "chamfer_" + MirelArt.F(chamfer), n, border);
        p.Fn = (x, y) => White(Cov(Chamfer(x, y, n, n, cut)));
    }

    static void MakeRing(Piece p, float scale, float chamfer, float stroke)
    {
        float cut = scale * chamfer;
        float width = scale * stroke;
        // The border must hold the stroke as well as the cut: chamfer 4 and stroke 1.5 at density
        // 1 make 5.5, so border 7 and n 16.
        int border = SliceBorder(cut + width);
        int n = 2 * border + 2;
        Square(p, "ring_" + MirelArt.F(chamfer) + "_" + MirelArt.F(stroke), n, border);
        p.Fn = (x, y) => White(Stroke(Chamfer(x, y, n, n, cut), width));
    }

    static void MakeFoilFace(Piece p, float scale, float height, float chamfer)
    {
        float cut = scale * chamfer;
        int border = SliceBorder(cut);
        int w = 2 * border + 2;
        int h = Texels(scale * height, 4);
        p.Name = "foilface_" + MirelArt.F(height) + "_" + MirelArt.F(chamfer);
        p.W = w;
        p.H = h;
        // Sliced at the sides but not vertically, because the gradient and the corners are painted
        // for exactly h texels.
        p.Border = new Vector4(border, 0, border, 0);
        // y grows upwards, so 1 - y / h puts the foil's bright end on top. The coverage replaces
        // the foil's own alpha.
        p.Fn = (x, y) => Foil(1 - y / h) with { A = Cov(Chamfer(x, y, w, h, cut)) };
    }

    static void MakeFoilRule(Piece p)
    {
        Fixed(p, "foilrule", 128, 4);
        p.Fn = (x, _) => MirelTheme.Evaluate(MirelTheme.FoilRuleStops, MirelTheme.FoilRuleColors, x / 128);
    }

    static void MakeDiamond(Piece p, float scale, float size)
    {
        int n = Texels(scale * size, 3);
        float r = n / 2f;
        Square(p, "diamond_" + MirelArt.F(size), n);
        p.Fn = (x, y) => White(Cov(Diamond(x, y, r, r, r)));
    }

    static void MakeDiamondRing(Piece p, float scale, float size, float stroke)
    {
        int n = Texels(scale * size, 3);
        float r = n / 2f;
        float width = scale * stroke;
        Square(p, "diamondring_" + MirelArt.F(size) + "_" + MirelArt.F(stroke), n);
        p.Fn = (x, y) => White(Stroke(Diamond(x, y, r, r, r), width));
    }

    static void MakeFoilDiamond(Piece p, float scale, float size)
    {
        const float Lit = 1.07f;
        const float Shaded = 0.84f;
        int n = Texels(scale * size, 3);
        float r = n / 2f;
        Square(p, "foildiamond_" + MirelArt.F(size), n);
        p.Fn = (x, y) =>
        {
            // Splits the diamond into a lit left and a shaded right half, blended over one texel:
            // 1.07 up to x = r - 0.5, 0.955 at r, 0.84 from r + 0.5.
            float facet = Lit + (Shaded - Lit) * Clamp01(x - r + 0.5f);
            var foil = Foil(1 - y / n);
            // Lit can push a channel past 1: the red of Gold50 is 0.984, and times 1.07 it is
            // 1.053.
            return new(Clamp01(foil.R * facet), Clamp01(foil.G * facet), Clamp01(foil.B * facet), Cov(Diamond(x, y, r, r, r)));
        };
    }

    static void MakeDisc(Piece p, float scale, float size)
    {
        int n = Texels(scale * size, 2);
        float c = n / 2f;
        // Stops 0.35 texels short of the texture's edge, which leaves the soft rim some room.
        float r = c - 0.35f;
        Square(p, "disc_" + MirelArt.F(size), n);
        p.Fn = (x, y) => White(Cov(Circle(x, y, c, c, r)));
    }

    static void MakeCircleRing(Piece p, float scale, float size, float stroke)
    {
        int n = Texels(scale * size, 3);
        float c = n / 2f;
        float r = c - 0.35f;
        float width = scale * stroke;
        Square(p, "circlering_" + MirelArt.F(size) + "_" + MirelArt.F(stroke), n);
        p.Fn = (x, y) => White(Stroke(Circle(x, y, c, c, r), width));
    }

    static void MakeDoubleRing(Piece p, string name, float scale, float size, float stroke, float gap, float innerAlpha)
    {
        int n = Texels(scale * size);
        float c = n / 2f;
        float r = c - 0.35f;
        float width = stroke * scale;
        // Size 64 with gap 5 at density 1 gives an outer radius of 31.65 and an inner one of
        // 26.65.
        float inner = r - gap * scale;
        Square(p, name, n);
        // Takes the stronger ring instead of the sum, so overlapping rings can't exceed full
        // opacity. The inner ring is one unit wide.
        p.Fn = (x, y) => White(Math.Max(
            Stroke(Circle(x, y, c, c, r), width),
            innerAlpha * Stroke(Circle(x, y, c, c, inner), scale)));
    }

    static void MakeGlow(Piece p)
    {
        Fixed(p, "glow", 128, 128);
        p.Fn = (x, y) =>
        {
            float dx = (x - 64) / 64;
            float dy = (y - 64) / 64;
            // The corners lie outside the circle, where the difference is negative and would stay
            // so when cubed. Halfway out, 0.75 cubed leaves an opacity of 0.42.
            float left = Math.Max(0, 1 - (dx * dx + dy * dy));
            return White(left * left * left);
        };
    }

    static void MakeShine(Piece p)
    {
        Fixed(p, "shine", 64, 8);
        p.Fn = (x, _) =>
        {
            // The squared sine is 0 at both ends, 0.5 at x = 16 and 1 in the middle, so the band
            // has no hard edge.
            float s = MathF.Sin(MathF.PI * x / 64);
            return White(s * s);
        };
    }

    static void MakeFade(Piece p)
    {
        Fixed(p, "fade", 8, 64);
        p.Fn = (_, y) => White(1 - Smooth(0, 1, y / 64));
    }

    static void MakeArch(Piece p)
    {
        Fixed(p, "archmatte", 192, 96);
        p.Pivot = new Vector2(0.5f, 0);
        // Must follow Fixed, which sets 100. At this value the 192 texels span 1.4 units.
        p.Ppu = 137.14287f;
        // The minus sign swaps inside and outside: the matte fills the corners around a half
        // circle centred on the pivot, at the bottom middle.
        p.Fn = (x, y) => White(Cov(-Circle(x, y, 96, 0, 95.65f)));
    }
}
