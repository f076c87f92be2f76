/*
 * Draws the card wheel in layers around the origin, so the caller has to move the canvas to X, Y
 * first. DrawDisc paints the thirteen cards and the hub, DrawLit highlights one field at the top,
 * and DrawPointer adds the crown at the upper edge. They share Foot and Rim, which keeps the
 * highlight on the card's exact outline.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelCards;

/// Thirteen cards fanned out into a full circle. The origin is its centre.
public static class CourtWheel
{
    public const float X = 322, Y = 350, Radius = 228, Hub = 58;
    const float Rim = 204, Foot = 94;

    public static void DrawDisc(SKCanvas canvas)
    {
        canvas.Round(13, card =>
        {
            using var sector = WheelTrim.Sector(13, Foot, Rim);
            canvas.Fill(sector, Ink.Down(-Rim, -Foot, CourtCards.Enamel(card)));
            // Keeps rays and bust within their own card; the clip ends with each turn.
            using var inside = canvas.Within(sector);
            canvas.Starburst(0, -134, 90, 16, CourtCards.Rays(card));
            canvas.Bust(card, 0, -Foot + 4, card == CourtCards.Joker ? 1.14f : 1.2f);
            canvas.Index(card, -12, -183, 25, new SKPoint(25, 0));
        });
        WheelTrim.Dividers(canvas, 13, Foot, Rim);
        canvas.FillCircle(0, 0, Foot, Palette.Hex(0x121115));
        // Two checks for each card. The count must be even, or two of the same colour would meet
        // where the circle closes.
        canvas.Round(26, i =>
        {
            using var check = Shapes.Diamond(0, -76, 8.6f, 15);
            canvas.Fill(check, Ink.Down(-92, -60, i % 2 == 0 ? Tones.Gold : Tones.Fire));
        });
        WheelTrim.Bead(canvas, Foot);
        WheelTrim.Bead(canvas, Rim);
    }

    public static void DrawLit(SKCanvas canvas)
    {
        using var sector = WheelTrim.Sector(13, Foot, Rim);
        WheelTrim.Spotlight(canvas, sector, Rim, shade: 0.36f);
    }

    /// A crown that points down.
    public static void DrawPointer(SKCanvas canvas)
    {
        var pen = new Relief(canvas);
        // The tip reaches 31 down from -228 to -197, which is 7 inside the cards' rim.
        using var place = canvas.At(0, -Radius);
        pen.Whole(Tones.Bright, "M0 0H15L0 31Z");
        pen.Whole(Tones.Gold, "M0-22L6-9L12-18L14-7L23-14L18 3H0Z");
        pen.Whole(Tones.Bright, "M0 0H19V6H0Z");
        canvas.Gem(0, 13, 5);
    }
}
