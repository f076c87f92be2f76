/*
 * Looks up the screen's band once, at the start, and uses it as the index into two arrays that
 * each subclass supplies. Both need five entries, in the order of ScreenBands.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.GameKit.Cameras;

/// Sets its node's size and height according to the shape of the screen.
public abstract class BandScale(float[] scaleOffset, float[] posOffset) : Component
{
    protected override void OnStart()
    {
        var band = ScreenBands.Of(ScreenBands.Main);
        // An unknown shape gets scale 1 and keeps its height.
        Node.LocalScale = new Vector3(band == ScreenBands.Other ? 1 : scaleOffset[band]);
        if (band != ScreenBands.Other)
            Node.Position = Node.Position with { Y = posOffset[band] };
    }
}

/// <summary>
/// At 16:9, band 4, the node is scaled by 1.3 and its Y becomes -4.73, while X and Z stay.
/// </summary>
public sealed class RouletteScaleScript() : BandScale([0.94f, 1, 1.12f, 1.2f, 1.3f], [-2.8f, -3.14f, -3.75f, -4.15f, -4.73f])
{
    protected override void OnStart()
    {
        Log.Info("inside position()");
        ScreenBands.LogBand(ScreenBands.Main);
        base.OnStart();
    }
}

public sealed class WheelScaleScript() : BandScale([0.94f, 1.12f, 1.12f, 1.2f, 1.3f], [-2.8f, -3.75f, -3.65f, -4.15f, -4.73f]);
