using System.Globalization;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// An amount on a label, which rolls from one value to the next. The label's text changes at once.
public sealed class RollingNumber : Component
{
    double from, length;
    double elapsed = double.PositiveInfinity;

    /// Shown while there is no amount.
    public string WhileEmpty = "";

    /// The number format. By default whole amounts have no decimals.
    public string? Form;

    /// The duration in seconds, whatever the difference; by default a larger difference takes longer.
    public double? Seconds;

    public double? Amount { get; private set; }

    public Signal Arrived { get; } = new();

    /// The width of the final amount, even while it is still counting up.
    public float WidestText
    {
        get
        {
            var (drawn, tabular) = (Label.Drawn, Label.TabularDigits);
            (Label.Drawn, Label.TabularDigits) = (null, true);
            var width = Label.PreferredWidth;
            (Label.Drawn, Label.TabularDigits) = (drawn, tabular);
            return width;
        }
    }

    Label Label => Node.Get<Label>()!;

    string Format => Form ?? AmountText.Form(Amount ?? 0);

    double Now => elapsed >= length
        ? Amount ?? 0
        : from + (Amount!.Value - from) * Ease.OutCubic.At((float)Math.Max(0, elapsed / length));

    /// Shows an amount; null clears it. The first amount appears without rolling.
    public void Show(double? amount)
    {
        if (amount == Amount)
            return;
        var (before, rolls) = (Now, Amount is not null && amount is not null);
        Write(amount);
        if (rolls && before != amount)
            Roll(before, 0);
        else
            Rest();
    }

    /// Rolls up from zero. The number is invisible until it starts.
    public void CountUp(double amount, double delay = 0)
    {
        Write(amount);
        Roll(0, delay);
    }

    protected override void OnCreate() => Write(Amount);

    protected override void OnLateFrame()
    {
        if (double.IsPositiveInfinity(elapsed))
            return;
        elapsed += Time.Delta;
        if (elapsed >= length)
        {
            Rest();
            Arrived.Invoke();
        }
        else if (elapsed >= 0)
        {
            Label.Drawn = Now.ToString(Format, CultureInfo.InvariantCulture);
        }
    }

    void Write(double? amount)
    {
        Amount = amount;
        Label.Text = amount is { } sum ? sum.ToString(Format, CultureInfo.InvariantCulture) : WhileEmpty;
    }

    /// Digits of equal width keep the number from moving while it changes.
    void Roll(double start, double delay)
    {
        from = start;
        length = Seconds ?? Math.Clamp(0.3 + 0.12 * Math.Log10(Math.Max(1, Math.Abs(Amount!.Value - start))), 0.3, 0.9);
        elapsed = -delay;
        Label.TabularDigits = true;
        Label.Drawn = delay > 0 ? "" : start.ToString(Format, CultureInfo.InvariantCulture);
    }

    void Rest()
    {
        elapsed = double.PositiveInfinity;
        (Label.Drawn, Label.TabularDigits) = (null, false);
    }
}
