namespace Salon.Client.Art.Sounds;

static class ChipSounds
{
    public static float[] Chip(Random chance) =>
        Materials.Clay.Vary(chance).Strike(chance.Near(0.00016, 0.15), chance.Near(1, 0.03));

    /// A chip hits the stack's edge first, then falls flat and rocks once.
    public static Wave OnStack(Random chance)
    {
        double flat = chance.Near(0.0125, 0.22);
        double rock = flat + chance.Near(0.0085, 0.25);
        return new Stage(0.1)
            .Add(Chip(chance), 0, chance.Near(0.5, 0.2))
            .Add(Chip(chance), flat)
            .Add(Chip(chance), rock, chance.Near(0.28, 0.3))
            .Add(Cloth.Pat(chance, 0.003), flat, 0.5)
            .Hear();
    }

    public static Wave OnCloth(Random chance)
    {
        double flat = chance.Near(0.017, 0.2);
        return new Stage(0.12)
            .Add(Cloth.Pat(chance), gain: 0.5)
            .Add(Cloth.Pat(chance), flat)
            .Add(Chip(chance), flat, 0.4)
            .Add(Rubbed.Noise(chance, 0.03, u => 0.3 * (1 - u), _ => 900), flat)
            .Hear();
    }

    /// Chips slide home and land one after the other.
    public static Wave Collect(Random chance)
    {
        const double home = 0.35;
        var stage = new Stage(0.8)
            .Add(Cloth.Pat(chance, 0.003), home, 0.7)
            .Add(Rubbed.Noise(chance, 0.36, u => 0.22 * u * u * Math.Min(1, 8 - 8 * u), u => 500 + 500 * u, 1.4), side: 0.25);
        for (int i = 0; i < 5; i++)
            stage.Add(Chip(chance), 0.06 + 0.055 * i + 0.01 * chance.NextDouble(), 0.1 + 0.03 * i, 0.3 - 0.08 * i);
        for (int i = 0; i < 8; i++)
        {
            double at = home + 0.026 * i * (1 + 0.07 * i) + 0.006 * chance.NextDouble();
            stage.Add(Chip(chance), at, 1 - 0.09 * i, -0.1);
        }
        return stage.Hear();
    }

    /// Nothing won: chips sink into the cloth. It is the most frequent sound, so it is barely audible.
    public static Wave Sink(Random chance) => new Stage(0.5)
        .Add(Cloth.Palm(chance, 0.24))
        .Add(Cloth.Pat(chance), 0.09, 0.5)
        .Add(Chip(chance), 0.09, 0.12)
        .Add(Chip(chance), 0.13, 0.07)
        .Hear();
}
