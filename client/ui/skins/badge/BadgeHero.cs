using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The full badge: wheel, burst, words, plaque and ball, from back to front.
sealed class BadgeHero
{
    const float DialGlowAlpha = 0.1f;

    readonly BadgeWheelLayers wheel;
    readonly Node burst, plaque;
    readonly MirelRadialMesh dialGlow;
    readonly MirelBadgeBurst burstMesh;
    readonly BadgeLettering vnx, rqv;
    readonly BadgeBall ball;

    public BadgeHero(NodeRect unit)
    {
        wheel = new(unit);
        var layer = BadgeParts.Square("Burst", unit);
        burst = layer.Node;
        dialGlow = BadgeParts.Glow("DialGlow", layer, MirelTheme.Gold300);
        dialGlow.SetRings([0, 0.62f, 0.637f], [1, 1, 0], 128, 0, 0, 0);
        burstMesh = MirelBadgeBurst.Create(layer, MirelBadgeArt.FxAtlas, MirelBadgeArt.Additive);
        vnx = BadgeLettering.Vonta(unit, letters: true);
        rqv = BadgeLettering.Rusk(unit, letters: true);
        plaque = BadgeParts.Glyph("Plaque", unit, BadgeParts.Whole("badge_plaque"), BadgeGeo.Plaque).Node;
        Words = [vnx, BadgeLettering.WordMark(unit, letters: true), rqv];
        ball = new(unit);
    }

    public BadgeLettering[] Words { get; }

    public static bool HasArt =>
        ((object?[])[MirelBadgeArt.Base, MirelBadgeArt.Rotor, MirelBadgeArt.Rim, MirelBadgeArt.FxAtlas, MirelBadgeArt.TextAtlas, BadgeParts.Whole("badge_plaque")])
        .All(art => art is not null);

    /// m: the time of the motion.
    public void Pose(BallPlan plan, double m, bool lite)
    {
        wheel.Pose(m, lite);
        var k = m - plan.Cel;
        if (burst.Shows(!lite && MirelBadgeBurst.Live(k)))
        {
            dialGlow.DrawnAlpha = (float)(BadgeMotion.DialGlow(k) / 0.04 * DialGlowAlpha);
            burstMesh.SetTime(k);
        }
        vnx.PoseLetters(m);
        rqv.PoseLetters(m);
        if (plaque.Shows(BadgeMotion.Plaque(m, out var across, out var up)))
            plaque.ScaleBy(across, up);
        ball.Pose(plan, m);
    }
}
