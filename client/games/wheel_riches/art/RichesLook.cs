/*
 * Describes the wheel-of-riches table to the shared wheel code through overrides of WheelLook.
 * Positions and colours are read from RichesPlan, the wheel's measures and layers from
 * RichesWheel, and the felt print and enamel from RichesPrint, so a change of layout mostly
 * belongs there. PlanOf turns a betting spot into its box, its chip seat and an outline that is
 * built on demand.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Rules;
using Salon.Rules.WheelRiches;
using SkiaSharp;

namespace Salon.Client.WheelRiches;

/// Amethyst, with a fairground wheel that is painted in layers of its own.
public sealed class RichesLook : WheelLook
{
    /// <summary>
    /// Keep this even. Bulbs light by the parity of their index, so with 52 the dark bulb 51 closes
    /// the ring beside the lit bulb 0; an odd count would put two lit ones side by side.
    /// </summary>
    public const int Bulbs = 52;

    public override string Name => "riches";

    public override SKColor Felt => RichesPlan.Felt;

    public override int Fields => RichesBoard.Pockets;

    public override SKPoint Center => RichesPlan.Wheel;

    public override float Radius => RichesWheel.Radius;

    public override float Hub => RichesWheel.Hub;

    public override float PointerHinge => RichesWheel.PointerTip + 36;

    public override SKRect BoardBox => new(596, 174, 1266, 476);

    /// <summary>
    /// Odd and even are ordinary outside spots on this board, so the two button points below stay
    /// at default.
    /// </summary>
    public override bool HasParityButtons => false;

    public override SKPoint OddButton => default;

    public override SKPoint EvenButton => default;

    public override SKPoint AlertAt => new(RichesPlan.Marquee.MidX, 140);

    /// <summary>
    /// Fields count clockwise from the top: field 1 holds 21, and field 13 the bonus pocket.
    /// </summary>
    public override int NumberAt(int field) => RichesPlan.Pockets[field];

    public override void Print(SKCanvas canvas) => RichesPrint.Print(canvas);

    public override void DrawBoard(SKCanvas canvas) => RichesPrint.DrawEnamel(canvas);

    public override void DrawDisc(SKCanvas canvas) => RichesWheel.DrawDisc(canvas, RichesWheel.Ring);

    /// The lit field shows its number, so the scene paints one for each.
    public override void DrawLit(SKCanvas canvas)
    {
    }

    public override bool HasLampGlass => false;

    public override Painting PaintFrame(float density) => RichesWheel.PaintFrame(Radius, Bulbs, 0, density);

    public override Painting PaintSheen(float density) => WheelGlass.Paint(density, RichesWheel.Rim);

    public override Painting PaintHub(float density) => RichesWheel.PaintHub(density);

    public override Painting PaintPointer(float density) => PaintAbove(density, canvas =>
    {
        // Shifts by the same PointerTip that PointerHinge starts from (214 + 36 = 250), so the
        // drawing and its hinge stay together if the constant changes.
        canvas.Translate(0, -RichesWheel.PointerTip);
        canvas.Pointer(48);
    });

    public override Gradient Enamel(int number) => new(RichesPlan.EnamelOf(number).Bright, RichesPlan.EnamelOf(number).Deep);

    public override void DrawSign(SKCanvas canvas, int number) =>
        canvas.Text(WheelOfRichesResults.SignOf(number), 0, 0, new TextStyle(TextStyle.Bold, 25), RichesPlan.EnamelOf(number).Letters);

    public override Tablet TabletOf(int number) => new("", RichesPlan.EnamelOf(number).Bright, SignOf(number));

    public override SpotPlan PlanOf(Spot spot)
    {
        var position = int.Parse(spot.Position);
        if (spot.Type == RichesBoard.Straight)
            return new(RichesPlan.Cell(position), RichesPlan.ChipSeat(position), () => RichesPrint.Tablet(position));
        // The place on the board differs from the position in the rules: position 7 stands at
        // index 4 of Groups, which is the first box of the second row, 1–18. The position must be
        // listed in Groups, or IndexOf gives -1.
        var place = Array.IndexOf(RichesPlan.Groups, position);
        return new(RichesPlan.Outside(place), RichesPlan.OutsideChipSeat(place), () => Shapes.Cut(RichesPlan.Outside(place).Inset(2), 4));
    }
}
