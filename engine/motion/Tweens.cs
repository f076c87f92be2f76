/*
 * Creates tweens and keeps the list of those that are advanced on their own. The factories differ
 * in the value they read and write, but all pass through Add, and Advance then moves every listed
 * tween by the frame's time and drops those that have ended. A Sequence uses Release to take a
 * tween off the list and drive it itself. Kill finds listed tweens by their target.
 */
using System.Numerics;

namespace Salon.Engine;

public static class Tweens
{
    static readonly List<Tween> running = [];

    static Tweens() => Statics.OnReset(running.Clear);

    /// Animates from the value that `get` returns when the tween starts to `to`.
    public static Tween To(object? target, Func<float> get, Action<float> set, float to, double seconds)
    {
        // Filled in by the begin action, which runs once, after any delay and just before the
        // first set. Changes made to the value until then are therefore picked up.
        float from = 0;
        return Add(new(target, seconds, () => from = get(), t => set(from + (to - from) * t)));
    }

    public static Tween To(object? target, Func<Vector2> get, Action<Vector2> set, Vector2 to, double seconds)
    {
        Vector2 from = default;
        return Add(new(target, seconds, () => from = get(), t => set(from + (to - from) * t)));
    }

    public static Tween To(object? target, Func<Vector3> get, Action<Vector3> set, Vector3 to, double seconds)
    {
        Vector3 from = default;
        return Add(new(target, seconds, () => from = get(), t => set(from + (to - from) * t)));
    }

    public static Tween To(object? target, Func<Color> get, Action<Color> set, Color to, double seconds)
    {
        Vector4 from = default;
        return Add(new(target, seconds, () => from = get(), t => set((Color)(from + ((Vector4)to - from) * t))));
    }

    public static Tween ScaleTo(this Node node, Vector3 to, double seconds) =>
        To(node, () => node.LocalScale, v => node.LocalScale = v, to, seconds);
    public static Tween ScaleTo(this Node node, float to, double seconds) => node.ScaleTo(new Vector3(to, to, to), seconds);
    public static Tween MoveLocalTo(this Node node, Vector3 to, double seconds) =>
        To(node, () => node.LocalPosition, v => node.LocalPosition = v, to, seconds);
    public static Tween MoveTo(this Node node, Vector3 to, double seconds) =>
        To(node, () => node.Position, v => node.Position = v, to, seconds);
    /// <summary>
    /// X and Z are read afresh at each set, so something else can move them at the same time.
    /// </summary>
    public static Tween MoveLocalYTo(this Node node, float to, double seconds) =>
        To(node, () => node.LocalPosition.Y, y => node.LocalPosition = node.LocalPosition with { Y = y }, to, seconds);

    /// <summary>
    /// The target is the node and not the rectangle, so that Kill finds the tween by its node and
    /// the tween ends when the node is destroyed.
    /// </summary>
    public static Tween AnchoredTo(this NodeRect rect, Vector2 to, double seconds) =>
        To(rect.Node, () => rect.AnchoredPosition, v => rect.AnchoredPosition = v, to, seconds);

    /// <summary>
    /// Slerp takes the shorter way round: a turn by 270 degrees is seen as 90 degrees the other
    /// way.
    /// </summary>
    public static Tween TurnTo(this Node node, Quaternion to, double seconds)
    {
        var from = Quaternion.Identity;
        return Add(new(node, seconds, () => from = node.LocalRotation, t => node.LocalRotation = Quaternion.Slerp(from, to, t)));
    }

    /// A push that swings back and forth, `vibrato` times a second and less each time. With elasticity 0, it stays on one side.
    public static Tween Punch(
        object? target, Func<Vector2> get, Action<Vector2> set, Vector2 push, double seconds, int vibrato = 10, float elasticity = 1)
    {
        Vector2 from = default;
        // A swing is one half-wave, so neighbouring swings go in opposite directions. 10 a second
        // for 0.5 s makes 5; very short punches still get 2.
        var swings = Math.Max(2, (int)(vibrato * seconds));
        // Linear, because Swing fades by itself and the default curve would bunch the swings. Only
        // the end brings the value back to from: Kill without complete leaves it in mid-swing.
        return Add(new Tween(target, seconds, () => from = get(), t => set(from + push * Swing(t, swings, elasticity))).Eased(Ease.Linear));
    }

    static float Swing(float t, int swings, float elasticity)
    {
        if (t >= 1)
            return 0;
        // With 5 swings, t = 0.1 gives 1 * 0.9 = 0.9 and t = 0.3 gives -1 * 0.7 = -0.7, which an
        // elasticity of 0 flattens to 0.
        var wave = MathF.Sin(t * swings * MathF.PI) * (1 - t);
        return wave < 0 ? wave * elasticity : wave;
    }

    /// Calls `set` with values from 0 to 1, linearly unless eased.
    public static Tween Over(object? target, double seconds, Action<float> set) =>
        Add(new Tween(target, seconds, null, set).Eased(Ease.Linear));

    /// Shakes the node around its z axis, `vibrato` times a second and less each time, and leaves it as it was.
    public static Tween ShakeRotation(this Node node, double seconds, float degrees, int vibrato = 10)
    {
        var rest = Quaternion.Identity;
        var jolts = Math.Max(2, (int)(vibrato * seconds));
        var shake = new Tween(node, seconds, () => rest = node.LocalRotation,
            t => node.LocalRotation = rest * Maths.Turn(degrees * Jolt(t, jolts), Vector3.UnitZ));
        return Add(shake.Eased(Ease.Linear));
    }

    /// A swing of varying strength, the same on every run.
    static float Jolt(float t, int jolts) => Swing(t, jolts, 1) * (0.7f + 0.3f * MathF.Sin(t * jolts * 1.37f));

    /// <summary>
    /// Tweens inside a sequence are not in the list and so not found here; the sequence is, by its
    /// own target. The loop runs over a copy because completing a tween calls code that may add
    /// others.
    /// </summary>
    public static void Kill(object target, bool complete = false)
    {
        foreach (var tween in running.ToArray())
            if (Equals(tween.Target, target))
                tween.Kill(complete);
    }

    internal static Tween Add(Tween tween)
    {
        running.Add(tween);
        return tween;
    }

    internal static void Release(Tween tween) => running.Remove(tween);

    internal static void Advance()
    {
        // Tweens added by callbacks during this pass wait for the next one.
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            try
            {
                running[i].Advance(Time.Delta, Time.RealDelta);
            }
            catch (Exception e)
            {
                // Ends the tween without its completion calls, so that it can't throw again in
                // each later frame.
                running[i].Kill();
                Log.Error($"Tween: {e}");
            }
        }
        running.RemoveAll(static tween => !tween.IsRunning);
    }
}
