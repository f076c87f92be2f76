namespace Salon.Client.Art.Sounds;

/// The impulse response of the room: panelled, carpeted, curtained, 6.4 × 4.9 × 3.1 m.
static class RoomEcho
{
    public const int Length = 16384;

    const double SpeedOfSound = 343;
    const double DirectWay = 1.55;
    const int MaxBounces = 3;

    static readonly double[] size = [6.4, 4.9, 3.1];
    static readonly double[] ear = [3.0, 2.0, 1.2];
    static readonly double[] source = [3.3, 3.5, 0.9];

    /// In stereo, as loud as the clap itself.
    public static (float[] Left, float[] Right) Make()
    {
        var left = new float[Length];
        var right = new float[Length];
        AddWalls(left, right);
        var chance = new Random(5);
        AddHaze(left, chance);
        AddHaze(right, chance);

        double power = Math.Sqrt((Power(left) + Power(right)) / 2);
        for (int i = 0; i < Length; i++)
        {
            left[i] = (float)(left[i] / power);
            right[i] = (float)(right[i] / power);
        }
        return (left, right);
    }

    /// Early reflections, computed from mirror images of the source behind the walls.
    static void AddWalls(float[] left, float[] right)
    {
        for (int x = -2; x <= 2; x++)
            for (int y = -2; y <= 2; y++)
                for (int z = -1; z <= 1; z++)
                {
                    int bounces = Math.Abs(x) + Math.Abs(y) + Math.Abs(z);
                    if (bounces is > 0 and <= MaxBounces)
                        AddImage(left, right, bounces, Way(0, x), Way(1, y), Way(2, z));
                }
    }

    static double Way(int axis, int cell)
    {
        double inCell = cell % 2 == 0 ? source[axis] : size[axis] - source[axis];
        return cell * size[axis] + inCell - ear[axis];
    }

    static void AddImage(float[] left, float[] right, int bounces, double x, double y, double z)
    {
        double metres = Math.Sqrt(x * x + y * y + z * z);
        double fromRight = Math.Max(0, x / metres);
        double fromLeft = Math.Max(0, -x / metres);
        double gain = Math.Pow(0.62, bounces) * DirectWay / metres;
        int at = (int)((metres - DirectWay) / SpeedOfSound * Wave.Rate);
        int dull = 6 + 6 * bounces;   // each wall takes some brightness
        for (int i = 1; i < dull; i++)
        {
            double share = gain * (1 - Math.Cos(2 * Math.PI * i / dull)) / dull;
            left[at + i + (int)(12 * fromRight)] += (float)(share * (1 - 0.6 * fromRight));
            right[at + i + (int)(12 * fromLeft)] += (float)(share * (1 - 0.6 * fromLeft));
        }
    }

    /// The rest is noise that fades within 0.42 s and gets darker as it fades.
    static void AddHaze(float[] side, Random chance)
    {
        double smooth = 0;
        double boom = 0;
        for (int i = 0; i < Length; i++)
        {
            double time = (double)i / Wave.Rate;
            double coming = Math.Clamp((time - 0.004) / 0.022, 0, 1);
            double going = Math.Min((Length - i) / 2400.0, 1);
            double brightest = 900 + 3600 * Math.Exp(-time / 0.07);
            smooth += (1 - Math.Exp(-2 * Math.PI * brightest / Wave.Rate)) * (chance.NextDouble() + chance.NextDouble() - 1 - smooth);
            boom += 0.018 * (smooth - boom);
            side[i] += (float)(0.055 * coming * going * (smooth - boom) * Math.Pow(10, -3 * time / 0.42));
        }
    }

    static double Power(float[] side) => side.Sum(value => (double)value * value);
}
