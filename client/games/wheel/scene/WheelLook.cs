using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.Wheel;

/// A family's pictures and positions, from which WheelScene builds its table. The parts of the wheel are drawn around its
/// centre, with field 0 at the top and the others clockwise; everything else uses the units of the stage.
public abstract class WheelLook
{
    /// Distinguishes its pictures from those of other looks.
    public abstract string Name { get; }

    public abstract SKColor Felt { get; }

    public abstract int Fields { get; }

    public abstract SKPoint Center { get; }

    public abstract float Radius { get; }

    public abstract float Hub { get; }

    public virtual float SealRadius => Hub - 6;

    /// The lamps are also the pegs.
    public virtual int Lamps => Fields;

    public virtual float LampRadius => 0.937f * Radius;

    /// If false, the disc has its own lamps, and only the glow is added.
    public virtual bool HasLampGlass => true;

    /// How far above the centre the pointer's hinge is.
    public virtual float PointerHinge => 1.02f * Radius;

    /// Contains everything that DrawBoard draws.
    public abstract SKRect BoardBox { get; }

    public virtual bool HasParityButtons => true;

    /// The centres of the buttons that place a chip on each odd and each even field.
    public abstract SKPoint OddButton { get; }

    public abstract SKPoint EvenButton { get; }

    public virtual SKPoint AlertAt => new(915, 146);

    /// The centre of the upper edge of the win panel's plate.
    public virtual SKPoint WinPanelAt => new(915, 420);

    /// How much the board darkens behind the win panel.
    public virtual float WinShade => 0.5f;

    /// The colour that darkens the fields of groups that have lost. Null if they stay as they are.
    public virtual SKColor? Shade => null;

    public abstract void Print(SKCanvas canvas);

    public abstract void DrawBoard(SKCanvas canvas);

    public abstract void DrawDisc(SKCanvas canvas);

    /// Draws the light on the field at the top.
    public abstract void DrawLit(SKCanvas canvas);

    /// Returns the number of a field. Fields are counted clockwise.
    public virtual int NumberAt(int field) => field;

    public virtual Painting PaintFrame(float density) => FlatWheelPainter.PaintFrame(Radius, density);

    public virtual Painting PaintSheen(float density) => Round.Paint(Radius, density, canvas => WheelTrim.Sheen(canvas, Radius));

    public virtual Painting PaintHub(float density) => Round.Paint(Hub, density, canvas => WheelTrim.Hub(canvas, Hub), margin: 18);

    public virtual Painting PaintPointer(float density) => FlatWheelPainter.PaintPointer(Radius, density);

    public abstract Gradient Enamel(int number);

    /// Draws a number's sign around the origin, for a cell of about 40 units.
    public abstract void DrawSign(SKCanvas canvas, int number);

    public abstract SpotPlan PlanOf(Spot spot);

    public virtual Tablet TabletOf(int number) => new("", Enamel(number).Colors[0].Mixed(Enamel(number).Colors[^1], 0.4f), SignOf(number));

    public Sprite SignOf(int number) =>
        Drawings.Get($"{Name} sign {number}", Shapes.Around(0, 0, 17), canvas => DrawSign(canvas, number));

    /// For a pointer that is drawn around the wheel's centre.
    protected Painting PaintAbove(float density, Action<SKCanvas> draw) =>
        Easel.PaintAround(new SKRect(-60, -Radius - 56, 60, -Radius + 64), density, draw);
}

/// A spot's position. The pointer hits Pad, the chip is placed on Seat, and Shape creates the outline that is lit.
public sealed record SpotPlan(SKRect Pad, SKPoint Seat, Func<SKPath> Shape)
{
    /// The pads are turned clockwise about their centres.
    public float Degrees { get; init; }

    public SKRect? SecondPad { get; init; }

    public Key Key { get; init; }

    public Key SecondKey { get; init; }

    /// Returns the spot with that digit as its key, on the keypad and on the main keyboard.
    public SpotPlan OnDigit(int digit) => this with { Key = Key.Pad0 + digit, SecondKey = Key.Digit0 + digit };

    public static SpotPlan Of(GroupField field) => new(field.Box, field.Seat, () => Shapes.Cut(field.Box, 12));
}
