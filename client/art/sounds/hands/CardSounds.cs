/*
 * Builds the sounds of a card from short noises, a strike and pats on the cloth, each placed at
 * its moment on a stage. The constants hold the moments that several layers share, so moving one
 * keeps them together.
 */
namespace Salon.Client.Art.Sounds;

static class CardSounds
{
    public static Wave Deal(Random chance)
    {
        // The slide lasts about 0.26 s, so the card lands just as it fades out.
        const double lies = 0.245;
        return new Stage(0.36)
            .Add(Rubbed.Noise(chance, chance.Near(0.26, 0.06),
                u => Math.Min(1, 14 * u) * Math.Pow(1 - u, 1.6), u => 1300 - 650 * u, 0.9, 0.7), side: 0.2)
            .Add(Rubbed.Noise(chance, 0.05, u => Math.Min(1, 6 * u) * Math.Pow(1 - u, 3), _ => 7200, 0.8, 0.8), 0, 0.5, 0.2)
            .Add(Cloth.Pat(chance, 0.004), lies, 0.22)
            .Add(Rubbed.Noise(chance, 0.02, u => 0.25 * Math.Sin(Math.PI * u), _ => 1300, 1.4), lies)
            .Hear();
    }

    /// A card bends, snaps over half way, and lands.
    public static Wave Turn(Random chance)
    {
        // The bending noise lasts 0.11 s, so it ends just before the snap.
        const double springs = 0.118;
        const double lies = 0.235;
        return new Stage(0.34)
            .Add(Rubbed.Noise(chance, 0.11, u => 0.35 * u * u * Math.Min(1, 10 - 10 * u), u => 900 + 500 * u, 1.2, 0.6))
            .Add(Rubbed.Noise(chance, 0.014, u => Math.Min(1, 10 * u) * Math.Pow(1 - u, 2), _ => 1050, 1.2, 0.2), springs, 1.5)
            .Add(Materials.Card.Strike(chance.Near(0.0006, 0.2)), springs, 0.5)
            .Add(Cloth.Pat(chance, 0.004), lies, 0.3)
            .Add(Rubbed.Noise(chance, 0.03, u => 0.4 * (1 - u) * Math.Min(1, 8 * u), _ => 1100, 1.4), lies)
            .Hear();
    }
}
