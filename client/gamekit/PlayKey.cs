using Salon.Engine;

namespace Salon.Client.GameKit;

/// Enter plays, unless the keys have selected a control: then it presses that.
public static class PlayKey
{
    public static bool IsFree => !Selection.ByKeys || Selection.Current is null;

    public static bool WentDown => IsFree && (Input.WentDown(Key.Enter) || Input.WentDown(Key.PadEnter));
}

/// Escape lets go of the control that the keys have selected, so that Enter plays again.
sealed class PlayKeyRelease : Component
{
    protected override void OnLateFrame()
    {
        if (!PlayKey.IsFree && Input.WentDown(Key.Escape))
            Selection.Current = null;
    }
}
