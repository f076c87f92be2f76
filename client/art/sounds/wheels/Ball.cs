namespace Salon.Client.Art.Sounds;

/// The ivory ball in its bowl.
static class Ball
{
    public static float[] Fret(Random chance, double hard) =>
        Materials.BrassFret.Vary(chance).Strike(0.00050 - 0.00032 * hard);

    public static float[] Bowl(Random chance, double touch = 0.0011) =>
        Materials.Mahogany.Vary(chance).Strike(touch);

    /// On the rim: two laps of 1.1 s, getting closer and further away. The ball itself spins 31 times per second.
    public static Wave Roll(Random chance)
    {
        const double seconds = 2.2;
        const int turns = 68;
        var stage = new Stage(seconds, loops: true);
        foreach (int side in new[] { -1, 1 })
        {
            double Near(double u) => 0.7 + 0.2 * Math.Cos(4 * Math.PI * u) + 0.2 * side * Math.Sin(4 * Math.PI * u);
            double Flutter(double u) => Near(u) * (1 + 0.16 * Math.Sin(2 * Math.PI * turns * u));
            stage
                .Add(Rubbed.Noise(chance, seconds, Flutter, u => 520 + 160 * Near(u), 0.8, 0.4, true), 0, 1, 0.7 * side, 0.12)
                .Add(Rubbed.Noise(chance, seconds, u => Near(u) * Near(u), u => 1050 + 250 * Near(u), 0.7, 0.5, true),
                    0, 0.5, 0.7 * side, 0.12)
                .Add(Rubbed.Noise(chance, seconds, Near, _ => 190, 0.6, 0, true), 0, 0.7, 0.3 * side, 0.05);
        }
        return stage.Hear();
    }

    /// It hits a diamond, and tumbles over frets that pass more and more slowly. The pocket has its own sound.
    public static Wave Fall(Random chance)
    {
        var stage = new Stage(2)
            .Add(Fret(chance, 0.9), 0, 0.9, -0.3, 0.25)
            .Add(Bowl(chance), 0, 0.8, -0.3, 0.25);
        double at = chance.Near(0.2, 0.15);
        double gap = 0.046;
        for (int hop = 0; gap < 0.2; hop++)
        {
            double hard = chance.Near(0.8, 0.25) * Math.Pow(0.92, hop);
            double side = -0.25 + 0.05 * hop;
            stage
                .Add(Fret(chance, hard), at, 0.8 * hard, side, 0.2)
                .Add(Bowl(chance), at, 0.45 * hard, side, 0.2);
            at += gap;
            gap *= chance.Near(1.17, 0.06);
        }
        return stage.Hear();
    }

    public static Wave Touch(Random chance) => new Stage(0.1)
        .Add(Fret(chance, 0.6), room: 0.2)
        .Add(Bowl(chance), 0, 0.5, 0, 0.2)
        .Hear();

    /// It comes to rest in its pocket.
    public static Wave Settle(Random chance)
    {
        var stage = new Stage(0.4).Add(Cloth.Pat(chance), 0, 0.5);
        double at = 0;
        double gap = chance.Near(0.088, 0.1);
        for (double hard = 1; hard > 0.1; hard *= 0.42)
        {
            stage
                .Add(Bowl(chance, 0.0009), at, hard, 0, 0.2)
                .Add(Fret(chance, 0.5 * hard), at, 0.4 * hard, 0, 0.2);
            at += gap;
            gap *= 0.6;
        }
        return stage.Hear();
    }
}
