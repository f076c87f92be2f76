using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.WheelRiches;

/// A wheel's frame whose even and odd bulbs light up in turn.
sealed class RunningBulbs : Component
{
    const float AtRest = 0.6f, InSpin = 0.12f;

    Picture second = null!;
    Func<bool> spins = null!;
    float waited;

    /// The frame shows the first picture, and the second is on top of it, so that both are ready when the table opens.
    public static void Add(Picture frame, float radius, int bulbs, Func<bool> spins) => frame.Node.Add<RunningBulbs>(running =>
    {
        running.spins = spins;
        running.second = Node.WithRect("OddBulbs", frame.Node).Add<Picture>(picture => picture.TakesPointer = false);
        running.second.Sprite = Painted.Get($"odd bulbs {radius}", density => RichesWheel.PaintBulbs(radius, bulbs, 1, density));
        running.second.Rect.SizeDelta = new(2 * radius, 2 * radius);
    });

    protected override void OnLateFrame()
    {
        waited += Time.Delta;
        if (waited < (spins() ? InSpin : AtRest))
            return;
        waited = 0;
        second.DrawnAlpha = 1 - second.DrawnAlpha;
    }
}
