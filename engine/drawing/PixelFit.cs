namespace Salon.Engine;

/// How an unrotated mesh is aligned to whole pixels, so that thin lines and letters stay sharp.
enum PixelFit { None, Edges, Letters, LargeLetters }

static class PixelFits
{
    const float Thin = 4;

    /// Aligns each quad's edges. A single thin line has the same thickness wherever it is.
    public static void Edges(Span<ScreenVertex> vertices)
    {
        var alone = vertices.Length == 4;
        for (var i = 0; i + 4 <= vertices.Length; i += 4)
        {
            ref var from = ref vertices[i];
            ref var to = ref vertices[i + 2];
            ref var above = ref vertices[i + 1];
            ref var below = ref vertices[i + 3];
            if (above.X != from.X || above.Y != to.Y || below.X != to.X || below.Y != from.Y)
                continue;
            (from.X, to.X) = Fit(from.X, to.X, alone);
            (to.Y, from.Y) = Fit(to.Y, from.Y, alone);
            (above.X, above.Y, below.X, below.Y) = (from.X, to.Y, to.X, from.Y);
        }
    }

    static (float, float) Fit(float from, float to, bool alone)
    {
        var size = to - from;
        return alone && size is > 0 and < Thin ? (Whole(from), Whole(from) + Math.Max(1, Whole(size))) : (Whole(from), Whole(to));
    }

    /// Aligns letters to quarters of a pixel horizontally (the atlas has a mask for each) and to whole pixels
    /// vertically. All letters of a line are moved by the same amount.
    public static void Letters(Span<ScreenVertex> vertices, int masks, bool level)
    {
        var lift = 0f;
        for (var i = 0; i + 4 <= vertices.Length; i += 4)
        {
            ref var low = ref vertices[i];
            ref var high = ref vertices[i + 2];
            var width = high.X - low.X;
            if (MathF.Abs(width - Whole(width)) > 0.02f)
                continue;
            var steps = (int)MathF.Floor(low.X * masks + 0.5f);
            var left = Math.DivRem(steps, masks, out var mask);
            if (mask < 0)
                (left, mask) = (left - 1, mask + masks);
            if (level)
            {
                if (MathF.Abs(low.Y + lift - Whole(low.Y + lift)) > 0.02f)
                    lift = Whole(low.Y) - low.Y;
                (low.Y, high.Y) = (Whole(low.Y + lift), Whole(high.Y + lift));
            }
            (low.X, high.X) = (left, left + Whole(width));
            var shift = (high.U - low.U) * mask;
            low.U += shift;
            high.U += shift;
            (vertices[i + 1].X, vertices[i + 1].Y, vertices[i + 1].U) = (low.X, high.Y, low.U);
            (vertices[i + 3].X, vertices[i + 3].Y, vertices[i + 3].U) = (high.X, low.Y, high.U);
        }
    }

    static float Whole(float x) => MathF.Floor(x + 0.5f);
}
