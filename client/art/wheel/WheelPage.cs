/*
 * Shows the European wheel in three views side by side, from different eyes, with the ball lying
 * in pocket 17. Each view gets a wheel of its own.
 */
using Salon.Engine;

namespace Salon.Client.Art;

public sealed class WheelPage : GalleryPage
{
    public override Color Background => Color.Hex(0x0B3B2C);

    public override void Build(Node canvas)
    {
        Show(canvas, 0, 0, 700, 720, view => view.FieldOfView = 32);
        Show(canvas, 700, 0, 580, 360, view => (view.Eye, view.LooksAt, view.FieldOfView) = (new(0, 1.2f, 3.6f), new(0, 0.02f, 0), 28));
        Show(canvas, 700, 360, 580, 360,
            view => (view.Eye, view.LooksAt, view.FieldOfView) = (new(0.1f, 1.05f, 1.5f), new(0, 0, 0.38f), 24));
    }

    static void Show(Node canvas, float x, float y, float width, float height, Action<SolidView> look)
    {
        var wheel = new RouletteWheel(WheelPlan.European);
        wheel.Turned = 170;
        // The ball hangs on the root and doesn't turn with the rotor, so the rotor's rotation is
        // added here and Turned has to be set before.
        wheel.Ball.LocalPosition = RouletteWheel.BallAt(RouletteWheel.PocketRadius, wheel.Turned + wheel.DegreesOf(wheel.Plan.IndexOf(17)));
        var node = Node.WithRect("View", canvas);
        node.Rect!.At(x, y, width, height);
        node.Add<SolidView>(view =>
        {
            // ShowIn picks the light map by the view's lamp, so a look that moves the lamp must
            // come first.
            look(view);
            wheel.ShowIn(view);
        });
    }
}
