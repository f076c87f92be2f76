using System.Numerics;
using Salon.Client.Cards;
using Salon.Engine;

namespace Salon.Client.CardsBlackjack;

/// Slides its node in a straight line, in half a second whatever the distance.
public class MoveAnimationScript : Component
{
    protected const double Seconds = 0.5;

    public Tween PlayAnimation(Vector2 src, Vector2 dest)
    {
        Tweens.Kill(this);
        Node.Place = src;
        return Tweens.To(this, () => src, place => Node.Place = place, dest, Seconds).Eased(Ease.InOutSine);
    }
}

/// Takes a chip off the table.
public sealed class ChipAnimationScript : MoveAnimationScript
{
    public void ResetChip(Vector2 src, Vector2 dest)
    {
        var picture = Node.Get<Picture>()!;
        PlayAnimation(src, dest).Then(Node.Destroy);
        Tweens.To(picture, () => 1, alpha => picture.DrawnAlpha = alpha, 0, Seconds * 0.3).After(Seconds * 0.7);
    }
}
