/*
 * Connects the target board and wheel to the shared wheel code. Measures and painting come from
 * TargetBoard and TargetWheel, and the pointer is an arrow painted apart from the disc. For bets,
 * NumberLook.PlanOf calls NumberPlan or GroupPlan, which return the pad, the chip's seat and the
 * shape to light.
 */
using Salon.Client.Art;
using Salon.Client.Wheel;
using SkiaSharp;

namespace Salon.Client.WheelSingle;

sealed class TargetLook : NumberLook
{
    /// <summary>
    /// Distances from the wheel's centre: the tip rests on the number sectors at 175, and the
    /// arrow's far end is at 261, outside the radius of 214.
    /// </summary>
    public const float ArrowPoint = 175, ArrowLength = 86;

    public override string Name => "target";
    public override SKColor Felt => Felts.Onyx;
    public override SKPoint Center => new(TargetWheel.X, TargetWheel.Y);
    public override float Radius => TargetWheel.Radius;
    public override float Hub => TargetWheel.Hub;
    public override float PointerHinge => 236;
    public override SKRect BoardBox => new(562, 176, 1272, 504);
    public override SKPoint OddButton => new(742, 548);
    public override SKPoint EvenButton => new(1088, 548);
    public override SKPoint AlertAt => new(915, 138);

    public override void Print(SKCanvas canvas) => TargetBoard.Print(canvas);

    public override void DrawBoard(SKCanvas canvas) => TargetBoard.Draw(canvas);

    public override void DrawDisc(SKCanvas canvas) => TargetWheel.DrawDisc(canvas);

    public override void DrawLit(SKCanvas canvas) => TargetWheel.DrawLit(canvas);

    public override Painting PaintPointer(float density) => PaintAbove(density, canvas =>
    {
        // DrawArrow has its origin at the tip, so the canvas is first moved up from the wheel's
        // centre.
        using (canvas.At(0, -ArrowPoint))
            TargetWheel.DrawArrow(canvas, ArrowLength);
    });

    public override Gradient Enamel(int number) => TargetBoard.Enamel(number);

    protected override SKColor Letters(int number) => TargetBoard.Letters(number);

    protected override SpotPlan NumberPlan(int number)
    {
        var middle = TargetBoard.Center(number);
        // The pad takes in the face and the tab below it, which ends 96 under the centre. Columns
        // are 106 apart, so pads 100 wide leave 6 between neighbours.
        var pad = SKRect.Create(middle.X - 50, middle.Y - 48, 100, 144);
        return new(pad, TargetBoard.Seat(number), () => Shapes.Circle(middle.X, middle.Y, TargetBoard.Radius));
    }

    protected override SpotPlan GroupPlan(bool odd)
    {
        var y = TargetBoard.Center(odd ? 1 : 0).Y;
        // 572 and 690 are the fletching's outer edges, Left - 6 and Left + 112 in TargetBoard;
        // they must be changed along with Left.
        return new(new SKRect(572, y - 50, 690, y + 50), TargetBoard.GroupSeat(odd), () => TargetBoard.Flight(odd));
    }
}
