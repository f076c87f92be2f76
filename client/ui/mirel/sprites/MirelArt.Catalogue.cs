/*
 * Lists the sprites that go into the atlas and gives each a key. KeyOf puts the kind above bit 40
 * and both sizes, in hundredths, into 20 bits each, so a ring of 12 with stroke 1.5 is 2, 1200 and
 * 150. Sizes therefore have to be from 0 to below 10485.76, and sizes that round to the same
 * hundredth share a sprite. Get looks sprites up by the same key that Adopt stores.
 */
using System.Globalization;
using Salon.Engine;

namespace Salon.Client.Mirel;

public static partial class MirelArt
{
    /// Identifies a sprite independently of its current density.
    public static long KeyOf(Kind kind, float a, float b) =>
        (long)kind << 40 | (long)MathF.Round(a * 100) << 20 | (long)MathF.Round(b * 100);

    /// <summary>
    /// The invariant culture keeps a decimal point in names everywhere: 1.5 gives "1.5" and 8 gives
    /// "8".
    /// </summary>
    public static string F(float v) => v.ToString("0.##", CultureInfo.InvariantCulture);

    /// The pieces of the atlas. Their order breaks the packer's ties, and is the order of painting.
    public static void Catalogue(List<Piece> list, int d)
    {
        // A size that screens use but this list lacks still works, at the cost of its own texture.
        void Add(Kind kind, float a = 0, float b = 0) => list.Add(Make(kind, a, b, d));

        foreach (float chamfer in (ReadOnlySpan<float>)[4, 8, 10, 12, 14, 18, 22])
        {
            Add(Kind.Chamfer, chamfer);
            Add(Kind.Ring, chamfer, 1.5f);
        }
        Add(Kind.Ring, 12, 2);
        Add(Kind.Ring, 16, 2);
        Add(Kind.Deco);
        Add(Kind.Bracket);
        Add(Kind.FoilFace, 68, 12);
        Add(Kind.FoilFace, 60, 12);
        Add(Kind.FoilFace, 44, 8);
        Add(Kind.FoilRule);
        foreach (float size in (ReadOnlySpan<float>)[5, 6, 7, 8, 10, 12])
            Add(Kind.Diamond, size);
        Add(Kind.DiamondRing, 10, 1.5f);
        Add(Kind.DiamondRing, 12, 1.5f);
        foreach (float size in (ReadOnlySpan<float>)[7, 8, 10, 12, 28])
            Add(Kind.FoilDiamond, size);
        Add(Kind.Disc, 8);
        Add(Kind.Disc, 12);
        Add(Kind.Medallion, 48);
        Add(Kind.AgeRing, 44);
        Add(Kind.CircleRing, 22, 1.6f);
        Add(Kind.Spinner, 32);
        Add(Kind.Chip, 36);
        Add(Kind.Wheel, 24);
        Add(Kind.Wheel, 28);
        Add(Kind.Fan);
        Add(Kind.Glow);
        Add(Kind.Halo);
        Add(Kind.Shadow);
        Add(Kind.Shine);
        Add(Kind.Fade);
        Add(Kind.Arch);
    }

    /// Describes a sprite at a density.
    public static Piece Make(Kind kind, float a, float b, int density) => SpritePainters.Make(kind, a, b, density);

    /// Rounds halves up, unlike vertex colours.
    public static Color32 ToColor32(Color colour) => new(Q(colour.R), Q(colour.G), Q(colour.B), Q(colour.A));

    /// <summary>
    /// 0.5 gives 127.5 + 0.5 = 128. The ends are caught first, so the cast can't wrap around.
    /// </summary>
    public static byte Q(float v) => v <= 0 ? (byte)0 : v >= 1 ? (byte)255 : (byte)(v * 255 + 0.5f);
}
