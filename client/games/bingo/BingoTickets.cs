using System.Collections.ObjectModel;
using Salon.Engine;

namespace Salon.Client.Bingo;

/// All six tickets: their bets, and the marks and wins of a draw.
public sealed class BingoTickets(BingoTicket[] all) : ReadOnlyCollection<BingoTicket>(all)
{
    string m_sWinOn = "";

    public double TotalBet
    {
        get
        {
            double total = 0;
            foreach (var ticket in all)
                total += ticket.Bet;
            return total;
        }
    }

    /// Whether the player is typing in a ticket's field.
    public bool IsTypedIn => Array.Exists(all, ticket => ticket.Input.Editing);

    /// Returns the ticket with that id, "table1" to "table6".
    public BingoTicket? Named(string id) => Array.Find(all, ticket => ticket.Id == id);

    /// Returns the bets in the form "1-2,3-5".
    public string getAllTableBets() =>
        string.Join(',', all.Index().Where(at => at.Item.Bet > 0).Select(at => $"{at.Index + 1}-{NumberText.Of(at.Item.Bet)}"));

    public void TakeBets(bool areOpen) => Array.ForEach(all, ticket => ticket.TakeBets(areOpen));

    public void ClearBets() => Array.ForEach(all, ticket => ticket.ClearBet());

    public void clearInputValue() => Array.ForEach(all, ticket => ticket.Input.Text = "");

    public void Mark(int number) => Array.ForEach(all, ticket => ticket.Mark(number));

    public void ShowWins(BingoAnswer answer)
    {
        m_sWinOn = answer.WinOn;
        foreach (var (ticket, won) in all.Zip(answer.TicketWins))
            ticket.ShowWin(won);
    }

    public void ClearWins() => Array.ForEach(all, ticket => ticket.ShowWin(""));

    /// Makes the winning lines blink.
    public void WinOnTicket()
    {
        foreach (var (ticket, cell) in WinningCells.Read(m_sWinOn))
            all.ElementAtOrDefault(ticket)?.ShowWinOnTicket(cell);
    }

    /// Removes the marks and stops the blinking, even if it hasn't started yet.
    public void StopShowResultTicket()
    {
        m_sWinOn = "";
        Array.ForEach(all, ticket => ticket.StopResultTicket());
    }
}
