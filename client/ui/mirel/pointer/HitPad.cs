using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Invisible. Enlarges the area in which its target is hit by the pointer.
public sealed class HitPad : HitArea
{
    /// Centred behind the target's content, and at least as large as the target.
    public static HitPad Add(NodeRect target, Vector2 hitSize)
    {
        var rect = MirelWidgets.Rect("HitPad", target);
        MirelWidgets.Centre(rect, Vector2.Zero, Vector2.Max(hitSize, target.Size));
        rect.Node.ToBack();
        return rect.Node.Add<HitPad>();
    }

    public static HitPad Cover(NodeRect target, string name)
    {
        var rect = MirelWidgets.Rect(name, target);
        MirelWidgets.Stretch(rect, 0);
        return rect.Node.Add<HitPad>();
    }
}
