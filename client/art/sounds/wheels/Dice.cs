namespace Salon.Client.Art.Sounds;

/// The sounds of three dice, from left to right.
static class Dice
{
    static readonly int[] three = [-1, 0, 1];

    /// Dice tumbling in a felt dish.
    public static Wave Tumble(Random chance)
    {
        const double seconds = 2;
        var stage = new Stage(seconds, loops: true);
        foreach (int die in three)
            for (double at = 0.1 * chance.NextDouble(); at < seconds; at += 0.045 + 0.085 * chance.NextDouble())
            {
                double hard = 0.35 + 0.65 * chance.NextDouble();
                stage
                    .Add(Cloth.Pat(chance), at, hard, 0.4 * die)
                    .Add(Die(chance), at, 0.3 * hard, 0.4 * die);
                if (chance.Next(4) == 0)
                    stage.Add(Die(chance), at + 0.012, 0.45 * hard, 0.2 * die);
            }
        return stage.Hear();
    }

    public static Wave Land(Random chance)
    {
        var stage = new Stage(0.5);
        foreach (int die in three)
        {
            double at = 0.07 * chance.NextDouble();
            double gap = chance.Near(0.085, 0.2);
            for (double hard = chance.Near(1, 0.15); hard > 0.12; hard *= 0.45)
            {
                stage
                    .Add(Cloth.Pat(chance), at, hard, 0.35 * die)
                    .Add(Die(chance), at, 0.4 * hard, 0.35 * die);
                at += gap;
                gap *= 0.62;
            }
        }
        return stage.Hear();
    }

    static float[] Die(Random chance) =>
        Materials.Ivory.Vary(chance).Strike(chance.Near(0.0002, 0.2), chance.Near(1, 0.04));
}
