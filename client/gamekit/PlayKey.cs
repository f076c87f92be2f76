using Salon.Engine;

namespace Salon.Client.GameKit;

/// Enter plays, unless a control has been selected with the keyboard: then it presses that control.
public static class PlayKey
{
    public static bool IsFree => !Selection.TakesEnter;

    public static bool WentDown => IsFree && (Input.WentDown(Key.Enter) || Input.WentDown(Key.PadEnter));

    /// For chips and spots. After one has been pressed with the keyboard, Enter plays again and Space presses it, if the
    /// table plays with Enter.
    public static void ReleasesEnter(this Button button) => button.Clicked.Add(() =>
    {
        if (Selection.Current == button.Node && button.Node.GetInParents<TableKeys>() is { PlaysByEnter: true })
            Selection.ReleaseEnter();
    });
}
