using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.CardsBlackjack;

public static class BlackjackPlan
{
    public const float CardWidth = 96, CardStep = 26.4f, CardsY = 421, TotalY = 506, ChipsY = 568, SplitShift = 108, SpotRadius = 38;

    /// The printed bands are arcs around a point far behind the dealer.
    public const float ArcX = 640, ArcY = -900, InsuranceRadius = 1240;

    public static readonly float[] SpotsX = [350, 930];

    public static readonly SKPoint DealerCards = new(640, 207), Shoe = new(1104, 152), Discards = new(176, 152);

    public static readonly SKRect Rack = new(524, 80, 756, 128), Question = Figures.Box(640, 497, 264, 208);

    /// The dealer's wrist and the arm's angle. Every state of the figure moves it from one of these to another.
    public static readonly (float X, float Y, float Degrees)
        OtherArm = (440, 134, -10), Idle = (840, 134, 10), AtShoe = (880, 132, -40),
        AtDealer = (776, 134, 44), AtLeftSpot = (600, 216, 52), AtRightSpot = (900, 232, -8);

    public static SKPoint Insurance(int spot) => Figures.Polar(ArcX, ArcY, InsuranceRadius, spot == 0 ? 107.5f : 72.5f);
}
