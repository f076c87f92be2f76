/*
 * Plays the coin animation for a win. CoinInstantition is the way in and the rest runs on timers:
 * StartCoinTweening makes the coins and sends them up, MoveTowardsPocket flies each one off, and
 * ResetAndDestroyCoin ends it. Pocket has to be set before the coins take off, because its
 * position is read only then.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.WheelTriple;

/// After a win, four coins rise from the hub together and fly to the balance one after the other.
public sealed class CoinFlight : Component
{
    const float Radius = 19, RiseTo = 120;
    const double StartAfter = 1, RiseSeconds = 0.5, FlyAfter = 1, FlightStep = 0.5;

    /// The coins rise on either side of the winning fields.
    static readonly float[] lanes = [-126, -78, 78, 126];

    /// The node that the coins fly to.
    public Node Pocket = null!;

    static Sprite coinPrefab => Drawings.Get("win coin", Shapes.Around(0, 0, Radius + 12), Draw);

    public void CoinInstantition() => After(StartAfter, StartCoinTweening);

    void StartCoinTweening()
    {
        // The coins take off together but need 0.5, 1, 1.5 and 2 seconds, so they land one by one,
        // 2.5 to 4 seconds after CoinInstantition.
        foreach (var (i, lane) in lanes.Index())
        {
            var coin = Node.AddDrawing("Coin", coinPrefab).Node;
            var seconds = (i + 1) * FlightStep;
            coin.MoveLocalTo(new(lane, RiseTo, 0), RiseSeconds).Eased(Ease.OutBack);
            // FlyAfter has to stay longer than RiseSeconds, or the flight would start while the
            // rise still moves the same node.
            After(FlyAfter, () => MoveTowardsPocket(coin, seconds));
        }
        SalonButton.Sound("Table/coin", 1);
    }

    void MoveTowardsPocket(Node coin, double seconds)
    {
        coin.ScaleTo(0.5f, seconds);
        coin.MoveTo(Pocket.Position, seconds).Eased(Ease.OutFlash).Then(() => ResetAndDestroyCoin(coin));
    }

    static void ResetAndDestroyCoin(Node coin)
    {
        SalonButton.Sound("Table/purse", 1);
        coin.Destroy();
    }

    static void Draw(SKCanvas canvas)
    {
        using var disc = Shapes.Circle(0, 0, Radius);
        canvas.DrawShadow(disc, 4, 0.7f);
        canvas.Fill(disc, Ink.Lit(0, 0, Radius, Gradient.Gilt));
        canvas.Sunburst(18, Radius * 1.3f, Palette.Gold700.Faded(0.45f));
        canvas.Bead(Radius - 1.5f, 3);
        // The dark star goes first and slightly off centre, so that a rim of it shows beside the
        // pale one as a shadow.
        canvas.Star(0.6f, 0.9f, Radius * 0.66f, Palette.Gold900);
        canvas.Star(0, 0, Radius * 0.66f, Palette.Gold50);
    }
}
