/*
 * Darkens the feathers that did not win. Add places a node on the fan's pivot with ten pictures of
 * one shared drawing, each turned to its number; OnLateFrame then reads table.Shown and fades
 * every picture towards its target.
 */
using Salon.Client.Art;
using Salon.Client.Wheel;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.WheelSingle;

/// While a result is on show, the other feathers sink into shade.
sealed class FanShade : Component
{
    const float Seconds = 0.3f;

    WheelTable table = null!;
    /// <summary>
    /// Starts empty so that the frame loop does nothing, and leaves table alone, until Add has set
    /// both.
    /// </summary>
    Picture[] shades = [];

    public static void Add(Node parent, WheelTable table) => parent.AddPoint("FanShade", new(FanBoard.X, FanBoard.Y)).Add<FanShade>(fan =>
    {
        // The feather is at its widest about 40 units from its axis, so a half width of 46 holds
        // it.
        var shade = Drawings.Get("feather shade", new SKRect(-46, -FanBoard.Outer - 2, 46, -FanBoard.Inner), canvas =>
        {
            using var feather = FanBoard.Feather();
            canvas.Fill(feather, Palette.Hex(0x4A2400).Faded(0.24f));
        });
        fan.table = table;
        fan.shades = [.. Enumerable.Range(0, 10).Select(number =>
        {
            var picture = fan.Node.AddDrawing("Shade", shade);
            picture.Node.TurnClockwise(FanBoard.Angle(number));
            picture.DrawnAlpha = 0;
            return picture;
        })];
    });

    protected override void OnLateFrame()
    {
        for (var number = 0; number < shades.Length; number++)
        {
            var isShaded = table.Shown is { } result && result.Number != number;
            // A full fade takes 0.3 seconds: a frame of 0.03 seconds moves the alpha by 0.1. With
            // no result on show the target is 0 for all ten.
            shades[number].DrawnAlpha = Maths.MoveTowards(shades[number].DrawnAlpha, isShaded ? 1 : 0, Time.Delta / Seconds);
        }
    }
}
