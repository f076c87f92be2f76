using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Client.WheelSingle;

/// Reports the stop a little before the wheel rests, and shows the number on a badge.
public sealed class SingleChanceSpin : WheelSpin
{
    const double BadgeSeconds = 3.4;

    static readonly SpinPlan plan = new() { StopsAt = 0.75f };

    public Node ResultText = null!;

    protected override SpinPlan Plan => plan;

    protected override void OnStop()
    {
        base.OnStop();
        StopRoutine(nameof(resultShow));
        StartRoutine(resultShow());
    }

    /// The badge must not hide the multipliers if the wheel is turned again at once.
    protected override void OnFrame() => ResultText.Active &= gameLogic.Turning is null;

    IEnumerator<Wait> resultShow()
    {
        ResultText.Active = true;
        yield return Wait.Seconds(BadgeSeconds);
        ResultText.Active = false;
    }
}

public sealed class SingleChanceCursorDetection : WheelPointer;

public sealed class SingleChanceResults : WheelResults;

public sealed class SCHistoryResult : HistoryCell;

public sealed class SingleChanceWinScreen : WheelWinScreen;

public sealed class AndroidAppLink : LinkTooltip;
