/*
 * Paints the table into a texture and shows it in a view on its own node and in one more for each
 * cover. OnFrame starts a new painting once the window's height has differed from the painted one
 * for 0.3 seconds, and the old picture stays until the new one is painted. Look must be set before
 * OnCreate, which paints with it.
 */
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// Felt, print and rails, painted in exactly the window's resolution, and repainted when the window is resized.
sealed class Tabletop : Component
{
    const float SettledAfter = 0.3f;

    readonly List<TextureView> views = [];
    Texture? shown, next;
    float height, changedFor;

    public Func<TableLook> Look = null!;

    /// Shows part of the same picture again, on top of things that should disappear behind it.
    public void AddCover(Node layer, float x, float y, float width, float height)
    {
        var node = Node.WithRect("Cover", layer);
        node.Rect!.At(x, y, width, height);
        node.Add<ClipArea>();
        var whole = Node.WithRect("Tabletop", node);
        // The negative offset cancels the cover's own position, so its picture lines up with the
        // table below, and the clip area cuts off the rest.
        whole.Rect!.At(-x, -y, TablePlan.Width, TablePlan.Height);
        views.Add(whole.Add<TextureView>());
    }

    protected override void OnCreate()
    {
        views.Add(Node.Add<TextureView>());
        Show(Paint());
    }

    protected override void OnFrame()
    {
        if (next is { IsPainted: true })
            Show(next);
        changedFor = Screen.Height == height ? 0 : changedFor + Time.RealDelta;
        if (changedFor < SettledAfter)
            return;
        // A painting that is still waiting was made for an older height, so it is dropped.
        next?.Destroy();
        next = Paint();
        next.PaintLater();
    }

    protected override void OnDestroy()
    {
        shown?.Destroy();
        next?.Destroy();
    }

    Texture Paint()
    {
        (height, changedFor) = (Screen.Height, 0);
        var painting = TablePainter.Paint(Look(), height / TablePlan.Height);
        return new(painting.Width, painting.Height, painting.Paint, "table") { OnlyForGpu = true };
    }

    void Show(Texture texture)
    {
        shown?.Destroy();
        (shown, next) = (texture, null);
        foreach (var view in views)
            view.Shown = texture;
    }
}
