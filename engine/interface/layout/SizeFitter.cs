using System.Numerics;

namespace Salon.Engine;

/// Makes its node as large as its text or layout needs. It grows away from its pivot; if that is the middle, away from the
/// side that it is anchored to, so that what was placed from the upper left stays there.
public sealed class SizeFitter : Component
{
    public bool FitsWidth { get; set { field = value; InterfaceLayout.Ask(); } }
    public bool FitsHeight { get; set { field = value; InterfaceLayout.Ask(); } }

    internal void Fit()
    {
        if (FitsWidth)
            Resize(new(ChildSize.Preferred(Rect, 0), Rect.Height));
        if (FitsHeight)
            Resize(new(Rect.Width, ChildSize.Preferred(Rect, 1)));
    }

    void Resize(Vector2 size)
    {
        var grown = size - Rect.Size;
        if (grown == Vector2.Zero)
            return;
        Rect.Size = size;
        Rect.AnchoredPosition += grown * new Vector2(
            Shift(Rect.Pivot.X, Rect.AnchorMin.X, Rect.AnchorMax.X),
            Shift(Rect.Pivot.Y, Rect.AnchorMin.Y, Rect.AnchorMax.Y));
    }

    static float Shift(float pivot, float anchorMin, float anchorMax) => pivot == 0.5f && anchorMin == anchorMax ? 0.5f - anchorMin : 0;

    internal override void EnabledChanged(bool on) => InterfaceLayout.Ask();
}
