/*
 * Holds the fixed layout of the badge as data: where each sprite lies in its texture and where it
 * sits on the badge. Each Glyph row describes a letter together with its shine mask, and Letters
 * and Masks turn the same rows into two arrays, so index i in one belongs to index i in the other.
 * Static fields are initialised from top to bottom, so the glyph tables must stay above the arrays
 * made from them; otherwise ConvertAll would get null and the class would fail to initialise.
 * BadgeMotion supplies the movement in the same units.
 */
namespace Salon.Client.Mirel.Core;

/// The position of each piece of the badge's artwork in its texture and in the badge.
/// Badge units: one unit is the badge's radius, in a square of 2.25 by 2.25 around its centre, y up.
public static class BadgeGeo
{
    /// Inner and outer radius of the wheel's layers.
    public static readonly double[] BaseDisc = [0.85, 1.03];
    /// <summary>
    /// Reaches 0.025 beyond the inner edge of BaseDisc at 0.85, so the two layers overlap and leave
    /// no gap.
    /// </summary>
    public static readonly double[] RotorDisc = [0, 0.875];
    public static readonly double[] RimDisc = [0.94, 1.01];
    /// <summary>
    /// The outer radius of 1.125 is half of 2.25, so this layer reaches the edge of the badge's
    /// square.
    /// </summary>
    public static readonly double[] MiniBaseDisc = [0.84, 1.125];
    public static readonly double[] MiniRotorDisc = [0, 0.875];

    /// <summary>
    /// Artwork is drawn at about 682.67 pixels per badge unit (1536 / 2.25), which ties the size to
    /// the pixels: 1276 / 682.67 = 1.869 and 250 / 682.67 = 0.366. Change both together or the
    /// piece is scaled against its neighbours.
    /// </summary>
    public static readonly BadgeSprite Plaque = Whole("badge_plaque", 1276, 250, 0, 1.869141, 0.366211);
    public static readonly BadgeSprite CastShadow = Whole("badge_castshadow", 1265, 1026, 0.073975, 1.853027, 1.50293);

    /// <summary>
    /// The columns follow Glyph: name, pixel rectangle, corner of the mask, centre, size, then Px
    /// and Py. The mask often starts right after the letter, as in 625 + 125 = 750, but those of
    /// BQM_1 and BQM_6 are in another row, so each corner is written out.
    /// </summary>
    static readonly Glyph[] pieceGlyphs =
    [
        new("BQM_1", 874, 358, 127, 154, 498, 202, -0.633167, 0, 0.186035, 0.225586, 0.502032, 0.5),
        new("BQM_2", 625, 202, 125, 154, 750, 202, -0.433053, 0, 0.183105, 0.225586, 0.498951, 0.5),
        new("BQM_3", 170, 200, 164, 156, 334, 200, -0.24432, 0.000883, 0.240234, 0.228516, 0.501285, 0.497454),
        new("BQM_4", 0, 356, 352, 156, 352, 356, 0.097063, -0.000279, 0.515625, 0.228516, 0.500743, 0.498781),
        new("BQM_5", 875, 202, 74, 154, 949, 202, 0.408315, 0, 0.108398, 0.225586, 0.496528, 0.5),
        new("BQM_6", 704, 356, 170, 156, 0, 200, 0.602125, 0.000177, 0.249023, 0.228516, 0.500299, 0.500775),
    ];

    /// <summary>
    /// The letters run from left to right, the order in which a rising index delays them in
    /// BadgeMotion.LetterScale.
    /// </summary>
    static readonly Glyph[] vontaGlyphs =
    [
        new("VNX0", 884, 147, 52, 53, 936, 147, -0.327681, 0.291209, 0.076172, 0.077637, 0.505835, 0.505633),
        new("VNX1", 776, 147, 54, 53, 830, 147, -0.261841, 0.291209, 0.079102, 0.077637, 0.504632, 0.505633),
        new("VNX2", 102, 75, 45, 53, 147, 75, -0.196817, 0.291209, 0.065918, 0.077637, 0.5031, 0.505633),
        new("VNX3", 192, 75, 45, 53, 237, 75, -0.141327, 0.291209, 0.065918, 0.077637, 0.500469, 0.505633),
        new("VNX4", 572, 76, 54, 52, 626, 76, -0.079227, 0.291209, 0.079102, 0.076172, 0.498416, 0.496126),
        new("VNX5", 664, 147, 56, 53, 720, 147, 0.02197, 0.290824, 0.082031, 0.077637, 0.49997, 0.500679),
        new("VNX6", 600, 138, 32, 62, 632, 138, 0.099784, 0.284286, 0.046875, 0.09082, 0.503728, 0.501167),
        new("VNX7", 282, 75, 45, 53, 327, 75, 0.149195, 0.291209, 0.065918, 0.077637, 0.507795, 0.505633),
        new("VNX8", 372, 75, 45, 53, 417, 75, 0.204721, 0.291209, 0.065918, 0.077637, 0.505699, 0.505633),
        new("VNX9", 0, 75, 51, 53, 51, 75, 0.26011, 0.290824, 0.074707, 0.077637, 0.50134, 0.500679),
        new("VNX10", 462, 76, 55, 52, 517, 76, 0.325844, 0.291209, 0.080566, 0.076172, 0.498958, 0.496126),
    ];

    static readonly Glyph[] ruskGlyphs =
    [
        new("RQV0", 326, 129, 75, 71, 401, 129, -0.240769, -0.291209, 0.109863, 0.104004, 0.501798, 0.495795),
        new("RQV1", 178, 128, 74, 72, 252, 128, -0.080769, -0.291319, 0.108398, 0.105469, 0.498129, 0.501756),
        new("RQV2", 0, 128, 89, 72, 89, 128, 0.081154, -0.291703, 0.130371, 0.105469, 0.498888, 0.498109),
        new("RQV3", 476, 130, 62, 70, 538, 130, 0.243462, -0.290107, 0.09082, 0.102539, 0.503275, 0.499337),
    ];

