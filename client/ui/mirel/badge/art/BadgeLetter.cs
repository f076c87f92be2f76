using Salon.Client.Art;
using Salon.Client.Mirel.Core;
using Salon.Engine.Text;
using SkiaSharp;

namespace Salon.Client.Mirel;

/// A letter of the badge, in texels from the badge's centre, and the cells of its word that hold it.
/// Letters are drawn slightly wider or narrower than in the typeface, so that the words are evenly spaced
/// although each letter must fit its cells in the atlas.
sealed record BadgeLetter(char Sign, float Left, float Width, params int[] Cells)
{
    /// The outline, with capitals of this height centred on y = middle.
    public SKPath Outline(float capitals, float middle)
    {
        var face = FontFiles.Load(TextStyle.Display);
        using var font = new SKFont(face.Typeface, capitals / face.CapHeight);
        using var glyph = font.GetGlyphPath(face.Glyph(Sign));
        var box = glyph.TightBounds;
        float stretch = Width / box.Width;
        var place = SKMatrix.CreateScaleTranslation(stretch, 1, Left - box.Left * stretch, middle + capitals / 2);
        using var placed = new SKPath();
        glyph.Transform(place, placed);
        return placed.Simplify();
    }
}

/// One of the badge's words, with the height of its capitals and their middle (texels from the badge's centre, y downwards).
sealed record BadgeLettering(
    float Capitals, float Middle, BadgeSprite[] Glyphs, BadgeSprite[] Masks, BadgeSprite[] Rules, BadgeLetter[] Letters)
{
    public static readonly BadgeLettering Belmora = new(118, 0, BadgeGeo.Pieces, BadgeGeo.PieceMasks, [],
    [
        new('B', -477, 98, 0), new('E', -356, 92, 1), new('L', -242, 92, 2), new('M', -139, 158, 2, 3),
        new('O', 35, 128, 3), new('R', 187, 125, 3, 4), new('A', 326.5f, 139, 5),
    ]);

    public static readonly BadgeLettering Vonta = new(36, -198.8f, BadgeGeo.Vonta, BadgeGeo.VontaMasks, BadgeGeo.VontaRules,
    [
        new('V', -248, 39, 0), new('O', -202, 39, 1), new('N', -154.5f, 40, 2), new('T', -107, 32, 3), new('A', -69, 39, 4),
        new('C', 6, 35, 5), new('I', 52.5f, 16, 6), new('R', 80, 38, 7), new('C', 125, 35, 8), new('L', 171, 29, 9), new('E', 210, 30, 10),
    ]);

    public static readonly BadgeLettering Rusk = new(54, 198.8f, BadgeGeo.Rusk, BadgeGeo.RuskMasks, BadgeGeo.RuskRules,
    [
        new('R', -194, 57, 0), new('U', -80, 58, 1), new('S', 36, 39, 2), new('K', 137, 57, 3),
    ]);

    public static readonly BadgeLettering[] All = [Belmora, Vonta, Rusk];
}
