using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

static class WindowFit
{
    /// The skins' screens are 720 units high. In a window too narrow for their least width they become smaller instead.
    public static Canvas AtLeast(this Canvas canvas, float width)
    {
        if (canvas.Node.Get<CanvasScaler>() is { Mode: ScaleMode.WithScreen } scaler)
            (scaler.Match, scaler.Reference) = (ScreenMatch.Expand, new(width, 720));
        return canvas;
    }

    /// Makes a new canvas lie just behind or before another one, and scale as that does.
    public static Canvas Beside(this Canvas layer, Canvas classic, int offset)
    {
        (layer.Mode, layer.Camera, layer.SortingOrder) = (classic.Mode, classic.Camera, classic.SortingOrder + offset);
        layer.PlaneDistance = classic.PlaneDistance + (offset < 0 ? 1 : -1);
        var scaler = layer.Node.Get<CanvasScaler>()!;
        if (classic.Node.Get<CanvasScaler>() is { Enabled: true } model)
            MirelTheme.CopyScaler(model, scaler);
        else
            (scaler.Mode, scaler.ConstantFactor) = (ScaleMode.ConstantPixels, classic.ScaleFactor);
        return layer;
    }
}
