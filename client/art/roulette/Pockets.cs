using SkiaSharp;

namespace Salon.Client.Art;

public enum PocketColor { Green, Red, Black }

public static class Pockets
{
    static readonly HashSet<int> reds = [1, 3, 5, 7, 9, 12, 14, 16, 18, 19, 21, 23, 25, 27, 30, 32, 34, 36];

    public static PocketColor ColorOf(int number) =>
        number < 1 ? PocketColor.Green : reds.Contains(number) ? PocketColor.Red : PocketColor.Black;

    // As ink on felt.
    internal static SKColor Print(PocketColor color) => color switch
    {
        PocketColor.Red => Palette.Hex(0xB21A31),
        PocketColor.Black => Palette.Hex(0x131216),
        _ => Palette.Hex(0x0B8A46),
    };

    // As a tablet on lacquer.
    public static SKColor Tablet(PocketColor color) => color switch
    {
        PocketColor.Red => Palette.Hex(0xB81F34),
        PocketColor.Black => Palette.Hex(0x2E2D34),
        _ => Palette.Hex(0x0F8A45),
    };
}
