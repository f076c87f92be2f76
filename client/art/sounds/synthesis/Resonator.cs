using System.Numerics;
using System.Runtime.CompilerServices;

namespace Salon.Client.Art.Sounds;

/// One mode of a struck body. Each sample follows from the two before it.
readonly struct Resonator
{
    readonly double turn;
    readonly double keep;

    public Resonator(double hz, double swings)
    {
        turn = 2 * Math.PI * hz / Wave.Rate;
        keep = Math.Pow(1000, -turn / (2 * Math.PI * swings));
    }

    /// Samples that a ring may write beyond its end.
    public static int Overshoot => 3 * Lanes;

    static int Lanes => Vector<float>.Count;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Ring(float[] sound, double share, int blow, int end)
    {
        double force = share * 2 * Math.PI * Math.Sin(turn) / (turn * blow * blow);
        double swing = 2 * keep * Math.Cos(turn);
        double now = 0;
        double before = 0;
        Span<float> free = stackalloc float[2 * Lanes];
        int at = 0;
        for (; at < blow + free.Length; at++)
        {
            // a blow pushes and pulls: pushing alone would add an inaudible low rumble
            double push = at < blow ? force * Math.Sin(2 * Math.PI * at / blow) : 0;
            (now, before) = (swing * now - keep * keep * before + push, now);
            sound[at] += (float)now;
            if (at >= blow)
                free[at - blow] = (float)now;
        }
        RingOut(sound, free, at, end);
    }

    /// Without new blows, many samples can be computed at once from as many before them.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void RingOut(float[] sound, ReadOnlySpan<float> free, int at, int end)
    {
        float swing = (float)(2 * Math.Pow(keep, Lanes) * Math.Cos(Lanes * turn));
        float fade = (float)Math.Pow(keep, 2 * Lanes);
        var before = new Vector<float>(free);
        var now = new Vector<float>(free[Lanes..]);
        for (; at < end; at += Lanes)
        {
            (now, before) = (swing * now - fade * before, now);
            (new Vector<float>(sound, at) + now).CopyTo(sound, at);
        }
    }
}
