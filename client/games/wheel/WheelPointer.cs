using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Wheel;

/// A wheel's pointer. It ticks and flicks aside at each peg; pegs that pass too fast to be told apart make one whirr.
public class WheelPointer : Component
{
    const float BackSeconds = 0.12f, MaxTicksASecond = 16;

    AudioSource source = null!;
    double lastAngle;
    float flick, sense;

    public WheelSpin Wheel = null!;

    /// The pegs are evenly spaced. The first is half a step from the centre of the first field.
    public int Pegs = 1;

    /// How many pegs have passed.
    public int Ticks { get; private set; }

    protected virtual float FlickDegrees => 12;

    protected override void OnStart()
    {
        source = Node.GetOrAdd<AudioSource>();
        source.Clip = Resources.Load<AudioClip>("Table/turning");
        source.Loop = true;
    }

    protected override void OnLateFrame()
    {
        // The frame also runs for each click and key, without time.
        if (Time.Delta == 0)
            return;
        var turned = Wheel.Angle - lastAngle;
        var passed = Math.Abs(PegAt(Wheel.Angle) - PegAt(lastAngle));
        lastAngle = Wheel.Angle;
        var whirrs = Math.Abs(turned) * Pegs / 360 > MaxTicksASecond * Time.Delta;
        if (whirrs && !source.IsPlaying)
            source.Play();
        else if (!whirrs && source.IsPlaying)
            source.Stop();
        if (passed > 0)
            Tick(passed, Math.Sign(turned), whirrs);
        else if (flick > 0)
            flick = Maths.MoveTowards(flick, 0, Time.Delta / BackSeconds);
        Node.LocalRotation = Maths.Turn(sense * FlickDegrees * flick * flick, Vector3.UnitZ);
    }

    void Tick(int pegs, int way, bool whirrs)
    {
        Ticks += pegs;
        flick = 1;
        sense = way;
        if (!whirrs && Resources.Load<AudioClip>("Table/peg") is { } tick)
            source.PlayOnce(tick);
    }

    int PegAt(double angle) => (int)Math.Floor(angle * Pegs / 360 + 0.5);
}
