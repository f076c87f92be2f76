using System.Numerics;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Dice;

/// Places a board's spots on top of its print.
public static class DiceSpots
{
    /// The foot of a chip is placed this far below the spot's seat, so that the chip's face is on the seat.
    const float FootDrop = 4;

    /// Adds a button whose pivot is the position of its chips. With an outline, the pointer hits only the area inside it. The spot
    /// disposes of the outline.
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
            // Tab and the arrow keys move between buttons, and skip the many spots.
            button.Navigation.Automatic = false;
        });
        return node;
    }

    /// Lights a region if it has won, and under the pointer while a chip can be placed there.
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
