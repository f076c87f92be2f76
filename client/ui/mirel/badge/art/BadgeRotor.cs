using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.Mirel;

/// What turns in the badge's wheel: numbers, pockets, and a dish with rays behind the words.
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

    static readonly Gradient slope = new(
        (Pockets / Numbers, Palette.Black(0.42f)), (0.9f, Palette.Black(0.1f)), (0.97f, Palette.White(0.05f)), (1, Palette.Black(0.35f)));

    static readonly Gradient pit = new((Floor / Pockets, Palette.Black(0.86f)), (0.95f, Palette.Black(0.55f)), (1, Palette.Black(0.8f)));

    static readonly Gradient lacquer = new(
        (0, Palette.Hex(0x2A272B)), (0.55f, Palette.Hex(0x1B1A1F)), (0.9f, Palette.Hex(0x0F0E12)), (1, Palette.Hex(0x060607)));

    public static void Draw(SKCanvas canvas, bool numerals = true)
    {
        canvas.FillCircle(0, 0, Edge, Palette.Hex(0x0B0B0D));
        for (int i = 0; i < plan.Count; i++)
            DrawPocket(canvas, i);
        canvas.FillCircle(0, 0, Numbers, Ink.Round(0, 0, Numbers, slope));
        canvas.FillCircle(0, 0, Pockets, Ink.Round(0, 0, Pockets, pit));
        for (int i = 0; i < plan.Count; i++)
            DrawFret(canvas, i);
        for (int i = 0; i < plan.Count && numerals; i++)
            DrawNumeral(canvas, i);
        BadgeWheel.GoldHoop(canvas, 346, 4.4f);
        BadgeWheel.GoldHoop(canvas, Pockets, 2.2f);
        DrawDish(canvas);
    }

    /// A gold scale between pockets and dish, shown while the wheel is slow enough to read it.
    public static void DrawDial(SKCanvas canvas)
    {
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
        using var sector = Shapes.Sector(0, 0, Floor, Numbers + 1, (i - 0.5f) * pocket - 90, pocket + 0.1f);
        canvas.Fill(sector, colour);
    }

    static void DrawFret(SKCanvas canvas, int i)
    {
        using (canvas.At(0, 0, (i + 0.5f) * pocket - 90))
        {
            canvas.StrokeLine(Floor, 0, Numbers, 0, Palette.Gold700, 1.8f);
            canvas.StrokeLine(Floor, 0, Pockets, 0, Palette.Gold300, 2.6f);
        }
    }

    static void DrawNumeral(SKCanvas canvas, int i)
    {
        using (canvas.At(0, 0, i * pocket))
            canvas.Text(plan[i].Label, 0, -317, numeral, Palette.Gold50);
    }

    static void DrawDish(SKCanvas canvas)
    {
        const int Rays = 48;
        canvas.FillCircle(0, 0, Floor, Palette.Hex(0x0A090B));
        canvas.FillCircle(0, 0, Dish, Ink.Round(0, 0, Dish, lacquer));
        var light = new Gradient((0.2f, Palette.Gold300.Faded(0.16f)), (0.75f, Palette.Gold300.Faded(0.05f)), (1, Palette.Gold300.Faded(0.1f)));
        for (int i = 0; i < Rays; i++)
        {
            using var ray = Shapes.Sector(0, 0, 40, Dish - 9, i * 360f / Rays, 180f / Rays);
            canvas.Fill(ray, Ink.Round(0, 0, Dish, light));
        }
        canvas.StrokeCircle(0, 0, Dish - 8, Palette.Gold500.Faded(0.55f), 1.2f);
    }
}
