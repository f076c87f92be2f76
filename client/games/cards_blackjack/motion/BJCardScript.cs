using System.Numerics;
using Salon.Client.Cards;
using Salon.Engine;
using Salon.Rules.Cards;

namespace Salon.Client.CardsBlackjack;

/// A card from the shoe to the discards. Its node is named by its code.
public sealed class BJCardScript : Component
{
    /// Stands for the dealer's hidden card.
    public const string FaceDown = "emptyrb";

    public const double duration = 0.5;

    const float InTheShoe = 66, InTheDiscards = -74;

    DelayedCall? landing;

    public CardFlight Card => Node.Get<CardFlight>()!;

    public static BJCardScript Lay(Node parent, string code)
    {
        var node = CardFlight.Lay(parent, BlackjackPlan.CardWidth, default, degrees: InTheShoe).Node;
        node.Name = code;
        return node.Add<BJCardScript>();
    }

    public void PlayCardAnimation(BJDeckRegion deck, Vector2 src, Vector2 dest)
    {
        Node.Place = src;
        if (Name == FaceDown)
            Card.FlyTo(dest, duration);
        else
            Card.DealTo(dest, PlayingCard.Parse(Name), duration);
        landing = After(2 * duration, deck.OnCardAnimationComplete);
    }

    public void FlipCard(string code)
    {
        Node.Name = code;
        Card.TurnUp(PlayingCard.Parse(code), duration);
    }

    public void ResetCard(Vector2 dest)
    {
        landing?.Cancel();
        Card.TurnDown();
        Card.LeaveTo(dest, duration, InTheDiscards);
    }
}
