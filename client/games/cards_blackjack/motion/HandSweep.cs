/*
 * Collects a hand's cards and chips when constructed, then clears them away step by step in Play.
 * The constructor copies the lists and picks the tray at once, so the hand's record can be reset
 * while the sweep is still running.
 */
using Salon.Client.Cards;
using Salon.Engine;

namespace Salon.Client.CardsBlackjack;

/// Clears a finished hand: its cards go to the discards, its chips to the player or the house.
sealed class HandSweep
{
    const double SecondsBetweenCards = 0.03, SecondsBeforeChips = 0.1;

    readonly List<BJCardScript> cards;
    readonly List<Node> chips;
    readonly Node discards, tray;

    public HandSweep(BJGameLogic table, BJDeckRegion hand)
    {
        discards = table.cardFinalPos;
        tray = hand.DeckInfo.winAmount > 0 ? table.playerChipsPos : table.dealerChipsPos;
        cards = [.. hand.DeckInfo.cardsPlaced];
        chips = [.. hand.chipsPlacement?.Release(table.air) ?? [], .. hand.insurancePlacement?.Release(table.air) ?? []];
        // Moves the cards from the lowest index up, so that they keep their overlap in the new
        // parent.
        foreach (var card in cards.OrderBy(card => card.Node.Index).ToList())
            card.Node.MoveInto(table.air);
    }

    /// <summary>
    /// With two cards, they leave at 0 and 0.03 seconds, and all chips together at 0.16.
    /// </summary>
    public IEnumerator<Wait> Play()
    {
        foreach (var card in cards)
        {
            card.ResetCard(discards.Place);
            yield return Wait.Seconds(SecondsBetweenCards);
        }
        yield return Wait.Seconds(SecondsBeforeChips);
        foreach (var chip in chips)
            chip.Add<ChipAnimationScript>().ResetChip(chip.Place, tray.Place);
    }
}
