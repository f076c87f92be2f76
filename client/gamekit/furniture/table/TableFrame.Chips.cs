using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

public sealed partial class TableFrame
{
    const string ChipSound = "Table/chip";

    /// Adds the tray with chips of any values. right: where their row ends, if there are buttons beside them in the tray.
    public Button[] AddChips(IEnumerable<int> values, Action<int> choose, float? right = null)
    {
        chipsRight = right;
        return AddChips([.. values.Select(value => (value, (Action)(() => choose(value))))]);
    }

    /// Adds the tray of chips, each with its action. Code finds them by name, such as "50-Chip".
    public Button[] AddChips(params ReadOnlySpan<(int Value, Action Choose)> row)
    {
        chips = row.Length;
        var buttons = new Button[row.Length];
        for (var i = 0; i < row.Length; i++)
        {
            buttons[i] = ChipButton.Add(lower, row[i].Value, TablePlan.Chip(i, row.Length, chipsRight), TablePlan.ChipRadius(row.Length));
            buttons[i].Clicked.Wire(row[i].Choose);
            buttons[i].Clicked.Add(() => SalonButton.Sound(ChipSound, 1));
        }
        return buttons;
    }
}
