/*
 * Narrows a picture's node to nothing and widens it again, in a routine that advances once per
 * step, and changes the sprite around the narrowest point.
 */
using Salon.Engine;

namespace Salon.Client.Trials;

/// Flips the picture on its node by narrowing it.
public sealed class CardFlipper : Component
{
    public Func<float, float> scaleCurve = t => MathF.Abs(MathF.Cos(t * MathF.PI));
    public float duration = 0.5f;

    public void FlipCard(Sprite? src, Sprite dest, string card) => StartRoutine(Flip(dest));

    IEnumerator<Wait> Flip(Sprite dest)
    {
        for (var t = 0f; t <= 1;)
        {
            Node.LocalScale = Node.LocalScale with { X = scaleCurve(t) };
            t += Time.StepLength / duration;
            if (t >= 0.5f)
                Node.Get<Picture>()!.Sprite = dest;
            yield return Wait.Step;
        }
        // The last step may carry t past 1, so the full width is set here.
        Node.LocalScale = Node.LocalScale with { X = scaleCurve(1) };
    }
}
