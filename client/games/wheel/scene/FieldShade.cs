using Salon.Engine;

namespace Salon.Client.Wheel;

/// Darkens a field of the board while a result is shown that the field doesn't cover.
public sealed class FieldShade : Component
{
    const float Seconds = 0.3f;

    WheelSpot spot = null!;
    Picture picture = null!;

    public static Node Add(Node point, WheelSpot spot, Sprite shade)
    {
        var picture = point.AddDrawing("Shade", shade);
        picture.DrawnAlpha = 0;
        return picture.Node.Add<FieldShade>(field => (field.spot, field.picture) = (spot, picture)).Node;
    }

    protected override void OnLateFrame()
    {
        var isShaded = spot.gameLogic.Shown is { } result && Array.IndexOf(spot.Covers, result.Number) < 0;
        picture.DrawnAlpha = Maths.MoveTowards(picture.DrawnAlpha, isShaded ? 1 : 0, Time.Delta / Seconds);
    }
}
