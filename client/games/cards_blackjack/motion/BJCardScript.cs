/*
 * Takes one card through its life at the table: Add creates it turned for the shoe,
 * PlayCardAnimation brings it to a hand, and ResetCard sends it to the discards. The movement
 * itself is left to CardFlight.
 */
using System.Numerics;
using Salon.Client.Cards;
using Salon.Engine;
using Salon.Rules.Cards;

namespace Salon.Client.CardsBlackjack;

/// A card on its way from the shoe to the discards. Its node's name is its code.
public sealed class BJCardScript : Component
{
    public const double duration = 0.5;

    const double MakeRoomSeconds = 0.3;
    const float ShoeDegrees = 66, DiscardDegrees = -74;

    DelayedCall? landing;

    public CardFlight Card => Node.Get<CardFlight>()!;

    public static BJCardScript Add(Node parent, BJGameLogic table, string code)
    {
        var pack = new CardPack(table.GetCardSprite, BlackjackPlan.CardWidth, NewCards.FaceDown);
        var node = CardFlight.Add(parent, pack, default, ShoeDegrees).Node;
        node.Name = code;
        return node.Add<BJCardScript>();
    }

    public void PlayCardAnimation(BJDeckRegion deck, Vector2 src, Vector2 dest)
    {
        Node.Place = src;
        // The hidden card's name is no card code, so it flies without being parsed; FlipCard later
        // gives it its real name.
        if (Name == NewCards.FaceDown)
            Card.FlyTo(dest, duration);
        else
            Card.DealTo(dest, PlayingCard.Parse(Name), duration);
        // The hand hears of the landing after 2 * 0.5 = 1 second.
        landing = After(2 * duration, deck.OnCardAnimationComplete);
    }

    /// Slides the card without turning it over.
    public void SplitAnimation(Vector2 dest) => Card.SlideTo(dest, MakeRoomSeconds);

    public void FlipCard(string code)
    {
        Node.Name = code;
        Card.TurnUp(PlayingCard.Parse(code), duration);
    }

    public void ResetCard(Vector2 dest)
    {
        // Without this, a card cleared early would still report its landing to the hand.
        landing?.Cancel();
        // The new back is set before the card turns down and shows it.
        Card.Pack = Card.Pack with { Back = NewCards.Discarded };
        Card.TurnDown();
        Card.LeaveTo(dest, duration, DiscardDegrees);
    }
}
