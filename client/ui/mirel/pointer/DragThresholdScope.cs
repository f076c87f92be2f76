using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// While enabled on a touch screen, a finger may move further before a tap becomes a drag.
public sealed class DragThresholdScope : Component
{
    float? previous;

    protected override void OnEnable()
    {
        int threshold = MirelRules.DragThreshold(Screen.Dpi);
        if (!MirelTheme.IsMobile || threshold < 0)
            return;
        previous = Selection.DragThreshold;
        Selection.DragThreshold = Math.Max(Selection.DragThreshold, threshold);
    }

    protected override void OnDisable()
    {
        if (previous is { } old)
            Selection.DragThreshold = old;
        previous = null;
    }
}
