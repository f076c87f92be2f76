using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// Felt, print and rails, painted for just the pixels that the window has.
sealed class Tabletop : Component
{
    readonly List<TextureView> views = [];
    Texture? shown;

    public Func<TableLook> Look = null!;

    /// Shows a part of the same picture once more, over what must vanish behind it.
    public void AddCover(Node layer, float x, float y, float width, float height)
    {
        var node = Node.WithRect("Cover", layer);
        node.Rect!.At(x, y, width, height);
        node.Add<ClipArea>();
        var whole = Node.WithRect("Tabletop", node);
        whole.Rect!.At(-x, -y, TablePlan.Width, TablePlan.Height);
        views.Add(whole.Add<TextureView>());
    }

    protected override void OnCreate()
    {
        views.Add(Node.Add<TextureView>());
        Node.GetInParents<WindowFit>()!.Fitted.Add(Show);
        Show();
    }

    protected override void OnDestroy() => shown?.Destroy();

    void Show()
    {
        shown?.Destroy();
        shown = TablePainter.Paint(Look(), Screen.Height / TablePlan.Height).ToSprite("table").Texture;
        foreach (var view in views)
            view.Shown = shown;
    }
}
