using Salon.Client.Art;
using Salon.Client.Digits;
using SkiaSharp;

namespace Salon.Client.WheelDouble;

/// Sun and moon: the outer digit (bahar) heads the rows in amber, the inner one (andar) the columns in pearl.
/// The number is where they cross.
static class DoublePlan
{
    public static readonly NumberGrid Numbers = new(644, 164, 59, 39, RowSpotsLeft: false);

    /// The centre of the slot that the chart and the wheel share.
    public static readonly SKPoint Slot = new(280, 346);

    public static readonly SKRect Corner = SKRect.Create(556, 104, 78, 48);

    /// The whole board, with its shadow.
    public static readonly SKRect Board = new(544, 92, 1280, 604);

    public static SKRect Andar(int digit) => Numbers.InColumn(digit, Corner.Top, Corner.Height);

    public static SKRect Bahar(int digit) => SKRect.Create(Corner.Left, Numbers.Cell(10 * digit).Top, Corner.Width, Numbers.CellHeight);
}
