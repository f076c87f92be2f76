using System.Numerics;

namespace Salon.Engine;

/// Arranges children in cells of equal size, row by row from the upper left.
public sealed class GridLayout : Layout
{
    public Vector2 CellSize { get; set => Set(ref field, value); } = new(100, 100);
    public Vector2 Spacing { get; set => Set(ref field, value); }
    /// 0: as many as fit.
    public int Columns { get; set => Set(ref field, value); }
    /// Uses fewer columns if that makes the rows more even: six children as three and three, not as four and two.
    public bool EvensRows { get; set => Set(ref field, value); }

    public override Vector2 PreferredSize => Extent(Children.Count) + Padding.Size;

    int ColumnsFor(int count)
    {
        var fitting = Columns > 0
            ? Columns
            : (int)((Rect.Width - Padding.Size.X + Spacing.X + 0.01f) / Math.Max(1, CellSize.X + Spacing.X));
        var columns = Math.Clamp(fitting, 1, Math.Max(1, count));
        return EvensRows && count > 0 ? Lines(count, Lines(count, columns)) : columns;
    }

    static int Lines(int count, int inEach) => (count + inEach - 1) / inEach;

    Vector2 Extent(int count)
    {
        var columns = ColumnsFor(count);
        var rows = Lines(count, columns);
        return Vector2.Max(Vector2.Zero, new Vector2(columns, rows) * (CellSize + Spacing) - Spacing);
    }

    protected internal override void Arrange()
    {
        var children = Children;
        var columns = ColumnsFor(children.Count);
        var start = new Vector2(Padding.Left, Padding.Top)
            + Vector2.Max(Vector2.Zero, Rect.Size - Padding.Size - Extent(children.Count)) * Before;
        for (var i = 0; i < children.Count; i++)
        {
            var place = start + new Vector2(i % columns, i / columns) * (CellSize + Spacing);
            children[i].At(place.X, place.Y, CellSize.X, CellSize.Y);
        }
    }
}
