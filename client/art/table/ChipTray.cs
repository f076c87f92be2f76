using SkiaSharp;

namespace Salon.Client.Art;

/// The sunken tray with a round seat for each chip.
static class ChipTray
{
    static readonly Gradient seatRim = new((0, Palette.Black(0.9f)), (0.5f, Palette.Gold700.Faded(0.2f)), (1, Palette.Gold300.Faded(0.5f)));

    public static void Draw(SKCanvas canvas, int chips, float? right)
    {
        using var tray = Shapes.Cut(TablePlan.ChipTray, 12);
        canvas.Recess(tray);
        var radius = TablePlan.ChipRadius(chips) + 2;
        for (var i = 0; i < chips; i++)
        {
            var place = TablePlan.Chip(i, chips, right);
            using var seat = Shapes.Circle(place.X, place.Y + 1, radius);
            canvas.Fill(seat, Palette.Black(0.45f));
            canvas.DrawInnerShadow(seat, 1, 2, 2, 0.8f);
            canvas.Stroke(seat, Ink.Down(place.Y - radius, place.Y + radius, seatRim), 1);
        }
    }
}
