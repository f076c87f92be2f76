using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Session;

/// Shared by sign-in and lobby: a camera with an audio listener, a full-window canvas, the felt background, and windows.
static class Hall
{
    /// Smaller windows scale everything down.
    static readonly Vector2 leastRoom = new(960, 720);

    public static readonly Color ErrorInk = Color.Hex(0xFF9A8F);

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
        picture.ShowPainted(Painted.Get($"hall {felt} {sun}", density => HallPainter.Ground(felt, sun, density)));
        return canvas;
    }

    /// Dims everything behind a window, and blocks clicks on it.
    public static Node AddScrim(Node canvas, string name)
    {
        var scrim = Node.WithRect(name, canvas);
        scrim.Rect!.Stretch();
        scrim.Add<Picture>().Color = Color.Black.WithAlpha(0.62f);
        return scrim;
    }

    /// A lacquer window with its title at the top.
    public static Node AddWindow(this Node parent, string name, float width, float height, string titleName, string title)
    {
        const float ruleWidth = 240;
        var window = Node.WithRect(name, parent);
        window.Rect!.SizeDelta = new(width, height);
        window.Add<Picture>().ShowPainted(
            Painted.Get($"window {width} × {height}", density => WindowPainter.Paint(new(width, height), density)));
        window.AddGoldText(titleName, Words.Title, title).Rect.At(0, 34, width, 36);
        var rule = Painted.Get($"rule {ruleWidth}", density => OrnamentPainter.Rule(ruleWidth, density));
        window.AddPainted("Rule", rule).Rect.At((width - ruleWidth) / 2, 76, ruleWidth, 2);
        return window;
    }

    /// x, y: the centre's distance from the anchor, y upwards. anchor: in fractions of the parent, from its lower left.
    public static NodeRect Place(this NodeRect rect, Vector2 anchor, float x, float y, float width, float height)
    {
        rect.AnchorMin = rect.AnchorMax = anchor;
        rect.SizeDelta = new(width, height);
        rect.AnchoredPosition = new(x, y);
        return rect;
    }
}
