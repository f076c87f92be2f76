using System.Numerics;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Dice;

/// Lays spots over a print.
public static class DiceSpots
{
    /// A chip's foot lies below its seat, so that its face is on it.
    const float FootDrop = 4;

    /// A button whose pivot is the seat of its chips. With an outline, which it keeps, the pointer meets only that.
    public static Node AddSpot(this Node layer, string name, SKRect box, SKPoint seat, SKPath? outline = null)
    {
        seat.Y += FootDrop;
        var node = Node.WithRect(name, layer);
        node.Rect!.Pivot = new((seat.X - box.Left) / box.Width, 1 - (seat.Y - box.Top) / box.Height);
        node.Rect.At(box.Left, box.Top, box.Width, box.Height);
        node.Add<OutlineHitArea>(area => (area.Outline, area.Origin) = (outline, seat));
        node.Add<Button>(button =>
        {
            button.Transition = Transition.None;
            // Tab and the arrow keys lead from button to button, not over all spots.
            button.Navigation.Automatic = false;
        });
        return node;
    }

    /// Lights a region when it has won, and under the pointer while it would take a chip.
    public static SpotLight AddLight(this Node layer, BetRegion region, RegionTable table, SKRect place, Sprite lit)
    {
        var light = SpotLight.Add(layer, "Light", place, lit);
        var hover = region.moImage = Node.WithRect("Hover", light.Node);
        hover.Active = false;
        light.HasWon = () => region.Highlight != RegionLight.Off;
        light.IsPointedAt = () => hover.Active && table is { canAcceptBet: true, IsGameInProgress: false, IsRebet: false };
        return light;
    }

    sealed class OutlineHitArea : HitArea
    {
        public SKPath? Outline;
        public SKPoint Origin;

        public override bool IsHitAt(Vector2 local) => Outline?.Contains(Origin.X + local.X, Origin.Y - local.Y) ?? true;

        protected override void OnDestroy() => Outline?.Dispose();
    }
}
