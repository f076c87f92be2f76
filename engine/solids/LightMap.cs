/*
 * Bakes a square, top-down light texture for an object that is symmetrical about the vertical
 * axis. OfRound reduces the profiles to one height per radius in RoundHeights straight away, but
 * leaves the painting to a Lazy that runs Paint when the bytes are first wanted. Paint then
 * marches over those heights: Lit towards points on the lamp for each texel, Open around the
 * horizon once per radius. The heights are only read after their constructor, which lets rows be
 * painted in parallel.
 */
using System.Numerics;

namespace Salon.Engine;

/// How much light reaches each point, seen from above: red for the lamp, with soft edges, green for the open sky.
public sealed class LightMap(Texture texture, float halfSize)
{
    const int Texels = 256, HeightSteps = 512, LampPoints = 12, Directions = 16;
    const float Margin = 0.04f, LampSize = 0.16f;

    public Texture Texture { get; } = texture;
    /// The distance from the map's centre to its edges.
    public float HalfSize { get; } = halfSize;

    /// For a round object, given by its profiles; it stays valid while parts of the object rotate.
    public static LightMap OfRound(IEnumerable<Vector2[]> profiles, Vector3 lamp)
    {
        var heights = new RoundHeights(profiles.ToArray(), HeightSteps);
        var half = heights.Radius * (1 + Margin);
        return new(new Texture(Texels, Texels, new Lazy<byte[]>(() => Paint(heights, half, LampAsPoints(lamp))), "light"), half);
    }

    static byte[] Paint(RoundHeights heights, float half, Vector3[] lamps)
    {
        // Around a round object, the same share of the sky is hidden in every direction.
        var open = new float[HeightSteps];
        // Must be complete before the texels are painted, as they look up their radius here; those
        // beyond the rim take the last entry.
        Parallel.For(0, HeightSteps, i => open[i] = Open(heights, i * heights.Radius / HeightSteps, 0));
        var pixels = new byte[Texels * Texels * 4];
        Parallel.For(0, Texels, row =>
        {
            for (var column = 0; column < Texels; column++)
            {
                // Measured at the texel's centre: column 0 lies at (0.5 / 256 * 2 - 1) * half,
                // about -0.996 * half.
                var x = ((column + 0.5f) / Texels * 2 - 1) * half;
                var z = ((row + 0.5f) / Texels * 2 - 1) * half;
                var at = (row * Texels + column) * 4;
                pixels[at] = (byte)(Lit(heights, lamps, x, z) * 255);
                pixels[at + 1] =
                    (byte)(open[Math.Min((int)(MathF.Sqrt(x * x + z * z) / heights.Radius * HeightSteps), HeightSteps - 1)] * 255);
                pixels[at + 3] = 255;
            }
        });
        return pixels;
    }

    static Vector3[] LampAsPoints(Vector3 lamp)
    {
        var points = new Vector3[LampPoints];
        for (var i = 0; i < LampPoints; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The square root spreads the points evenly over the disc's area instead of crowding
            // them at its centre. Distances run from about 0.03 to 0.157.
            var away = MathF.Sqrt((i + 0.5f) / LampPoints) * LampSize;
            points[i] = Vector3.Normalize(lamp + new Vector3(cos * away, 0, sin * away));
        }
        return points;
    }

    /// The fraction of the lamp that is visible from there.
    static float Lit(RoundHeights heights, Vector3[] lamps, float x, float z)
    {
        // Lifted slightly, so that the surface does not shadow itself through interpolation.
        var height = heights.At(x, z) + 0.003f;
        var seen = 0;
        foreach (var lamp in lamps)
        {
            var free = true;
            for (var step = 1; step <= 40 && free; step++)
            {
                // Steps widen with distance, from 0.0005 of the radius to 0.8 of it at step 40, so
                // that small edges close by are not skipped.
                var along = step * step * 0.0005f * heights.Radius;
                free = heights.At(x + lamp.X * along, z + lamp.Z * along) <= height + lamp.Y * along;
            }
            seen += free ? 1 : 0;
        }
        return (float)seen / lamps.Length;
    }

    static float Open(RoundHeights heights, float x, float z)
    {
        var height = heights.At(x, z) + 0.003f;
        var open = 0f;
        for (var direction = 0; direction < Directions; direction++)
        {
            var (sin, cos) = MathF.SinCos(direction * MathF.Tau / Directions);
            // Starting at 0 means that ground falling away adds no light beyond a flat horizon's.
            var steepest = 0f;
            for (var step = 1; step <= 20; step++)
            {
                var along = step * step * 0.0012f * heights.Radius;
                steepest = MathF.Max(steepest, (heights.At(x + cos * along, z + sin * along) - height) / along);
            }
            // The squared cosine of the horizon's angle: 1 when flat, 0.5 for a slope of 1, which
            // is 45°.
            open += 1 / (1 + steepest * steepest);
        }
        return open / Directions;
    }
}

/// The upper surface of a round object, by radius.
sealed class RoundHeights
{
    const float Nothing = -1;

    readonly float[] heights;

    public RoundHeights(Vector2[][] profiles, int steps)
    {
        Radius = profiles.Max(profile => profile.Max(point => point.X));
        // At takes its scale from this length minus 2, so both must change together.
        heights = new float[steps + 2];
        Array.Fill(heights, Nothing);
        foreach (var profile in profiles)
            for (var i = 1; i < profile.Length; i++)
                for (var k = 0; k <= 64; k++)
                {
                    var point = Vector2.Lerp(profile[i - 1], profile[i], k / 64f);
                    // A point exactly on the rim would give index `steps`; it is counted in the
                    // last ring.
                    var at = Math.Min((int)(point.X / Radius * steps), steps - 1);
                    heights[at] = MathF.Max(heights[at], point.Y);
                }
        // Rings that no sample hit copy their inner neighbour; a hole around the axis stays
        // Nothing. This must precede Smooth, which would average the marks in.
        for (var i = 1; i < steps; i++)
            if (heights[i] == Nothing)
                heights[i] = heights[i - 1];
        Smooth(steps);
    }

    /// Grooves finer than the map's texels would show up as dots.
    void Smooth(int steps)
    {
        const int reach = 3;
        // Averaging reads from a copy, so that results don't feed into their neighbours. Seven
        // entries span about 1.7 texels.
        var sharp = heights.ToArray();
        for (var i = reach; i < steps - reach; i++)
            heights[i] = sharp.AsSpan(i - reach, 2 * reach + 1).ToArray().Average();
    }

    public float Radius { get; }

    public float At(float x, float z)
    {
        var at = MathF.Sqrt(x * x + z * z) / Radius * (heights.Length - 2);
        // Stops early enough that below + 1 is a filled entry: with 512 steps, it is at most 511.
        if (at >= heights.Length - 3)
            return Nothing;
        var below = (int)at;
        return heights[below] + (heights[below + 1] - heights[below]) * (at - below);
    }
}
