namespace Salon.Client.Bingo;

/// Reads "winon": groups are separated by backquotes, their parts by colons, and a part's cells by apostrophes.
public static class WinningCells
{
    /// Returns the winning cells. Tickets are numbered from 0.
    public static IEnumerable<(int Ticket, string Cell)> Read(string winon)
    {
        var ticket = "";
        foreach (var pieces in winon.Split('`').Select(group => group.Split(':')))
        {
            ticket = pieces.Length switch
            {
                2 => pieces[0],
                4 or 6 or 8 or 10 or 12 => pieces[^1],
                _ => ticket,
            };
            var number = int.TryParse(ticket, out var read) ? read : 0;
            foreach (var cell in pieces.Select(piece => piece.Split('\'')).Where(AreLines).SelectMany(cells => cells))
                yield return (number, cell);
        }
    }

    /// Returns whether these can be one to six lines of three or four cells.
    static bool AreLines(string[] cells) => cells.Length <= 24 && cells.Length % 4 is 0 or 3;
}
