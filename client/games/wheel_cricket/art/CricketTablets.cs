using Salon.Client.Art;
using Salon.Client.GameKit;
using SkiaSharp;

namespace Salon.Client.WheelCricket;

public static class CricketTablets
{
    static readonly SKSize cell = new(42, 54);

    /// The strip names a player by his number, so that it holds for both teams.
    public static Tablet InStrip(int number, int multiplier) =>
        Tablet.Of(Painted.Get($"cricket result {number} {multiplier}", density => Easel.Paint(cell, density, canvas =>
        {
            canvas.Translate(cell.Width / 2, cell.Height / 2);
            Scoreboard.DrawResult(canvas, number, $"{multiplier}X", cell);
        })));
}
