using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Roulette;

/// Lets the ball be heard where it touches something.
public sealed class BallSounds : Component
{
    const float WheelPlace = 311;

    AudioSource source = null!;

    protected override void OnStart()
    {
        source = Node.GetOrAdd<AudioSource>();
        source.StandAt(WheelPlace);
        var flight = Node.Get<BallFlight>()!;
        flight.LeftRim.Add(() => Play("Table/fall"));
        flight.HitFret.Add(() => Play("Table/fret"));
        flight.CameToRest.Add(() => Play("ModernUI/Audio/mirel_settle"));
    }

    void Play(string path)
    {
        if (Resources.Load<AudioClip>(path) is { } clip)
            source.PlayOnce(clip);
    }
}
