using System.Numerics;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Roulette;

/// The start of a flat wheel: the wheel turns first, then the ball spirals inwards and its sound starts.
public abstract class SpiralStart : Component
{
    const double Delay = 0.75;
    const double Shrinking = 0.75;

    static readonly Vector3 inside = new(0.78f);

    /// Carries the ball.
    public Node ballCircle = null!;

    /// Plays the sound of the spin.
    protected abstract AudioSource? SpinSound { get; }

    /// Turns the wheel until it stops.
    public abstract IEnumerator<Wait> Rotate();

    public void DropTheBall() => StartRoutine(SpiralTheBall());

    IEnumerator<Wait> SpiralTheBall()
    {
        StartRoutine(Rotate());
        yield return Wait.Seconds(Delay);
        ballCircle.ScaleTo(inside, Shrinking);
        if (SpinSound is not { } sound)
            yield break;
        sound.Play();
        sound.Loop = true;
    }
}
