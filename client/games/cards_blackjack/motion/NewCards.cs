using Salon.Client.Cards;
using Salon.Engine;
using Salon.Rules.Cards;

namespace Salon.Client.CardsBlackjack;

/// The resource folder with this table's cards.
public static class NewCards
{
    /// The dealer's hidden card, and the back of discarded cards.
    public const string FaceDown = "emptyrb", Discarded = "emptyQEL";

    const string Folder = "NewCards";

    public static void Register() => Resources.RegisterFolder(Folder, name =>
        name is FaceDown or Discarded ? CardSprites.Back(BlackjackPlan.CardWidth, name)
        : PlayingCard.TryParse(name, out var card) ? CardSprites.Of(card, BlackjackPlan.CardWidth)
        : null);

    public static Dictionary<string, Sprite> LoadAll() => PlayingCard.Deck.Select(card => $"{card}").Concat([FaceDown, Discarded])
        .ToDictionary(name => name, name => Resources.Load<Sprite>($"{Folder}/{name}")!);
}
