using SkiaSharp;

namespace Salon.Client.Art;

/// The paper of faces and backs, 100 × 140 units whatever the card's size.
static class CardStock
{
    public const float Width = 100, Height = 140;

    static readonly SKColor paper = Palette.Hex(0xF8F2E4);

    static readonly Gradient light = new(
        (0, Palette.White(0.05f)), (0.45f, Palette.White(0)), (0.46f, Palette.Black(0)), (1, Palette.Black(0.09f)));

    static readonly Gradient edge = new(
        (0, Palette.White(0.9f)), (0.5f, Palette.White(0)), (0.51f, Palette.Black(0)), (1, Palette.Black(0.3f)));

    public static Painting Paint(float width, float density, Action<SKCanvas> print)
    {
        var scale = width / Width;
        return Easel.Paint(new SKSize(width, Height * scale), Light.Room(2), density, canvas =>
        {
            canvas.Scale(scale);
            using var builder = new SKPathBuilder();
            builder.AddRoundRect(SKRect.Create(Width, Height), 6.5f, 6.5f, SKPathDirection.Clockwise);
            using var card = builder.Detach();

            canvas.DrawShadow(card, 1.8f);
            canvas.Fill(card, paper);
            using (canvas.Within(card))
            {
                print(canvas);
                canvas.Fill(card, Slanted(light));
            }
            canvas.Translate(0.35f, 0.35f);
            canvas.Scale((Width - 0.7f) / Width, (Height - 0.7f) / Height);
            canvas.Stroke(card, Slanted(edge), 0.7f);
        });
    }

    static Ink Slanted(Gradient gradient) => Ink.Between(default, new SKPoint(Width * 0.66f, Height), gradient);
}
