using Salon.Engine;

namespace Salon.Client.Mirel;

/// Keeps a tiled picture at one texel per screen pixel.
public sealed class MirelPixelTile : Component
{
    public void Refresh()
    {
        if (Node.Get<Picture>() is not { Canvas: { } canvas } picture)
            return;
        float scale = canvas.ScaleFactor;
        if (scale > 0 && !MirelFx.Approximately(scale, picture.PixelsPerUnitMultiplier))
            picture.PixelsPerUnitMultiplier = scale;
    }

    protected override void OnEnable() => Refresh();

    /// A window that grows in proportion changes only the scale.
    protected override void OnLateFrame() => Refresh();
}
