using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Cards;

namespace Salon.Client.Cards;

/// How a table finds its cards by name, the width at which they are painted, and the name of their back.
public sealed record CardPack(Func<string, Sprite?> GetSpriteOfName, float Width, string Back = CardPack.UsualBack)
{
    const string UsualBack = "xx";

    /// Adds a SpriteManager with all cards and these chips to the scene.
    public static CardPack AddManager(float width, params IEnumerable<Sprite> chips)
    {
        var manager = new Node("SpriteManager").Add<SpriteManager>(manager =>
        {
            manager.chipsSprite = [.. chips];
            manager.cardsSprite = [.. CardSprites.Faces(width), CardSprites.Back(width, UsualBack)];
        });
        return new(manager.GetSpriteOfName, width);
    }

    /// Returns a pack for cards that are larger than the others at their table, so that they are just as sharp.
    public static CardPack PaintedAt(float width) =>
        new(name => PlayingCard.TryParse(name, out var card) ? CardSprites.Of(card, width) : CardSprites.Back(width), width);

    public Sprite? SpriteOf(PlayingCard? face) => GetSpriteOfName(face?.ToString() ?? Back);
}
