/*
 * Puts the full badge together and poses it for one moment of the animation. The constructor
 * creates the layers in drawing order, so moving a line there changes what covers what. PoseHero
 * passes the time to the wheel and ball, and counts the burst's own time from plan.Cel. Callers
 * check HasArt before they construct one.
 */
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The full badge: wheel, burst, words, plaque and ball, from back to front.
sealed class BadgeHero
{
    const float DialGlowAlpha = 0.1f;

    readonly BadgeWheelLayers wheel;
    readonly MirelBadge.Node burst, dialGlow, plaque;
    readonly MirelBadgeBurst burstMesh;
    readonly MirelBadge.Word vnx, rqv, bqm;
    readonly BadgeBall ball;

    public BadgeHero(NodeRect unit)
    {
        wheel = new(unit);
        var layer = BadgeParts.Square("Burst", unit);
        var glow = BadgeParts.Glow("DialGlow", layer, MirelTheme.Gold300);
        glow.SetRings([0, 0.62f, 0.637f], [1, 1, 0], 128, 0, 0, 0);
        (burst, dialGlow) = (new(layer), new(glow));
        burstMesh = MirelBadgeBurst.Create(layer, MirelBadgeArt.FxAtlas, MirelBadgeArt.Additive);
        vnx = MirelBadge.Word.Vonta(unit, letters: true);
        rqv = MirelBadge.Word.Rusk(unit, letters: true);
        plaque = new(BadgeParts.Glyph("Plaque", unit, PlaqueSprite, BadgeGeo.Plaque));
        bqm = MirelBadge.Word.Mark(unit, letters: true);
        ball = new(unit);
    }

    public MirelBadge.Word[] Words => [vnx, bqm, rqv];

    /// <summary>
    /// The wheel's constructor takes its rotor and rim as not null, so a missing texture must be
    /// caught here first.
    /// </summary>
    public static bool HasArt => Array.TrueForAll<object?>(
        [MirelBadgeArt.Base, MirelBadgeArt.Rotor, MirelBadgeArt.Rim, MirelBadgeArt.FxAtlas, MirelBadgeArt.TextAtlas, PlaqueSprite],
        art => art is not null);

    static Sprite? PlaqueSprite => MirelBadgeArt.Whole("ModernUI/Art/Badge/badge_plaque");

    /// m: the animation's time.
    public void PoseHero(BallPlan plan, double m, bool lite)
    {
        wheel.Pose(m, lite);
        var k = m - plan.Cel;
        // In lite mode the burst stays hidden, and its mesh gets no new times.
        if (burst.Active(!lite && MirelBadgeBurst.Live(k)))
        {
            // Scales the curve so that a value of 0.04 gives an alpha of 0.1.
            dialGlow.Alpha(BadgeMotion.DialGlow(k) / 0.04 * DialGlowAlpha);
            burstMesh.SetTime(k);
        }
        vnx.PoseLetters(m);
        rqv.PoseLetters(m);
        if (plaque.Active(BadgeMotion.Plaque(m, out var across, out var up)))
            plaque.Scale(across, up);
        ball.PoseBall(plan, m);
    }
}
