/*
 * Paints the lit form of a number or a zero as a small picture of its cell. Paint and PaintZero
 * take the shape, text and positions from the cloth's plan, and both pass through the public
 * Paint, which sizes the picture and shifts the origin. The private Draw then lays glow, fill,
 * edge, text and seat mark over each other. Callbacks therefore work in the same coordinates as
 * the plan.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// A lit number on the cloth: a hovered bet covers it, or it has won. It exactly covers the printed one.
public static class LitNumberPainter
{
    const float Inset = 2.5f, EdgeWidth = 2.2f;

    static readonly TextStyle style = new(TextStyle.Display, 28);

    public static Painting Paint(ClothPlan plan, int number, float density)
    {
        var cell = plan.Cell(number);
        return Paint(cell, density, canvas =>
        {
            using var tablet = ClothPrint.Tablet(plan, number, Inset);
            var place = new SKPoint(cell.MidX, cell.Top + ClothPlan.NumberDrop);
            Draw(canvas, tablet, Pockets.ColorOf(number), number.ToString(), style, place, plan.ChipSeat(number));
        });
    }

    /// <summary>
    /// index is a place in plan.Zeros, not a number on the wheel.
    /// </summary>
    public static Painting PaintZero(ClothPlan plan, int index, float density)
    {
        // The field without inset only gives the bounds of the picture. The callback builds its
        // own tablet, inset by 2.5.
        using var field = ClothPrint.ZeroTablet(plan, index, 0);
        return Paint(field.Bounds, density, canvas =>
        {
            using var tablet = ClothPrint.ZeroTablet(plan, index, Inset);
            Draw(canvas, tablet, PocketColor.Green, plan.Zeros[index],
                ClothPrint.ZeroStyle(plan.Zeros[index]), plan.ZeroNumber(index), plan.ZeroChipSeat(index));
        });
    }

    /// draw: uses stage units.
    public static Painting Paint(SKRect cell, float density, Action<SKCanvas> draw) =>
        Easel.Paint(cell.Size, new Edges(12), density, canvas =>
        {
            // Brings the cell's corner to the origin: in a cell at (100, 40), the point (110, 60)
            // lands at (10, 20).
            canvas.Translate(-cell.Left, -cell.Top);
            draw(canvas);
        });

    static void Draw(SKCanvas canvas, SKPath tablet, PocketColor color, string text, TextStyle style, SKPoint number, SKPoint seat)
    {
        var glow = color switch
        {
            PocketColor.Red => new Gradient(Palette.Hex(0xF0485C), Palette.Hex(0xB21A31)),
            PocketColor.Black => new Gradient(Palette.Hex(0x946A2C), Palette.Hex(0x46310F)),
            _ => new Gradient(Palette.Hex(0x35C978), Palette.Hex(0x0B8A46)),
        };
        canvas.Glow(tablet, Palette.Gold300.Faded(0.55f), 5);
        canvas.Fill(tablet, Ink.Round(number.X, number.Y, 62, glow));
        canvas.Stroke(tablet, Palette.Gold100, EdgeWidth);
        // The dark copy goes first, half a unit right and one down, so that it shows as a shadow
        // behind the white text.
        canvas.Text(text, number.X + 0.5f, number.Y + 1, style, Palette.Black(0.5f));
        canvas.Text(text, number.X, number.Y, style, SKColors.White);
        canvas.FillDiamond(seat.X, seat.Y, 3, Palette.Gold100);
    }
}
