using SkiaSharp;

namespace Salon.Client.Art;

/// Felt, print and rails with their seats: everything static at a table, in one picture.
public static class TablePainter
{
    public static Painting Paint(TableLook look, float density)
    {
        int width = (int)MathF.Round(TablePlan.Width * density), height = (int)MathF.Round(TablePlan.Height * density);
        return new Painting(width, height, new Lazy<byte[]>(() => Paint(look, width, height, density)), density);
    }

    /// A section of the upper rail alone, to cover things that slide out from under it.
    public static Painting PaintUpperRail(SKRect box, float density) => Figures.PaintInPlace(box, default, density, canvas =>
    {
        using var rail = Outline.Shape([.. Outline.Beside(TablePlan.UpperEdge, -1.5f, closed: false), new(TablePlan.Width, 0), new(0, 0)]);
        using var inside = canvas.Within(rail);
        Rails.Draw(canvas);
    });

    static byte[] Paint(TableLook look, int width, int height, float density)
    {
        var pixels = Cloth.Paint(width, height, density, look.Felt, look.Print);
        Easel.DrawOver(pixels, width, height, canvas =>
        {
            canvas.Scale(density);
            Rails.Draw(canvas);
            DrawPlaces(canvas, look);
        });
        return pixels;
    }

    static void DrawPlaces(SKCanvas canvas, TableLook look)
    {
        if (look.Chips > 0)
            ChipTray.Draw(canvas, look.Chips, look.ChipsRight);
        foreach (var seat in look.RailPlaces)
            seat.Draw(canvas);
        foreach (var index in look.UnusedRailPlaces)
        {
            var place = TablePlan.RailPlace(index);
            Engraving.Draw(canvas, place.MidX, place.MidY);
        }
    }
}

public sealed record TableLook(SKColor Felt, Action<SKCanvas> Print)
{
    public IReadOnlyList<RailPlace> RailPlaces { get; init; } = [];

    /// Numbers of the seats that have an ornament instead.
    public IReadOnlyList<int> UnusedRailPlaces { get; init; } = [];

    /// The number of chips in the tray; 0 for no tray.
    public int Chips { get; init; } = 8;

    /// The right end of their row, if it isn't the tray's.
    public float? ChipsRight { get; init; }
}
