using Salon.Engine;

namespace Salon.Client.GameKit;

/// Enter plays, unless the keys have selected a control: then it presses that.
public static class PlayKey
{
    public static bool IsFree => !Selection.ByKeys || Selection.Current is null;

    public static bool WentDown => IsFree && (Input.WentDown(Key.Enter) || Input.WentDown(Key.PadEnter));
}
