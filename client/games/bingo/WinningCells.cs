namespace Salon.Client.Bingo;

/// Reads "winon": groups between back-quotes, their pieces between colons, and a piece's cells between apostrophes.
public static class WinningCells
{
    /// Tickets count from 0.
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

    /// One to six lines of three or four cells.
    static bool AreLines(string[] cells) => cells.Length <= 24 && cells.Length % 4 is 0 or 3;
}
