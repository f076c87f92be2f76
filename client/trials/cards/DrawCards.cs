using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Trials;

/// Draws a copy of one of two cards, and slides its own node from the deck to the player.
public sealed class DrawCards : Component
{
    const float SlideSeconds = 5;

    public Node card1 = null!, card2 = null!, playerArea = null!, deckPosition = null!;

    Node[] cards = [];

    public void OnClick()
    {
        Log.Info("on click called");
        var drawn = cards[Random.Shared.Next(cards.Length)];
        var copy = drawn.Copy(drawn.Parent);
        (copy.Position, copy.Active) = (Vector3.Zero, true);
        StopRoutine(nameof(Slide));
        StartRoutine(Slide(deckPosition.Position, playerArea.Position));
    }

    public Tween Turn(Node from, Quaternion to, float duration)
    {
        var start = from.Rotation;
        return Tweens.Over(Node, duration, share => Node.Rotation = Quaternion.Slerp(start, to, share));
    }

    protected override void OnStart() => cards = [card1, card2];

    /// Moves by one world unit at most during the animation, then jumps the rest.
    IEnumerator<Wait> Slide(Vector3 from, Vector3 to)
    {
        for (var elapsed = 0f; elapsed < SlideSeconds; elapsed += Time.Delta)
        {
            Node.Position = Maths.MoveTowards(from, to, elapsed / SlideSeconds) with { Z = 0 };
            yield return Wait.Frame;
        }
        Node.Position = to;
    }
}
