using System.Numerics;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// Tells what lies on a spot, beside the pointer.
sealed class SpotTip(Node tooltip, Canvas canvas)
{
    bool toolStatus;

    public void Show(double staked, Vector3 place)
    {
        if (staked <= 1)
            return;
        tooltip.Active = toolStatus = true;
        tooltip.Position = place;
        tooltip.Get<PointerTip>()?.Pinned = place;
        Write(NumberText.Of(staked));
    }

    public void Hide()
    {
        if (!toolStatus)
            return;
        Write("");
        tooltip.Active = toolStatus = false;
    }

    public void FollowPointer()
    {
        if (toolStatus)
            tooltip.MoveToPointer(canvas);
    }

    void Write(string text) => tooltip.GetInChildren<Label>(hidden: true)?.Text = text;
}
