/*
 * Paints the table in five felts and measures, from the finished pixels, whether words printed on
 * the cloth stand out enough. Each case paints one table; WordsOf then picks a region within a
 * field, and Contrast compares the bright and dark pixels there.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Art.Tests;

public class TableTests
{
    static readonly ClothPlan plan = new("KIVO 36");

    public static TheoryData<uint> Felt =>
        new(new[] { Felts.Bronze, Felts.Emerald, Felts.Ruby, Felts.Sapphire, Felts.Onyx }.Select(felt => (uint)felt));

    [Theory, MemberData(nameof(Felt))]
    public void Text_on_the_felt_is_readable_even_far_from_the_lamp(uint felt)
    {
        var table = TablePainter.Paint(new TableLook(new SKColor(felt), canvas => ClothPrint.Draw(canvas, plan)), 2);

        Assert.All([plan.Outside(0), plan.Outside(5), plan.Dozen(2), plan.Row(2), plan.Cell(1), plan.Cell(36)], field =>
            Assert.InRange(Contrast(table, WordsOf(field)), 4.5, 21));
    }

    /// <summary>
    /// In a field taller than 60 the region lies near the top; otherwise it runs from 40 left to 10
    /// right of the middle.
    /// </summary>
    static SKRect WordsOf(SKRect field) => field.Height > 60
        ? SKRect.Create(field.MidX - 14, field.Top + 14, 28, 24)
        : SKRect.Create(field.MidX - 40, field.MidY - 8, 50, 16);

    /// Returns the contrast between the brightest and the darker part of a region, as relative luminance.
    static double Contrast(Painting picture, SKRect region)
    {
        var light = new List<double>();
        for (var y = (int)(region.Top * picture.Density); y < region.Bottom * picture.Density; y++)
        {
            for (var x = (int)(region.Left * picture.Density); x < region.Right * picture.Density; x++)
                light.Add(Luminance(picture.Pixels.AsSpan((y * picture.Width + x) * 4, 3)));
        }
        // Sorting turns the samples into ranks: of 2688, index 2647 stands for the ink and 896 for
        // the felt, so a few stray bright pixels don't decide the result.
        light.Sort();
        return (light[(int)(light.Count * 0.985)] + 0.05) / (light[light.Count / 3] + 0.05);
    }

    static double Luminance(ReadOnlySpan<byte> pixel) => 0.2126 * Linear(pixel[0]) + 0.7152 * Linear(pixel[1]) + 0.0722 * Linear(pixel[2]);

    static double Linear(byte channel)
    {
        var value = channel / 255.0;
        return value <= 0.04045 ? value / 12.92 : Math.Pow((value + 0.055) / 1.055, 2.4);
    }
}
