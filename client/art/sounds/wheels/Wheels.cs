namespace Salon.Client.Art.Sounds;

/// Things that spin: large wheels, reels, the bingo drum.
static class Wheels
{
    /// A heavy wheel in motion: air, and sixteen flaps of leather per second.
    public static Wave Turning(Random chance)
    {
        const double seconds = 1.25;
        const int flaps = 20;
        var stage = new Stage(seconds, loops: true);
        foreach (int side in new[] { -1, 1 })
        {
            stage.Add(Rubbed.Noise(chance, seconds, u => 0.8 + 0.2 * side * Math.Sin(2 * Math.PI * u), _ => 260, 1, 0, true),
                0, 0.55, 0.6 * side, 0.05);
        }
        for (int i = 0; i < flaps; i++)
            stage.Add(Flap(chance), (i + 0.06 * chance.NextDouble()) * seconds / flaps, chance.Near(0.16, 0.25), 0.1);
        return stage.Hear();
    }

    public static Wave Peg(Random chance) => new Stage(0.08)
        .Add(Flap(chance))
        .Add(Cloth.Pat(chance), 0.001, 0.25)
        .Hear();

    /// Paper strips on a drum.
    public static Wave Reel(Random chance)
    {
        const int strips = 14;
        var stage = new Stage(1, loops: true);
        for (int i = 0; i < strips; i++)
        {
            var strip = Rubbed.Noise(chance, 0.04, u => Math.Min(1, 8 * u) * Math.Pow(1 - u, 2), _ => 950, 1.2, 0.5);
            stage
                .Add(strip, (i + 0.1 * chance.NextDouble()) / strips, chance.Near(1, 0.2), 0.2 * Math.Sin(i))
                .Add(Cloth.Pat(chance), (double)i / strips, 0.12);
        }
        return stage.Hear();
    }

    /// Balls in a drum, a bell on its axle: 0.1 s after the start and then every 0.6 s, so that numbers fall on its strokes.
    public static Wave Drum(Random chance)
    {
        const double seconds = 1.2;
        var stage = new Stage(seconds, loops: true)
            .Add(Players.Bell(77, 0.5), 0.1, 0.3, 0.2, 0.3)
            .Add(Players.Bell(72, 0.5), 0.7, 0.26, 0.2, 0.3);
        for (double at = 0; at < seconds; at += 0.02 + 0.05 * chance.NextDouble())
        {
            var ball = Materials.Mahogany.Vary(chance, 0.1).Strike(0.0008, 1.7);
            stage.Add(ball, at, 0.12 + 0.25 * chance.NextDouble(), chance.NextDouble() - 0.5, 0.2);
        }
        return stage.Hear();
    }

    static float[] Flap(Random chance) =>
        Materials.Leather.Vary(chance, 0.04).Strike(chance.Near(0.0003, 0.2));
}
