using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

static class WindowFit
{
    /// The skins' screens are 720 units high. In a window narrower than their minimum width they are scaled down.
    public static Canvas AtLeast(this Canvas canvas, float width)
    {
        if (canvas.Node.Get<CanvasScaler>() is { Mode: ScaleMode.WithScreen } scaler)
            (scaler.Match, scaler.Reference) = (ScreenMatch.Expand, new(width, 720));
        return canvas;
    }

    /// Puts a new canvas directly behind or in front of another one, with the same scaling.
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
