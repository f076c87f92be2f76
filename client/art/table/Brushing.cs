using System.Runtime.CompilerServices;

namespace Salon.Client.Art;

/// The uneven brightness of used cloth: soft clouds with values around 1.
sealed class Brushing
{
    readonly Cloud wide, fine;

    public Brushing(float density)
    {
        wide = new Cloud(110 * density, 46 * density, 21, 0.07f);
        fine = new Cloud(26 * density, 11 * density, 22, 0.045f);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float At(int x, int y) => 1 + wide.At(x, y) + fine.At(x, y);

    /// Random heights on a grid, with smooth slopes between them.
    readonly struct Cloud(float width, float height, uint seed, float depth)
    {
        const int Cells = 256;

        readonly float[] heights =
            [.. Enumerable.Range(0, Cells * Cells).Select(i => (Noise.At(i % Cells, i / Cells, seed) - 0.5f) * depth)];

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public float At(int x, int y)
        {
            float column = x / width, row = y / height;
            int left = (int)column, top = (int)row;
            float across = Smooth(column - left), down = Smooth(row - top);
            var at = top * Cells + left;
            return float.Lerp(
                float.Lerp(heights[at], heights[at + 1], across),
                float.Lerp(heights[at + Cells], heights[at + Cells + 1], across),
                down);
        }

        static float Smooth(float share) => share * share * (3 - 2 * share);
    }
}
