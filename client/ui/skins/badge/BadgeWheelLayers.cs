/*
 * Builds the wheel as nested layers and poses them from the time alone. The blur and the dial ring
 * are children of the rotor and turn with it, while the rim turns by itself under the wheel. The
 * arc and the star share the RimShine parent, whose rotation carries both around the rim. When a
 * parent is hidden, Pose returns early and leaves its children's values as they were.
 */
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The badge's wheel: it rises, spins up and slows down, while a light runs around its rim.
sealed class BadgeWheelLayers
{
    const float DialRingBlurDim = 0.7f;
    static readonly double[] DialRingDisc = [0.556, 0.64];
    static readonly Color ArcTint = new(1, 0.8f, 0.46f);

    readonly MirelBadge.Node wheel, shadow, rotor, rim, rimShine, arc, star;
    readonly MirelBadge.Node? blur, dialRing;

    public BadgeWheelLayers(NodeRect unit)
    {
        wheel = new(BadgeParts.Square("Wheel", unit));
        var shade = MirelRadialMesh.Create("Shadow", wheel.Rt, null, default, null);
        shade.Color = Color.Black;
        shade.SetRings([0.8976f, 0.918f, 0.99603f, 1.0914f], [1, 1, 0.35f, 0], 128, 0, 0, 0);
        shadow = new(shade);
        shadow.Pos(new(0.0153f, -0.0306f));
        BadgeParts.Disc("Base", wheel.Rt, MirelBadgeArt.Base, BadgeGeo.BaseDisc);
        // Rotor and rim must have their textures, which BadgeHero.HasArt checks. Blur and dial
        // ring may be missing, and Pose then skips them.
        rotor = BadgeParts.Disc("Rotor", wheel.Rt, MirelBadgeArt.Rotor, BadgeGeo.RotorDisc)!;
        blur = BadgeParts.Disc("Blur", rotor.Rt, MirelBadgeArt.RotorBlur, BadgeGeo.RotorDisc);
        dialRing = BadgeParts.Disc("DialRing", rotor.Rt, MirelBadgeArt.DialRing, DialRingDisc);
        rim = BadgeParts.Disc("Rim", wheel.Rt, MirelBadgeArt.Rim, BadgeGeo.RimDisc)!;
        if (MirelBadgeArt.Whole("ModernUI/Art/Badge/badge_castshadow") is { } cast)
            BadgeParts.Glyph("CastShadow", wheel.Rt, cast, BadgeGeo.CastShadow);

        rimShine = new(BadgeParts.Square("RimShine", wheel.Rt));
        var light = BadgeParts.Glow("Arc", rimShine.Rt, ArcTint);
        light.SetRings([0.953524f, 0.967546f, 0.977562f, 0.991585f, 1.005607f], [0, 0.75f, 1, 0.6f, 0], 96, -1.25f, 0, 1.6f);
        arc = new(light);
        star = new(BadgeParts.Light("Star", rimShine.Rt, BadgeGeo.Star, MirelTheme.Gold300));
        star.Pos(new(0.978457f, 0));
    }

    public void Pose(double m, bool lite)
    {
        if (!wheel.Active(BadgeMotion.Wheel(m, out var apparent, out var shade)))
            return;
        wheel.Scale(apparent);
        shadow.Alpha(shade);
        // The angle is brought into one turn while still a double, before Rot casts it to float:
        // 370 degrees becomes 10, written as -10.
        rotor.Rot(-BadgeMotion.PosMod(BadgeMotion.Deg(BadgeMotion.SpinAngle(m)), 360));
        var blurred = BadgeMotion.BlurAlpha(BadgeMotion.SpinRate(m));
        if (blur?.Active(blurred > 0.004) == true)
            blur.Alpha(blurred);
        // The ring dims as the blur grows, from an alpha of 1 without blur to 0.3 at full blur.
        dialRing?.Alpha(1 - DialRingBlurDim * blurred);
        rim.Rot(BadgeMotion.RimLayerDeg(m));
        // RimShine is called before lite is tested, because its out variables must be assigned on
        // either outcome.
        if (!rimShine.Active(BadgeMotion.RimShine(m, out var angle, out var envelope, out var spin, out var size) && !lite))
            return;
        rimShine.Rot(BadgeMotion.Deg(angle));
        arc.Alpha(envelope * 0.95);
        // The parent has already turned by angle, so this is taken off again: with an angle of 30
        // degrees and a spin of 50, the star turns 20 itself and appears at 50.
        star.Rot(BadgeMotion.Deg(spin - angle));
        star.Scale(size);
        star.Alpha(envelope);
    }
}
