/*
 * Gives table prints a common ink, line widths and ornaments, as extensions of the canvas.
 * TableName measures the name in the style it is drawn with, so the ornaments at its sides follow
 * its length.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// Shared by the prints of all tables.
public static class FeltPrint
{
    public const float LineWidth = 1.8f, ThinWidth = 0.9f;

    /// <summary>
    /// ThinInk is derived from Ink, so Ink has to be initialised first.
    /// </summary>
    public static readonly SKColor Ink = Palette.Hex(0xF2E3BC), ThinInk = Ink.Faded(0.6f);

    static readonly TextStyle title = new(TextStyle.Display, 36, 8);

    /// The place for a chip.
    public static void ChipSeat(this SKCanvas canvas, SKPoint place, float radius = 3) =>
        canvas.FillDiamond(place.X, place.Y, radius, Ink.Faded(0.5f));

    /// The table's name between fine lines.
    public static void TableName(this SKCanvas canvas, string name, float x, float y)
    {
        canvas.Text(name, x, y, title, Ink.Faded(0.9f));
        var half = title.Width(name) / 2;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The origin moves 24 units beyond the name's end, and the factor side mirrors the
            // lines so that they run outwards.
            using var place = canvas.At(x + side * (half + 24), y);
            canvas.FillDiamond(0, 0, 5, Ink.Faded(0.8f));
            canvas.StrokeLine(side * 10, 0, side * 58, 0, Ink.Faded(0.7f), 1.2f);
            canvas.StrokeLine(side * 16, -6, side * 42, -6, Ink.Faded(0.7f), 1.2f);
            canvas.StrokeLine(side * 16, 6, side * 42, 6, Ink.Faded(0.7f), 1.2f);
        }
    }
}
