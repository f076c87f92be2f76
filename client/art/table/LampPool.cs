/*
 * Works out the fall-off in advance, per column and per row, and a table from brightness to
 * colour. A pixel then needs no exponential, because that of a sum of squares is the product of
 * the two stored factors.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Salon.Client.Art;

/// The lamp's light on the table: bright in the middle, warm and dim towards the sides.
sealed class LampPool
{
    const int Steps = 2048;

    readonly float[] across;
    readonly float[] down;
    readonly Vector3[] light = new Vector3[Steps + 1];

    public LampPool(int width, int height, float density, Vector2 center, Vector2 radii, float floor)
    {
        across = Falloff(width, density, center.X, radii.X);
        down = Falloff(height, density, center.Y, radii.Y);
        for (var i = 0; i <= Steps; i++)
        {
            var level = floor + (1 - floor) * i / Steps;
            // The exponents tint the dim light: level 0.5 gives about 0.467, 0.5 and 0.514, while
            // level 1 stays white.
            light[i] = new Vector3(MathF.Pow(level, 1.1f), level, MathF.Pow(level, 0.96f));
        }
    }

    /// <summary>
    /// Both factors are at most 1, so the index is at most Steps, hence the table's extra entry.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Vector3 At(int x, int y) => light[(int)(across[x] * down[y] * Steps)];

    static float[] Falloff(int length, float density, float center, float radius)
    {
        var values = new float[length];
        for (var i = 0; i < length; i++)
        {
            var distance = ((i + 0.5f) / density - center) / radius;
            values[i] = MathF.Exp(-1.1f * distance * distance);
        }
        return values;
    }
}
