/*
 * Draws a roulette's cloth and wheel and puts ZoomLatest on the camera that looks at them. Input
 * takes one of two paths, chosen by the "Keys" toggle: MouseFingers feeds touches that ZoomLatest
 * reads by itself, or the page calls FollowDesktop.
 */
using Salon.Client.Art;
using Salon.Client.Gallery;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit.Cameras;

/// Shows a roulette's cloth in the world, for a camera to zoom into.
public abstract class ZoomingPage : BenchPage
{
    protected override CanvasMode Mode => CanvasMode.World;
    protected override string Hint => "The mouse replaces fingers: scroll to pinch, drag to pan.";

    protected override void Print(SKCanvas canvas)
    {
        new ClothPlan("ROULETTE").Draw(canvas);
        using var place = canvas.At(311, 352);
        PaintedWheel.Draw(canvas, 220, WheelPlan.European);
    }

    /// <summary>
    /// Stretches an area over the page to catch the pointer, and returns the component so that the
    /// caller can switch it off.
    /// </summary>
    private protected static MouseFingers AddFingers(Node over)
    {
        var glass = Node.WithRect("Glass", over);
        glass.Rect!.Stretch();
        glass.Add<HitArea>();
        return glass.Add<MouseFingers>();
    }
}

public sealed class ZoomPage : ZoomingPage
{
    protected override string Title => "ZOOM AND PAN";

    protected override void Lay(TableFrame frame, Node over)
    {
        var zoom = frame.Camera.Node.Add<ZoomLatest>();
        var fingers = AddFingers(over);
        var keys = SalonToggle.Add(over, "Keys", "Wheel and W A S D");
        keys.Rect.At(900, 20, 220, 24);
        // Only one path may be active, or a turn of the mouse wheel would zoom twice.
        keys.Changed.Wire(isOn => fingers.Enabled = !isOn);
        var reset = SalonButton.Add(over, "Reset", "Reset", "zoom_out_map");
        reset.Rect.At(1136, 12, 128, 40);
        reset.Clicked.Wire(zoom.ResetZoom);
        // Checks the toggle's effect each time it runs, so switching needs no other step.
        zoom.Every(0, 0, () =>
        {
            if (!fingers.Enabled)
                zoom.FollowDesktop();
        });
    }
}