    public static readonly BadgeSprite[] Pieces = Letters(pieceGlyphs);
    public static readonly BadgeSprite[] PieceMasks = Masks(pieceGlyphs);
    public static readonly BadgeSprite[] Vonta = Letters(vontaGlyphs);
    public static readonly BadgeSprite[] VontaMasks = Masks(vontaGlyphs);

    /// <summary>
    /// Two strips that flank the word, mirrored about x = 0: their centres are at -0.43082 and
    /// 0.43082, and their Px values add up to 1. Move one and the other has to follow.
    /// </summary>
    public static readonly BadgeSprite[] VontaRules =
    [
        new("VNX_RL", 878, 108, 66, 20, -0.43082, 0.291209, 0.09668, 0.029297, 0.498384, 0.489927, 0, 0, 0, 0),
        new("VNX_RR", 944, 108, 66, 20, 0.43082, 0.291209, 0.09668, 0.029297, 0.501616, 0.489927, 0, 0, 0, 0),
    ];

    public static readonly BadgeSprite[] Rusk = Letters(ruskGlyphs);
    public static readonly BadgeSprite[] RuskMasks = Masks(ruskGlyphs);

    /// <summary>
    /// Mirrored in the same way as VontaRules, at the height of the lower word.
    /// </summary>
    public static readonly BadgeSprite[] RuskRules =
    [
        new("RQV_RL", 680, 107, 99, 21, -0.407143, -0.291209, 0.14502, 0.030762, 0.495527, 0.485784, 0, 0, 0, 0),
        new("RQV_RR", 779, 107, 99, 21, 0.407143, -0.291209, 0.14502, 0.030762, 0.504473, 0.485784, 0, 0, 0, 0),
    ];

    /// Cells of the effects atlas. The ball's position is where it comes to rest.
    public static readonly BadgeSprite Ball =
        new("ball", 0, 128, 128, 128, 0.4119, 0.163462, 0.10675, 0.10675, 0.5, 0.5, 0, 0, 0, 0);
    /// <summary>
    /// Effect cells carry no place or size of their own; both are 0 here because they change with
    /// time.
    /// </summary>
    public static readonly BadgeSprite Star = Effect("star", 128);
    public static readonly BadgeSprite Glow = Effect("glow", 256);
    public static readonly BadgeSprite Glint = Effect("glint", 384);
    public static readonly BadgeSprite Pill = Capsule("pill", 8);
    public static readonly BadgeSprite PillRing = Capsule("pill_ring", 80);

    /// <summary>
    /// The delays of 0, 0.3 and 0.6 s let the shine start on the upper word, then the middle one,
    /// then the lower one. Float is 0 for the middle word and has opposite signs for the other two.
    /// </summary>
    public static readonly BadgeWord Belmora =
        new(-0.857274, 0.857274, 0.000708, 0.039453, 1.0, 0.3, 0, 0, 0);
    /// <summary>
    /// The pivot height of -0.027473 is -AxisLift / SceneUnit, or -0.05 / 1.82: the place that
    /// BadgeMotion gives to scene height 0.
    /// </summary>
    public static readonly BadgeWord VontaWord =
        new(-0.605929, 0.605929, 0.294542, 0.022208, 1.6, 0.0, 1, 0, -0.027473);
    public static readonly BadgeWord RuskWord =
        new(-0.607094, 0.607094, -0.294019, 0.024989, 1.6, 0.6, -1, 0, -0.027473);

    /// A letter and the mask for its shine, which is elsewhere in the atlas.
    readonly record struct Glyph(
        string Name,
        int X, int Y, int W, int H,
        int MaskX, int MaskY,
        double Cx, double Cy,
        double Sx, double Sy,
        double Px, double Py)
    {
        public BadgeSprite Letter => new(Name, X, Y, W, H, Cx, Cy, Sx, Sy, Px, Py, 0, 0, 0, 0);

        /// <summary>
        /// Copies the letter, so the mask keeps its size and place and covers it exactly; only the
        /// texture corner and the name differ, as in "BQM_1_m".
        /// </summary>
        public BadgeSprite Mask => Letter with { Name = Name + "_m", X = MaskX, Y = MaskY };
    }

    static BadgeSprite[] Letters(Glyph[] glyphs) => Array.ConvertAll(glyphs, glyph => glyph.Letter);

    static BadgeSprite[] Masks(Glyph[] glyphs) => Array.ConvertAll(glyphs, glyph => glyph.Mask);

    /// <summary>
    /// Takes its rectangle from the texture's corner at 0, 0, for artwork that has a texture to
    /// itself, and centres it vertically on the badge.
    /// </summary>
    static BadgeSprite Whole(string name, int w, int h, double cx, double sx, double sy) =>
        new(name, 0, 0, w, h, cx, 0, sx, sy, 0.5, 0.5, 0, 0, 0, 0);

    /// <summary>
    /// The effect cells are 128 pixels square and share the row at y = 128, so x alone selects one.
    /// </summary>
    static BadgeSprite Effect(string name, int x) =>
        new(name, x, 128, 128, 128, 0, 0, 0, 0, 0.5, 0.5, 0, 0, 0, 0);

    /// <summary>
    /// Borders of 15 pixels are half of the height of 30, so the round ends lie wholly inside them
    /// and 64 - 30 = 34 pixels of width remain to stretch.
    /// </summary>
    static BadgeSprite Capsule(string name, int x) =>
        new(name, x, 90, 64, 30, 0, 0, 0, 0, 0.5, 0.5, 15, 15, 15, 15);
}
