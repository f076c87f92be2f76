/*
 * Maps a roulette number to its pocket colour and label, and a pocket colour to its tone on felt
 * or on lacquer. The rules decide which numbers are red or black.
 */
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.Art;

public enum PocketColor { Green, Red, Black }

public static class Pockets
{
    /// <summary>
    /// Whatever is neither red nor black comes out green, which includes the zeros.
    /// </summary>
    public static PocketColor ColorOf(int number) =>
        RouletteLayout.IsRed(number) ? PocketColor.Red : RouletteLayout.IsBlack(number) ? PocketColor.Black : PocketColor.Green;

    /// <summary>
    /// The double zero has a number of its own in the rules, so it needs this case to read as 00.
    /// </summary>
    public static string LabelOf(int number) => number == RouletteLayout.DoubleZero ? "00" : number.ToString();

    /// Colour as ink on felt.
    public static SKColor Print(PocketColor color) => color switch
    {
        PocketColor.Red => Palette.Hex(0xB21A31),
        PocketColor.Black => Palette.Hex(0x131216),
        _ => Palette.Hex(0x0B8A46),
    };

    /// Colour as a tablet on lacquer.
    public static SKColor Tablet(PocketColor color) => color switch
    {
        PocketColor.Red => Palette.Hex(0xB81F34),
        PocketColor.Black => Palette.Hex(0x2E2D34),
        _ => Palette.Hex(0x0F8A45),
    };
}
