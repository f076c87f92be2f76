/*
 * Moves Value to Target in equal parts per frame: To sets the goal and Advance, called once per
 * step, covers the way.
 */
namespace Salon.Engine.Audio;

/// A level that never jumps: it moves evenly to its target.
struct Glide(float value)
{
    int framesLeft;

    public float Value { get; private set; } = value;
    public float Target { get; private set; } = value;

    public void To(float target, double seconds)
    {
        // Callers repeat the same target in each step; restarting the countdown then would delay
        // the arrival.
        if (target != Target)
        {
            Target = target;
            framesLeft = (int)(seconds * AudioTake.Rate);
        }
    }

    public void Advance(int frames)
    {
        if (frames >= framesLeft)
        {
            Value = Target;
            framesLeft = 0;
            return;
        }
        Value += (Target - Value) * frames / framesLeft;
        framesLeft -= frames;
    }
}
