using System.Numerics;

namespace Salon.Engine;

/// The rectangle of an interface node, positioned by two anchors in its parent's rectangle, y upwards.
public sealed class NodeRect
{
    readonly Node node;
    Vector2 anchorMin = new(0.5f, 0.5f), anchorMax = new(0.5f, 0.5f), pivot = new(0.5f, 0.5f), anchored, sizeBeyond = new(100, 100), size;

    internal NodeRect(Node node) => this.node = node;

    public Node Node => node;

    public Vector2 AnchorMin { get => anchorMin; set => Set(ref anchorMin, value); }
    public Vector2 AnchorMax { get => anchorMax; set => Set(ref anchorMax, value); }
    public Vector2 Pivot { get => pivot; set => Set(ref pivot, value); }

    /// The pivot's position relative to the anchors.
    public Vector2 AnchoredPosition { get => anchored; set => Set(ref anchored, value); }

    /// The size, if the two anchors are at the same point; otherwise what is added to the distance between them.
    public Vector2 SizeDelta { get => sizeBeyond; set => Set(ref sizeBeyond, value); }

    /// The lower left corner, relative to the lower left anchor.
    public Vector2 OffsetMin
    {
        get => anchored - sizeBeyond * pivot;
        set
        {
            var grown = OffsetMin - value;
            SizeDelta += grown;
            AnchoredPosition -= grown * (Vector2.One - pivot);
        }
    }

    /// The upper right corner, relative to the upper right anchor.
    public Vector2 OffsetMax
    {
        get => anchored + sizeBeyond * (Vector2.One - pivot);
        set
        {
            var grown = value - OffsetMax;
            SizeDelta += grown;
            AnchoredPosition += grown * pivot;
        }
    }

    public Vector2 Size
    {
        get { node.Settle(); return size; }
        set => SizeDelta = value - ParentSize * (anchorMax - anchorMin);
    }

    public float Width { get => Size.X; set => Size = new(value, Size.Y); }
    public float Height { get => Size.Y; set => Size = new(Size.X, value); }

    /// The rectangle in the node's own coordinates, with the pivot as the origin.
    public Area Area { get { var s = Size; return new(-pivot.X * s.X, -pivot.Y * s.Y, s.X, s.Y); } }

    /// Fills the parent, except for the given margins.
    public void Stretch(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        OffsetMin = new(left, bottom);
        OffsetMax = new(-right, -top);
    }

    /// Positions it relative to the parent's upper left corner, y downwards, as in a drawing of the screen.
    public void At(float x, float y, float width, float height)
    {
        AnchorMin = AnchorMax = new(0, 1);
        SizeDelta = new(width, height);
        AnchoredPosition = new(x + width * pivot.X, -y - height * (1 - pivot.Y));
    }

    /// Lower left, upper left, upper right, lower right, in world coordinates.
    public void WorldCorners(Span<Vector3> corners)
    {
        var a = Area;
        corners[0] = node.ToWorld(new(a.Left, a.Bottom, 0));
        corners[1] = node.ToWorld(new(a.Left, a.Top, 0));
        corners[2] = node.ToWorld(new(a.Right, a.Top, 0));
        corners[3] = node.ToWorld(new(a.Right, a.Bottom, 0));
    }

    Vector2 ParentSize => node.Parent?.Rect?.Size ?? Vector2.Zero;

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        node.PlaceChanged();
    }

    internal void CopyFrom(NodeRect other)
    {
        (anchorMin, anchorMax, pivot, anchored, sizeBeyond) =
            (other.anchorMin, other.anchorMax, other.pivot, other.anchored, other.sizeBeyond);
        node.PlaceChanged();
    }

    internal Vector3 Settle(NodeRect? parent, float z)
    {
        var (span, origin) = parent is null ? (Vector2.Zero, Vector2.Zero) : (parent.size, -parent.pivot * parent.size);
        size = span * (anchorMax - anchorMin) + sizeBeyond;
        var reference = origin + span * (anchorMin + (anchorMax - anchorMin) * pivot);
        return new(reference + anchored, z);
    }

    internal void MoveTo(Vector3 local)
    {
        var now = node.LocalPosition;
        anchored += new Vector2(local.X - now.X, local.Y - now.Y);
        node.Depth = local.Z;
    }
}
