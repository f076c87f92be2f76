using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Cards;

namespace Salon.Client.Cards;

/// Where a table looks its cards up by name, the width at which they are painted there, and the name of their back.
public sealed record CardPack(Func<string, Sprite?> GetSpriteOfName, float Width, string Back = CardPack.UsualBack)
{
    const string UsualBack = "xx";

    /// Gives the scene its SpriteManager, with all cards and these chips.
    public static CardPack AddManager(float width, params IEnumerable<Sprite> chips)
    {
        var manager = new Node("SpriteManager").Add<SpriteManager>(manager =>
        {
            manager.chipsSprite = [.. chips];
            manager.cardsSprite = [.. CardSprites.Faces(width), CardSprites.Back(width, UsualBack)];
        });
        return new(manager.GetSpriteOfName, width);
    }

    /// For a card that is larger than the others of its table, and should be as sharp.
    public static CardPack PaintedAt(float width) =>
        new(name => PlayingCard.TryParse(name, out var card) ? CardSprites.Of(card, width) : CardSprites.Back(width), width);

    public Sprite? SpriteOf(PlayingCard? face) => GetSpriteOfName(face?.ToString() ?? Back);
}
