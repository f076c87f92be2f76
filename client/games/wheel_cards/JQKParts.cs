/*
 * Gives the card wheel its own types for the general parts of a wheel; only the spot and the spin
 * change behaviour, depending on whether the table is timed.
 */
using Salon.Client.GameKit;
using Salon.Client.Wheel;

namespace Salon.Client.WheelCards;

public sealed class JQKBetRegion : WheelSpot
{
    public enum BetType { NONE, STRAIGHT, DOZEN, COLUMN, OTHER }

    /// <summary>
    /// A plain cast: 1 gives STRAIGHT, and a number above 4 gives a value without a name, not an
    /// exception.
    /// </summary>
    public BetType betType => (BetType)BetTypeNumber;

    /// At the plain table, placing a chip hides any message.
    protected override bool HidesAlert => !gameLogic.IsTimed;
}

public sealed class JQKSpin : WheelSpin
{
    static readonly SpinPlan plain = new(), timed = new() { Slowest = 2 };

    /// <summary>
    /// Reads gameLogic, which WheelScene.AddWheel sets only after the spin has been created.
    /// </summary>
    protected override SpinPlan Plan => gameLogic.IsTimed ? timed : plain;
}

public sealed class JQKResults : WheelResults;

public sealed class JQKHistoryResult : HistoryCell;

public sealed class JQKWinScreen : WheelWinScreen;

public sealed class JQKCursorDetection : WheelPointer;

public sealed class JQKBlinkEffect : BlinkEffect;

public sealed class JQKAndroidAppLink : LinkTooltip;
