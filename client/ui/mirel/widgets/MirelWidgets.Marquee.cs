/*
 * Assembles the ticker from back to front: the capsule, the age mark, the divider, and a clipped
 * window with the tape inside. Marquee then hands the tape and the notices to a MirelMarquee
 * component on the root and returns that component. The two helpers only add fixed decoration to
 * the root.
 */
using System.Numerics;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

public static partial class MirelWidgets
{
    static readonly Vector2 leftMiddle = new(0, 0.5f);
    static readonly MirelTextStyle ageStyle = new(MirelFace.BodyStrong, 9, 0, false, 1);

    /// The ticker's capsule: age mark, divider, and the window for the running notices.
    public static MirelMarquee Marquee(NodeRect parent, IReadOnlyList<MarqueeItem>? items)
    {
        var root = Rect("Marquee", parent);
        AddCapsule(root);
        AddAgeMark(root);
        var divider = Img("Divider", root, null, MirelTheme.Gold500.WithAlpha(0.47f));
        // The age ring spans 6 to 28 from the left, the divider stands at 34 and the window begins
        // at 40.
        Place(divider.Rect, leftMiddle, middle, new(34, 0), new(1, 16));

        var window = Stretch(Rect("Window", root), 40, 0, 14, 0);
        MirelFx.NestedCanvas(window.Node);
        window.Node.Add<ClipArea>(clip => clip.Softness = new Vector2(22, 0));
        var tape = Place(Rect("Tape", window), leftMiddle, leftMiddle, Vector2.Zero, new(0, 30));
        var marquee = root.Node.Add<MirelMarquee>();
        marquee.Init(tape, items);
        return marquee;
    }

    static void AddCapsule(NodeRect root)
    {
        var pill = MirelBadgeArt.Fx(BadgeGeo.Pill);
        // Without the art a plain near-black box at alpha 0.93 takes its place; with it, the white
        // tint keeps the picture's own colours.
        var fill = Img("Fill", root, pill, pill is null ? Color.Hex(0x0C0B0A, 236 / 255f) : Color.White);
        Stretch(fill.Rect, 0);
        if (MirelBadgeArt.Fx(BadgeGeo.PillRing) is { } rim)
            Stretch(Img("Ring", root, rim, Color.White).Rect, 0);
    }

    static void AddAgeMark(NodeRect root)
    {
        var ring = Img("Age", root, MirelArt.CircleRing(22, 1.6f), MirelTheme.Gold300);
        Place(ring.Rect, leftMiddle, middle, new(17, 0), new(22, 22));
        var text = Label("Text", ring.Rect, "18+", ageStyle, MirelTheme.Gold300, Anchor.MiddleCenter);
        text.Wraps = false;
        // Moves the text down by half a unit without changing its height.
        Stretch(text.Rect, 0, -0.5f, 0, 0.5f);
    }
}
