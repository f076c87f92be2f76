using Salon.Engine;

namespace Salon.Client.GameKit;

/// What the table says to the player, apart from numbers.
public sealed partial class TableFrame
{
    const float MiddleOfBoard = 907, MiddleOfTable = 676;

    /// The table's logic finds the box and its message by their names; only the title is given to it.
    public Label AddAlert(bool overBoard = true) => AlertBox.Add(messages, overBoard ? MiddleOfBoard : MiddleOfTable).Title;

    public Node AddTip(string name = "Tooltip") => PointerTip.Add(messages, name);

    /// The sign with the win line and the result's tablet.
    public TableSign AddSign() => TableSign.Add(upper);

    public Label AddLastResults() => ResultStrip.Add(lower).Results;

    /// The ring round the seconds that are left. The table's logic finds what it colours by name.
    public Label AddCountdown(string ringName) => CountdownRing.Add(lower, ringName).Left;
}
