/*
 * Checks how Money reads amounts from text and how it cuts them to two decimals.
 */
using Salon.Rules;

namespace Salon.Rules.Tests;

public class MoneyTests
{
    [Theory]
    [InlineData("1234.56", 1234.56)]
    [InlineData("0", 0)]
    [InlineData("3000000000.5", 3000000000.5)]
    [InlineData("10000000000000", 1e13)]
    public void Amounts_are_parsed(string text, double expected)
    {
        Assert.True(Money.TryRead(text, out var amount));
        Assert.Equal(expected, amount);
    }

    /// <summary>
    /// A refused text must leave 0 in the out parameter, so that a caller who goes on with it has
    /// no odd amount.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("NaN")]
    [InlineData("Infinity")]
    [InlineData("1e999")]
    [InlineData("1e15")]
    [InlineData("-0.01")]
    [InlineData("1,5")]
    [InlineData("12 chips")]
    public void Invalid_amounts_are_refused(string? text)
    {
        Assert.False(Money.TryRead(text, out var amount));
        Assert.Equal(0, amount);
    }

    /// <summary>
    /// Plain multiplying and flooring would fail for 0.29, as 0.29 * 100 is 28.999999999999996 in a
    /// double. With 4E18, a hundredfold value no longer fits into a long, yet the amount must come
    /// back unchanged.
    /// </summary>
    [Theory]
    [InlineData(2.0 / 18, 0.11)]
    [InlineData(0.29, 0.29)]
    [InlineData(9999.999, 9999.99)]
    [InlineData(1.4E-17, 0)]
    [InlineData(3.5E-05, 0)]
    [InlineData(7, 7)]
    [InlineData(4E18, 4E18)]
    public void Amounts_are_truncated_not_rounded(double amount, double expected) => Assert.Equal(expected, Money.Cut(amount, 2));
}
