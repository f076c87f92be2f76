/*
 * Lays out key caps and descriptions from left to right, with x as the running edge. AddCap places
 * one cap and returns its width, by which OnStart moves on. Keys and Row must be set before
 * OnStart runs.
 */
using Salon.Client.Art;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// The table's keys in a row, each beside its description. Written once the scene is complete.
sealed class KeyLegend : Component
{
    public const float Height = 26;
    const float CapGap = 4, WordGap = 8, KeyGap = 24;

    public TableKeys Keys = null!;
    public Node Row = null!;

    protected override void OnStart()
    {
        var x = 0f;
        foreach (var (caps, does) in Keys.Listed)
        {
            foreach (var cap in caps)
                x += AddCap(cap, x) + CapGap;
            var word = Row.AddWords("Does", Words.Text with { Size = 14 }, Words.QuietInk, does);
            // The last cap has already added its gap of 4, so 4 more make the 8 before the word.
            x += WordGap - CapGap;
            word.Rect.At(x, 0, word.PreferredWidth + 2, Height);
            x += word.Rect.SizeDelta.X + KeyGap;
        }
        // Takes off the gap after the last key.
        Row.Rect!.SizeDelta = new(x - KeyGap, Height);
    }

    float AddCap(string text, float x)
    {
        var cap = Row.AddPainted("Cap", Painted.Get("key cap", density => FieldPainter.Paint(new SKSize(Height, Height), false, density)));
        var letters = cap.Node.AddWords("Letters", Words.Value with { Size = 13 }, Words.ButtonInk, text);
        letters.Rect.Stretch();
        // Short texts get a square cap: letters 8 wide would need 24 and get 26, while 40 wide
        // gives 56.
        var width = Math.Max(Height, MathF.Round(letters.PreferredWidth + 16));
        cap.Rect.At(x, 0, width, Height);
        return width;
    }
}
