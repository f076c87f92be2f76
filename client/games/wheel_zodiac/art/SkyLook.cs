/*
 * Presents the zodiac game through the members of WheelLook that it overrides. Painting is passed
 * on to SkyBoard for the board and to SkyWheel for the disc, light and pointer, so the measures
 * here must agree with theirs. PlanOf turns a betting spot into its pad, seat, outline and key,
 * all derived from the sign number.
 */
using Salon.Client.Art;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules;
using Salon.Rules.WheelZodiac;
using SkiaSharp;

namespace Salon.Client.WheelZodiac;

sealed class SkyLook : WheelLook
{
    /// By sign. The keys are arranged on the keyboard as the windows are on the board.
    static readonly Key[] keys =
        [Key.Digit1, Key.Q, Key.Digit2, Key.W, Key.Digit3, Key.E, Key.Digit4, Key.R, Key.Digit5, Key.T, Key.Digit6, Key.Y];

    public override string Name => "sky";
    public override SKColor Felt => Felts.Sapphire;
    public override int Fields => ZodiacRules.Pays.Fields;
    public override SKPoint Center => new(SkyWheel.X, SkyWheel.Y);
    public override float Radius => SkyWheel.Radius;
    public override float Hub => SkyWheel.Hub;
    public override float LampRadius => 214;
    public override bool HasLampGlass => false;
    public override float PointerHinge => SkyWheel.Radius + 15;
    /// <summary>
    /// Encloses the windows, which run from 571 to 1259 across and 170 to 536 down. Moving
    /// SkyBoard.Place means changing this too.
    /// </summary>
    public override SKRect BoardBox => new(560, 160, 1272, 548);
    public override SKPoint OddButton => new(849, 570);
    public override SKPoint EvenButton => new(981, 570);
    public override SKPoint AlertAt => new(915, 136);

    public override void Print(SKCanvas canvas) => SkyBoard.Print(canvas);

    public override void DrawBoard(SKCanvas canvas) => SkyBoard.Draw(canvas);

    public override void DrawDisc(SKCanvas canvas) => SkyWheel.DrawDisc(canvas);

    public override void DrawLit(SKCanvas canvas) => SkyWheel.DrawLit(canvas);

    public override Painting PaintPointer(float density) => PaintAbove(density, SkyWheel.DrawPointer);

    public override Gradient Enamel(int number) => SkyBoard.Enamel(number);

    public override void DrawSign(SKCanvas canvas, int number) => canvas.Emblem(number, 0, 0, 34);

    public override SpotPlan PlanOf(Spot spot)
    {
        // Must be a whole number from 0 to 11: other text makes int.Parse throw, and 12 runs past
        // the end of keys.
        var sign = int.Parse(spot.Position);
        var top = SkyBoard.Place(sign);
        // Place is the middle of the upper edge, so half the width is taken off: sign 3 at (741,
        // 358) gets a pad from x 687 to 795.
        var pad = SKRect.Create(new SKPoint(top.X - SkyBoard.Field.Width / 2, top.Y), SkyBoard.Field);
        return new(pad, SkyBoard.Seat(sign), Window) { Key = keys[sign] };

        SKPath Window()
        {
            var shape = SkyBoard.Window();
            shape.Transform(SKMatrix.CreateTranslation(top.X, top.Y));
            return shape;
        }
    }
}
