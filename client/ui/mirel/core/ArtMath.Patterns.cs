namespace Salon.Client.Mirel.Core;

public static partial class ArtMath
{
    /// Interleaved gradient noise: evens out the steps of a gradient without visible grain.
    public static float Ign(float x, float y) => Fraction(52.982918f * Fraction(0.06711056f * x + 0.00583715f * y));

    public static float Hash(int x, int y, int seed)
    {
        unchecked
        {
            uint h = (uint)x * 374761393u + (uint)y * 668265263u + (uint)seed * 2246822519u;
            h ^= h >> 13;
            h *= 1274126177u;
            return ((h >> 16) ^ (h & 0xFFFFFF)) * (1f / (1 << 24));
        }
    }

    /// Fish scales: circles of radius r in rows r apart, odd rows shifted by r, lower rows in front.
    public static float Scallop(float x, float y, float r)
    {
        int row = (int)Math.Floor(y / r);
        for (int i = row; i <= row + 1; i++)
        {
            float offset = i % 2 == 0 ? 0 : r;
            float k = (float)Math.Round((double)((x - offset) / (2 * r)));
            float d = Length(x - (offset + 2 * r * k), y - i * r);
            if (d < r)
                return Math.Max(Line(d - (r - 0.75f), 1), Line(d - 0.62f * r, 1));
        }
        return 0;
    }

    /// Rays around the origin, each filling the fraction `duty` of its sector.
    public static float SunRay(float x, float y, float rays, float duty)
    {
        float d = Length(x, y);
        if (d < 0.001f)
            return duty;
        float sector = FullTurn / rays;
        float a = (float)Math.Atan2(y, x) / sector;
        float nearest = (float)Math.Round((double)a);
        return Cov(d * sector * (duty * 0.5f - Math.Abs(a - nearest)));
    }

    static float Fraction(float v) => v - MathF.Floor(v);
}
