/*
 * Turns the ball's flight into sound. Events of BallFlight play single clips on this node's own
 * source, while the rolling sound runs on a second source, found on the table's node. OnStart
 * connects both, and each late frame matches the roll's rate to the ball's pace.
 */
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Roulette;

/// Plays a sound when the ball touches something.
public sealed class BallSounds : Component
{
    const float WheelPlace = 311;

    AudioSource source = null!;
    AudioSource? roll;
    BallFlight flight = null!;

    /// <summary>
    /// Clamping keeps the rate between 0.7 and 1; a pace of 0.5 gives 0.85.
    /// </summary>
    public static float RollRate(float pace) => Maths.Lerp(0.7f, 1, Math.Clamp(pace, 0, 1));

    protected override void OnStart()
    {
        source = Node.GetOrAdd<AudioSource>();
        source.PanTo(WheelPlace);
        roll = Find.ByType<RouletteTable>()?.Node.Get<AudioSource>();
        flight = Node.Get<BallFlight>()!;
        flight.LeftRim.Add(() =>
        {
            // The roll may play to its end from here; CameToRest cuts off what is left.
            roll?.Loop = false;
            Play("Table/fall");
        });
        flight.HitFret.Add(() => Play("Table/fret"));
        flight.CameToRest.Add(() =>
        {
            roll?.Stop();
            Play("ModernUI/Audio/mirel_settle");
        });
    }

    protected override void OnLateFrame()
    {
        if (flight.Pace > 0)
            roll?.Rate = RollRate(flight.Pace);
    }

    void Play(string path)
    {
        if (Resources.Load<AudioClip>(path) is { } clip)
            source.PlayOnce(clip);
    }
}
