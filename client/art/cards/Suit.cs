using SkiaSharp;

namespace Salon.Client.Art;

public enum Suit { Spades, Hearts, Clubs, Diamonds }

public static class Suits
{
    static readonly SKColor red = Palette.Hex(0xB3182E), black = Palette.Hex(0x17161A);

    /// Shapes within ±1.
    static readonly string[] shapes =
    [
        "M0-.98C.24-.54 .94-.14 .94 .34C.94 .66 .7 .8 .48 .8C.3 .8 .16 .72 .08 .58C.12 .78 .22 .9 .36 .98H-.36"
            + "C-.22 .9-.12 .78-.08 .58C-.16 .72-.3 .8-.48 .8C-.7 .8-.94 .66-.94 .34C-.94-.14-.24-.54 0-.98Z",
        "M0 .96C-.3 .56-1 .2-1-.38C-1-.76-.74-.94-.5-.94C-.26-.94-.08-.78 0-.54"
            + "C.08-.78 .26-.94 .5-.94C.74-.94 1-.76 1-.38C1 .2 .3 .56 0 .96Z",
        "M0-.96C.26-.96 .46-.74 .46-.46C.46-.32 .42-.18 .32-.06C.4-.1 .46-.12 .54-.12C.8-.12 .98 .06 .98 .32C.98 .58 .8 .76 .56 .76"
            + "C.36 .76 .18 .62 .1 .36C.12 .68 .2 .86 .36 .98H-.36C-.2 .86-.12 .68-.1 .36C-.18 .62-.36 .76-.56 .76"
            + "C-.8 .76-.98 .58-.98 .32C-.98 .06-.8-.12-.54-.12C-.46-.12-.4-.1-.32-.06C-.42-.18-.46-.32-.46-.46C-.46-.74-.26-.96 0-.96Z",
        "M0-1Q.32-.4 .76 0Q.32 .4 0 1Q-.32 .4-.76 0Q-.32-.4 0-1Z",
    ];

    public static bool IsRed(this Suit suit) => suit is Suit.Hearts or Suit.Diamonds;

    internal static SKColor Ink(this Suit suit) => suit.IsRed() ? red : black;

    public static void SuitMark(this SKCanvas canvas, Suit suit, float x, float y, float radius, SKColor? color = null, float turned = 0)
    {
        using var shape = SKPath.ParseSvgPathData(shapes[(int)suit]);
        using (canvas.At(x, y, turned, radius))
            canvas.Fill(shape, color ?? suit.Ink());
        canvas.Note($"{suit}", x, y);
    }

    /// White, for tinting.
    public static Painting Paint(Suit suit, float radius, float density) =>
        Easel.Paint(new SKSize(2 * radius, 2 * radius), new Edges(1), density,
            canvas => canvas.SuitMark(suit, radius, radius, radius, SKColors.White));
}
