/*
 * Places rectangles in a bin of fixed width and open height. Pack takes them in the order of
 * TallestFirst, asks LowestPlace for a ledge and lets Cover update the skyline, which records how
 * far each stretch of the bin is filled. Its ledges run from left to right without gaps or
 * overlaps and together span the bin's width; the search relies on that.
 */
namespace Salon.Client.Mirel.Core;

public static partial class ArtMath
{
    readonly record struct Ledge(int X, int Top, int Width)
    {
        public int End => X + Width;
    }

    /// Skyline packing: tallest rectangles first, each where its top ends up lowest, leftmost on a tie.
    /// Returns false if a rectangle is wider than the bin.
    public static bool Pack(int[] w, int[] h, int maxW, int[] x, int[] y, out int usedW, out int usedH)
    {
        usedW = 0;
        usedH = 0;
        var skyline = new List<Ledge> { new(0, 0, maxW) };
        foreach (int i in TallestFirst(w, h))
        {
            // After this check the rectangle fits at least at X = 0, so LowestPlace finds a place.
            // On failure, rectangles placed earlier keep their x and y.
            if (w[i] > maxW)
                return false;
            (int at, int floor) = LowestPlace(skyline, w[i], maxW);
            x[i] = skyline[at].X;
            y[i] = floor;
            Cover(skyline, at, new Ledge(x[i], floor + h[i], w[i]));
            usedW = Math.Max(usedW, x[i] + w[i]);
            usedH = Math.Max(usedH, floor + h[i]);
        }
        return true;
    }

    static int[] TallestFirst(int[] w, int[] h)
    {
        var order = new int[w.Length];
        var keys = new long[w.Length];
        for (int i = 0; i < w.Length; i++)
        {
            order[i] = i;
            // One number sorts by falling height, then falling width, then rising index: h = 10, w
            // = 5, i = 3 gives 3 - 1280 - 167772160. The parts stay apart for widths below 65536
            // and indices below 256.
            keys[i] = i - 256L * w[i] - (1L << 24) * h[i];
        }
        Array.Sort(keys, order);
        return order;
    }

    static (int At, int Floor) LowestPlace(List<Ledge> skyline, int width, int maxW)
    {
        int best = 0;
        int bestFloor = int.MaxValue;
        for (int i = 0; i < skyline.Count && skyline[i].X + width <= maxW; i++)
        {
            int floor = FloorUnder(skyline, i, width);
            if (floor < bestFloor)
            {
                best = i;
                bestFloor = floor;
            }
        }
        return (best, bestFloor);
    }

    static int FloorUnder(List<Ledge> skyline, int from, int width)
    {
        int floor = 0;
        int covered = 0;
        // Stays within the list because LowestPlace only asks about places where the rectangle
        // ends inside the bin.
        for (int i = from; covered < width; i++)
        {
            floor = Math.Max(floor, skyline[i].Top);
            covered += skyline[i].Width;
        }
        return floor;
    }

    static void Cover(List<Ledge> skyline, int at, Ledge placed)
    {
        skyline.Insert(at, placed);
        int next = at + 1;
        while (next < skyline.Count && skyline[next].X < placed.End)
        {
            Ledge hidden = skyline[next];
            if (hidden.End <= placed.End)
            {
                skyline.RemoveAt(next);
                continue;
            }
            // Only the left part is hidden: a rectangle 30 wide at the start of a ledge from 0 to
            // 100 leaves 30 to 100.
            skyline[next] = new Ledge(placed.End, hidden.Top, hidden.End - placed.End);
            break;
        }
        MergeLevel(skyline);
    }

    static void MergeLevel(List<Ledge> skyline)
    {
        for (int i = 1; i < skyline.Count;)
        {
            Ledge left = skyline[i - 1];
            if (left.Top != skyline[i].Top)
            {
                i++;
                continue;
            }
            // i stays where it is, so that a longer run of equal ledges joins into one.
            skyline[i - 1] = left with { Width = left.Width + skyline[i].Width };
            skyline.RemoveAt(i);
        }
    }
}
