/*
 * Shows the states of the status slot next to each other, in two columns and five rows. Slot
 * creates an empty one at its place in the grid and Build then fills it. They are all filled with
 * instant: true, so the page can be judged without waiting for a transition.
 */
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

public sealed class StatusPage : KitPage
{
    protected override void Build(NodeRect page)
    {
        Slot(page, "trust", 0, 0).Show(default, instant: true);
        Slot(page, "first step", 1, 0).ShowProgress(1, false, "Connecting to the house", instant: true);
        // The number is the step and the flag tells whether it is done; compare the unfinished
        // first step above.
        Slot(page, "second step done", 0, 1).ShowProgress(2, true, "Checking your name", instant: true);
        Slot(page, "all done", 1, 1).ShowProgress(3, true, "Welcome", instant: true);
        Slot(page, "error", 0, 2).ShowMessage(StatusTone.Error, MirelIcon.None, "Wrong password", null, instant: true);
        Slot(page, "error with a second line", 1, 2).ShowMessage(
            StatusTone.Error, MirelIcon.Lock, "Account blocked", "Ask the house for help", instant: true);
        Slot(page, "warning", 0, 3).ShowMessage(StatusTone.Warn, MirelIcon.None, "This takes longer than usual", null, instant: true);
        Slot(page, "success", 1, 3).ShowMessage(StatusTone.Success, MirelIcon.None, "Password changed", null, instant: true);
        Slot(page, "information", 0, 4).ShowMessage(StatusTone.Info, MirelIcon.None, "Your session has ended", null, instant: true);
        // Checks that the second text gives way when the first is too long for one line. If it can
        // be read on the page, that rule is broken.
        Slot(page, "too long for one line", 1, 4).ShowMessage(
            StatusTone.Warn, MirelIcon.None, "The house is being repaired; please come back in a few minutes",
            "Never shown", instant: true);
    }

    static MirelStatusSlot Slot(NodeRect page, string caption, int column, int row)
    {
        // Column 1, row 2 lands at x = 700, y = 310. The slot is given the same 404 by 48 as its
        // cell, so change both together.
        var cell = Cell(page, caption, 140 + 560 * column, 90 + 110 * row, 404, 48);
        return MirelStatusSlot.Create(cell, Size(404, 48));
    }
}
