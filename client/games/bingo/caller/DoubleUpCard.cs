using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Bingo;

/// The card that decides a double-up.
public sealed class DoubleUpCard
{
    public const float Width = 88;

    const double TurnSeconds = 0.75, OpenSeconds = 0.14;

    public DoubleUpCard(Node stage)
    {
        Picture = stage.AddPainted("Card", Back);
        Picture.Rect.At(Figures.Box(BingoPlan.Card.X, BingoPlan.Card.Y, Width, Width * CardSprites.HeightPerWidth));
    }

    public static Sprite Back => CardSprites.Back(Width, CardsAtlas.emptycard);

    public Picture Picture { get; }

    public void ShowBack() => Picture.Sprite = Back;

    /// Turns the card over. The wait ends when the card is on its edge and its face appears. An unknown card stays face down.
    public Wait Turn(Sprite? face)
    {
        face?.Texture.PaintLater();
        return Wait.For(Tweens.Over(Picture, TurnSeconds, t => Narrow(t)).Then(() =>
        {
            Picture.Sprite = face ?? Picture.Sprite;
            Tweens.Over(Picture, OpenSeconds, t => Narrow(1 - t));
        }));
    }

    void Narrow(float turned) => Picture.Node.LocalScale = new(Math.Max(0.01f, MathF.Cos(turned * MathF.PI / 2)), 1 + 0.06f * turned, 1);
}

/// The double-up's cards by name, such as "HA"; "--" is the back.
public sealed class CardsAtlas : NamedSprites
{
    public const string emptycard = "--";

    public List<Sprite> cardSprites = [];

    protected override void OnCreate() => Take(cardSprites);

    public Texture? GetTextureOfName(string name) =>
        GetSpriteOfName(name)?.Texture is { } card ? new(card.Width, card.Height, (byte[])card.Pixels.Clone(), name) : null;
}
