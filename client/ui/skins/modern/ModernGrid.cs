using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Skins;

/// As many tiles in a row as fit. They share the remaining width, so that the row is as wide as the featured table.
sealed class ModernGrid : Component
{
    /// How much wider than designed a tile may become.
    public const float MaxGrowth = 1.5f;

    const float Gap = 18;

    GridLayout grid = null!;
    Vector2 least;
    int mostColumns;

    public static void Add(NodeRect rect, Vector2 cell, int mostColumns)
    {
        var grid = rect.Node.Add<GridLayout>(added => (added.CellSize, added.Spacing) = (cell, new(Gap)));
        rect.Node.Add<ModernGrid>(added => (added.grid, added.least, added.mostColumns) = (grid, cell, mostColumns));
    }

    protected override void OnRectChanged()
    {
        var room = Rect.Width + Gap;
        grid.Columns = Math.Clamp((int)((room + 0.01f) / (least.X + Gap)), 1, mostColumns);
        grid.CellSize = least with { X = Math.Clamp(room / grid.Columns - Gap, least.X, MaxGrowth * least.X) };
    }
}
