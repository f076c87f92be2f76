using SkiaSharp;

namespace Salon.Client.Art;

/// Positions of the furniture, the same at every table. In units from the upper left.
public static class TablePlan
{
    public const float Width = 1280, Height = 720;
    public const float UpperRail = 64, LowerRail = 616;

    /// The upper rail's lower edge, from left to right. It is lower in the middle.
    public static readonly SKPoint[] UpperEdge =
    [
        new(0, UpperRail), new(424, UpperRail), new(432, 72), new(440, 72), new(456, 88),
        new(824, 88), new(840, 72), new(848, 72), new(856, UpperRail), new(Width, UpperRail),
    ];

    public const float MainButtonX = 1200, MainButtonY = 660, MainButtonRadius = 56, MainButtonSwell = 66;

    public static readonly SKRect Stage = new(88, 96, 1264, 592);
    public static readonly SKRect LastResults = SKRect.Create(16, 88, 56, 504);
    public static readonly SKRect ChipTray = SKRect.Create(16, 632, 528, 72);

    public static SKRect RailPlace(int index) => SKRect.Create(560 + 140 * index, 640, 132, 56);

    /// Two small buttons may share a seat.
    public static SKRect HalfSeat(int index, int half) => SKRect.Create(560 + 140 * index + 70 * half, 640, 62, 56);

    /// The chips spread over the tray, or over its part up to "right".
    public static SKPoint Chip(int index, int count, float? right = null)
    {
        var row = new SKRect(ChipTray.Left, 0, right ?? ChipTray.Right, 0);
        var ends = count == 7 ? 84 : 72;
        var pitch = Math.Min(84, (row.Width - ends) / Math.Max(1, count - 1));
        return new(row.MidX + pitch * (index - (count - 1) / 2f), 666);
    }

    public static float ChipRadius(int count) => count > 8 ? 207f / count : 26.5f;
}
