using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// A column of the history or the rules. Its width is relative: all columns together fill their window.
public sealed record RowColumn(string Caption, float Width, Anchor Anchor = Anchor.MiddleLeft)
{
    public static readonly RowColumn
        No = new("NO.", 52) { Ink = Words.QuietInk },
        Hand = new("HAND", 150),
        Play = new("PLAY", 90, Anchor.MiddleRight),
        Won = new("WON", 108, Anchor.MiddleRight) { InkAboveZero = Palette.LiveText.ToColor() };

    public Color Ink { get; init; } = Words.ValueInk;

    /// The colour of amounts above zero.
    public Color? InkAboveZero { get; init; }

    public static RowColumn Result(string caption, float width = 80) => new(caption, width, Anchor.MiddleCenter);
}

/// A text, an amount, a tablet, or several tablets side by side.
public readonly record struct RowCell(string Text, double Amount, Tablet[] Tablets)
{
    public static implicit operator RowCell(string text) => new(text, 0, []);

    public static implicit operator RowCell(double amount) => new(AmountText.Of(amount), amount, []);

    public static implicit operator RowCell(Tablet tablet) => new(tablet.Text, 0, [tablet]);

    public static implicit operator RowCell(Tablet[] tablets) => new(string.Join(' ', tablets.Select(tablet => tablet.Text)), 0, tablets);
}
