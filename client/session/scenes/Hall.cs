using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Session;

/// What sign-in and lobby have in common: a camera that hears, a canvas over the whole window, and felt under the lamp.
static class Hall
{
    public static Node Open(SKColor felt, SKPoint sun)
    {
        var camera = new Node("Main Camera") { Tag = "MainCamera" };
        camera.Add<Camera>();
        camera.Add<Engine.Audio.AudioListener>();

        var canvas = Node.WithRect("Canvas");
        canvas.Add<CanvasScaler>();
        canvas.Add<Canvas>();
        var ground = Node.WithRect("Background", canvas);
        ground.Rect!.Stretch();
        ground.Add<Backdrop>(backdrop => backdrop.Paint = () =>
            Painted.Get($"hall {felt} {sun}", density => HallPainter.Ground(felt, sun, density)));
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

/// A large picture that is painted away from the game's thread and shown when it is there.
sealed class Backdrop : Component
{
    public Func<PaintedThing> Paint = null!;

    protected override void OnCreate()
    {
        var picture = Node.Add<Picture>();
        picture.TakesPointer = false;
        picture.Covers = true;
        picture.Color = Color.Hex(0x0C0C0E);
        Workers.Run(Paint, thing =>
        {
            if (!picture.Alive)
                return;
            picture.Wear(thing);
            picture.Color = Color.White;
        });
    }
}
