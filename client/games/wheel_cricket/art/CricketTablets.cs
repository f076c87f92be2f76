using Salon.Client.Art;
using Salon.Client.GameKit;
using SkiaSharp;

namespace Salon.Client.WheelCricket;

public static class CricketTablets
{
    public static readonly SKSize Cell = new(42, 54);

    /// The strip shows a player's number, so that it is right for both teams.
    public static Tablet InStrip(int number, int multiplier) =>
        Tablet.Of(Painted.Get($"cricket result {number} {multiplier}", density => Easel.Paint(Cell, density, canvas =>
        {
            canvas.Translate(Cell.Width / 2, Cell.Height / 2);
            Scoreboard.DrawResult(canvas, number, $"{multiplier}X", Cell);
        })));
}
