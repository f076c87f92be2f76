using Salon.Engine.Text;

namespace Salon.Engine;

/// Draws a label's letters with masks painted for exactly the number of pixels that they cover.
public sealed partial class Label
{
    [NotCopied] float paintedFor;
    [NotCopied] int atlasVersion;

    public override Texture Texture => GlyphAtlas.Texture;

    internal override bool IsMeshValid => atlasVersion == GlyphAtlas.Version;

    internal override PixelFit PixelFit => GlyphAtlas.IsLarge(fittedSize * paintedFor) ? PixelFit.LargeLetters : PixelFit.Letters;

    /// Sets the pixels per unit; returns whether the letters need new masks. While a label grows or shrinks, it keeps its
    /// current masks unless the difference becomes too large.
    internal bool PaintFor(float pixelsPerUnit, float restingFactor, bool moving)
    {
        var wanted = pixelsPerUnit;
        if (moving && paintedFor > 0 && pixelsPerUnit / paintedFor is > 0.4f and < 1.5f)
            wanted = paintedFor;
        else if (moving || pixelsPerUnit < restingFactor * 0.1f)
            wanted = Math.Max(pixelsPerUnit, restingFactor);
        if (MathF.Abs(wanted - paintedFor) <= wanted * 1e-4f)
            return false;
        paintedFor = wanted;
        return true;
    }

    protected internal override void Fill(MeshBuilder mesh)
    {
        Arrange();
        atlasVersion = GlyphAtlas.Version;
        var pixels = Math.Clamp(fittedSize * paintedFor, 1, GlyphAtlas.Largest);
        var unit = fittedSize / pixels;
        Color32 plain = Color;
        var area = Rect.Area;
        for (var i = 0; i < breaks.Count; i++)
        {
            var line = breaks[i];
            var left = area.Left + (area.Width - lines[i].Width) * ((int)anchor % 3) / 2;
            var baseline = lines[i].Top - (Face.Ascent + Face.LineGap / 2) * fittedSize;
            foreach (ref readonly var letter in letters.Letters[line.From..line.To])
            {
                if (letter.Kind != LetterKind.Ink)
                    continue;
                var mask = GlyphAtlas.Mask(letter.Face, letter.Glyph, pixels);
                var x = left + (letter.X - letters.Letters[line.From].Start) * fittedSize + mask.Left * unit;
                var top = baseline - mask.Top * unit;
                var color = letter.Color is { } own ? own with { A = (byte)(own.A * plain.A / 255) } : plain;
                mesh.AddQuad(
                    new(x, top - mask.Height * unit, mask.Width * unit, mask.Height * unit), color,
                    new(mask.U, mask.V2), new(mask.U2, mask.V));
            }
        }
    }
}
