namespace Salon.Client.Art.Sounds;

/// Something that rings when it is struck.
/// Swings: the number of cycles until each mode has decayed by 60 dB. This is how materials are recognised:
/// felt 9, clay 40, wood 60 to 300, a string 400, brass 1000 and more.
sealed record Body(double Swings, params (double Hz, double Share)[] Modes)
{
    /// touch: duration of the blow in seconds. Short is hard and bright, long is soft and dark.
    public float[] Strike(double touch, double pitch = 1, double longest = 10)
    {
        double slowest = Modes.Min(mode => mode.Hz) * pitch;
        double seconds = touch + Math.Min(longest, RingingTime(slowest));
        var sound = new float[(int)(seconds * Wave.Rate) + Resonator.Overshoot];
        return StrikeInto(sound, touch, pitch);
    }

    /// Adds a blow to a sound that is already ringing, without making it longer.
    public float[] StrikeInto(float[] sound, double touch, double pitch = 1, double gain = 1)
    {
        int blow = Math.Max(3, (int)(touch * Wave.Rate));
        foreach (var (hz, share) in Modes)
        {
            int end = blow + (int)(RingingTime(hz * pitch) * Wave.Rate);
            new Resonator(hz * pitch, Swings).Ring(sound, gain * share, blow, Math.Min(end, sound.Length - Resonator.Overshoot));
        }
        return sound;
    }

    /// No two blows hit the same spot.
    public Body Vary(Random chance, double share = 0.03) => this with
    {
        Modes = Array.ConvertAll(Modes, mode => (chance.Near(mode.Hz, share), chance.Near(mode.Share, 6 * share))),
    };

    /// Seconds until it has decayed by 72 dB.
    double RingingTime(double hz) => 1.2 * Swings / hz;
}
