using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Cards;

namespace Salon.Client.Cards;

/// Playing cards as sprites, for the width at which they lie. A card is 1.4 times as high as wide.
public static class CardSprites
{
    public const float UsualWidth = 96, HeightPerWidth = 1.4f;

    const float WidthInHistory = 20;

    /// It is named by its code.
    public static Sprite Of(PlayingCard card, float width = UsualWidth) =>
        Get($"{card}", width, density => CardPainter.Paint(card.Rank, SuitOf(card), width, density));

    /// All faces, for a look-up by name. None is painted before it is shown.
    public static List<Sprite> Faces(float width) => [.. PlayingCard.Deck.Select(card => Of(card, width))];

    /// One rank above one suit: for strips and lists, where pips could not be counted.
    public static Sprite Small(PlayingCard card, float width) =>
        Painted.Get($"small card {card} {width}", density => SmallCardPainter.Paint(card.Rank, SuitOf(card), width, density));

    /// A card in a row of the history.
    public static Tablet InHistory(PlayingCard card) => Tablet.Of(Small(card, WidthInHistory));

    public static Sprite Back(float width = UsualWidth, string name = "back") =>
        Get(name, width, density => CardBackPainter.Paint(width, density));

    /// The gold light behind a card that has won.
    public static Sprite Light(float width = UsualWidth) =>
        Painted.Get($"card light {width}", density => CardLightPainter.Paint(width, density));

    static Sprite Get(string name, float width, Func<float, Painting> paint)
    {
        var sprite = Painted.Get($"card {name} {width}", paint);
        sprite.Name = name;
        return sprite;
    }

    static Suit SuitOf(PlayingCard card) => card.Suit switch
    {
        CardSuit.Spades => Suit.Spades,
        CardSuit.Hearts => Suit.Hearts,
        CardSuit.Clubs => Suit.Clubs,
        _ => Suit.Diamonds,
    };
}
