/*
 * Plays single notes by striking a Body at the note's frequency and shaping the samples. Strike
 * allocates the buffer, and Turning and Damped then change it in place and return it, so calls can
 * be chained. Instruments ask for more time than the damper needs, or its fall would be cut off.
 * ElectricPiano shares Hz, Wood and Damped.
 */
namespace Salon.Client.Art.Sounds;

/// The house band. Notes are MIDI numbers: 60 is middle C.
static class Players
{
    /// <summary>
    /// The first number of each mode is a multiple of the note's frequency. The bell's modes at 1
    /// and 1.004 beat against each other, about 2.8 times a second at note 77.
    /// </summary>
    static readonly Body
        vibraphone = new(2300, (1, 1), (3.98, 0.6), (9.9, 0.3)),
        marimba = new(290, (1, 1), (3.93, 0.55), (9.3, 0.25)),
        bell = new(1300, (1, 1), (1.004, 0.3), (2.02, 0.15), (3.01, 0.8), (5.3, 0.3)),
        bassString = new(420, (1, 0.42), (2, 1), (3, -0.8), (4, -0.55), (5, 0.42), (6, 0.3), (7, -0.2), (8, -0.14), (10, 0.07));

    /// The resonating body of strings and piano.
    public static readonly Body Wood = new(9, (97, 1), (184, 0.9), (310, 0.6), (720, 0.2));

    /// <summary>
    /// A harder stroke is shorter and thus brighter: force 0 touches for 0.8 milliseconds, force 1
    /// for 0.3.
    /// </summary>
    public static float[] Vibraphone(int note, double force, double seconds)
    {
        double touch = 0.0008 - 0.0005 * force;
        return vibraphone.Strike(touch, Hz(note), seconds + 0.3)
            .Turning(fans: 4.3)
            .Damped(seconds, Math.Min(0.25, seconds));
    }

    public static float[] Marimba(int note, double force)
    {
        // Low notes get a longer, softer touch; the factor is about 1 at middle C.
        double touch = (0.0011 - 0.0007 * force) * Math.Sqrt(262 / Hz(note));
        return marimba.Strike(touch, Hz(note));
    }

    public static float[] Bell(int note, double seconds) =>
        bell.Strike(0.0005, Hz(note), seconds + 0.5).Damped(seconds, 0.5);

    public static float[] Bass(int note, double seconds)
    {
        var sound = bassString.Strike(0.0016, Hz(note), seconds + 0.2);
        Wood.StrikeInto(sound, 0.003, gain: 0.5);
        return sound.Damped(seconds, 0.11);
    }

    public static double Hz(double note) => 440 * Math.Pow(2, (note - 69) / 12);

    /// The damper comes down after this many seconds, and takes a moment.
    public static float[] Damped(this float[] sound, double seconds, double fall)
    {
        int down = (int)(seconds * Wave.Rate);
        // If the sound ends before the damper falls, this is its length, and both the fade and the
        // clearing below do nothing.
        int end = Math.Min(sound.Length, down + (int)(fall * Wave.Rate));
        for (int i = down; i < end; i++)
            sound[i] *= (float)(0.5 + 0.5 * Math.Cos(Math.PI * (i - down) / (fall * Wave.Rate)));
        Array.Clear(sound, end, sound.Length - end);
        return sound;
    }

    /// The tremolo of a vibraphone, whose fans open and close its pipes.
    static float[] Turning(this float[] sound, double fans)
    {
        // Each cosine follows from the two before it, which saves a call per sample. The gain
        // swings between 0.72 and 1.
        double step = Math.Cos(2 * Math.PI * fans / Wave.Rate);
        double now = 1;
        double before = step;
        for (int i = 0; i < sound.Length; i++)
        {
            sound[i] *= (float)(0.86 + 0.14 * now);
            (now, before) = (2 * step * now - before, now);
        }
        return sound;
    }
}
