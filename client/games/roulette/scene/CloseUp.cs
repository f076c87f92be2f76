using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// A round brass frame beside the wheel with a close-up of the ball and its pocket. It grows when the
/// table switches the close camera on.
public static class CloseUp
{
    const float X = 500, Y = 512, Radius = 74;

    /// Returns the view, and the node that the camera shows and hides.
    public static (T View, Node Switch) Add<T>(Node stage, string name, Func<Node, T> addView, double secondsOut = 2) where T : Graphic
    {
        var place = Node.WithRect(name, stage);
        place.Rect!.At(X - Radius, Y - Radius, 2 * Radius, 2 * Radius);
        var lens = Node.WithRect("Lens", place);
        lens.Rect!.Stretch();
        var fade = lens.Add<FadeGroup>(fade => fade.TakesPointer = false);
        lens.AddPainted("Shade", Painted.Get("lens shade", density => LensPainter.PaintShadow(Radius, density))).Rect.Stretch();
        var glass = Node.WithRect("Glass", lens);
        glass.Rect!.Stretch(3, 3, 3, 3);
        glass.Add<ClipArea>(clip => (clip.Corner, clip.RoundCorners) = (Radius - 3, true));
        var view = addView(glass);
        view.Rect.Stretch();
        lens.AddPainted("Frame", Painted.Get("lens frame", density => LensPainter.Frame(Radius, density))).Rect.Stretch();

        var isOn = Node.WithRect(name + "On", place);
        place.Add<SoftSwitch>(softSwitch =>
        {
            (softSwitch.Switch, softSwitch.Seen, softSwitch.SecondsIn, softSwitch.EaseIn) = (isOn, lens, 0.3, Ease.OutBack);
            // The table switches the camera off soon after the stop, so the picture fades slowly: the player has yet to read the pocket.
            (softSwitch.SecondsOut, softSwitch.EaseOut) = (secondsOut, Ease.InCubic);
            softSwitch.Pose = share =>
            {
                fade.Alpha = Math.Clamp(share, 0, 1);
                lens.LocalScale = new(0.7f + 0.3f * share, 0.7f + 0.3f * share, 1);
            };
        });
        return (view, isOn);
    }
}
