using Salon.Engine;

namespace Salon.Client.GameKit;

/// The table's messages to the player, apart from numbers.
public sealed partial class TableFrame
{
    const float MiddleOfBoard = 907, MiddleOfTable = 676;

    public AlertBox AddAlert(bool overBoard = true) => AddAlert(overBoard ? MiddleOfBoard : MiddleOfTable, 146);

    /// Adds the alert box, centred on a position of the table's own.
    public AlertBox AddAlert(float x, float y, float width = AlertBox.UsualWidth) => AlertBox.Add(messages, x, y, width);

    public PointerTip AddTip(string name = "Tooltip") => PointerTip.Add(messages, name);

    /// Adds the sign with the win line and the result's tablet.
    public TableSign AddSign() => TableSign.Add(upper, () => topUp is { Shown: true });

    public ResultStrip AddStrip(StripPlan plan) => ResultStrip.Add(lower, plan);

    /// Adds the ring around the seconds that are left, in the main button's place.
    public CountdownRing AddCountdown() => CountdownRing.Add(lower);
}
