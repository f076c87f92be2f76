/*
 * Paints the wheel's turning layers around the origin, in badge units. Draw depends on its order:
 * coloured sectors first, then two discs that shade them, then the frets, numerals and hoops that
 * must stay bright, and last the opaque dish, which hides what lies inside Floor. DrawDial is a
 * layer of its own over the band between Floor and Dish, and DrawMini borrows only its two edges.
 * The pockets and their angle come from the European wheel plan.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.Mirel;

/// The rotating part of the badge's wheel: numbers, pockets, and a dish with rays behind the words.
static class BadgeRotor
{
    const float Edge = 350;
    const float Numbers = 342;
    const float Pockets = 291;
    const float Floor = 256;
    const float Dish = 222;

    static readonly IReadOnlyList<WheelPocket> plan = WheelPlan.European.Pockets;
    static readonly float pocket = WheelPlan.European.DegreesPerPocket;

    static readonly TextStyle numeral = new(TextStyle.Display, 32);

    /// <summary>
    /// Stops are fractions of the disc's radius, so Pockets / Numbers = 0.85 puts the first one on
    /// the circle where the pit begins.
    /// </summary>
    static readonly Gradient slope = new(
        (Pockets / Numbers, Palette.Black(0.42f)), (0.9f, Palette.Black(0.1f)), (0.97f, Palette.White(0.05f)), (1, Palette.Black(0.35f)));

    static readonly Gradient pit = new((Floor / Pockets, Palette.Black(0.86f)), (0.95f, Palette.Black(0.55f)), (1, Palette.Black(0.8f)));

    static readonly Gradient lacquer = new(
        (0, Palette.Hex(0x2A272B)), (0.55f, Palette.Hex(0x1B1A1F)), (0.9f, Palette.Hex(0x0F0E12)), (1, Palette.Hex(0x060607)));

    static readonly Gradient flutes = Flutes(48);

    /// The flutes fade into the dish towards its middle and its edge.
    static readonly Gradient hollow = new(
        (0, Palette.Hex(0x141316)), (0.2f, Palette.Hex(0x141316).Faded(0.75f)), (0.6f, Palette.Hex(0x121114).Faded(0.15f)),
        (0.85f, Palette.Hex(0x0B0A0C).Faded(0.2f)), (1, Palette.Hex(0x060607).Faded(0.7f)));

    /// numerals: their opacity.
    public static void Draw(SKCanvas canvas, float numerals = 1)
    {
        canvas.FillCircle(0, 0, Edge, Palette.Hex(0x0B0B0D));
        for (int i = 0; i < plan.Count; i++)
            DrawPocket(canvas, i);
        canvas.FillCircle(0, 0, Numbers, Ink.Round(0, 0, Numbers, slope));
        canvas.FillCircle(0, 0, Pockets, Ink.Round(0, 0, Pockets, pit));
        for (int i = 0; i < plan.Count; i++)
            DrawFret(canvas, i);
        // An opacity of 0 skips the numerals altogether, which DrawMini relies on.
        for (int i = 0; i < plan.Count && numerals > 0; i++)
            DrawNumeral(canvas, i, numerals);
        BadgeWheel.GoldHoop(canvas, 346, 4.4f);
        BadgeWheel.GoldHoop(canvas, Pockets, 2.2f);
        DrawDish(canvas);
    }

    /// For the small wheel, without numerals and ticks, which would shimmer at that size.
    public static void DrawMini(SKCanvas canvas)
    {
        Draw(canvas, numerals: 0);
        DrawDialEdges(canvas);
    }

    /// A gold scale between pockets and dish, shown while the wheel is slow enough to read it.
    public static void DrawDial(SKCanvas canvas)
    {
        // Four for each of the 37 pockets of a European wheel, 2.43 degrees apart. Between two
        // diamonds come a short, a long and a short tick.
        const int Ticks = 148;
        canvas.StrokeCircle(0, 0, (Floor + Dish) / 2, Palette.Hex(0x0A090B), Floor - Dish);
        for (int i = 0; i < Ticks; i++)
        {
            bool atPocket = i % 4 == 0;
            using (canvas.At(0, 0, i * 360f / Ticks))
            {
                if (atPocket)
                    canvas.FillDiamond(239, 0, 5.2f, Palette.Gold300);
                else
                    canvas.StrokeLine(i % 2 == 0 ? 234 : 237, 0, 249, 0, Palette.Gold500.Faded(0.75f), 1.1f);
            }
        }
        DrawDialEdges(canvas);
    }

    static void DrawDialEdges(SKCanvas canvas)
    {
        // Both hoops are moved 1.5 units into the band, so that their gold stays between Dish and
        // Floor: 253.2 to 255.8 here, 222.2 to 224.8 below.
        BadgeWheel.GoldHoop(canvas, Floor - 1.5f, 2.6f);
        BadgeWheel.GoldHoop(canvas, Dish + 1.5f, 2.6f);
    }

    static void DrawPocket(SKCanvas canvas, int i)
    {
        var colour = plan[i].Color switch
        {
            PocketColor.Red => Palette.Hex(0x9E1329),
            PocketColor.Green => Palette.Hex(0x0F8A45),
            _ => Palette.Hex(0x17161B),
        };
        // The sector is centred on its pocket's angle, and -90 turns pocket 0 to the top. It
        // sweeps 0.1 degrees too far so that no gap shows between neighbours, and ends at 343,
        // where the dark outline of the hoop at 346 begins.
        using var sector = Shapes.Sector(0, 0, Floor, Numbers + 1, (i - 0.5f) * pocket - 90, pocket + 0.1f);
        canvas.Fill(sector, colour);
    }

    static void DrawFret(SKCanvas canvas, int i)
    {
        // Half a pocket past the centre, which is the border between this pocket and the next.
        using (canvas.At(0, 0, (i + 0.5f) * pocket - 90))
        {
            canvas.StrokeLine(Floor, 0, Numbers, 0, Palette.Gold700, 1.8f);
            canvas.StrokeLine(Floor, 0, Pockets, 0, Palette.Gold300, 2.6f);
        }
    }

    static void DrawNumeral(SKCanvas canvas, int i, float opacity)
    {
        // Needs no -90, because the text is already placed above the centre, about midway between
        // Pockets and Numbers.
        using (canvas.At(0, 0, i * pocket))
            canvas.Text(plan[i].Label, 0, -317, numeral, Palette.Gold50.Faded(opacity));
    }

    static void DrawDish(SKCanvas canvas)
    {
        const float Rim = Dish - 8;
        canvas.FillCircle(0, 0, Floor, Palette.Hex(0x0A090B));
        canvas.FillCircle(0, 0, Dish, Ink.Round(0, 0, Dish, lacquer));
        canvas.FillCircle(0, 0, Rim, Ink.Swept(0, 0, flutes));
        canvas.FillCircle(0, 0, Rim, Ink.Round(0, 0, Rim, hollow));
        canvas.StrokeCircle(0, 0, Rim, Palette.Gold500.Faded(0.55f), 1.2f);
    }

    /// A pleated fan. Because it rotates, each fold is lit in its middle rather than from the lamp's side.
    static Gradient Flutes(int count)
    {
        // One stop more than the 96 half folds: the last, at 1, has an even index and is clear
        // like the first at 0, so the sweep closes without a seam.
        var folds = new (float, SKColor)[2 * count + 1];
        for (int i = 0; i < folds.Length; i++)
            folds[i] = (i / (2f * count), Palette.Gold300.Faded(i % 2 == 0 ? 0 : 0.2f));
        return new Gradient(folds);
    }
}
