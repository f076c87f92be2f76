using Salon.Net;
using Salon.Rules.Bingo;
using Salon.Rules.Cards;

namespace Salon.GameServer.Bingo;

/// Draws and cards in the form that the table reads.
static class BingoAnswers
{
    public static void PutDraw(NetObject answer, BingoDraw draw, double[] wins)
    {
        foreach (var (column, number) in draw.Numbers.Index())
            answer.PutInt($"result{column + 1}", number);
        answer.PutBool("bonusimage", draw.IsBonus);
        answer.PutUtfString("winontickets", string.Join('\'', wins.Select((win, ticket) => $"{ticket}:{Chips.Text((decimal)win)}")));
        var groups =
            from ticket in Enumerable.Range(0, wins.Length)
            where wins[ticket] > 0
            from cells in Groups(draw.LineOn(ticket))
            select $"{ticket}:{string.Join('\'', cells)}";
        answer.PutUtfString("winon", string.Join('`', groups));
    }

    /// Adds a card, written with its rank first.
    public static void PutCard(NetObject answer, PlayingCard card) =>
        answer.PutUtfString("doubleupcard", string.Concat(card.ToString().Reverse()));

    /// Splits a line into groups, since a table blinks three or four cells at a time, never five.
    static int[][] Groups(int[] line) => line.Length == BingoRules.Side ? [line[..3], line[2..]] : [line];
}
