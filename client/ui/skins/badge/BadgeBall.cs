/*
 * Poses the ball, its shadow, a flash and a glint from a plan and a time, keeping no state from
 * one frame to the next. The constructor creates the pieces under one layer from back to front,
 * and PoseBall asks BadgeMotion for the ball's place and sets the other pieces relative to it.
 * When BallAt returns false, the whole layer is hidden and nothing else is written.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The badge's ball with its shadow, a flash at each impact, and a glint when it comes to rest.
sealed class BadgeBall
{
    const float ShadowSide = 0.103f, RideShadowA = 0.45f, RestShadowA = 0.3f, FlickTilt = 34.38f, FlickSpread = 2.357f;
    const double LeavesAt = 4.6;
    static readonly Vector2 FlickOffset = new(-0.01648f, 0.01923f), FlickRadii = new(0.01923f, 0.01099f);
    static readonly Vector2 RideShadow = new(0.02f, -0.035f), RestShadow = new(0.018f, -0.032f);
    static readonly Color GlintTint = Color.Hex(0xFFF8E6);

    readonly MirelBadge.Node ballLayer, ballShadow, ball, flick, glint;

    public BadgeBall(NodeRect unit)
    {
        var layer = BadgeParts.Square("BallLayer", unit);
        ballLayer = new(layer);
        ballShadow = new(BadgeParts.Quad("BallShadow", layer, MirelBadgeArt.Fx(BadgeGeo.Glow), Color.Black));
        ballShadow.Scale(ShadowSide);
        ball = new(BadgeParts.Quad("Ball", layer, MirelBadgeArt.Fx(BadgeGeo.Ball), Color.White));
        flick = new(BadgeParts.Light("Flick", layer, BadgeGeo.Glow, Color.White));
        flick.Rt.SizeDelta = 2 * FlickSpread * FlickRadii;
        flick.Rot(FlickTilt);
        glint = new(BadgeParts.Light("Glint", layer, BadgeGeo.Glint, GlintTint));
    }

    public void PoseBall(BallPlan plan, double m)
    {
        if (!ballLayer.Active(BadgeMotion.BallAt(plan, m, out var x, out var y, out var radius)))
            return;
        var place = BadgeParts.Point(x, y);
        ball.Write(true, place, radius * 2 / 0.875);
        // From plan.Hit on, the shadow follows the ball only sideways, its height fixed by
        // BadgeGeo.Ball. Before that it follows both ways: invisible until plan.Track, then at
        // 0.45, fading in a straight line from 4.6 over plan.Tf, so 0.225 halfway.
        if (m >= plan.Hit)
            Show(ballShadow, BadgeParts.Point(x, BadgeGeo.Ball.Cy) + RestShadow, RestShadowA);
        else
            Show(ballShadow, place + RideShadow, m < plan.Track ? 0 : RideShadowA * (1 - Math.Max(0, m - LeavesAt) / plan.Tf));
        Show(flick, place + FlickOffset, BadgeMotion.ImpactFlick(plan, m) * 0.7);

        var strength = BadgeMotion.SettleGlint(plan, m, out var size, out var spin);
        // A strength of 0.01 or less becomes 0, so Show hides the glint and its size and spin are
        // left alone.
        if (!Show(glint, place + new Vector2(0.35f * (float)size), strength > 0.01 ? strength * 0.8 : 0))
            return;
        glint.Scale(size * 2 / 0.9375);
        glint.Rot(spin);
    }

    static bool Show(MirelBadge.Node piece, Vector2 place, double alpha)
    {
        if (!piece.Active(alpha > 0.004))
            return false;
        piece.Pos(place);
        piece.Alpha(alpha);
        return true;
    }
}
