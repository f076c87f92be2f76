using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelRiches;

/// The background of the free-spin wheel and the bonus reel.
public static class StagePainter
{
    public const float Bottom = 614, RaysRadius = 720;

    static readonly SKSize whole = new(TablePlan.Width, Bottom);

    /// Darkens everything between the rails.
    public static Painting PaintScrim(float density) => Easel.Paint(whole, Math.Min(density, 1), canvas =>
    {
        using var felt = Outline.Shape(
            [.. TablePlan.UpperEdge.Select(point => point + new SKPoint(0, 2)), new(TablePlan.Width, Bottom), new(0, Bottom)]);
        using var mainButton = Shapes.Circle(TablePlan.MainButtonX, TablePlan.MainButtonY, TablePlan.MainButtonSwell + 2);
        using var stage = felt.Op(mainButton, SKPathOp.Difference);
        canvas.Fill(stage, Palette.Hex(0x0B0414).Faded(0.93f));
    });

    /// White, to be tinted. The rays are so faint that half the resolution is enough.
    public static Painting PaintRays(float density) =>
        Round.Paint(RaysRadius, 0.5f, canvas => canvas.Sunburst(36, RaysRadius, SKColors.White));
}
