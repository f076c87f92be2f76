/*
 * Gives each letter the same gilding in two arrangements. DrawWords paints whole words where they
 * stand on the badge. DrawAtlas paints each letter through its cells: InCell clips to the cell and
 * shifts the canvas, so that drawing code can keep using badge coordinates. Each letter cell has a
 * counterpart in Masks, which receives the plain outline in white.
 */
using Salon.Client.Art;
using Salon.Client.Mirel.Core;
using SkiaSharp;

namespace Salon.Client.Mirel;

/// Gilds the badge's words: whole for the flat badge, cell by cell for the atlas whose letters move one by one.
static class BadgeTextPainter
{
    const int AtlasHeight = 512;

    static readonly Gradient bevel = new(
        (0, Palette.White(0.85f)), (0.45f, Palette.White(0.35f)), (0.55f, Palette.Gold900.Faded(0.4f)), (1, Palette.Gold900.Faded(0.8f)));

    static readonly Gradient ruleInk = new((0, Palette.Gold900.Faded(0)), (0.5f, Palette.Gold500), (1, Palette.Gold50));

    /// In texels, from the badge's centre.
    public static void DrawWords(SKCanvas canvas)
    {
        foreach (var word in BadgeLettering.All)
        {
            foreach (var letter in word.Letters)
                Gild(canvas, word, letter);
            foreach (var rule in word.Rules)
                DrawRule(canvas, rule);
        }
    }

    /// In texels, from the atlas's upper left corner.
    public static void DrawAtlas(SKCanvas canvas)
    {
        foreach (var word in BadgeLettering.All)
        {
            foreach (var letter in word.Letters)
                for (int share = 0; share < letter.Cells.Length; share++)
                    DrawShare(canvas, word, letter, share);
            foreach (var rule in word.Rules)
                using (InCell(canvas, rule))
                    DrawRule(canvas, rule);
        }
    }

    /// The part of a letter that one cell holds, up to where the next cell starts.
    static void DrawShare(SKCanvas canvas, BadgeLettering word, BadgeLetter letter, int share)
    {
        int cell = letter.Cells[share];
        // A letter that spans two cells, such as the M of Belmora in cells 2 and 3, is cut where
        // the next cell begins, so that an overlap isn't painted twice. The last share has no such
        // limit.
        float end = share + 1 < letter.Cells.Length ? CornerInBadge(word.Glyphs[letter.Cells[share + 1]]).X : float.PositiveInfinity;
        using (InCell(canvas, word.Glyphs[cell], end))
            Gild(canvas, word, letter);
        using (InCell(canvas, word.Masks[cell], end))
        using (var shape = letter.Outline(word.Capitals, word.Middle))
            canvas.Fill(shape, SKColors.White);
    }

    /// <summary>
    /// The caller must dispose the result, which takes back both clip and shift. The clip comes
    /// first because its rectangle is in atlas coordinates.
    /// </summary>
    static SKAutoCanvasRestore InCell(SKCanvas canvas, BadgeSprite cell, float end = float.PositiveInfinity)
    {
        var restore = new SKAutoCanvasRestore(canvas, true);
        // Turns a height counted from the atlas's bottom into one from its top: 512 - 400 - 100 =
        // 12 for a cell 100 high at 400.
        float top = AtlasHeight - cell.Y - cell.H;
        var corner = CornerInBadge(cell);
        canvas.ClipRect(SKRect.Create(cell.X, top, Math.Min(cell.W, end - corner.X), cell.H));
        canvas.Translate(cell.X - corner.X, top - corner.Y);
        return restore;
    }

    static SKPoint CornerInBadge(BadgeSprite cell)
    {
        double left = cell.Cx * BadgeFrame.TexelsPerRadius - cell.Px * cell.W;
        double top = -cell.Cy * BadgeFrame.TexelsPerRadius - (1 - cell.Py) * cell.H;
        // Rounded to whole texels, so that 18.27 becomes 18 and the fraction doesn't shift the
        // letter against its cell.
        return new SKPoint((float)Math.Round(left), (float)Math.Round(top));
    }

    static void Gild(SKCanvas canvas, BadgeLettering word, BadgeLetter letter)
    {
        using var shape = letter.Outline(word.Capitals, word.Middle);
        // The effects grow with the letters: 118 / 40 = 2.95 texels for Belmora, but 0.9 for
        // Vonta.
        float depth = word.Capitals / 40;
        float top = word.Middle - word.Capitals / 2;
        float foot = word.Middle + word.Capitals / 2;
        using (canvas.At(depth, depth * 1.4f))
            canvas.Fill(shape, ((Ink)Palette.Black(0.75f)).Blurred(depth * 0.9f));
        using (canvas.At(depth * 0.4f, depth * 0.6f))
            canvas.Fill(shape, Palette.Gold900.Darkened(0.7f));
        canvas.Fill(shape, Ink.Down(top, foot, Gradient.Foil));
        // The clip removes the outer half of the stroke, so the bevel stays inside the letter.
        using (canvas.Within(shape))
            canvas.Stroke(shape, Ink.Down(top, foot, bevel), depth * 0.9f);
    }

    /// A line that gets brighter towards the word and ends in a diamond, clear of the dish's gold edge.
    static void DrawRule(SKCanvas canvas, BadgeSprite rule)
    {
        const float Outermost = 302;
        float x = (float)(rule.Cx * BadgeFrame.TexelsPerRadius);
        float y = -(float)(rule.Cy * BadgeFrame.TexelsPerRadius);
        float gem = rule.W / 2f - 9;
        // Local x runs towards the badge's centre, since the scale below mirrors rules on the
        // right. A rule centred at -250 starts at 250 - 302 = -52, which is 302 texels left of the
        // centre.
        float start = Math.Abs(x) - Outermost;
        using (canvas.At(x, y))
        {
            canvas.Scale(x < 0 ? 1 : -1, 1);
            canvas.Fill(SKRect.Create(start, -1.2f, gem - 5 - start, 2.4f), Ink.Across(start, gem - 5, ruleInk));
            canvas.GoldDiamond(gem, 0, 6.5f);
        }
    }
}
