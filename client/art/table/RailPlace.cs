using SkiaSharp;

namespace Salon.Client.Art;

/// An engraved placeholder in the lower rail, which shows what belongs there while the button is hidden.
public sealed record RailPlace(SKRect Place, string Word, string? Icon = null, string? Sign = null)
{
    public void Draw(SKCanvas canvas)
    {
        using var shape = Shapes.Cut(Place, 8);
        canvas.Recess(shape, 0.75f);
        ButtonWords.Draw(canvas, Place, Word, Icon, Sign, Palette.Gold700.Faded(0.55f), Palette.Gold700.Faded(0.55f));
    }
}
