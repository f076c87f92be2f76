/*
 * Builds labels, icons and the decorative pictures of a panel on top of Rect, Img and the layout
 * methods. The picture methods each create one child, set its size and return it for further
 * changes. Settings that differ from Img's defaults are made after the call to Img, because
 * SetSprite resets them. Label leaves its look to Restyle, which can also be called later on a
 * label in use.
 */
using System.Numerics;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

public static partial class MirelWidgets
{
    /// How far a baked shadow or halo extends beyond its square, in texels.
    const float BakedSpread = 24;

    public static Picture Icon(NodeRect parent, MirelIcon icon, float size, Color colour)
    {
        var picture = Img("Icon", parent, MirelTheme.Icon(icon), colour);
        picture.Rect.SizeDelta = new Vector2(size);
        picture.KeepsAspect = true;
        return picture;
    }

    public static Label Label(string name, NodeRect parent, string? text, MirelTextStyle style, Color colour, Anchor anchor)
    {
        var label = Rect(name, parent).Node.Add<Label>();
        Restyle(label, style, colour, anchor);
        // The case is applied only here: whoever sets Text later has to apply the style's case
        // first. Null becomes empty.
        label.Text = style.Case(text) ?? "";
        label.TakesPointer = false;
        return label;
    }

    public static Label Restyle(Label label, MirelTextStyle style, Color colour, Anchor anchor)
    {
        MirelTheme.Style(label, style, colour);
        label.Anchor = anchor;
        // These go back to the defaults on every call, so a caller that wants no wrapping must
        // turn it off after each Restyle.
        label.Wraps = true;
        label.Cuts = false;
        label.LineSpacing = 1;
        // A label that was tracked before keeps its component, set to 0; otherwise the old spacing
        // would carry over to the new style.
        if (style.Tracking > 0)
            MirelFx.Track(label, style.Tracking);
        else if (label.Node.Get<MirelTracking>() is { } tracking)
            tracking.Tracking = 0;
        return label;
    }

    public static Picture Fill(NodeRect parent, float chamfer, Color colour, string name)
    {
        var fill = Img(name, parent, MirelArt.Chamfer(chamfer), colour);
        Stretch(fill.Rect, 0);
        return fill;
    }

    public static Picture Ring(NodeRect parent, float chamfer, Color colour, float stroke, float outset, string name)
    {
        var ring = Img(name, parent, MirelArt.ChamferRing(chamfer, stroke), colour);
        // Negating the outset makes it an overhang: 2 gives a ring 4 wider and 4 higher than the
        // parent.
        Stretch(ring.Rect, -outset);
        return ring;
    }

    /// The panel's shadow, behind everything else in it.
    public static Picture Elevation(NodeRect parent, MirelTheme.Elevation e)
    {
        var shadow = Img("Shadow", parent, MirelArt.SoftShadow, Color.Black.WithAlpha(e.Alpha));
        // Shifts the shadow without resizing it. Expand 20 and OffsetY -6 give insets of -26 below
        // and -14 above, so it reaches 26 down and 14 up.
        Stretch(shadow.Rect, -e.Expand, e.OffsetY - e.Expand, -e.Expand, -e.OffsetY - e.Expand);
        // Makes the 24 baked texels as wide as the overhang: Expand 12 gives a multiplier of 2,
        // which halves them. The floor of 1 prevents a division by zero.
        shadow.PixelsPerUnitMultiplier = BakedSpread / Math.Max(e.Expand, 1);
        shadow.Node.ToBack();
        return shadow;
    }

    public static Picture Halo(NodeRect parent, float expand, Color colour, bool behind)
    {
        var halo = Img("Halo", parent, MirelArt.Halo, colour);
        Stretch(halo.Rect, -expand);
        halo.PixelsPerUnitMultiplier = BakedSpread / Math.Max(expand, 1);
        if (behind)
            halo.Node.ToBack();
        return halo;
    }

    public static Picture DecoFrame(NodeRect parent, float inset, float alpha)
    {
        var frame = Img("DecoFrame", parent, MirelArt.DecoFrame, MirelTheme.Gold300.WithAlpha(alpha));
        Stretch(frame.Rect, inset);
        return frame;
    }

    public static Picture Backdrop(NodeRect parent, bool lobby)
    {
        var backdrop = Img("Backdrop", parent, MirelArt.Backdrop(lobby), Color.White);
        Stretch(backdrop.Rect, 0);
        return backdrop;
    }

    public static Picture Pattern(NodeRect parent)
    {
        var pattern = Img("Pattern", parent, MirelArt.ScallopTile, Color.White);
        pattern.Style = PictureStyle.Tiled;
        Stretch(pattern.Rect, 0);
        // Sets the scale now; the component then checks it each frame, as the canvas scale can
        // change.
        pattern.Node.Add<MirelPixelTile>().Refresh();
        return pattern;
    }

    public static Picture Diamond(NodeRect parent, float size, Color colour, bool foil = false, bool ring = false)
    {
        // If both flags are set, foil wins.
        var sprite = foil ? MirelArt.FoilDiamond(size) : ring ? MirelArt.DiamondRing(size, 1.5f) : MirelArt.Diamond(size);
        var diamond = Img("Diamond", parent, sprite, colour);
        diamond.Rect.SizeDelta = new Vector2(size);
        return diamond;
    }

    /// A gold rule that fades out, with diamonds at its ends and in its middle if their size is above 0.
    public static NodeRect DecoRule(
        NodeRect parent, float width, float endDiamond, float centreDiamond, float alpha, float thickness)
    {
        var tint = Color.White.WithAlpha(alpha);
        var root = Rect("DecoRule", parent);
        root.SizeDelta = new Vector2(width, Math.Max(Math.Max(endDiamond, centreDiamond), thickness));
        var rule = Img("Rule", root, MirelArt.FoilRule, tint);
        // The rule ends in the centres of its end diamonds. Width 200 with ends of 10 gives a rule
        // of 190 and diamonds at -95 and 95, whose tips reach the full width. The floor of 0
        // covers a diamond wider than the rule.
        rule.Rect.SizeDelta = new Vector2(Math.Max(width - endDiamond, 0), thickness);
        if (endDiamond > 0)
        {
            float end = (width - endDiamond) / 2;
            AddGem(root, "EndL", -end, endDiamond, tint);
            AddGem(root, "EndR", end, endDiamond, tint);
        }
        if (centreDiamond > 0)
            AddGem(root, "Centre", 0, centreDiamond, tint);
        return root;
    }

    static void AddGem(NodeRect parent, string name, float x, float size, Color tint)
    {
        var gem = Img(name, parent, MirelArt.FoilDiamond(size), tint);
        Centre(gem.Rect, new Vector2(x, 0), new Vector2(size));
    }
}
