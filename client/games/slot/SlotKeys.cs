using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Slot;

/// Enter spins and C clears, as at the other tables.
public sealed class SlotKeys : Component
{
    public ThreeReelSlotManager table = null!;

    protected override void OnFrame()
    {
        if (table.IsWindowOpen || table.betInput.Editing)
            return;
        if (Input.WentDown(Key.C))
            table.clearButton.Press();
        else if (PlayKey.WentDown)
            table.spinButton.Press();
    }
}
