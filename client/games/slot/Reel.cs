using System.Numerics;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Cards;
using static Salon.Client.Slot.SlotCabinetPainter;

namespace Salon.Client.Slot;

/// A strip of cards that runs down behind its window and stops on its second card. Until that card is known, the reel
/// doesn't brake but keeps running at full speed.
public sealed class Reel : Component
{
    const int Cards = 16, CardsOfALap = 3;
    const float endValue = 130, Way = (Cards - 3) * CardPitch, initialPos = endValue + Way;
    const float RaisedScale = 1.25f, ShutterSeconds = 1 / 70f;

    readonly List<Picture> cards = [];
    double seconds, turned;
    float waited;
    bool knowsCard;

    /// A copy of the winning card, on top of the drum's shading, and the light behind it.
    public Picture ForSortinglCard { get; private set; } = null!;
    public Node ShadowForCard { get; private set; } = null!;

    public bool IsTurning { get; private set; }

    public Picture Result => cards[1];

    /// Adds a reel. Each layer is as large as the window of all three reels.
    public static Reel Add(string name, int number, float x, Node drums, Node lights, Node above)
    {
        var strip = Node.WithRect(name, drums);
        strip.Rect!.AnchoredPosition = new(x, initialPos);
        return strip.Add<Reel>(reel =>
        {
            for (var i = 0; i < Cards; i++)
            {
                reel.cards.Add(AddCard(strip, $"Card{i}", CardSprites.Back(CardWidth), new(0, (1 - i) * CardPitch - endValue)));
                reel.cards[i].Node.Add<Smear>();
            }
            reel.ShadowForCard = AddLight(lights, $"ShadowForCard{number}", x);
            reel.ForSortinglCard = AddCard(above, $"ForSortinglCard{number}", CardSprites.Back(CardWidth), new(x, 0));
            reel.ForSortinglCard.Node.Active = false;
        });
    }

    static Node AddLight(Node layer, string name, float x)
    {
        var light = AddCard(layer, name, CardSprites.Light(CardWidth), new(x, 0));
        light.Node.LocalScale = new(RaisedScale, RaisedScale, 1);
        light.Node.Add<Animator>(animator => animator.First = "Dawn")
            .State("Dawn", 0.25, t => light.DrawnAlpha = t, then: "Breathe")
            .State("Breathe", 1.8, t => light.DrawnAlpha = 0.82f + 0.18f * MathF.Cos(t * MathF.Tau), loops: true);
        light.Node.Active = false;
        return light.Node;
    }

    static Picture AddCard(Node parent, string name, Sprite sprite, Vector2 place)
    {
        var card = parent.AddPainted(name, sprite);
        card.Rect.SizeDelta = new(CardWidth, CardWidth * CardSprites.HeightPerWidth);
        card.Rect.AnchoredPosition = place;
        return card;
    }

    static Sprite SpriteOf(PlayingCard card) => SpriteManager.Instance!.GetSpriteOfName(card.ToString())!;

    /// Paints all cards in advance, so that no spin has to wait for a picture.
    public static void PaintDeck()
    {
        foreach (var card in PlayingCard.Deck)
            SpriteOf(card).Texture.PaintLater();
    }

    public void Fill()
    {
        foreach (var card in cards)
            card.Sprite = SpriteOf(PlayingCard.Deck[Random.Shared.Next(PlayingCard.Deck.Count)]);
    }

    /// Starts a spin. The three visible cards stay where they are; all others are new.
    public void Turn(double stopsAfter)
    {
        var seen = cards.GetRange(Rect.AnchoredPosition.Y == endValue ? 0 : Cards - 3, 3).ConvertAll(card => card.Sprite);
        Fill();
        for (var i = 0; i < seen.Count; i++)
            cards[Cards - 3 + i].Sprite = seen[i];
        seconds = stopsAfter;
        turned = waited = 0;
        knowsCard = false;
        IsTurning = true;
        Place(initialPos, speed: 0);
    }

    public void StopOn(PlayingCard card)
    {
        Result.Sprite = SpriteOf(card);
        ForSortinglCard.Sprite = CardSprites.Of(card, CardWidth * RaisedScale);
        ForSortinglCard.Sprite.Texture.PaintLater();
        knowsCard = true;
    }

    /// Lets the reel stop on the card from which it started.
    public void TurnBack()
    {
        Result.Sprite = cards[Cards - 2].Sprite;
        knowsCard = true;
    }

    public void Raise(double inSeconds)
    {
        ForSortinglCard.Node.Active = true;
        foreach (var card in (Node[])[Result.Node, ForSortinglCard.Node])
            card.ScaleTo(RaisedScale, inSeconds).Eased(Ease.OutSine);
    }

    public void Shake(double forSeconds) => Result.Node.ShakeRotation(forSeconds, degrees: 10, vibrato: 30);

    public void Lower()
    {
        ForSortinglCard.Node.Active = false;
        foreach (var card in (Node[])[Result.Node, ForSortinglCard.Node])
        {
            Tweens.Kill(card, complete: true);
            card.LocalScale = Vector3.One;
        }
    }

    protected override void OnFrame()
    {
        if (!IsTurning)
            return;
        turned = Math.Min(turned + Time.Delta, knowsCard ? seconds : seconds / 2);
        var share = (float)(turned / seconds);
        var speed = 12 * MathF.Pow(Math.Min(share, 1 - share), 2) * Way / (float)seconds;
        waited = !knowsCard && share == 0.5f ? (waited + speed * Time.Delta) % (CardsOfALap * CardPitch) : 0;
        Place(initialPos - Way * Ease.InOutCubic.At(share) - waited, speed);
        if (turned < seconds)
            return;
        IsTurning = false;
        SalonButton.Sound("Table/heart", 1);
    }

    void Place(float y, float speed)
    {
        Rect.AnchoredPosition = Rect.AnchoredPosition with { Y = y };
        foreach (var card in cards)
            card.Node.Get<Smear>()!.Length = MathF.Round(speed * ShutterSeconds);
    }
}
