/*
 * Builds a result's plate with its label in Add, and fills both in Write, which finds them again
 * through the node, so Write needs a node made by Add.
 */
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// The small coloured plate on which a result stands.
static class ResultTablet
{
    static readonly TextStyle small = new(TextStyle.Strong, 14, 0, true), large = new(TextStyle.Display, 25);

    public static Node Add(Node parent, string name, bool gilded)
    {
        var node = Node.WithRect(name, parent);
        node.Add<Picture>().TakesPointer = false;
        var label = node.AddWords("Text", gilded ? large : small, gilded ? Color.White : Words.ValueInk);
        label.Rect.Stretch();
        label.Wraps = false;
        return node;
    }

    /// text: as the table says it, with its colour.
    public static void Write(Node tablet, string text) => Write(tablet, LabelTexts.Plain(text).Trim(), LabelTexts.KindOf(text));

    public static void Write(Node tablet, string text, ResultKind kind)
    {
        var label = tablet.Child("Text")!.Get<Label>()!;
        // Whether a tablet is gilded isn't stored; the font that Add chose tells it, so small and
        // large must keep different fonts.
        var gilded = label.Font!.Name == large.Font;
        var plate = tablet.Get<Picture>()!;
        label.Text = text;
        // An empty text hides the plate, and Plain hides a small one but not a gilded one.
        plate.Enabled = text.Length > 0 && (gilded || kind != ResultKind.Plain);
        plate.Wear(Painted.Get($"tablet {kind} {gilded}", density => gilded
            ? TabletPainter.PaintGilded(TabletPainter.Sign, ColorOf(kind), density)
            : TabletPainter.Paint(TabletPainter.Small, ColorOf(kind), density)));
    }

    /// <summary>
    /// Plain falls to black here, which is seen only on gilded plates.
    /// </summary>
    static SkiaSharp.SKColor ColorOf(ResultKind kind) => Pockets.Tablet(kind switch
    {
        ResultKind.Red => PocketColor.Red,
        ResultKind.Green => PocketColor.Green,
        _ => PocketColor.Black,
    });
}
