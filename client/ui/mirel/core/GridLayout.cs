/*
 * Holds a tile grid's measures, from which Width and Height count gaps only between cells, giving
 * 0 without columns or rows.
 */
namespace Salon.Client.Mirel.Core;

public struct GridLayout
{
    public int Count;
    public int Cols;
    public int Rows;
    public float CellW;
    public float CellH;
    public float Gap;

    public readonly float Width => Cols > 0 ? Cols * CellW + (Cols - 1) * Gap : 0;

    public readonly float Height => Rows > 0 ? Rows * CellH + (Rows - 1) * Gap : 0;
}
