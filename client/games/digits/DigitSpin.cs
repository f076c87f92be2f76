using Salon.Client.Wheel;
using Salon.Engine.Audio;

namespace Salon.Client.Digits;

/// One ring of a digit wheel.
public abstract class DigitSpin : WheelSpin
{
    const float SpeedLost = 2;

    AudioSource? source;

    /// sense: 1 is clockwise.
    protected DigitSpin(int sense, float freeSeconds, float settleRate)
    {
        m_stopDuration = freeSeconds;
        Plan = new SpinPlan { Sense = sense, SpeedLost = SpeedLost, SettleRate = settleRate };
    }

    /// If true, the ring plays a sound until it begins to settle.
    protected bool Sounds { get; init; }

    /// If true, the ring stops the multipliers' ticker shortly before it stops itself.
    protected bool StopsTicker { get; init; }

    internal Action Rested = () => { };

    protected sealed override SpinPlan Plan { get; }

    internal void Start()
    {
        StartRotating();
        if (!Sounds)
            return;
        source ??= Node.GetOrAdd<AudioSource>();
        source.Clip = ((DigitTable)gameLogic).SpinSounds;
        source.Loop = true;
        source.Play();
    }

    internal void Stop()
    {
        Halt();
        source?.Stop();
    }

    protected override void OnFreeEnd()
    {
    }

    protected override void OnHandOver() => source?.Loop = false;

    protected override void OnNear()
    {
        if (StopsTicker)
            gameLogic.StopUpdatingBonus();
    }

    protected override void OnStop() => Rested();
}
