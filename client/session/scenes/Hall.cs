using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Session;

/// What sign-in and lobby have in common: a camera that hears, a canvas over the whole window, and felt under the lamp.
static class Hall
{
    /// Smaller windows show everything smaller.
    static readonly Vector2 leastRoom = new(960, 720);

    public static Node Open(SKColor felt, SKPoint sun)
    {
        var camera = new Node("Main Camera") { Tag = "MainCamera" };
        camera.Add<Camera>();
        camera.Add<Engine.Audio.AudioListener>();

        var canvas = Node.WithRect("Canvas");
        canvas.Add<CanvasScaler>(scaler => (scaler.Reference, scaler.Match) = (leastRoom, ScreenMatch.Expand));
        canvas.Add<Canvas>();
        var ground = Node.WithRect("Background", canvas);
        ground.Rect!.Stretch();
        var picture = ground.Add<Picture>();
        (picture.Covers, picture.TakesPointer) = (true, false);
        picture.Wear(Painted.Get($"hall {felt} {sun}", density => HallPainter.Ground(felt, sun, density)));
        return canvas;
    }

    /// Places a thing by its middle, from an anchor of its parent, in shares from the lower left; y upwards.
    public static NodeRect Place(this NodeRect rect, Vector2 anchor, float x, float y, float width, float height)
    {
        rect.AnchorMin = rect.AnchorMax = anchor;
        rect.SizeDelta = new(width, height);
        rect.AnchoredPosition = new(x, y);
        return rect;
    }
}
