using System.Numerics;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// A layer over the whole canvas that keeps its content out of the screen's unsafe areas, with equal insets left and right.
public sealed class MirelSafeRoot : Component
{
    Vector2 screen;
    Area safeArea;
    float parentWidth = -1;

    public event Action<MirelSafeRoot>? Changed;

    /// On the left and on the right, in canvas units.
    public float Inset { get; private set; }
    public float SafeWidth { get; private set; }

    /// For information; it isn't applied.
    public float BottomInset { get; private set; }
    public WidthClass Width { get; private set; }

    public static MirelSafeRoot Create(Canvas canvas, string name)
    {
        var rect = MirelWidgets.Rect(name, canvas.Rect);
        MirelWidgets.Stretch(rect, 0);
        return rect.Node.Add<MirelSafeRoot>();
    }

    public void Refresh(bool force)
    {
        if (Node.Parent?.Rect is not { } parent)
            return;
        var size = parent.Size;
        var pixels = new Vector2(Screen.Width, Screen.Height);
        var safe = Screen.SafeArea;
        if (!force && pixels == screen && safe == safeArea && MirelFx.Approximately(size.X, parentWidth))
            return;
        screen = pixels;
        safeArea = safe;
        parentWidth = size.X;

        float side = Math.Max(0, Math.Max(safe.Left, pixels.X - safe.Right));
        Inset = pixels.X > 0 ? MathF.Round(side * size.X / pixels.X) : 0;
        BottomInset = pixels.Y > 0 ? Math.Max(0, safe.Bottom) * size.Y / pixels.Y : 0;
        SafeWidth = Math.Max(0, size.X - 2 * Inset);
        Width = GridMath.Classify(SafeWidth);
        Rect.OffsetMin = new Vector2(Inset, 0);
        Rect.OffsetMax = new Vector2(-Inset, 0);
        Changed?.Invoke(this);
    }

    protected override void OnEnable() => Refresh(true);

    /// No endless loop: Refresh doesn't depend on the offsets that it sets.
    protected override void OnRectChanged() => Refresh(false);
}
