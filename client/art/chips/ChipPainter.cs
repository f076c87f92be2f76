using SkiaSharp;

namespace Salon.Client.Art;

/// Clay chips: seen from above in the tray, and at an angle on the felt.
public static class ChipPainter
{
    public const float OnFelt = 18;

    /// The height of one chip in a stack.
    public const float Rise = 3.6f;

    const float Squash = 0.87f, TraySide = 3;

    /// The pivot is the centre of its face.
    public static Painting PaintForTray(int value, float radius, float density) =>
        Easel.Paint(new SKSize(2 * radius, 2 * radius + TraySide), Light.Room(4), density, canvas =>
        {
            canvas.Translate(radius, radius);
            using (var foot = Shapes.Circle(0, TraySide, radius))
                canvas.DrawShadow(foot, 3.7f, 0.6f);
            Draw(canvas, ChipLook.Of(value), radius, 1, TraySide);
        }).HeldAt(radius, radius);

    /// The glow behind the chosen chip.
    public static Painting PaintHalo(float radius, float density) =>
        Easel.Paint(new SKSize(2 * radius, 2 * radius), new Edges(20), density, canvas =>
            canvas.FillCircle(radius, radius, radius + 1.5f, ((Ink)Palette.Gold300.Faded(0.55f)).Blurred(7)));

    /// Without its shadow, so that chips can be stacked and dropped. The pivot is the centre of its base.
    public static Painting PaintPlaced(int value, float density, float radius = OnFelt) => PaintPlaced(ChipLook.Of(value), density, radius);

    public static Painting PaintPlaced(ChipLook look, float density, float radius = OnFelt)
    {
        var face = radius * Squash;
        return Easel.Paint(new SKSize(2 * radius, 2 * face + Rise), new Edges(2), density, canvas =>
        {
            canvas.Translate(radius, face);
            Draw(canvas, look, radius, Squash, Rise);
        }).HeldAt(radius, face + Rise);
    }

    /// A chip on the felt with its shadow but no value, for a label with the amount. The pivot is the centre of its face.
    public static Painting PaintBlank(int value, float radius, float density) =>
        Easel.Paint(new SKSize(2 * radius, 2 * radius * Squash), Light.Room(7), density, canvas =>
        {
            canvas.Translate(radius, radius * Squash);
            using (canvas.At(0, Rise))
            {
                canvas.Scale(1, Squash);
                using var foot = Shapes.Circle(0, 0, radius);
                canvas.DrawShadow(foot, Rise, 0.6f);
            }
            Draw(canvas, ChipLook.Of(value) with { Text = "" }, radius, Squash, Rise);
        });

    /// The shadow of a chip on the felt at this height. Its pivot is the same as the chip's.
    public static Painting PaintShadow(float height, float density, float radius = OnFelt) =>
        Easel.Paint(new SKSize(2 * radius, 2 * radius * Squash), Light.Room(height + 3), density, canvas =>
        {
            canvas.Scale(1, Squash);
            using var foot = Shapes.Circle(radius, radius, radius);
            canvas.DrawShadow(foot, height + Rise * 0.9f, 0.6f);
        });

    internal static void Draw(SKCanvas canvas, ChipLook look, float radius, float squash, float side)
    {
        ChipSide.Draw(canvas, look, radius, squash, side);
        using var face = canvas.At(0, 0);
        canvas.Scale(1, squash);
        ChipFace.Draw(canvas, look, radius);
    }
}
