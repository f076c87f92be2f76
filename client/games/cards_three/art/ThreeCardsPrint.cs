/*
 * Draws the table's felt and fixes the points by which the game places things. Draw paints from
 * back to front: the oval, the lotus in its middle, then a shell for each entry in Seats. Shells
 * and petals are drawn around their own origin, and the using statements restore the canvas for
 * the next one.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.CardsThree;

/// Five shells around a lotus that holds the pot. The large one is the player's own.
public static class ThreeCardsPrint
{
    public const int OwnShell = 2;
    public const float DealerCardWidth = 56, DealerCardStep = 20;

    /// <summary>
    /// Pot is also where the boot chips gather and where the cards are thrown from.
    /// </summary>
    public static readonly SKPoint Pot = new(640, 288), DealerDeck = new(640, 137);

    /// The foot of each shell, from which its cards fan out, and its scale.
    public static readonly (SKPoint Foot, float Scale)[] Seats =
        [(new(176, 300), 1), (new(318, 536), 1), (new(640, 584), 1.14f), (new(962, 536), 1), (new(1104, 300), 1)];

    static readonly string[] names = ["I", "II", "III", "IV", "V"];
    static readonly SKColor teal = Palette.Hex(0x0B5A5E);

    public static void Draw(SKCanvas canvas)
    {
        DrawOval(canvas);
        DrawLotus(canvas);
        for (var i = 0; i < Seats.Length; i++)
        {
            using var foot = canvas.At(Seats[i].Foot.X, Seats[i].Foot.Y, 0, Seats[i].Scale);
            DrawShell(canvas, i == OwnShell ? Palette.Hex(0x8E1426) : teal, names[i]);
        }
    }

    public static void DrawOval(SKCanvas canvas)
    {
        const string Oval = "M150 40V250C150 440 370 540 640 540S1130 440 1130 250V40";
        canvas.Scales(new SKRect(0, 60, TablePlan.Width, 640), 22, Spots.Gold.Faded(0.17f));
        canvas.Fill(Oval, Ink.Round(Pot.X, Pot.Y, 520, new Gradient(Palette.Hex(0x7A4C16), Palette.Hex(0x3E260A))));
        using (var inside = SKPath.ParseSvgPathData(Oval))
        using (canvas.Within(inside))
        {
            canvas.Scale(1, 0.56f, Pot.X, Pot.Y);
            canvas.Ripples(Pot.X, Pot.Y, 680, 40, Spots.Gold.Faded(0.26f));
        }
        // Three strokes on one path, widest first. The dark 19 leaves (22 - 19) / 2 = 1.5 of gold
        // on each side, and the last adds a thin line down the middle.
        canvas.Stroke(Oval, Spots.Gold, 22);
        canvas.Stroke(Oval, Figures.Night, 19);
        canvas.Stroke(Oval, Spots.Gold.Faded(0.8f), 1);
    }

    static void DrawLotus(SKCanvas canvas)
    {
        using var middle = canvas.At(Pot.X, Pot.Y);
        canvas.Scale(1, 0.56f);
        // Long petals come first so that shorter ones lie on top. A turn of 11.25 is half the 22.5
        // between petals, which puts the red layer in the gaps of the other two. The 190f makes
        // all lengths floats, so 130 / 100 is 1.3.
        foreach (var (length, turn, color) in new[] { (190f, 11.25f, teal), (160, 0f, Palette.Hex(0x8E1426)), (130, 11.25f, Spots.Gold) })
        {
            for (var i = 0; i < 16; i++)
            {
                using var petal = canvas.At(0, 0, turn + i * 22.5f, length / 100);
                const string Petal = "M0-30C-20-56-22-80 0-100C22-80 20-56 0-30Z";
                canvas.Fill(Petal, Ink.Across(-1, 1, new Gradient(color, color.Darkened(0.72f))));
                canvas.Stroke(Petal, color == Spots.Gold ? Palette.Gold900 : Spots.Gold, 0.9f);
            }
        }
        // Covers the inner ends of the petals, the farthest of which start at 30 * 1.9 = 57.
        canvas.FillCircle(0, 0, 98, Figures.Night);
        canvas.StrokeCircle(0, 0, 98, Spots.Gold, 2.4f);
        canvas.StrokeCircle(0, 0, 91, Spots.Gold.Faded(0.7f), 1);
    }

    static void DrawShell(SKCanvas canvas, SKColor color, string name)
    {
        // The outer ribs come first, so the middle one ends up on top. Rib 4 is turned 60 degrees
        // and scaled to 1 - 16 * 0.013 = 0.792.
        foreach (var rib in Enumerable.Range(-4, 9).OrderByDescending(Math.Abs))
        {
            using var turn = canvas.At(0, 0, rib * 15, 1 - rib * rib * 0.013f);
            const string Rib = "M0 0L-19-142A19 19 0 0 1 19-142Z";
            canvas.Fill(Rib, Ink.Down(-160, 0, new Gradient(color, color.Darkened(0.35f))));
            canvas.Stroke(Rib, Spots.Gold, 1.6f);
            canvas.FillCircle(0, -146, 3.4f, Spots.Gold);
        }
        canvas.FillCut(Figures.Box(0, 0, 64, 30), 9, Figures.Night);
        canvas.StrokeCut(Figures.Box(0, 0, 64, 30), 9, Spots.Gold, FeltPrint.LineWidth);
        canvas.Text(name, 0, 1, new TextStyle(TextStyle.Display, 18, 2), Palette.Gold50);
    }
}
