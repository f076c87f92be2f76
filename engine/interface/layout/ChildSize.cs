namespace Salon.Engine;

/// A rectangle's preferred size along an axis (0 horizontal, 1 vertical): from its hints, layout or text, otherwise its current size.
static class ChildSize
{
    public static float Preferred(NodeRect rect, int axis)
    {
        var hints = rect.Node.Get<LayoutHints>();
        var least = Least(hints, axis);
        var hinted = (axis == 0 ? hints?.PreferredWidth : hints?.PreferredHeight) ?? -1;
        if (hinted >= 0)
            return Math.Max(hinted, least);
        if (rect.Node.Get<Layout>() is { Enabled: true } layout)
            return Math.Max(layout.PreferredSize[axis], least);
        if (rect.Node.Get<Label>() is { } label)
            return Math.Max(axis == 0 ? label.PreferredWidth : label.PreferredHeight, least);
        return Math.Max(rect.Size[axis], least);
    }

    public static float Least(NodeRect rect, int axis) => Least(rect.Node.Get<LayoutHints>(), axis);

    /// Its weight when free space is distributed.
    public static float Flexible(NodeRect rect, int axis) =>
        Math.Max(0, (axis == 0 ? rect.Node.Get<LayoutHints>()?.FlexibleWidth : rect.Node.Get<LayoutHints>()?.FlexibleHeight) ?? 0);

    static float Least(LayoutHints? hints, int axis) => Math.Max(0, (axis == 0 ? hints?.MinWidth : hints?.MinHeight) ?? 0);
}
