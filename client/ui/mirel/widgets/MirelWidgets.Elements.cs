/*
 * Makes the basic nodes that the other builders are composed of, and sets their layout. Img
 * creates its node through Rect and its look through SetSprite. Stretch ties a rectangle to its
 * parent's edges, while Place and Centre fix it to a point. These layout methods return the
 * rectangle they were given, so calls can be nested.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Builds screens in code: rectangles, pictures, labels and the ornaments made of them.
/// Insets are left, bottom, right, top; negative ones extend beyond the parent.
public static partial class MirelWidgets
{
    public const int InterfaceLayer = 5;

    static readonly Vector2 middle = new(0.5f, 0.5f);

    public static NodeRect Rect(string name, NodeRect? parent)
    {
        var node = Node.WithRect(name, parent?.Node);
        node.Layer = InterfaceLayer;
        node.Rect!.SizeDelta = Vector2.Zero;
        return node.Rect;
    }

    public static NodeRect Stretch(NodeRect rect, float inset) => Stretch(rect, inset, inset, inset, inset);

    public static NodeRect Stretch(NodeRect rect, float left, float bottom, float right, float top)
    {
        rect.Pivot = middle;
        rect.Stretch(left, bottom, right, top);
        return rect;
    }

    /// <summary>
    /// With both anchors on one point, size is the real size and position is the distance from that
    /// point to the pivot. Anchor (0.5, 1) and position (0, -7) put the pivot 7 below the middle of
    /// the parent's upper edge.
    /// </summary>
    public static NodeRect Place(NodeRect rect, Vector2 anchor, Vector2 pivot, Vector2 position, Vector2 size)
    {
        rect.AnchorMin = anchor;
        rect.AnchorMax = anchor;
        rect.Pivot = pivot;
        rect.AnchoredPosition = position;
        rect.SizeDelta = size;
        return rect;
    }

    public static NodeRect Centre(NodeRect rect, Vector2 position, Vector2 size) =>
        Place(rect, middle, middle, position, size);

    /// Destroys a node, a component or a texture. Ignores null.
    public static void Kill(object? thing)
    {
        // A NodeRect takes its whole node with it, a component only itself. Types not listed here
        // are passed over without an error.
        switch (thing)
        {
            case Node node: node.Destroy(); break;
            case NodeRect rect: rect.Node.Destroy(); break;
            case Component component: component.Remove(); break;
            case Texture texture: texture.Destroy(); break;
        }
    }

    public static void TagChamfer(Node node, float chamfer) => node.GetOrAdd<MirelChamferTag>().Chamfer = chamfer;

    /// Not hit by the pointer unless the caller changes that.
    public static Picture Img(string name, NodeRect? parent, Sprite? sprite, Color colour)
    {
        var picture = Rect(name, parent).Node.Add<Picture>();
        SetSprite(picture, sprite);
        picture.Color = colour;
        picture.TakesPointer = false;
        return picture;
    }

    /// <summary>
    /// Resets style, aspect and multiplier too, so a caller that wants tiling, a kept aspect or
    /// another scale must set it afterwards.
    /// </summary>
    public static void SetSprite(Picture picture, Sprite? sprite)
    {
        picture.Sprite = sprite;
        picture.Style = sprite is not null && HasBorder(sprite.Border) ? PictureStyle.Sliced : PictureStyle.Simple;
        picture.FillsCenter = true;
        picture.KeepsAspect = false;
        picture.PixelsPerUnitMultiplier = 1;
    }

    /// <summary>
    /// True from a length of 0.00001, so that rounding noise in a border doesn't turn on slicing.
    /// </summary>
    static bool HasBorder(Border border) =>
        new Vector4(border.Left, border.Bottom, border.Right, border.Top).LengthSquared() >= 1e-10f;
}
