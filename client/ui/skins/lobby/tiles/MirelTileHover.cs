/*
 * Animates a tile between an idle and a hovered look. Soon does the common set-up and subscribes
 * OnHover to the tile's HoverRelay; Live builds on it and adds the parts of a large tile. OnHover
 * starts the tweens, and SetRing passes each step of the ring's alpha to the frame or the single
 * ring.
 */
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// When hovered, a tile's ring lights up. A large tile also lifts, glows and zooms in on its table.
public sealed class MirelTileHover : Component
{
    const double Seconds = 0.16;

    NodeRect? body, art;
    MirelTileFrame? frame;
    Picture? halo, ring;
    float ringA, ringIdle, ringHot;

    public static MirelTileHover Live(NodeRect tile, NodeRect body, MirelTileFrame frame, Picture halo, NodeRect art)
    {
        var hover = Soon(tile, null, 0.35f, 0.9f);
        (hover.body, hover.frame, hover.halo, hover.art) = (body, frame, halo, art);
        return hover;
    }

    public static MirelTileHover Soon(NodeRect tile, Picture? ring, float idleAlpha, float hoverAlpha)
    {
        var hover = tile.Node.Add<MirelTileHover>();
        (hover.ring, hover.ringA, hover.ringIdle, hover.ringHot) = (ring, idleAlpha, idleAlpha, hoverAlpha);
        HoverRelay.Add(tile.Node).Changed += hover.OnHover;
        return hover;
    }

    public void OnHover(bool on)
    {
        // Stops the tweens of the last change, so that the new ones go on from where those got to;
        // ringA holds that alpha.
        Kill();
        Run(Tweens.To(this, () => ringA, SetRing, on ? ringHot : ringIdle, Seconds));
        Run(body?.AnchoredTo(new(0, on ? 4 : 0), Seconds));
        Run(halo?.FadeTo(on ? 0.2f : 0, Seconds));
        Run(art?.Node.ScaleTo(on ? 1.05f : 1, 0.24));
    }

    public void SetRing(float alpha)
    {
        ringA = alpha;
        frame?.SetAlpha(alpha, 0.8f);
        ring?.Color = MirelTheme.Gold300.WithAlpha(alpha);
    }

    public void Kill() => Tweens.Kill(this);

    /// <summary>
    /// A null tween stands for a part that this tile lacks.
    /// </summary>
    void Run(Tween? tween) => tween?.On(this).Eased(Ease.OutCubic).RealTime();
}
