using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.Mirel;

/// The static layer over the rotating wheel: the shadow of plaque and words, and the lamp's light on the lacquer.
static class BadgeShadow
{
    static readonly Gradient gloss = new((0, Palette.White(0.13f)), (0.55f, Palette.White(0.035f)), (1, Palette.White(0)));

    public static void Draw(SKCanvas canvas)
    {
        using var dish = Shapes.Circle(0, 0, 216);
        using (canvas.Within(dish))
            canvas.FillCircle(-90, -190, 230, Ink.Round(-90, -190, 230, gloss));

        // It ends before the texture does, and the plaque covers that end.
        canvas.Fill(new SKRect(-310, -36, 373, 60), ((Ink)Palette.Black(0.72f)).Blurred(9));
        canvas.Scale(1 / BadgeFrame.Density);
        foreach (var word in (BadgeLettering[])[BadgeLettering.Vonta, BadgeLettering.Rusk])
        {
            foreach (var letter in word.Letters)
            {
                using var shape = letter.Outline(word.Capitals, word.Middle);
                using (canvas.At(5, 8))
                    canvas.Fill(shape, ((Ink)Palette.Black(0.55f)).Blurred(4));
            }
        }
    }
}
