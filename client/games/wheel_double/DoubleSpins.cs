using Salon.Client.Digits;

namespace Salon.Client.WheelDouble;

/// Bahar, the tens.
public sealed class DCWheelSpin : DigitSpin
{
    public DCWheelSpin() : base(sense: 1, freeSeconds: 4, settleRate: 1.5f) => Sounds = StopsTicker = true;
}

/// Andar, the units.
public sealed class DCInnerWheelSpin() : DigitSpin(sense: -1, freeSeconds: 4, settleRate: 1.5f);

/// The timed table's rings are faster: they only have the nine seconds between two rounds.
public sealed class DCTimerWheelSpin : DigitSpin
{
    public DCTimerWheelSpin() : base(sense: 1, freeSeconds: 1.5f, settleRate: 2) => Sounds = StopsTicker = true;
}

public sealed class DCTimerInnerWheelSpin() : DigitSpin(sense: -1, freeSeconds: 1.5f, settleRate: 2);
