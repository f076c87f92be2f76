/*
 * Paints the total stake on a spot, as a chip or as a flat plaque, with colours looked up from the
 * largest chip. Both go through PaintOnFelt, which puts the origin at the centre of the chip's
 * face and gives both pictures the same size and pivot, so one can replace the other in place.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// One chip that shows the total stake on a spot, in the colours of its largest chip.
public static class TotalChipPainter
{
    const float Radius = ChipPainter.OnFelt, Squash = 0.87f, Face = Radius * Squash;

    public static Painting Paint(int total, int largest, float density) => PaintOnFelt(density, canvas =>
    {
        var look = ChipLook.Of(largest);
        var text = TextOf(total);
        // Up to three characters fit on the chip itself: 999 or 25K. 1500 takes four and goes on a
        // band across the face, over a chip drawn without text.
        if (text.Length <= 3)
        {
            ChipPainter.Draw(canvas, look with { Text = text }, Radius, Squash, ChipPainter.Rise);
            return;
        }
        ChipPainter.Draw(canvas, look with { Text = "" }, Radius, Squash, ChipPainter.Rise);
        using var band = Shapes.Cut(new SKRect(-15, -7.5f, 15, 7.5f), 3.5f);
        canvas.Fill(band, look.Inlay);
        canvas.Stroke(band, look.Spot, 0.8f);
        canvas.Text(text, 0, 0, PlaquePainter.StyleOf(text), look.Ink);
    });

    /// For spots without room for a chip. Its pivot is the same as a chip's.
    public static Painting PaintPlaque(int total, int largest, float density) => PaintOnFelt(density, canvas =>
    {
        var look = ChipLook.Of(largest);
        var text = TextOf(total);
        using (canvas.At(-PlaquePainter.Size.Width / 2, ChipPainter.Rise - PlaquePainter.Size.Height / 2))
            PlaquePainter.Draw(canvas, look);
        canvas.Text(text, 0, ChipPainter.Rise, PlaquePainter.StyleOf(text), look.Ink);
    });

    /// <summary>
    /// Only whole thousands are shortened, so no amount is rounded: 2000 becomes 2K, 1500 stays
    /// 1500.
    /// </summary>
    static string TextOf(int total) => total % 1000 == 0 ? $"{total / 1000}K" : $"{total}";

    static Painting PaintOnFelt(float density, Action<SKCanvas> draw) =>
        Easel.Paint(new SKSize(2 * Radius, 2 * Face + ChipPainter.Rise), new Edges(2), density, canvas =>
        {
            canvas.Translate(Radius, Face);
            // The pivot lies Rise below the face's centre, which is where PaintPlaque centres its
            // plaque.
            draw(canvas);
        }).HeldAt(Radius, Face + ChipPainter.Rise);
}
