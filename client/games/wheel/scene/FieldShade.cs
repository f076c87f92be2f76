using Salon.Engine;

namespace Salon.Client.Wheel;

/// Lies over a field of the board, which sinks into it while another field's result is on show.
public sealed class FieldShade : Component
{
    const float Seconds = 0.3f;

    WheelTable table = null!;
    Picture picture = null!;
    int number;

    public static Node Add(Node point, WheelTable table, int number, Sprite shade)
    {
        var picture = point.AddDrawing("Shade", shade);
        picture.DrawnAlpha = 0;
        return picture.Node.Add<FieldShade>(field =>
        {
            field.table = table;
            field.picture = picture;
            field.number = number;
        }).Node;
    }

    protected override void OnLateFrame()
    {
        var isShaded = table.Shown is { } result && result.Number != number;
        picture.DrawnAlpha = Maths.MoveTowards(picture.DrawnAlpha, isShaded ? 1 : 0, Time.Delta / Seconds);
    }
}
