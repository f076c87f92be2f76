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
            {
                foreach (int cell in letter.Cells)
                {
                    using (InCell(canvas, word.Glyphs[cell]))
                        Gild(canvas, word, letter);
                    using (InCell(canvas, word.Masks[cell]))
                    using (var shape = letter.Outline(word.Capitals, word.Middle))
                        canvas.Fill(shape, SKColors.White);
                }
            }
            foreach (var rule in word.Rules)
                using (InCell(canvas, rule))
                    DrawRule(canvas, rule);
        }
    }

    static SKAutoCanvasRestore InCell(SKCanvas canvas, BadgeSprite cell)
    {
        var restore = new SKAutoCanvasRestore(canvas, true);
        float top = AtlasHeight - cell.Y - cell.H;
        canvas.ClipRect(SKRect.Create(cell.X, top, cell.W, cell.H));
        var corner = CornerInBadge(cell);
        canvas.Translate(cell.X - corner.X, top - corner.Y);
        return restore;
    }

    static SKPoint CornerInBadge(BadgeSprite cell)
    {
        double left = cell.Cx * BadgeFrame.TexelsPerRadius - cell.Px * cell.W;
        double top = -cell.Cy * BadgeFrame.TexelsPerRadius - (1 - cell.Py) * cell.H;
        return new SKPoint((float)Math.Round(left), (float)Math.Round(top));
    }

    static void Gild(SKCanvas canvas, BadgeLettering word, BadgeLetter letter)
    {
        using var shape = letter.Outline(word.Capitals, word.Middle);
        float depth = word.Capitals / 40;
        float top = word.Middle - word.Capitals / 2;
        float foot = word.Middle + word.Capitals / 2;
        using (canvas.At(depth, depth * 1.4f))
            canvas.Fill(shape, ((Ink)Palette.Black(0.75f)).Blurred(depth * 0.9f));
        using (canvas.At(depth * 0.4f, depth * 0.6f))
            canvas.Fill(shape, Palette.Gold900.Darkened(0.7f));
        canvas.Fill(shape, Ink.Down(top, foot, Gradient.Foil));
        using (canvas.Within(shape))
            canvas.Stroke(shape, Ink.Down(top, foot, bevel), depth * 0.9f);
    }

    /// A line that grows brighter towards the word and ends in a diamond.
    static void DrawRule(SKCanvas canvas, BadgeSprite rule)
    {
        float x = (float)(rule.Cx * BadgeFrame.TexelsPerRadius);
        float y = -(float)(rule.Cy * BadgeFrame.TexelsPerRadius);
        float half = rule.W / 2f - 2;
        int inwards = x < 0 ? 1 : -1;
        using (canvas.At(x, y))
        {
            canvas.Scale(inwards, 1);
            canvas.Fill(SKRect.Create(-half, -1.2f, 2 * half - 12, 2.4f), Ink.Across(-half, half - 12, ruleInk));
            canvas.GoldDiamond(half - 7, 0, 6.5f);
        }
    }
}
