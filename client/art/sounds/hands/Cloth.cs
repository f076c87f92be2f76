namespace Salon.Client.Art.Sounds;

static class Cloth
{
    public static float[] Pat(Random chance, double touch = 0.002) =>
        Materials.Cloth.Vary(chance, 0.05).Strike(touch, chance.Near(1, 0.05));

    public static float[] Palm(Random chance, double seconds) => Rubbed.Noise(chance, seconds,
        force: u => Math.Pow(Math.Sin(Math.PI * Math.Pow(u, 0.7)), 1.5),
        hz: u => 380 + 420 * Math.Sin(Math.PI * u),
        width: 1.1, grain: 0.2);

    /// Two fingertips tap the cloth, to ask for a card.
    public static Wave Tap(Random chance) => new Stage(0.25)
        .Add(Pat(chance), gain: 0.9)
        .Add(Pat(chance), chance.Near(0.115, 0.08))
        .Hear();

    /// A palm sweeps over the cloth, to stand.
    public static Wave Wipe(Random chance) => new Stage(0.4)
        .Add(Palm(chance, chance.Near(0.3, 0.1)))
        .Hear();

    /// A gold marker with a felt base falls for 0.3 s and bounces in time with its animation.
    public static Wave Pawn(Random chance) => new Stage(0.5)
        .Add(Pat(chance), 0.109)
        .Add(Materials.Latch.Strike(0.0006, 1.6), 0.109, 0.35)
        .Add(Pat(chance), 0.218, 0.4)
        .Add(Materials.Latch.Strike(0.0008, 1.6), 0.218, 0.12)
        .Add(Pat(chance, 0.003), 0.273, 0.15)
        .Hear();
}
