namespace Salon.Client.Art.Sounds;

static class Chance
{
    /// A value that differs from the given one by at most this fraction.
    public static double Near(this Random chance, double value, double share) =>
        value * (1 + share * (2 * chance.NextDouble() - 1));
}
