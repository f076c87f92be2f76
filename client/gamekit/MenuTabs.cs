/*
 * Slides a set of tabs between their own open heights and one shared shut height, and holds off
 * clicks during the move. IsShut flips as a move starts, so a Turn in mid-move reverses it.
 */
using Salon.Engine;

namespace Salon.Client.GameKit;

/// Tabs that hang below a rail.
public sealed class MenuTabs(Component owner, Node? clickBlocker, params MenuTab[] tabs)
{
    const float ShutHeight = -30;
    const double BlockedSeconds = 0.55;

    public bool IsShut { get; private set; } = true;

    public void Turn()
    {
        if (IsShut)
            Open();
        else
            Shut();
    }

    public void Open()
    {
        IsShut = false;
        // Needs at least one tab: the first one leads to the closer that is handed this menu.
        tabs[0].Node.GetInParents<MenuCloser>()?.Menu = this;
        foreach (var tab in tabs)
            Move(tab.Node, tab.OpenHeight, tab.OpenSeconds, Ease.OutBounce);
        BlockClicks();
    }

    public void Shut()
    {
        if (IsShut)
            return;
        IsShut = true;
        foreach (var tab in tabs)
            Move(tab.Node, ShutHeight, tab.ShutSeconds, Ease.InBack);
        BlockClicks();
    }

    static void Move(Node tab, float height, double seconds, Ease ease)
    {
        // Ends a move still under way, or two tweens would pull the tab to different heights.
        Tweens.Kill(tab);
        tab.MoveLocalYTo(height, seconds).Eased(ease);
    }

    void BlockClicks()
    {
        if (clickBlocker is null)
            return;
        clickBlocker.Active = true;
        // Restarts the wait: opened at 0 s and shut at 0.3 s, the blocker goes at 0.85 s, not at
        // 0.55 s.
        owner.StopRoutine(nameof(ButtonClickable));
        owner.StartRoutine(ButtonClickable());
    }

    IEnumerator<Wait> ButtonClickable()
    {
        yield return Wait.Seconds(BlockedSeconds);
        clickBlocker!.Active = false;
    }
}

public sealed record MenuTab(Node Node, float OpenHeight, double OpenSeconds, double ShutSeconds);
