using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.Wheel;

/// A family's pictures and places, from which WheelScene lays its table. The wheel's parts are drawn round its centre, with
/// field 0 at the top and the others following clockwise; all else in the units of the stage.
public abstract class WheelLook
{
    /// Tells its pictures from those of other looks.
    public abstract string Name { get; }

    public abstract SKColor Felt { get; }

    public abstract int Fields { get; }

    public abstract SKPoint Center { get; }

    public abstract float Radius { get; }

    public abstract float Hub { get; }

    public virtual float SealRadius => Hub - 6;

    /// They are the pegs too.
    public virtual int Lamps => Fields;

    public virtual float LampRadius => 0.937f * Radius;

    /// False where the disc has its own, which only take the glow.
    public virtual bool HasLampGlass => true;

    /// How far above the centre the pointer is hinged.
    public virtual float PointerHinge => 1.02f * Radius;

    /// Holds all that DrawBoard draws.
    public abstract SKRect BoardBox { get; }

    public virtual bool HasParityButtons => true;

    /// The middles of the buttons that lay a chip on each odd and each even field.
    public abstract SKPoint OddButton { get; }

    public abstract SKPoint EvenButton { get; }

    public virtual SKPoint AlertAt => new(915, 146);

    /// The middle of the upper edge of the win panel's plate.
    public virtual SKPoint WinPanelAt => new(915, 420);

    /// How far the board darkens behind the win panel.
    public virtual float WinShade => 0.5f;

    /// What the fields of groups sink into when they have lost; none where they stay as they are.
    public virtual SKColor? Shade => null;

    public abstract void Print(SKCanvas canvas);

    public abstract void DrawBoard(SKCanvas canvas);

    public abstract void DrawDisc(SKCanvas canvas);

    /// The light on the field that stands at the top.
    public abstract void DrawLit(SKCanvas canvas);

    /// The number of each field, clockwise.
    public virtual int NumberAt(int field) => field;

    public virtual Painting PaintFrame(float density) => FlatWheelPainter.PaintFrame(Radius, density);

    public virtual Painting PaintSheen(float density) => Round.Paint(Radius, density, canvas => WheelTrim.Sheen(canvas, Radius));

    public virtual Painting PaintHub(float density) => Round.Paint(Hub, density, canvas => WheelTrim.Hub(canvas, Hub), margin: 18);

    public virtual Painting PaintPointer(float density) => FlatWheelPainter.PaintPointer(Radius, density);

    public abstract Gradient Enamel(int number);

    /// A number's sign round the origin, for a cell of about 40 units.
    public abstract void DrawSign(SKCanvas canvas, int number);

    public abstract SpotPlan PlanOf(Spot spot);

    public virtual Tablet TabletOf(int number) => new("", Enamel(number).Colors[0].Mixed(Enamel(number).Colors[^1], 0.4f), SignOf(number));

    public Sprite SignOf(int number) =>
        Drawings.Get($"{Name} sign {number}", Shapes.Around(0, 0, 17), canvas => DrawSign(canvas, number));

    /// For a pointer that is drawn round the wheel's centre.
    protected Painting PaintAbove(float density, Action<SKCanvas> draw) =>
        Easel.PaintAround(new SKRect(-60, -Radius - 56, 60, -Radius + 64), density, draw);
}

/// A spot's place. Pad takes the pointer, Seat the chip; Shape makes the outline that is lit.
public sealed record SpotPlan(SKRect Pad, SKPoint Seat, Func<SKPath> Shape)
{
    /// The pads are turned clockwise about their middles.
    public float Degrees { get; init; }

    public SKRect? SecondPad { get; init; }

    public Key Key { get; init; }

    public Key SecondKey { get; init; }

    /// With that digit of either part of the keyboard.
    public SpotPlan OnDigit(int digit) => this with { Key = Key.Pad0 + digit, SecondKey = Key.Digit0 + digit };

    public static SpotPlan Of(GroupField field) => new(field.Box, field.Seat, () => Shapes.Cut(field.Box, 12));
}
