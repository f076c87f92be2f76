/*
 * Paints the dealer's equipment, one method for each piece. The shoe is drawn around its own
 * middle and the discard box from its top left corner, but the rack uses the table's coordinates
 * from BlackjackPlan.Rack. Its chips get their colours from ChipLook by value.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.CardsBlackjack;

/// The shoe, the discard box and the chip rack.
public static class DealerToolsPainter
{
    /// <summary>
    /// Chip values from left to right. Six rolls fill the rack: the last starts at 12 + 5 * 35.2 =
    /// 188 and ends at 220, which leaves the same 12 on the right as on the left.
    /// </summary>
    static readonly int[] rolls = [10, 50, 100, 500, 1000, 5];

    /// The shoe's opening is on the left, with the next card below it.
    public static Painting PaintShoe(float density) => Figures.PaintInPlace(Figures.Box(0, 0, 200, 104), Light.Room(12), density, canvas =>
    {
        using var body = SKPath.ParseSvgPathData("M-100-52H84L100-36V36L84 52H-100V40H-84Q-52 36-52 0Q-52-36-84-40H-100Z");
        canvas.DrawShadow(body, 10);
        canvas.Lacquer(body, 1.3f);
        canvas.GoldLine(body, 2, 1);
        canvas.Stroke("M-80-45Q-46-40-46 0Q-46 40-80 45", Palette.Gold500, 1);
        var slot = new SKRect(-34, -38, 48, 38);
        canvas.Fill(slot, Palette.Hex(0x8A7F68));
        // Each card edge is 1.6 wide in a step of 2.4, so the darker fill shows between them.
        // Stopping 1 before the right side keeps the last edge, at about 45.2, inside the slot.
        // The edge at about 28.4 falls in the red range.
        for (var x = slot.Left; x < slot.Right - 1; x += 2.4f)
            canvas.Fill(SKRect.Create(x, slot.Top, 1.6f, slot.Height), x is > 26 and < 28.5f ? Figures.Red : Figures.Paper);
        using var opening = Shapes.Cut(slot, 0);
        // The shadow and the gold line follow the cards, so that the cards seem to lie deep in the
        // opening.
        canvas.DrawInnerShadow(opening, 2, 3, 4, 0.8f);
        canvas.GoldLine(opening, 1.6f, 1);
        canvas.Rays(54, 0, 11, 37, -90, 180, 7, Ink.Down(-38, 38, Gradient.Gilt));
        canvas.Gem(58, 0, 5);
    });

    public static Painting PaintDiscardBox(float density) => Easel.Paint(new SKSize(136, 104), Light.Room(7), density, canvas =>
    {
        var box = SKRect.Create(136, 104);
        new Panel(14, 7) { Edge = 1, EdgeWidth = 2 }.Draw(canvas, box);
        using var well = Shapes.Cut(box.Inset(8), 8);
        canvas.Recess(well);
    });

    public static Painting PaintRack(float density) => Figures.PaintInPlace(BlackjackPlan.Rack, Light.Room(5), density, canvas =>
    {
        var rack = BlackjackPlan.Rack;
        new Panel(10, 5) { Edge = 1 }.Draw(canvas, rack);
        for (var i = 0; i < rolls.Length; i++)
            DrawRoll(canvas, ChipLook.Of(rolls[i]), SKRect.Create(rack.Left + 12 + i * 35.2f, rack.Top + 4, 32, 36));
    });

    static void DrawRoll(SKCanvas canvas, ChipLook look, SKRect roll)
    {
        // Nine chips at a step of 4 end at 35.4, just within the roll's height of 36.
        for (var i = 0; i < 9; i++)
        {
            var y = roll.Top + i * 4;
            canvas.Fill(SKRect.Create(roll.Left, y, roll.Width, 3.4f), look.Body);
            // i * 7 % 10 shifts the spots by 0, 7, 4, 1, 8 and so on, so the chips look casually
            // stacked. The largest shift is 9, and 17 + 9 + 4.5 = 30.5 stays within the width of
            // 32.
            foreach (var x in (ReadOnlySpan<float>)[1, 17])
                canvas.Fill(SKRect.Create(roll.Left + x + i * 7 % 10, y, 4.5f, 3.4f), look.Spot);
        }
        var round = new Gradient((0, Palette.Black(0.55f)), (0.3f, Palette.White(0.18f)), (0.55f, Palette.Black(0.05f)),
            (1, Palette.Black(0.75f)));
        // Shading goes over the finished chips, dark at both sides, and makes the flat strips look
        // round.
        canvas.Fill(roll, Ink.Across(roll.Left, roll.Right, round));
    }
}
