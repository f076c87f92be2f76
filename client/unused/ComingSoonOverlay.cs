/*
 * Shows a single notice on the canvas and hides it after two seconds. Show builds the node when
 * needed, brings it to the front and sets the shared hideTime, which OnFrame on the notice itself
 * checks. Calling Show again while it is visible extends the time.
 */
using Salon.Engine;

namespace Salon.Client.Session;

/// A notice that a game isn't available yet.
public sealed class ComingSoonOverlay : Component
{
    const double ShownSeconds = 2;

    static Node? overlayInstance;
    static double hideTime;

    static ComingSoonOverlay() => Statics.OnReset(() => overlayInstance = null);

    public static void Show(string gameName)
    {
        if (Find.ByType<Canvas>() is not { } canvas)
            return;
        // Also builds a new notice when the old node has been destroyed, as the static reference
        // outlives it.
        if (overlayInstance is not { Alive: true })
            overlayInstance = Build(canvas.Node);
        overlayInstance.Active = true;
        overlayInstance.ToFront();
        hideTime = Time.RealNow + ShownSeconds;
    }

    protected override void OnFrame()
    {
        // Hiding instead of destroying lets the next Show reuse the node.
        if (Time.RealNow >= hideTime)
            Node.Active = false;
    }

    static Node Build(Node canvas)
    {
        var notice = Node.WithRect("ComingSoonToast", canvas);
        notice.Rect!.SizeDelta = new(460, 100);
        notice.Add<Picture>().Color = new(0.06f, 0.09f, 0.16f, 0.94f);
        notice.Add<Outline>(outline => (outline.Color, outline.Distance) = (new(0.95f, 0.77f, 0.06f, 0.85f), new(2, -2)));
        var text = Node.WithRect("ComingSoonText", notice);
        text.Rect!.Stretch();
        text.Add<Label>(label =>
        {
            label.Text = "COMING SOON";
            label.Font = Resources.Load<Font>("Montserrat-Bold");
            label.Size = 32;
            label.Color = new(1, 0.85f, 0.25f);
        });
        notice.Add<ComingSoonOverlay>();
        return notice;
    }
}
