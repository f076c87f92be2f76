/*
 * Describes textures by size and a function that paints them; Later wraps it so that it runs when
 * the pixels are first needed. Inlaid stains veneer and draws the inlays over it, while Numbers
 * and Pockets are drawn entirely on a canvas. A texture's left edge is where the first pocket or
 * leaf begins, and its right edge meets the left one on the wheel, so both must match.
 */
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Art;

/// The textures of the wheel's parts. Each goes once around from left to right, and from the outer edge down to the inner
/// one. They are painted when first shown.
static class WheelPaint
{
    /// <summary>
    /// Drawing coordinates for the whole circle. A plan's Coarseness divides the size in pixels,
    /// and the canvas is scaled to match: at 2, the apron has 2048 x 128 pixels but is drawn as if
    /// it had 4096 x 256.
    /// </summary>
    const int Around = 4096, Across = 256;

    static readonly SKColor maple = Palette.Hex(0xD8AE6C), ebony = Palette.Hex(0x140907), gold = Palette.Hex(0xE4BE70);

    /// Veneer with thin maple inlays along both edges and between the leaves.
    public static Texture Apron(WheelPlan plan) => Inlaid("apron", plan, 3, 0.07f, 0.9f);

    public static Texture Cone(WheelPlan plan)
    {
        // A plan can bring its own drawing, which gets the full size whatever the coarseness;
        // without one, the cone is inlaid like the apron.
        if (plan.Cone is not { } draw)
            return Inlaid("cone", plan, 9, 0.08f, 0.88f);
        return Paint("cone", Around / plan.Coarseness, Across / plan.Coarseness, canvas =>
        {
            canvas.Scale(1f / plan.Coarseness);
            draw(canvas, new SKSize(Around, Across));
        });
    }

    public static Texture TurnedWood(WheelPlan plan) =>
        Later("turned wood", Veneer.TurnedWidth, Veneer.TurnedHeight, () => Veneer.Turned(plan.Wood));

    /// <summary>
    /// Outer and inner are shares of the height: 0.07 is a ring at about 18 of 256. Veneer uses the
    /// seed and the four numbers after it, so seeds 3 and 9 share no noise.
    /// </summary>
    static Texture Inlaid(string name, WheelPlan plan, uint seed, float outer, float inner)
    {
        var (width, height) = (Around / plan.Coarseness, Across / plan.Coarseness);
        return Later(name, width, height, () =>
        {
            var pixels = Veneer.Sunburst(plan.Wood, width, height, plan.Leaves, seed);
            Easel.DrawOver(pixels, width, height, canvas =>
            {
                canvas.Scale(1f / plan.Coarseness);
                DrawInlay(canvas, plan.Leaves, outer, inner);
            });
            return pixels;
        });
    }

    static void DrawInlay(SKCanvas canvas, int leaves, params ReadOnlySpan<float> rings)
    {
        // One line more than there are leaves: the first and the last are each cut in half by the
        // texture's edge and join on the wheel. An even number of leaves makes both halves maple.
        for (var i = 0; i <= leaves; i++)
        {
            var x = i * Around / (float)leaves;
            canvas.Fill(new SKRect(x - 1.6f, 0, x + 1.6f, Across), i % 2 == 0 ? maple : ebony);
        }
        foreach (var ring in rings)
        {
            // The wider ebony goes first and remains as a border of 1.8 on both sides of the
            // maple.
            canvas.Fill(new SKRect(0, ring * Across - 3.2f, Around, ring * Across + 3.2f), ebony);
            canvas.Fill(new SKRect(0, ring * Across - 1.4f, Around, ring * Across + 1.4f), maple);
        }
    }

    public static Texture Numbers(WheelPlan plan) => Paint("numbers", Around, 256, canvas =>
    {
        var width = (float)Around / plan.Pockets.Count;
        for (var i = 0; i < plan.Pockets.Count; i++)
        {
            // Widths are fractions, such as 110.7 for 37 pockets. The extra unit avoids a faint
            // seam, and the next pocket covers it.
            canvas.Fill(new SKRect(i * width, 0, (i + 1) * width + 1, 256), Lacquer(plan.Pockets[i].Color));
            canvas.Fill(new SKRect(i * width - 2, 0, i * width + 2, 256), gold);
            // Restores the canvas after each pocket; otherwise shifts and scales would add up.
            using var place = new SKAutoCanvasRestore(canvas, true);
            canvas.Translate((i + 0.5f) * width, 128);
            canvas.Scale(plan.FigureScale.X, plan.FigureScale.Y);
            canvas.Text(plan.Pockets[i].Label, 0, 0, new("Oswald-SemiBold", 118), Palette.Hex(0xF4D895));
        }
        // The other half of the gold line at 0, whose left part falls outside the texture.
        canvas.Fill(new SKRect(Around - 2, 0, Around, 256), gold);
        canvas.Fill(new SKRect(0, 10, Around, 14), gold);
        canvas.Fill(new SKRect(0, 242, Around, 246), gold);
    });

    /// One row: a pocket is the same from edge to edge.
    public static Texture Pockets(WheelPlan plan) => Paint("pockets", Around, 1, canvas =>
    {
        var width = Around / (float)plan.Pockets.Count;
        // Dark at the frets and clear in the middle, which makes the flat colour look like a
        // hollow.
        var shade = new Gradient(
            (0, Palette.Black(0.8f)), (0.2f, Palette.Black(0.16f)), (0.5f, Palette.Black(0)),
            (0.8f, Palette.Black(0.16f)), (1, Palette.Black(0.8f)));
        for (var i = 0; i < plan.Pockets.Count; i++)
        {
            var pocket = new SKRect(i * width, 0, (i + 1) * width + 1, 1);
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

    static Texture Paint(string name, int width, int height, Action<SKCanvas> draw) =>
        Later(name, width, height, () => Easel.Draw(width, height, draw));

    /// <summary>
    /// The lazy value paints once, even if several threads ask for it. Repeat lets filtering blend
    /// across the seam where the circle closes.
    /// </summary>
    static Texture Later(string name, int width, int height, Func<byte[]> paint) =>
        new(width, height, new Lazy<byte[]>(paint), name) { Mipmaps = true, OnlyForGpu = true, Wrapping = Wrapping.Repeat };
}
