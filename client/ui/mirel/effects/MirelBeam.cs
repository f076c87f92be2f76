/*
 * Sends a tilted beam across an area, using the base class's timer and supplying only the picture,
 * the timings and the position.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// A wide, faint beam that crosses a whole background.
public sealed class MirelBeam : LightSweep
{
    const float Margin = 300;

    public MirelBeam()
    {
        Interval = 14;
        Duration = 2.8f;
        Delay = 3;
    }

    public static MirelBeam Add(NodeRect area, float alpha)
    {
        var beam = MirelWidgets.Img("Beam", area, MirelArt.Shine, Color.White.WithAlpha(alpha));
        MirelWidgets.Place(beam.Rect, new(0, 0.5f), new(0.5f, 0.5f), Vector2.Zero, new(220, 1100));
        beam.Node.LocalRotation = MirelFx.Turned(-22);
        return area.Node.Add<MirelBeam>(sweep => sweep.Carry(beam));
    }

    protected override void Move(Picture light, float t)
    {
        // Runs from -300 to the width plus 300. At a width of 1000, t = 0.5 gives 0.5 * 1600 - 300
        // = 500.
        float x = MirelFx.InOutSine(t) * (Rect.Width + 2 * Margin) - Margin;
        light.Rect.AnchoredPosition = new Vector2(x, 0);
    }
}
