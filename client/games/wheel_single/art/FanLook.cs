/*
 * Connects the fan board and the feather wheel to the wheel code shared by the tables. Measures
 * and painting are passed on from FanBoard, FanWheel and Plume. NumberLook.PlanOf asks NumberPlan
 * or GroupPlan for the place of a bet and adds the key, and both plans take their geometry from
 * FanBoard, so they move with the drawing.
 */
using Salon.Client.Art;
using Salon.Client.Wheel;
using SkiaSharp;

namespace Salon.Client.WheelSingle;

sealed class FanLook : NumberLook
{
    public override string Name => "fan";
    public override SKColor Felt => Felts.Bronze;
    public override SKPoint Center => new(FanWheel.X, FanWheel.Y);
    public override float Radius => FanWheel.Radius;
    public override float Hub => FanWheel.Hub;
    public override float SealRadius => 60;
    public override int Lamps => 20;
    public override SKRect BoardBox => new(88, 182, 714, 590);
    public override SKPoint OddButton => new(158, 548);
    public override SKPoint EvenButton => new(642, 548);
    public override SKPoint AlertAt => new(FanBoard.X, 140);
    public override SKPoint WinPanelAt => new(FanBoard.X, FanBoard.Y);
    public override float WinShade => 0;
    /// <summary>
    /// FanShade.Add spells out the same colour and strength for its feathers; change both to keep
    /// the tints equal.
    /// </summary>
    public override SKColor? Shade => Palette.Hex(0x4A2400).Faded(0.24f);

    public override void Print(SKCanvas canvas) => FanBoard.Print(canvas);

    public override void DrawBoard(SKCanvas canvas) => FanBoard.Draw(canvas);

    public override void DrawDisc(SKCanvas canvas) => FanWheel.DrawDisc(canvas);

    public override void DrawLit(SKCanvas canvas) => FanWheel.DrawLit(canvas);

    public override Gradient Enamel(int number) => Plume.Of(number).Enamel;

    protected override SKColor Letters(int number) => Plume.Of(number).Letters;

    protected override SpotPlan GroupPlan(bool odd) => SpotPlan.Of(odd ? FanBoard.Odd : FanBoard.Even);

    protected override SpotPlan NumberPlan(int number)
    {
        var degrees = FanBoard.Angle(number);
        // Two pads follow the feather's taper. Measured along an upright feather, the wide one
        // spans 202 to 300 from the pivot and the narrow one 110 to 202, so they meet without a
        // gap.
        return new(Pad(251, 64, 98), FanBoard.Seat(number), Feather) { Degrees = degrees, SecondPad = Pad(156, 40, 92) };

        SKRect Pad(float radius, float width, float height)
        {
            var middle = new SKPoint(FanBoard.X, FanBoard.Y) + Curves.Polar(radius, degrees);
            return Figures.Box(middle.X, middle.Y, width, height);
        }

        SKPath Feather()
        {
            var shape = FanBoard.Feather();
            // Turn first, then move: the feather is made upright around the origin, and in the
            // other order the turn would swing it around the canvas corner instead of the pivot.
            shape.Transform(SKMatrix.CreateRotationDegrees(degrees).PostConcat(SKMatrix.CreateTranslation(FanBoard.X, FanBoard.Y)));
            return shape;
        }
    }
}
