using SkiaSharp;

namespace Salon.Client.Art;

/// The look of the chips of each value.
public sealed record ChipLook(string Text, SKColor Body, SKColor Spot, SKColor Inlay, SKColor Ink, bool IsGold = false)
{
    static readonly SKColor ivory = Palette.Hex(0xF4E6CB), paper = Palette.Hex(0xF7F0E2);

    public static ChipLook Of(int value) => value switch
    {
        1 => Clay("1", 0x8D97A3, 0x3B434C),
        2 => Clay("2", 0xCDBFA3, 0x3A2B12) with { Spot = Palette.Hex(0x6E5327) },
        5 => Clay("5", 0xA3192E, 0x7C0F20),
        10 => Clay("10", 0x1D4C8C, 0x133460),
        20 => Clay("20", 0xC04478, 0x84224C),
        25 => Clay("25", 0x6B7A1E, 0x465110),
        50 => Clay("50", 0x0F6B3C, 0x0A4A2A),
        75 => Clay("75", 0x7A4526, 0x542C14),
        100 => Clay("100", 0x1B1A1F, 0x16151A) with { Spot = Palette.Gold300 },
        200 => Clay("200", 0x0E7286, 0x084A58),
        500 => Clay("500", 0x5B2C86, 0x43206A),
        1000 => Clay("1K", 0xCF6A1C, 0x7A3608) with { Spot = Palette.Hex(0x26160A) },
        5000 => Gold("5K", 0x6A1020),
        10000 => Gold("10K", 0x133460),
        _ => Gold(Short(value), 0x17130C),
    };

    public static string Short(int value) => value >= 1000 && value % 100 == 0 ? $"{value / 1000f:0.#}K" : value.ToString();

    static ChipLook Clay(string text, uint body, uint ink) => new(text, Palette.Hex(body), ivory, paper, Palette.Hex(ink));

    static ChipLook Gold(string text, uint dark) =>
        new(text, Palette.Hex(0xD2AC62), Palette.Hex(dark), Palette.Hex(dark), Palette.Gold100, IsGold: true);
}
