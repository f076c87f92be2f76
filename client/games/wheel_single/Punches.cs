using System.Numerics;
using Salon.Engine;

namespace Salon.Client.WheelSingle;

static class Punches
{
    /// Shrinks the node by a tenth and lets it swing back to its size.
    public static void PunchScale(this Node node, float seconds, int vibrato, float elasticity) => Tweens.Punch(
        node,
        () => new Vector2(node.LocalScale.X, node.LocalScale.Y),
        scale => node.LocalScale = new(scale, 1),
        new Vector2(-0.1f),
        seconds,
        vibrato,
        elasticity);
}
