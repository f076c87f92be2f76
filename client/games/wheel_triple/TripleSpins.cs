/*
 * Sets up the triple wheel's rings on one shared spin: neighbours turn in opposite senses with
 * equal timing, the outer ring stops the ticker and the units ring sounds.
 */
using Salon.Client.Digits;

namespace Salon.Client.WheelTriple;

/// Hundreds. The round ends when this ring stops.
public sealed class TripleWheelOuterSpin : DigitSpin
{
    public TripleWheelOuterSpin() : base(sense: 1, freeSeconds: 2, settleRate: 2) => StopsTicker = true;
}

/// Tens.
public sealed class TripleWheelInner1Spin() : DigitSpin(sense: -1, freeSeconds: 2, settleRate: 2);

/// Units.
public sealed class TripleWheelInner0Spin : DigitSpin
{
    public TripleWheelInner0Spin() : base(sense: 1, freeSeconds: 2, settleRate: 2) => Sounds = true;
}
