using Salon.Engine;
using Salon.Rules.CardsThree;

namespace Salon.Client.CardsThree;

/// The seats around the table, by position. Only taken seats are visible.
sealed class SeatRing
{
    readonly SeatDeck[] deckObj = [.. Find.AllByTag("PlayerDeck").Select(node => node.Get<SeatDeck>()!)];
    readonly Node selfPlayer = Find.ByTag("CardPlayer")!;

    public SeatRing()
    {
        foreach (var deck in deckObj)
            deck.Node.Active = false;
    }

    /// The taken seats, in the order in which they were taken.
    public List<SeatDeck> availDeckList { get; } = [];

    public int GetAvailableDeck() => deckObj.Count(deck => !deck.Node.Active);

    public void enablePos(int pos)
    {
        if (deckObj.ElementAtOrDefault(pos) is not { Node.Active: false } deck)
            return;
        deck.Node.Active = true;
        availDeckList.Add(deck);
    }

    public void Show(Player player)
    {
        enablePos(player.Position);
        deckObj.ElementAtOrDefault(player.Position)?.ShowName(player.Name);
    }

    /// Frees all other seats, unless the list is empty.
    public void KeepOnly(int[] positions)
    {
        foreach (var deck in deckObj.Where((_, seat) => positions.Length > 0 && !positions.Contains(seat)))
        {
            deck.Fold();
            deck.Node.Active = false;
            availDeckList.Remove(deck);
        }
    }

    /// Turns the ring so that the player's own seat is at the red shell.
    public void TurnTo(int ownSeat)
    {
        if (ownSeat is < 0 or >= ThreeCardRules.Seats)
            return;
        for (var seat = 0; seat < ThreeCardRules.Seats; seat++)
            deckObj[seat].PlaceAt((seat - ownSeat + ThreeCardsPrint.OwnShell + ThreeCardRules.Seats) % ThreeCardRules.Seats);
        selfPlayer.Active = false;
    }

    public void MarkTurn(int position)
    {
        foreach (var (seat, deck) in deckObj.Index())
            deck.ShowTurn(seat == position);
    }

    public void Fold(int position) => deckObj.ElementAtOrDefault(position)?.Fold();
}
