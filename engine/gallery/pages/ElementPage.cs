using SkiaSharp;

namespace Salon.Engine;

/// A page of plain interface elements, each in a cell with a caption.
public abstract class ElementPage : GalleryPage
{
    protected static readonly Color
        Gold = Color.Hex(0xC9A24B), Cream = Color.Hex(0xF2E3BC), Dark = Color.Hex(0x26242F), Quiet = Color.Hex(0xA79F8E);

    public override string Group => "Interface";

    protected static Node At(Node parent, string name, float x, float y, float width, float height)
    {
        var node = Node.WithRect(name, parent);
        node.Rect!.At(x, y, width, height);
        return node;
    }

    protected static Picture Box(Node parent, string name, float x, float y, float width, float height, Color color) =>
        At(parent, name, x, y, width, height).Add<Picture>(picture => picture.Color = color);

    protected static Label Text(
        Node parent, string text, float x, float y, float width, float height, float size = 16, string font = "Montserrat-Medium") =>
        At(parent, "Text", x, y, width, height).Add<Label>(label =>
        {
            label.Font = Resources.Load<Font>(font);
            (label.Text, label.Size, label.Color, label.Anchor) = (text, size, Cream, Anchor.MiddleLeft);
        });

    /// An empty cell with a caption below it.
    protected static Node Cell(Node page, string caption, float x, float y, float width, float height)
    {
        var label = Text(page, caption, x, y + height + 6, width, 16, 12);
        (label.Color, label.Anchor, label.Wraps) = (Quiet, Anchor.UpperLeft, false);
        return At(page, caption, x, y, width, height);
    }

    /// A gold frame with cut corners, 64 texels wide, for stretched pictures.
    protected static Sprite Frame()
    {
        using var surface = SKSurface.Create(new SKImageInfo(64, 64, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var builder = new SKPathBuilder();
        builder.AddPoly([new(14, 2), new(50, 2), new(62, 14), new(62, 50), new(50, 62), new(14, 62), new(2, 50), new(2, 14)], true);
        using var shape = builder.Detach();
        using var paint = new SKPaint { IsAntialias = true, Color = new(0x1B, 0x1A, 0x22) };
        surface.Canvas.DrawPath(shape, paint);
        (paint.Color, paint.Style, paint.StrokeWidth) = (new(0xC9, 0xA2, 0x4B), SKPaintStyle.Stroke, 2);
        surface.Canvas.DrawPath(shape, paint);
        using var pixels = surface.PeekPixels();
        return new(new(64, 64, pixels.GetPixelSpan().ToArray(), "frame"), border: new(20, 20, 20, 20));
    }
}
