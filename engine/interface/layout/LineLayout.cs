/*
 * Lays out children one after another along one axis, with Along as the index of that axis and 1 -
 * Along as the other. PreferredSize reports what the content needs, for parent layouts and size
 * fitters. Arrange first adds up what the children ask for, then shrinks them or shares out the
 * free space, and Place turns the result into a position. Changing a property asks for a new
 * arrangement.
 */
using System.Numerics;

namespace Salon.Engine;

/// Arranges children in a row or a column.
public sealed class LineLayout : Layout
{
    public bool IsVertical { get; set => Set(ref field, value); }
    public float Spacing { get; set => Set(ref field, value); }
    /// Gives children their preferred size along the line instead of keeping their own.
    public bool SizesChildren { get; set => Set(ref field, value); }
    /// Distributes free space among the children.
    public bool ExpandsChildren { get; set => Set(ref field, value); }
    /// Stretches children across the line.
    public bool FillsAcross { get; set => Set(ref field, value); }

    int Along => IsVertical ? 1 : 0;

    public override Vector2 PreferredSize
    {
        get
        {
            var (length, width) = (0f, 0f);
            var children = Children;
            foreach (var child in children)
            {
                length += SizesChildren ? ChildSize.Preferred(child, Along) : child.Size[Along];
                // With FillsAcross the child's current width is what Place gave it, so its
                // preferred width is asked for instead.
                width = Math.Max(width, FillsAcross ? ChildSize.Preferred(child, 1 - Along) : child.Size[1 - Along]);
            }
            length += Spacing * Math.Max(0, children.Count - 1);
            return (IsVertical ? new Vector2(width, length) : new(length, width)) + Padding.Size;
        }
    }

    protected internal override void Arrange()
    {
        // Each read of Children refills the same list, so it is read once.
        var children = Children;
        if (children.Count == 0)
            return;
        var inner = Vector2.Max(Vector2.Zero, Rect.Size - Padding.Size);
        var room = inner[Along] - Spacing * (children.Count - 1);
        var (asked, least, weights) = (0f, 0f, 0f);
        foreach (var child in children)
        {
            asked += Asked(child);
            least += SizesChildren ? ChildSize.Least(child, Along) : child.Size[Along];
            weights += ChildSize.Flexible(child, Along);
        }
        var extra = Math.Max(0, room - asked);
        // If there isn't enough space, all children shrink towards their minimum size.
        var kept = asked <= room || asked <= least ? 1 : Math.Clamp((room - least) / (asked - least), 0, 1);
        var spreads = ExpandsChildren || weights > 0;
        var at = spreads ? 0 : extra * Before[Along];
        foreach (var child in children)
        {
            var low = SizesChildren ? ChildSize.Least(child, Along) : child.Size[Along];
            var size = low + (Asked(child) - low) * kept;
            // Weights take precedence over equal shares: with 60 to spare, weights 1 and 2 add 20
            // and 40.
            var cell = size
                + (weights > 0 ? extra * ChildSize.Flexible(child, Along) / weights : ExpandsChildren ? extra / children.Count : 0);
            if (SizesChildren)
                size = cell;
            // A child that keeps its own size is aligned within its larger cell.
            Place(child, at + (cell - size) * Before[Along], size, inner[1 - Along]);
            at += cell + Spacing;
        }
    }

    float Asked(NodeRect child) => SizesChildren ? ChildSize.Preferred(child, Along) : child.Size[Along];

    void Place(NodeRect child, float at, float size, float room)
    {
        var width = FillsAcross ? room : child.Size[1 - Along];
        var beside = (room - width) * Before[1 - Along];
        if (IsVertical)
            child.At(Padding.Left + beside, Padding.Top + at, width, size);
        else
            child.At(Padding.Left + at, Padding.Top + beside, size, width);
    }
}
