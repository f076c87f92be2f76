using System.Globalization;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// Lets the number on a label roll to its new value. What the label says is new at once.
public sealed class RollingNumber : Component
{
    Label label = null!;
    string seen = "";
    double from, to, length;
    double elapsed = double.PositiveInfinity;
    string format = "";

    /// Stands there while the label says nothing.
    public string WhileEmpty = "";

    /// A number is drawn in this form, however the label spells it.
    public string? Form;

    /// Seconds, whatever the difference; by default it takes the longer the more there is to go.
    public double? Seconds;

    public Signal Arrived { get; } = new();

    /// Rolls from nothing. Until it begins nothing is seen.
    public void CountUp(double delay)
    {
        seen = label.Text;
        (from, to) = (0, Read(seen) ?? 0);
        Begin(delay);
    }

    /// Shows what the label says, at once.
    public void Rest()
    {
        seen = label.Text;
        to = Read(seen) ?? 0;
        elapsed = double.PositiveInfinity;
        (label.Drawn, label.TabularDigits) = (Resting, false);
    }

    string? Resting => seen.Length == 0 ? WhileEmpty : Form is null ? null : Read(seen)?.ToString(Form, CultureInfo.InvariantCulture);

    protected override void OnCreate()
    {
        label = Node.Get<Label>()!;
        Rest();
    }

    protected override void OnLateFrame()
    {
        if (label.Text != seen)
            Change();
        if (double.IsPositiveInfinity(elapsed))
            return;
        elapsed += Time.Delta;
        if (elapsed < 0)
            return;
        if (elapsed >= length)
        {
            elapsed = double.PositiveInfinity;
            (label.Drawn, label.TabularDigits) = (Resting, false);
            Arrived.Invoke();
            return;
        }
        label.Drawn = Now.ToString(format, CultureInfo.InvariantCulture);
    }

    double Now => double.IsPositiveInfinity(elapsed)
        ? to
        : from + (to - from) * Ease.OutCubic.At((float)Math.Clamp(elapsed / length, 0, 1));

    void Change()
    {
        var wasNumber = Read(seen) is not null;
        var before = Now;
        seen = label.Text;
        if (wasNumber && Read(seen) is { } next && next != before)
        {
            (from, to) = (before, next);
            Begin(0);
            return;
        }
        Rest();
    }

    void Begin(double delay)
    {
        length = Seconds ?? Math.Clamp(0.3 + 0.12 * Math.Log10(Math.Max(1, Math.Abs(to - from))), 0.3, 0.9);
        elapsed = -delay;
        var point = seen.IndexOf('.');
        // Digits of one width stand still while they change.
        label.TabularDigits = true;
        format = Form ?? (point < 0 ? "0" : "00." + new string('0', seen.Length - point - 1));
        label.Drawn = delay > 0 ? "" : Now.ToString(format, CultureInfo.InvariantCulture);
    }

    static double? Read(string text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : null;
}
