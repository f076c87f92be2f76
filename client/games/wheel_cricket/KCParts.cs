/*
 * Fits the shared wheel parts to the cricket wheel. Most classes only give a part its own type;
 * the spin picks its plan by whether the table is timed and ends the multipliers' flicker, and the
 * blink effect takes its pictures from outside.
 */
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Client.WheelCricket;

public sealed class KCBetRegion : WheelSpot
{
    public enum BetType { NONE, STRAIGHT, OTHER }

    public BetType betType => (BetType)BetTypeNumber;
}

/// The multipliers flicker until the wheel has almost stopped.
public sealed class KCSpin : WheelSpin
{
    static readonly SpinPlan plain = new(), timed = new() { Slowest = 2 };

    protected override SpinPlan Plan => gameLogic.IsTimed ? timed : plain;

    /// <summary>
    /// Left empty because the flicker is stopped in OnNear instead.
    /// </summary>
    protected override void OnFreeEnd()
    {
    }

    protected override void OnNear() => gameLogic.StopUpdatingBonus();
}

public sealed class KCHistoryResult : HistoryCell;

public sealed class KCResults : WheelResults;

public sealed class KCCursorDetection : WheelPointer;

/// Both its looks come from the chosen team.
public sealed class KCBlinkEffect : BlinkEffect
{
    public void SetMyBlinkSprites(Sprite normal, Sprite High)
    {
        // The picture must be on this same node; it shows the normal look at once.
        m_Image = Node.Get<Picture>()!;
        m_Image.Sprite = m_normalSprite = normal;
        m_highlightSprite = High;
    }
}

public sealed class KCAndroidAppLink : LinkTooltip;
