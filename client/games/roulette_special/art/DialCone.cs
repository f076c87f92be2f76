using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.RouletteSpecial;

/// The cone of the twelve-number wheel: an ivory clock dial that repeats each pocket's number in large figures.
static class DialCone
{
    /// The centre of the first pocket on the picture, as a fraction of its width.
    const float First = 0.75f;

    static readonly Gradient ivory = new(Palette.Hex(0xD9C9A4), Palette.Hex(0xA8946A));

    static readonly SKColor black = Palette.Hex(0x0B0A0D), red = Palette.Hex(0x8E0C1A);

    static readonly TextStyle figure = new(TextStyle.DisplayBlack, 100, -4);

    public static void Draw(SKCanvas canvas, SKSize size)
    {
        var (width, height) = (size.Width, size.Height);
        canvas.Fill(SKRect.Create(width, height), Ink.Down(0, height, ivory));
        canvas.Fill(new SKRect(0, 22, width, 25), black);
        canvas.Fill(new SKRect(0, 150, width, 153), black);
        for (var minute = 0; minute <= 60; minute++)
            canvas.Fill(SKRect.Create(minute * width / 60f - 4, 0, 8, 22), black);
        for (var hour = 0; hour <= 12; hour++)
        {
            using var place = canvas.At(hour * width / 12f, 0);
            var pocket = TwelveCloth.PocketAt(hour + 12 - (int)(First * 12));
            canvas.FillPolygon(black, -50, height, 50, height, 0, 160);
            canvas.Scale(2.1f, 1);
            canvas.Text(pocket.Label, 0, 82, figure, pocket.Color == PocketColor.Red ? red : black);
        }
    }
}
