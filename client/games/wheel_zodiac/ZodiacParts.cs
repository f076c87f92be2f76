/*
 * Gives the shared wheel parts types of their own for the zodiac scene; only the spin and the bet
 * region add anything.
 */
using Salon.Client.GameKit;
using Salon.Client.Wheel;

namespace Salon.Client.WheelZodiac;

public sealed class RWSpin : WheelSpin
{
    /// <summary>
    /// Static fields are set in written order, so plain has to stand before timed, which copies it.
    /// </summary>
    static readonly SpinPlan plain = new() { StopsAt = 0.75f }, timed = plain with { Slowest = 2 };

    protected override SpinPlan Plan => gameLogic.IsTimed ? timed : plain;
}

public sealed class RWBetRegion : WheelSpot
{
    public enum BetType { NONE, STRAIGHT, OTHER }

    /// <summary>
    /// The number from the base class is cast directly, so the order of BetType's members matters.
    /// </summary>
    public BetType betType => (BetType)BetTypeNumber;
}

public sealed class RWCursorDetection : WheelPointer;

public sealed class RWResults : WheelResults;

public sealed class RWHistoryResult : HistoryCell;

public sealed class RWWinScreen : WheelWinScreen;

public sealed class RWBlinkEffect : BlinkEffect;

public sealed class RWAndroidAppLink : LinkTooltip;
