/*
 * Drops a pawn picture onto its node's position by moving the picture, not the node. OnStart plays
 * the sound and sets the first pose; OnLateFrame advances fallen until the time is up. Since
 * fallen is not set back, an instance falls once.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// The gold pawn that marks the winning number. It drops onto the cloth and bounces.
public sealed class FallingPawn : Component
{
    const float FallSeconds = 0.3f, Height = 40;

    Picture pawn = null!;
    float fallen;

    public static Node Template(Node parent)
    {
        var node = Node.WithRect("Pawn", parent);
        node.Rect!.SizeDelta = Vector2.Zero;
        node.Add<FallingPawn>(marker =>
        {
            var thing = Painted.Get("pawn", MarkerPainter.Paint);
            marker.pawn = node.AddPainted("Look", thing);
            marker.pawn.Rect.FitTo(thing);
        });
        node.Active = false;
        return node;
    }

    protected override void OnStart()
    {
        SalonButton.Sound("Table/pawn", 1);
        // Without this, the pawn could be seen at rest before it falls.
        Pose();
    }

    protected override void OnLateFrame()
    {
        if (fallen >= FallSeconds)
            return;
        // The last step may pass 0.3 seconds; Pose clamps it.
        fallen += Time.Delta;
        Pose();
    }

    void Pose()
    {
        var fraction = Math.Clamp(fallen / FallSeconds, 0, 1);
        pawn.Rect.AnchoredPosition = new(0, Height * (1 - Ease.OutBounce.At(fraction)));
        // Fully visible after a sixth of the fall, 0.05 seconds.
        pawn.DrawnAlpha = Math.Min(1, fraction * 6);
    }
}
