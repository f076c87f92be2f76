/*
 * Builds an electric piano note by adding four struck bodies into one buffer and damping the sum.
 * The tone sets the buffer's length, so it must come first.
 */
namespace Salon.Client.Art.Sounds;

static class ElectricPiano
{
    static readonly Body
        tone = new(7000, (1, 1), (2, 0.2), (3, 0.06)),
        tine = new(260, (6.3, 1));

    /// The pickup distorts strong vibrations more: hard notes have more overtones, which fade first.
    public static float[] Play(int note, double force, double seconds)
    {
        // At force 1 each overtone gets 1.3; at 0.3 the second gets about 0.44 and the seventh
        // only 0.03.
        double Bent(int overtone) => 1.3 * Math.Pow(force, overtone / 2.2);
        var bark = new Body(2000,
            (2, Bent(2)), (3, Bent(3)), (4, 0.8 * Bent(4)), (5, 0.8 * Bent(5)), (6, 0.7 * Bent(6)), (7, 0.7 * Bent(7)));
        double hz = Players.Hz(note);
        var sound = tone.Strike(0.0004, hz, seconds + 0.2);
        bark.StrikeInto(sound, 0.0004, hz);
        tine.StrikeInto(sound, 0.0003, hz, 0.16 * force);
        Players.Wood.StrikeInto(sound, 0.003, gain: 0.06);
        return sound.Damped(seconds, 0.14);
    }
}
