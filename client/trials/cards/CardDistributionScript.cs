using System.Numerics;
using Salon.Client.GameKit.Pointers;
using Salon.Engine;

namespace Salon.Client.Trials;

/// Deals copies of a card alternately into an upper and a lower row, in five rounds.
public sealed class CardDistributionScript : Component
{
    /// The fraction of a card that the next one in its row leaves visible.
    const float Uncovered = 0.4f;

    public Node Template = null!, upperTransform = null!, lowerTransform = null!;

    /// Units per frame.
    public float distributionSpeed;

    int positionIndex = 1;
    float cardWidth;
    Vector2 cardPosition;
    Vector3 UpperBasePosition, lowerBasePosition;

    public int totalCards { get; private set; }

    public void Begin() => FirstRound();
    public void FirstRound() => DealUpTo(4, 0.5f, "Round one is over");
    public void SecondRound() => DealUpTo(12, 0.5f, "Round two is over");
    public void ThirdRound() => DealUpTo(24, 0.35f, "Round Three is over");
    public void FourthRound() => DealUpTo(40, 0.35f, "Round Four is over");
    public void FifthRound() => DealUpTo(50, 0.35f, "Round Five is over");

    public void Next1()
    {
        var card = Template.Copy(++totalCards % 2 == 1 ? upperTransform : lowerTransform);
        (card.Position, card.LocalScale, card.Active) = (Node.Position, Vector3.One, true);
        card.Child("HIghLightSprite")?.Active = false;
        card.Get<CardTweenScript>()!.TweenBegin(outBetCardPosition(positionIndex), distributionSpeed);
    }

    /// Moves both rows aside, depending on the screen's aspect ratio.
    public void PlaceRows()
    {
        var (shape, x) = Camera.Main!.Aspect switch
        {
            >= 1.7f => ("16:9", 230),
            >= 1.6f => ("16:10", 180),
            >= 1.5f => ("3:2", 150),
            _ => ("Other", UpperBasePosition.X),
        };
        Log.Info(shape);
        upperTransform.Position = UpperBasePosition with { X = x };
        lowerTransform.Position = lowerBasePosition with { X = x };
    }

    protected override void OnStart() => (cardWidth, cardPosition) = (Template.Rect!.Width, upperTransform.Rect!.AnchoredPosition);

    /// From the third position on, cards fan out to the right.
    Vector3 outBetCardPosition(int index) =>
        new(cardPosition.X + cardWidth * (index == 1 ? -1 : Uncovered * (index - 2)), cardPosition.Y, 0);

    void DealUpTo(int total, float delay, string over)
    {
        if (totalCards >= total)
        {
            Log.Info(over);
            return;
        }
        StopRoutines();
        StartRoutine(Deal(total, delay));
    }

    IEnumerator<Wait> Deal(int total, float delay)
    {
        (UpperBasePosition, lowerBasePosition) = (upperTransform.Position, lowerTransform.Position);
        while (totalCards < total)
        {
            if (totalCards % 2 == 0)
                positionIndex++;
            Next1();
            yield return Wait.Seconds(delay);
        }
    }
}

public sealed class CardTweenScript : Component
{
    /// Zspeed: units per frame.
    public void TweenBegin(Vector3 targetPosition, float Zspeed) =>
        Node.GetOrAdd<TweenTransform>().PlayTween(Node.LocalPosition with { Z = 0 }, targetPosition with { Z = 0 }, Zspeed);
}
