using System.Globalization;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// An amount on a label, which rolls from one to the next. The label's text is the new one at once.
public sealed class RollingNumber : Component
{
    double from, length;
    double elapsed = double.PositiveInfinity;

    /// Stands there while there is no amount.
    public string WhileEmpty = "";

    /// By default whole amounts have no decimals.
    public string? Form;

    /// Seconds, whatever the difference; by default it takes the longer the more there is to go.
    public double? Seconds;

    public double? Amount { get; private set; }

    public Signal Arrived { get; } = new();

    /// The room that the whole amount needs, though it is still to be counted up.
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

    /// None clears it. The first amount stands there at once.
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

    /// Rolls from nothing. Until it begins nothing is seen.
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

    /// Digits of one width stand still while they change.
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
