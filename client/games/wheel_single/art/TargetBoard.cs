/*
 * Draws the target game's board in two rows, odd numbers above and even ones below, and keeps the
 * geometry that TargetLook needs for pads, chips and lit shapes. Center is the base for the
 * targets, and GroupSeat and Flight take their row's height from it. Print draws the name and the
 * rings on the felt around the wheel; Draw adds arrows and targets. The colours also serve the
 * wheel and the ball.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelSingle;

/// Two arrows, each shot through five targets: the odd ones and the even ones. The fletching of an arrow is its group's
/// field. 0 is blue, since no group covers it.
static class TargetBoard
{
    public const float Radius = 46;
    const float Left = 578, Tip = 1264;

    public static readonly Gradient Red = Inlay.Enamel(0xC01C36, 0x6E0C1C), Ivory = Inlay.Enamel(0xFBF1D8, 0xDCC596),
        Blue = Inlay.Enamel(0x2A66B4, 0x12315E);

    public static Gradient Enamel(int number) => number == 0 ? Blue : number % 2 == 1 ? Red : Ivory;

    public static SKColor Letters(int number) => number == 0 || number % 2 == 1 ? Palette.Gold50 : Inlay.Night;

    /// <summary>
    /// Whole division puts two numbers in a column: 0 and 1 at x 748, 2 and 3 at 854, up to 8 and 9
    /// at 1172. 0 shares the even row though it is no even bet.
    /// </summary>
    public static SKPoint Center(int number) => new(748 + 106 * (number / 2), number % 2 == 1 ? 236 : 396);

    /// <summary>
    /// DrawTarget draws the seat at the same 68 below its centre; the two must stay equal for chips
    /// to land on it.
    /// </summary>
    public static SKPoint Seat(int number) => Center(number) + new SKPoint(0, 68);

    /// <summary>
    /// 1 and 0 merely stand for their rows here; 0 will do for even because just its height is
    /// used.
    /// </summary>
    public static SKPoint GroupSeat(bool odd) => new(Left + 52, Center(odd ? 1 : 0).Y + 22);

    public static SKPath Flight(bool odd) => Flight(Left, Center(odd ? 1 : 0).Y);

    static SKPath Flight(float x, float y) =>
        Shapes.Polygon(x - 6, y - 50, x + 84, y - 50, x + 112, y, x + 84, y + 50, x - 6, y + 50, x + 12, y);

    public static void Print(SKCanvas canvas)
    {
        canvas.TableName("QEL TARGET", 915, 134);
        using var wheel = canvas.At(TargetWheel.X, TargetWheel.Y);
        // Faint rings around the wheel spread across the felt, 30 wide with gaps of 30, at radii
        // from 274 to 1114.
        for (var ring = 1; ring < 16; ring++)
            canvas.StrokeCircle(0, 0, 214 + 60 * ring, FeltPrint.Ink.Faded(0.035f), 30);
        canvas.StrokeCircle(0, 0, 226, FeltPrint.ThinInk, FeltPrint.ThinWidth);
        // A tick every 3 degrees, and a longer one every 15.
        canvas.Round(120, i => canvas.StrokeLine(0, -226, 0, i % 5 == 0 ? -237 : -231, FeltPrint.ThinInk, 1));
        canvas.Round(4, _ => canvas.FillPolygon(FeltPrint.Ink.Faded(0.8f), 0, -232, 9, -262, 0, -254, -9, -262), 0.5f);
    }

    public static void Draw(SKCanvas canvas)
    {
        // The arrows go first so that the targets cover their shafts. Even is drawn with 2, since
        // 0 would give the same row but the blue colours.
        DrawArrow(canvas, 1, "ODD");
        DrawArrow(canvas, 2, "EVEN");
        for (var number = 0; number < 10; number++)
        {
            using (canvas.At(Center(number).X, Center(number).Y))
                DrawTarget(canvas, number);
        }
    }

    /// number is any number that the arrow's group covers.
    static void DrawArrow(SKCanvas canvas, int number, string word)
    {
        var pen = new Relief(canvas);
        // After the quarter turn the arrow's length runs left from the tip: the shaft's 600 units
        // end at x 664, beneath the fletching, which reaches 690 and is drawn later.
        using (canvas.At(Tip, Center(number).Y, 90))
        {
            pen.Whole(Tones.Gold, "M0 20H4.5V600H0Z");
            pen.Whole(Tones.Bright, "M0 0C4 14 12 28 22 40L0 30Z");
        }
        using (canvas.At(Left, Center(number).Y))
        {
            // Drawn at the origin because the canvas has already been moved; the public Flight
            // gives the same outline in board coordinates.
            using var flight = Flight(0, 0);
            Inlay.Draw(canvas, flight, Ink.Down(-50, 50, Enamel(number)), () =>
            {
                for (var x = -4; x < 100; x += 8)
                    canvas.Trace($"M{x} -50l7 14M{x} 50l5-10", Letters(number).Faded(0.35f), 1);
            });
            canvas.Text(word, 55, -13, new TextStyle(TextStyle.Display, 23, 1), Letters(number));
        }
        Inlay.Seat(canvas, GroupSeat(number % 2 == 1), Letters(number));
    }

    static void DrawTarget(SKCanvas canvas, int number)
    {
        using var tab = Shapes.Polygon(-24, 30, 24, 30, 24, 83, 0, 96, -24, 83);
        Inlay.Draw(canvas, tab, Ink.Down(30, 96, Inlay.Enamel(0x060607, 0x1E1D22)), edge: 1.2f);
        Inlay.Seat(canvas, new SKPoint(0, 68), Palette.Gold300);
        using var face = Shapes.Circle(0, 0, Radius);
        Inlay.Draw(canvas, face, Ink.Lit(0, 0, Radius, Enamel(number)), edge: 2.4f);
        canvas.StrokeCircle(0, 0, 38.5f, Letters(number), 4.2f);
        canvas.StrokeCircle(0, 0, 30.5f, Letters(number), 2.4f);
        canvas.Text(number.ToString(), 0, 0, new TextStyle(TextStyle.Display, 48), Letters(number));
    }
}
