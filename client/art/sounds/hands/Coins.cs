/*
 * Builds coin sounds from a struck coin body and a pat on the cloth, with a very short touch
 * shared by both.
 */
namespace Salon.Client.Art.Sounds;

static class Coins
{
    const double Touch = 0.00012;

    public static Wave Toss(Random chance) => new Stage(0.7)
        .Add(Materials.Coin.Vary(chance, 0.01).Strike(Touch), 0, 0.5, room: 0.25)
        .Add(Cloth.Pat(chance), 0, 0.2)
        .Hear();

    /// Two coins, held by a hand.
    public static Wave Purse(Random chance)
    {
        // Each call varies the coin anew. The second gets fewer swings and follows about 34 ms
        // later.
        float[] Held(double swings) => (Materials.Coin.Vary(chance, 0.02) with { Swings = swings }).Strike(Touch);
        return new Stage(0.4)
            .Add(Cloth.Pat(chance, 0.003), 0.002, 0.5)
            .Add(Held(swings: 90), 0, 0.6)
            .Add(Held(swings: 60), chance.Near(0.034, 0.2), 0.4)
            .Hear();
    }
}
