using System.Numerics;
using Salon.Client.Art;
using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Client.WheelDouble;

/// The place that the chart and the wheel share. The chart sinks behind the lower rail while the wheel slides in from the left.
public sealed class WheelSlot : Component
{
    const double Seconds = 1;

    /// Relative to the slot's centre; y points up.
    static readonly Vector2 startPos = Vector2.Zero, finalPos = new(-560, 0), followChartEndPos = new(0, -540);

    public Node FolloChartPanel { get; private set; } = null!;

    public Node WheelCarrier { get; private set; } = null!;

    /// Whether the wheel is hidden or sliding out.
    public bool isHidden { get; private set; } = true;

    public static WheelSlot Add(Node stage)
    {
        var felt = Node.WithRect("Slot", stage);
        felt.Rect!.At(0, 0, TablePlan.Width / 2, TablePlan.LowerRail - 2);
        felt.Add<ClipArea>();
        return felt.AddPoint("Middle", DoublePlan.Slot).Add<WheelSlot>(slot =>
        {
            slot.FolloChartPanel = slot.Node.AddPoint("FolloChartPanel");
            slot.WheelCarrier = slot.Node.AddPoint("WheelCarrier");
            slot.WheelCarrier.Rect!.AnchoredPosition = finalPos;
        });
    }

    public void ShowWheel()
    {
        isHidden = false;
        Move(FolloChartPanel, followChartEndPos, Ease.OutExpo);
        Move(WheelCarrier, startPos, Ease.OutSine);
    }

    public void ShowChart()
    {
        if (isHidden)
            return;
        isHidden = true;
        Move(WheelCarrier, finalPos, Ease.OutQuad);
        Move(FolloChartPanel, startPos, Ease.InBack);
    }

    static void Move(Node node, Vector2 to, Ease ease)
    {
        Tweens.Kill(node);
        node.Rect!.AnchoredTo(to, Seconds).Eased(ease);
    }
}
