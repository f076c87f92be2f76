using System.Numerics;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// Shows a spot's stake beside the pointer.
sealed class SpotTip(PointerTip tooltip, Canvas canvas)
{
    bool toolStatus;

    public void Show(double staked, Vector3 place)
    {
        if (staked <= 1)
            return;
        tooltip.Node.Active = toolStatus = true;
        tooltip.Pinned = tooltip.Node.Position = place;
        tooltip.Text = AmountText.Of(staked);
    }

    public void Hide()
    {
        if (toolStatus)
            tooltip.Node.Active = toolStatus = false;
    }

    /// Called in every frame. Doubling changes the stake on the spot under the pointer.
    public void Follow(RouletteSpot? pointedAt)
    {
        if (!toolStatus)
            return;
        tooltip.Node.MoveToPointer(canvas);
        if (pointedAt is not null)
            tooltip.Text = AmountText.Of(pointedAt.Staked);
    }
}
