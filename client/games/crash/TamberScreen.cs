using System.Numerics;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Pages;

namespace Salon.Client.Crash;

/// What is drawn on top of the lobby: the page on a dark background, or a notice that says why it has closed.
static class TamberScreen
{
    const double NoticeSeconds = 4;
    const float BarSize = 8000;

    static readonly Color ground = Color.Hex(0x0E0E0E);

    public static PageView Add()
    {
        var screen = AddCanvas("TamberView");
        screen.Get<Canvas>()!.CoversAll = true;
        screen.Add<HitArea>();
        var page = Node.WithRect("Page", screen);
        foreach (var side in (Vector2[])[new(0, 0.5f), new(1, 0.5f), new(0.5f, 0), new(0.5f, 1)])
            AddBar(page, side);
        return page.Add<PageView>(view => view.Ground = ground);
    }

    /// The background is only drawn beside the page: below it, a computer without a graphics card would paint the screen twice.
    static void AddBar(Node page, Vector2 side)
    {
        var bar = Node.WithRect("Bar", page).Add<Picture>(picture => picture.Color = ground).Rect;
        bar.AnchorMin = bar.AnchorMax = side;
        bar.Pivot = Vector2.One - side;
        bar.SizeDelta = new(BarSize);
    }

    public static void Tell(string message)
    {
        Find.ByName("TamberNotice")?.Destroy();
        var screen = AddCanvas("TamberNotice");
        var stage = Node.WithRect("Stage", screen);
        stage.Rect!.SizeDelta = new(1280, 720);
        var box = AlertBox.Add(stage, 640, 146);
        new TableAlert(box, box).Show(message, seconds: NoticeSeconds);
        box.After(NoticeSeconds + 1, screen.Destroy);
    }

    static Node AddCanvas(string name)
    {
        var node = Node.WithRect(name);
        node.Add<CanvasScaler>();
        node.Add<Canvas>(canvas => canvas.SortingOrder = short.MaxValue);
        return node;
    }
}
