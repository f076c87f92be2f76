using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Cards;

namespace Salon.Client.Cards;

/// Playing cards as sprites, painted for the width at which they are shown. A card is 1.4 times as high as wide.
public static class CardSprites
{
    public const float UsualWidth = 96, HeightPerWidth = 1.4f;

    const float WidthInHistory = 20;

    /// The sprite's name is the card's code.
    public static Sprite Of(PlayingCard card, float width = UsualWidth) =>
        Get($"{card}", width, density => CardPainter.Paint(card.Rank, SuitOf(card), width, density));

    /// Returns all faces, for a look-up by name. Each is painted only when it is first shown.
    public static List<Sprite> Faces(float width) => [.. PlayingCard.Deck.Select(card => Of(card, width))];

    /// Only the rank and the suit, for strips and lists that are too small for pips.
    public static Sprite Small(PlayingCard card, float width) =>
        Painted.Get($"small card {card} {width}", density => SmallCardPainter.Paint(card.Rank, SuitOf(card), width, density));

    /// Returns a card for a row of the history.
    public static Tablet InHistory(PlayingCard card) => Tablet.Of(Small(card, WidthInHistory));

    public static Sprite Back(float width = UsualWidth, string name = "back") =>
        Get(name, width, density => CardBackPainter.Paint(width, density));

    /// The gold light behind a winning card.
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
