/*
 * Builds the two swords and the medal and moves them through one clash. OnFrame advances share
 * from 0 to 1, and Pose derives every angle and size from it. OnDisable sets it back to 0, so the
 * next activation starts a new clash.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Engine;

namespace Salon.Client.CardsWar;

/// The crossed swords behind the medal. They clash once each time the emblem's node becomes visible.
public sealed class WarEmblem : Component
{
    const float AtRest = 32, Open = 50, Clashed = 24, MedalJump = 0.12f;
    const float ClashSeconds = 0.75f, OpenAt = 0.4f, ClashAt = 0.52f;

    Node left = null!, right = null!, medal = null!;
    float share;

    public static Node Add(Node stage)
    {
        var sword = Painted.Get("war sword", WarEmblemPainter.PaintSword);
        var emblem = new Node("WarAnim", stage).Add<WarEmblem>();
        // The parts are added to the stage and not to the emblem's node, so they remain in view at
        // rest while that node is off.
        emblem.left = stage.AddThing("Sword", sword, WarPrint.Swords, -AtRest).Node;
        emblem.right = stage.AddThing("Sword", sword, WarPrint.Swords, AtRest).Node;
        emblem.medal = stage.AddThing("Medal", Painted.Get("war medal", WarEmblemPainter.PaintMedal), WarPrint.Swords).Node;
        return emblem.Node;
    }

    protected override void OnFrame() => Pose(Math.Min(1, share + Time.Delta / ClashSeconds));

    protected override void OnDisable() => Pose(0);

    void Pose(float at)
    {
        share = at;
        var springing = Math.Max(0, (at - ClashAt) / (1 - ClashAt));
        // The swords open from 32 to 50 degrees until 0.3 seconds, close to 24 at 0.39 and spring
        // back to 32 at 0.75.
        var degrees = at < OpenAt ? float.Lerp(AtRest, Open, Ease.OutCubic.At(at / OpenAt))
            : at < ClashAt ? float.Lerp(Open, Clashed, Ease.InQuad.At((at - OpenAt) / (ClashAt - OpenAt)))
            : float.Lerp(Clashed, AtRest, Ease.OutBack.At(springing));
        left.Degrees = -degrees;
        right.Degrees = degrees;
        // The medal jumps to 1.12 times its size at the clash and shrinks back to 1.
        medal.LocalScale = new Vector3(1 + (springing > 0 ? MedalJump * (1 - Ease.OutCubic.At(springing)) : 0));
    }
}
