/*
 * Checks how the client cuts numbers to two decimals and splits result texts.
 */
namespace Salon.Client.Tests.Session;

public class HelperTests
{
    /// <summary>
    /// Cutting goes towards zero: -2.349 gives -2.34. The sum 0.1 + 0.2 lies slightly above 0.3 and
    /// must come out as 0.3.
    /// </summary>
    [Theory]
    [InlineData(1234.5678, 1234.56)]
    [InlineData(-2.349, -2.34)]
    [InlineData(0.1 + 0.2, 0.3)]
    [InlineData(0.005, 0)]
    [InlineData(1.5e-05, 0)]
    [InlineData(1.1102230246e-16, 0)]
    [InlineData(7, 7)]
    public void Numbers_are_cut_not_rounded(double number, double cut) => Assert.Equal(cut, Utils.getCustomRoundedNumber(number, 2));

    [Fact]
    public void Result_texts_are_split_into_values()
    {
        Assert.Equal(["A-1", ""], HelperFunction.SplitResult("A-1`"));
        Assert.Equal(["A", "1"], HelperFunction.SplitResult2("A-1"));
        Assert.Equal([""], HelperFunction.SplitResult(null));
    }
}
