/*
 * Animates the diamond picture that DoubleZeroStage has placed. Turn starts the loop at full
 * speed, and RunOut lets it go on for three seconds, then two more at half speed, before the
 * animator is switched off.
 */
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.RouletteSpecial;

/// The diamond in the table's name turns with the wheel, and a little longer.
public sealed class TurningDiamond : Component
{
    const string Rotation = "DiamondRotation";
    const int RestingFrame = 3;

    Animator animator = null!;

    public static Sprite AtRest => Frame(RestingFrame);

    public static TurningDiamond Add(Picture diamond)
    {
        // The frames are rotated to begin with the resting one: 3, 4 and so on to the last, then
        // 0, 1, 2. The loop thus starts from the picture already shown.
        var frames = Enumerable.Range(RestingFrame, DiamondPainter.Frames).Select(frame => Frame(frame % DiamondPainter.Frames)).ToArray();
        var animator = diamond.Node.Add<Animator>(animator => animator.State(
            Rotation, frames.Length / 30.0, share => diamond.Sprite = frames[(int)(share * frames.Length) % frames.Length], loops: true));
        animator.Enabled = false;
        return diamond.Node.Add<TurningDiamond>(turning => turning.animator = animator);
    }

    public void Turn()
    {
        // A run-out from the last spin may still be waiting; left alone, it would slow and stop
        // the new turn.
        StopRoutine(nameof(DiamondAnimStop));
        animator.Enabled = true;
        animator.Speed = 1;
        animator.Play(Rotation);
    }

    public void RunOut() => StartRoutine(DiamondAnimStop());

    IEnumerator<Wait> DiamondAnimStop()
    {
        yield return Wait.Seconds(3);
        animator.Speed = 0.5f;
        yield return Wait.Seconds(2);
        animator.Enabled = false;
    }

    static Sprite Frame(int frame) => Painted.Get($"diamond {frame}", density => DiamondPainter.Paint(frame, density));
}
