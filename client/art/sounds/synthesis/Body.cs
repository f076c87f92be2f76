namespace Salon.Client.Art.Sounds;

/// <summary>Something that rings when it is struck.</summary>
/// <param name="Swings">
/// How often each mode swings until it has died by 60 dB. This is how ears tell materials apart:
/// felt 9, clay 40, wood 60 to 300, a string 400, brass 1000 and more.
/// </param>
sealed record Body(double Swings, params (double Hz, double Share)[] Modes)
{
    /// <param name="touch">Seconds that the blow lasts: short is hard and bright, long is soft and dark.</param>
    public float[] Strike(double touch, double pitch = 1, double longest = 10)
    {
        int blow = Math.Max(3, (int)(touch * Wave.Rate));
        int[] ends = Array.ConvertAll(Modes, mode => blow + RingingTime(mode.Hz * pitch, longest));
        var sound = new float[ends.Max() + Resonator.Overshoot];
        for (int i = 0; i < Modes.Length; i++)
        {
            new Resonator(Modes[i].Hz * pitch, Swings).Ring(sound, Modes[i].Share, blow, ends[i]);
        }
        return sound;
    }

    /// <summary>No two blows fall on the same place.</summary>
    public Body Vary(Random chance, double share = 0.03) => this with
    {
        Modes = Array.ConvertAll(Modes, mode => (chance.Near(mode.Hz, share), chance.Near(mode.Share, 6 * share))),
    };

    int RingingTime(double hz, double longest) => (int)(Math.Min(longest, 1.2 * Swings / hz) * Wave.Rate);
}
