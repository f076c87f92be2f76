/*
 * Turns each spot of the rules into nodes on the stage, using the SpotPlan that the look returns
 * for it. AddSpot creates the pad, an optional second pad, the chip's seat and the light, hands
 * them to the WheelSpot component, and wires the clicks to it. Lights and shades go under one node
 * and pads under another that is added later, which keeps the two layers apart.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.Wheel;

/// The spots of a board: their lights, and on top of those the pads that the pointer hits and that hold the chips.
sealed class SpotLayers(Node stage, WheelLook look, OneWheelTable table)
{
    readonly Node lights = stage.AddPoint("Lights");

    public Node Spots { get; } = stage.AddPoint("Spots");

    public TSpot AddSpot<TSpot>(Spot spot) where TSpot : WheelSpot, new()
    {
        var plan = look.PlanOf(spot);
        var node = AddPad(Spots, spot.Position, plan.Pad);
        node.TurnClockwise(plan.Degrees);
        if (plan.SecondPad is { } pad)
        {
            // The plan gives this pad in the coordinates of Spots, like the first. Created
            // directly under the first pad, its position would count from that pad's corner, so it
            // is placed and turned before it changes parents. The seat below follows the same
            // order.
            var second = AddPad(Spots, "Pad", pad);
            second.TurnClockwise(plan.Degrees);
            second.SetParent(node);
        }
        var seat = Spots.AddPoint("BetPos", plan.Seat + new SKPoint(0, 2));
        seat.SetParent(node);
        var region = node.Add<TSpot>(region =>
        {
            region.Spot = spot;
            region.gameLogic = table;
            region.ChipPlace = seat;
            region.Light = AddLight(spot, plan);
            (region.KeyToDetect, region.KeyToDetect2) = (plan.Key, plan.SecondKey);
        });
        // Straight spots get no shade, and neither does any spot if the look has no shade colour.
        if (!region.IsStraight && look.Shade is { } shade)
            AddShade(region, plan, shade);
        var button = node.Add<Button>(button => button.Transition = Transition.None);
        button.Navigation.Automatic = false;
        button.Clicked.Wire(region.OnClick);
        return region;
    }

    public static Node AddPad(Node parent, string name, SKRect pad)
    {
        var node = Node.WithRect(name, parent);
        node.Rect!.At(pad.Left, pad.Top, pad.Width, pad.Height);
        node.Add<HitArea>();
        return node;
    }

    void AddShade(WheelSpot group, SpotPlan plan, SKColor shade)
    {
        // Grows the pad by 2 on each side, then rounds outwards to whole units: edges at 10.4 and
        // 50.2 become 8 and 53.
        var box = SKRectI.Ceiling(plan.Pad.Inset(-2), outwards: true);
        FieldShade.Add(lights, group, Drawings.Get($"{look.Name} shade {group.BetPos}", box, canvas =>
        {
            using var shape = plan.Shape();
            canvas.Fill(shape, shade);
        })).ToBack();
    }

    SpotLight AddLight(Spot spot, SpotPlan plan)
    {
        // This path only measures the box and is disposed when the method ends. The drawing
        // callback creates its own, so it doesn't depend on when it is run.
        using var outline = plan.Shape();
        var box = SKRectI.Ceiling(outline.TightBounds.Inset(-22), outwards: true);
        var glow = lights.AddDrawing("Light" + spot.Position, Drawings.Get($"{look.Name} light {spot.Type} {spot.Position}", box, canvas =>
        {
            using var shape = plan.Shape();
            Inlay.Light(canvas, shape);
        }));
        glow.DrawnAlpha = 0;
        return glow.Node.Add<SpotLight>(light => (light.Table, light.Glow) = (table, glow));
    }
}
