using Salon.Engine;

namespace Salon.Client.GameKit;

/// Enter plays, unless the keys have selected a control: then it presses that.
public static class PlayKey
{
    public static bool IsFree => !Selection.TakesEnter;

    public static bool WentDown => IsFree && (Input.WentDown(Key.Enter) || Input.WentDown(Key.PadEnter));

    /// For chips and spots. Once the keys have pressed one, Enter plays again and Space presses it, if the table plays by Enter.
    public static void LeavesEnter(this Button button) => button.Clicked.Add(() =>
    {
        if (Selection.Current == button.Node && button.Node.GetInParents<TableKeys>() is { PlaysByEnter: true })
            Selection.LeaveEnter();
    });
}
