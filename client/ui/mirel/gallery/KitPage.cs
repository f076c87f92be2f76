using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// A gallery page with a heading, the sign-in's background, and cells with captions.
public abstract class KitPage : GalleryPage
{
    public override bool OnStage => false;

    /// The tier to show, whatever this machine would get.
    protected virtual bool Lite => false;

    protected abstract void Build(NodeRect page);

    public sealed override void Build(Node canvas)
    {
        MirelLiteTier.Hold(Lite);
        var page = canvas.Rect!;
        MirelWidgets.Backdrop(page, lobby: false);
        var title = MirelWidgets.Label("Title", page, Name, MirelTheme.TitleM(default, false), MirelTheme.Gold300, Anchor.MiddleLeft);
        title.Rect.At(40, 20, 600, 32);
        Build(page);
    }

    /// An empty cell at this upper left corner, with a caption below it.
    protected static NodeRect Cell(NodeRect page, string caption, float x, float y, float width, float height)
    {
        var cell = MirelWidgets.Rect(caption, page);
        cell.At(x, y, width, height);
        var label = MirelWidgets.Label("Caption", page, caption, MirelTheme.Micro, MirelTheme.TextMuted, Anchor.UpperCenter);
        label.Rect.At(x - 40, y + height + 8, width + 80, 20);
        return cell;
    }

    protected static Vector2 Size(float width, float height) => new(width, height);
}
