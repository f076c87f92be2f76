using Salon.Client.Art;

namespace Salon.Art.Tests;

public class SuitTests
{
    /// Only spades and clubs have a foot, only hearts a notch at the top, and only clubs and hearts are round there.
    [Theory]
    [InlineData(Suit.Spades, true, false, true)]
    [InlineData(Suit.Hearts, false, true, false)]
    [InlineData(Suit.Clubs, true, true, true)]
    [InlineData(Suit.Diamonds, true, false, false)]
    public void Each_suit_has_its_own_shape(Suit suit, bool hasTip, bool isRound, bool hasFoot)
    {
        const int Radius = 100;
        var mark = Suits.Paint(suit, Radius, 1);

        Assert.Equal((hasTip, isRound, hasFoot), (IsInked(0, -0.85f), IsInked(0.3f, -0.7f), IsInked(0.2f, 0.95f)));

        bool IsInked(float x, float y)
        {
            var (across, down) = ((int)(mark.Margin.Left + Radius + x * Radius), (int)(mark.Margin.Top + Radius + y * Radius));
            return mark.Pixels[(down * mark.Width + across) * 4 + 3] > 128;
        }
    }
}
