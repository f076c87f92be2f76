/*
 * Take puts a rectangle at the end of the lowest shelf that suits it, or opens a new shelf at top;
 * it returns null if neither fits. Space is never given back.
 */
namespace Salon.Engine.Text;

/// Packs small rectangles into a large one, on shelves that are about as high as their content.
sealed class ShelfPacker(int width, int height)
{
    readonly List<(int Y, int Height, int Used)> shelves = [];
    int top;

    public (int X, int Y)? Take(int wide, int high)
    {
        var best = -1;
        for (var i = 0; i < shelves.Count; i++)
        {
            var shelf = shelves[i];
            // The upper limit keeps low rectangles from wasting high shelves: a height of 20
            // accepts shelves from 20 to 27.
            if (shelf.Height >= high && shelf.Height <= high * 5 / 4 + 2 && shelf.Used + wide <= width
                && (best < 0 || shelf.Height < shelves[best].Height))
                best = i;
        }
        if (best < 0)
        {
            if (top + high > height || wide > width)
                return null;
            best = shelves.Count;
            shelves.Add((top, high, 0));
            top += high;
        }
        var (y, size, used) = shelves[best];
        shelves[best] = (y, size, used + wide);
        return (used, y);
    }
}
