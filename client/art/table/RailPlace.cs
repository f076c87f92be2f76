using SkiaSharp;

namespace Salon.Client.Art;

/// A place engraved into the lower rail: it shows what will stand there while the button is away.
public sealed record RailPlace(SKRect Place, string Word, string? Icon = null, string? Sign = null)
{
    public void Draw(SKCanvas canvas)
    {
        using var shape = Shapes.Cut(Place, 8);
        canvas.Recess(shape, 0.75f);
        ButtonWords.Draw(canvas, Place, Word, Icon, Sign, Palette.Gold700.Faded(0.55f), Palette.Gold700.Faded(0.55f));
    }
}
