/*
 * Moves its node in a straight line through local space, one step per frame: PlayTween starts the
 * routine, and IsFinished tells when a move has ended.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.GameKit.Pointers;

public sealed class TweenTransform : Component
{
    /// <summary>
    /// Also false before the first move, so false alone doesn't mean that the node is moving.
    /// </summary>
    bool finishBool;

    public bool IsFinished() => finishBool;

    /// fSpeed: units per frame, not per second. An earlier move continues alongside.
    public void PlayTween(Vector3 srcPos, Vector3 dstPos, float fSpeed)
    {
        finishBool = false;
        StartRoutine(Move(srcPos, dstPos, fSpeed));
    }

    IEnumerator<Wait> Move(Vector3 from, Vector3 to, float step)
    {
        Node.LocalPosition = from;
        while (Vector3.Distance(Node.LocalPosition, to) >= 0.01f)
        {
            Node.LocalPosition = Maths.MoveTowards(Node.LocalPosition, to, step);
            yield return Wait.Frame;
        }
        // The node may stop up to 0.01 short of the target, as it isn't set to it exactly.
        finishBool = true;
    }
}
