using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Trials;

/// Moves a dealt card to its hand, turning it over on the way.
public sealed class Card : Component
{
    public CardStruct Definition = null!;

    bool card_flying;
    double card_flyTime;
    float card_flyDuration;
    Vector3 card_flySource, card_flyTarget;

    public void SetFlyTarget(Vector3 source, Vector3 target, float duration) =>
        (card_flying, card_flyTime, card_flyDuration, card_flySource, card_flyTarget) = (true, Time.Now, duration, source, target);

    protected override void OnFrame()
    {
        if (!card_flying)
            return;
        var t = (float)(Time.Now - card_flyTime) / card_flyDuration;
        card_flying = t < 1;
        var turned = Math.Clamp(t - 0.25f, 0, 1) / 0.75f;
        var arc = new Vector3(0, 0, 2 * MathF.Sin(-3.14f * t));
        Node.Position = card_flying ? Vector3.Lerp(card_flySource, card_flyTarget, t) + arc : card_flyTarget;
        Node.Rotation = Maths.Turn(card_flying ? 180 * turned * turned : -180, Vector3.UnitY);
    }
}

/// The visible side of the card: the back, or the face once its parent has turned past the edge.
sealed class CardMesh : Component
{
    public Sprite Face = null!, Back = null!;

    protected override void OnLateFrame()
    {
        var isUp = Node.Parent!.World.M11 < 0;
        Node.Get<Picture>()!.Sprite = isUp ? Face : Back;
        Node.LocalScale = new(isUp ? -1 : 1, 1, 1);
    }
}
