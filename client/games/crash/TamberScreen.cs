using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Pages;

namespace Salon.Client.Crash;

/// What lies over the lobby: the page on its dark ground, or a word on why it is gone.
static class TamberScreen
{
    const double NoticeSeconds = 4;

    public static PageView Add()
    {
        var screen = AddCanvas("TamberView");
        screen.Get<Canvas>()!.CoversAll = true;
        screen.Add<Picture>().Color = Color.Hex(0x0E0E0E);
        return Node.WithRect("Page", screen).Add<PageView>();
    }

    public static void Tell(string message)
    {
        Find.ByName("TamberNotice")?.Destroy();
        var screen = AddCanvas("TamberNotice");
        var stage = Node.WithRect("Stage", screen);
        stage.Rect!.SizeDelta = new(1280, 720);
        var box = AlertBox.Add(stage, 640, 146);
        new TableAlert(box, box.Title).Show(message, seconds: NoticeSeconds);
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
