using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Art;

// The pictures on the wheel's parts. Each runs once round from left to right, and from the outer edge down to the inner one.
static class WheelPaint
{
    const int Around = 2048;

    // Leaves of veneer like a sunburst, their grain along the radius.
    public static Texture RadialWood(int leaves, uint seed) => Paint("radial wood", Around, 512, canvas =>
    {
        var width = Around / (float)leaves;
        for (var i = 0; i < leaves; i++)
            canvas.Fill(new SKRect(i * width, 0, (i + 1) * width + 1, 512), i % 2 == 0 ? Palette.Hex(0x843A24) : Palette.Hex(0x682B1B));
        Grain(canvas, 0.03f, 0.0016f, 5, seed, 1.6f, 0.08f);
        Grain(canvas, 0.16f, 0.0026f, 3, seed + 5, 2.2f, -0.02f);
        for (var i = 0; i < leaves; i++)
            canvas.Fill(new SKRect(i * width - 0.8f, 0, i * width + 0.8f, 512), Palette.Hex(0x1E0A04).Faded(0.8f));
    });

    // Turned on the lathe: the grain runs round.
    public static Texture TurnedWood() => Paint("turned wood", Around, 256, canvas =>
    {
        canvas.Clear(Palette.Hex(0x542418));
        Grain(canvas, 0.0039f, 0.09f, 4, 5, 1.8f, 0.05f);
        Grain(canvas, 0.0117f, 0.4f, 2, 6, 0.8f, 0.55f);
    });

    public static Texture Numbers(WheelPlan plan) => Paint("numbers", Around * 2, 256, canvas =>
    {
        var width = Around * 2f / plan.Pockets.Count;
        for (var i = 0; i < plan.Pockets.Count; i++)
        {
            canvas.Fill(new SKRect(i * width, 0, (i + 1) * width + 1, 256), Lacquer(plan.Pockets[i].Color));
            canvas.Fill(new SKRect(i * width - 2, 0, i * width + 2, 256), Palette.Hex(0xE4BE70));
            using var place = new SKAutoCanvasRestore(canvas, true);
            canvas.Translate((i + 0.5f) * width, 128);
            canvas.Scale(0.62f, 1.22f);
            canvas.Text(plan.Pockets[i].Label, 0, 0, new("Oswald-SemiBold", 118), Palette.Hex(0xFAF0D6));
        }
        canvas.Fill(new SKRect(Around * 2 - 2, 0, Around * 2, 256), Palette.Hex(0xE4BE70));
    });

    public static Texture Pockets(WheelPlan plan) => Paint("pockets", Around, 128, canvas =>
    {
        var width = Around / (float)plan.Pockets.Count;
        var shade = new Gradient((0, Palette.Black(0.8f)), (0.2f, Palette.Black(0.16f)), (0.5f, Palette.Black(0)), (0.8f, Palette.Black(0.16f)), (1, Palette.Black(0.8f)));
        for (var i = 0; i < plan.Pockets.Count; i++)
        {
            var pocket = new SKRect(i * width, 0, (i + 1) * width + 1, 128);
            canvas.Fill(pocket, Lacquer(plan.Pockets[i].Color));
            canvas.Fill(pocket, Ink.Across(pocket.Left, pocket.Right, shade));
        }
    });

    static SKColor Lacquer(PocketColor color) => color switch
    {
        PocketColor.Red => Palette.Hex(0xB2121E),
        PocketColor.Black => Palette.Hex(0x100F12),
        _ => Palette.Hex(0x0A783E),
    };

    // Multiplies stretched noise in.
    static void Grain(SKCanvas canvas, float across, float down, int octaves, uint seed, float gain, float lift)
    {
        canvas.GetDeviceClipBounds(out var area);
        using var noise = SKShader.CreatePerlinNoiseFractalNoise(across, down, octaves, seed, new SKSizeI(area.Width, area.Height));
        using var grey = SKColorFilter.CreateColorMatrix([gain, 0, 0, 0, lift, gain, 0, 0, 0, lift, gain, 0, 0, 0, lift, 0, 0, 0, 0, 1]);
        using var paint = new SKPaint { Shader = noise, ColorFilter = grey, BlendMode = SKBlendMode.Multiply };
        canvas.DrawRect(area, paint);
    }

    static Texture Paint(string name, int width, int height, Action<SKCanvas> draw) =>
        new(width, height, Easel.Draw(width, height, draw), name) { Mipmaps = true, Wrapping = Wrapping.Repeat };
}
