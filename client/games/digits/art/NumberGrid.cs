using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.Digits;

/// A hundred cells, with the tens running down and the units across. There is a spot beside each row and below each column.
public sealed record NumberGrid(float Left, float Top, float CellWidth, float CellHeight, bool RowSpotsLeft)
{
    const float Gutter = 24, Gap = 2;

    public SKRect Bounds => SKRect.Create(Left, Top, 10 * CellWidth, 10 * CellHeight);

    public SKRect Cell(int index) =>
        SKRect.Create(Left + index % 10 * CellWidth, Top + index / 10 * CellHeight, CellWidth, CellHeight);

    public SKRect RowSpot(int row) =>
        SKRect.Create(RowSpotsLeft ? Left - Gap - Gutter : Bounds.Right + Gap, Top + row * CellHeight, Gutter, CellHeight);

    public SKRect ColumnSpot(int column) => SKRect.Create(Left + column * CellWidth, Bounds.Bottom + Gap, CellWidth, Gutter);

    public SKRect Row(int row) => SKRect.Union(Cell(10 * row), Cell(10 * row + 9));

    public SKRect Column(int column) => SKRect.Union(Cell(column), Cell(90 + column));

    /// The cells with their row and column spots, and the rim around them.
    public SKRect Tray => SKRect.Union(SKRect.Union(Bounds, RowSpot(0)), ColumnSpot(0)).Inset(-4);

    /// A field in line with a column, above or below the grid.
    public SKRect InColumn(int column, float top, float height) => SKRect.Create(Left + column * CellWidth, top, CellWidth, height);
}
