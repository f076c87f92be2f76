/*
 * Builds a clipped band over a panel and lets the base class time its passes. The lite tier does
 * not stop it but lengthens its pauses. Running guards the base class's OnFrame: switched off, it
 * ends a pass through Stop, while a wait that has begun just stands still.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// A slanted band of light across a panel.
public sealed class MirelSheen : LightSweep
{
    const float MinLitePause = 12;

    public MirelSheen()
    {
        Interval = 6;
        Duration = 0.9f;
        Delay = 1.25f;
    }

    public float BandWidth { get; set; } = 56;
    public float Angle { get; set; } = -20;

    /// When off, no new pass starts, and a running one ends.
    public new bool Running { get; set; } = true;

    /// <summary>
    /// In the lite tier the default of 6 becomes 12, while an interval of 20 stays 20.
    /// </summary>
    protected override float Pause => MirelLiteTier.Active ? Math.Max(Interval, MinLitePause) : Interval;
    protected override bool MayStart => true;

    /// The light is clipped to the panel's outline.
    public static MirelSheen Add(NodeRect target, float chamfer, float alpha)
    {
        var area = MirelWidgets.Stretch(MirelWidgets.Rect("Sheen", target), 0, chamfer, 0, chamfer);
        area.Node.Add<ClipArea>(clip =>
        {
            clip.Padding = new Vector4(0, -chamfer, 0, -chamfer);
            clip.Corner = chamfer;
        });
        var band = MirelWidgets.Img("Band", area, MirelArt.Shine, Color.White.WithAlpha(alpha));
        MirelWidgets.Place(band.Rect, new(0, 0.5f), new(0.5f, 0.5f), Vector2.Zero, Vector2.Zero);
        return area.Node.Add<MirelSheen>(sheen => sheen.Carry(band));
    }

    public void Play(float delay) => StartIn(delay);

    public void Stop()
    {
        Hide();
        // After a stop or a disable the next pass comes after Delay, not after the longer Pause of
        // a finished pass.
        StartIn(Delay);
    }

    protected override void OnFrame()
    {
        if (Running)
            base.OnFrame();
        else if (IsPassing)
            Stop();
    }

    protected override void OnDisable() => Stop();

    protected override void Begin()
    {
        // Add creates the band with no size, and sizing it here lets a resized panel count from
        // the next pass on.
        Light!.Rect.SizeDelta = new Vector2(BandWidth, Rect.Height * 2.2f + 8);
        Light.Node.LocalRotation = MirelFx.Turned(Angle);
    }

    protected override void Move(Picture light, float t)
    {
        float x = MirelFx.InOutSine(t) * (Rect.Width + 2 * BandWidth) - BandWidth;
        light.Rect.AnchoredPosition = new Vector2(x, 0);
    }
}
