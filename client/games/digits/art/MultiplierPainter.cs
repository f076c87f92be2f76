/*
 * Paints the plate for a multiplier's word: Get caches the sprite by word and height, the two
 * values on which Draw's shape, enamel and lettering depend.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.Digits;

/// The word of a round's multiplier on a pointed plate: "N" on jet, "2X" on gold, "3X" on flame.
public static class MultiplierPainter
{
    const float Length = 2.4f;

    public static Engine.Sprite Get(string word, float height) =>
        Painted.Get($"multiplier plate {word} {height}", density =>
            Easel.Paint(new SKSize(Length * height, height), Light.Room(2), density, canvas => Draw(canvas, word, height)));

    static void Draw(SKCanvas canvas, string word, float height)
    {
        float width = Length * height, point = height / 2;
        var enamel = word switch { "N" => Enamel.Jet, "2X" => Enamel.Gold, _ => Enamel.Flame };
        // At a height of 20 the plate is 48 wide, with its tips at (0, 10) and (48, 10).
        using var plate = Shapes.Polygon(0, point, point, 0, width - point, 0, width, point, width - point, height, point, height);
        canvas.DrawShadow(plate, 2);
        enamel.Fill(canvas, plate);
        canvas.GoldLine(plate, 1.2f, 1);
        // The letters stop shrinking at 12, which applies to plates lower than about 17.6.
        canvas.Text(word, width / 2, point, new TextStyle(TextStyle.Extra, Math.Max(12, height * 0.68f), 0.5f), enamel.Letters);
    }
}
