using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The badge's wheel: it rises, spins up and slows down, while a light runs round its rim.
sealed class BadgeWheelLayers
{
    const float DialRingBlurDim = 0.7f;
    static readonly double[] DialRingDisc = [0.556, 0.64];
    static readonly Color ArcTint = new(1, 0.8f, 0.46f);

    readonly Node wheel, rotor, rim, rimShine;
    readonly MirelRadialMesh shadow, arc;
    readonly Graphic? blur, dialRing;
    readonly Picture star;

    public BadgeWheelLayers(NodeRect unit)
    {
        var all = BadgeParts.Square("Wheel", unit);
        wheel = all.Node;
        shadow = MirelRadialMesh.Create("Shadow", all, null, default, null);
        shadow.Color = Color.Black;
        shadow.SetRings([0.8976f, 0.918f, 0.99603f, 1.0914f], [1, 1, 0.35f, 0], 128, 0, 0, 0);
        shadow.Rect.AnchoredPosition = new(0.0153f, -0.0306f);
        BadgeParts.Disc("Base", all, MirelBadgeArt.Base, BadgeGeo.BaseDisc);
        rotor = BadgeParts.Disc("Rotor", all, MirelBadgeArt.Rotor, BadgeGeo.RotorDisc)!.Node;
        blur = BadgeParts.Disc("Blur", rotor.Rect!, MirelBadgeArt.RotorBlur, BadgeGeo.RotorDisc);
        dialRing = BadgeParts.Disc("DialRing", rotor.Rect!, MirelBadgeArt.DialRing, DialRingDisc);
        rim = BadgeParts.Disc("Rim", all, MirelBadgeArt.Rim, BadgeGeo.RimDisc)!.Node;
        if (BadgeParts.Whole("badge_castshadow") is { } cast)
            BadgeParts.Glyph("CastShadow", all, cast, BadgeGeo.CastShadow);

        var shine = BadgeParts.Square("RimShine", all);
        rimShine = shine.Node;
        arc = BadgeParts.Glow("Arc", shine, ArcTint);
        arc.SetRings([0.953524f, 0.967546f, 0.977562f, 0.991585f, 1.005607f], [0, 0.75f, 1, 0.6f, 0], 96, -1.25f, 0, 1.6f);
        star = BadgeParts.Light("Star", shine, BadgeGeo.Star, MirelTheme.Gold300);
        star.Rect.AnchoredPosition = new(0.978457f, 0);
    }

    public void Pose(double m, bool lite)
    {
        if (!wheel.Shows(BadgeMotion.Wheel(m, out var apparent, out var shade)))
            return;
        wheel.ScaleBy(apparent);
        shadow.DrawnAlpha = (float)shade;
        rotor.TurnBy(-BadgeMotion.PosMod(BadgeMotion.Deg(BadgeMotion.SpinAngle(m)), 360));
        var blurred = (float)BadgeMotion.BlurAlpha(BadgeMotion.SpinRate(m));
        if (blur?.Node.Shows(blurred > 0.004f) == true)
            blur.DrawnAlpha = blurred;
        dialRing?.DrawnAlpha = 1 - DialRingBlurDim * blurred;
        rim.TurnBy(BadgeMotion.RimLayerDeg(m));
        if (!rimShine.Shows(BadgeMotion.RimShine(m, out var angle, out var envelope, out var spin, out var size) && !lite))
            return;
        rimShine.TurnBy(BadgeMotion.Deg(angle));
        arc.DrawnAlpha = (float)envelope * 0.95f;
        star.Node.TurnBy(BadgeMotion.Deg(spin - angle));
        star.Node.ScaleBy(size);
        star.DrawnAlpha = (float)envelope;
    }
}
