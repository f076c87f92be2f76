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

    public static Sprite Of(PlayingCard card, float width = UsualWidth) =>
        Painted.Get($"card {card} {width}", density => CardPainter.Paint(card.Rank, SuitOf(card), width, density));

    /// One rank above one suit: for strips and lists, where pips could not be counted.
    public static Sprite Small(PlayingCard card, float width) =>
        Painted.Get($"small card {card} {width}", density => SmallCardPainter.Paint(card.Rank, SuitOf(card), width, density));

    /// A card in a row of the history.
    public static Tablet InHistory(PlayingCard card) => Tablet.Of(Small(card, WidthInHistory));

    public static Sprite Back(float width = UsualWidth) =>
        Painted.Get($"card back {width}", density => CardBackPainter.Paint(width, density));

    /// The gold light behind a card that has won.
    public static Sprite Light(float width = UsualWidth) =>
        Painted.Get($"card light {width}", density => CardLightPainter.Paint(width, density));

    static Suit SuitOf(PlayingCard card) => card.Suit switch
    {
        CardSuit.Spades => Suit.Spades,
        CardSuit.Hearts => Suit.Hearts,
        CardSuit.Clubs => Suit.Clubs,
        _ => Suit.Diamonds,
    };
}
