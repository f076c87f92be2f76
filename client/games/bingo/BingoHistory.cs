using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Cards;

namespace Salon.Client.Bingo;

/// The history, with a row for every move. A hand's number is in its first row, its id in its last.
public sealed class BingoHistory(RowList list)
{
    public static readonly RowColumn[] Columns =
    [
        RowColumn.No with { Width = 44 }, RowColumn.Hand with { Width = 110 }, new("RESULT", 140), new("PLAY", 350),
        RowColumn.Play with { Caption = "BET", Width = 70 }, RowColumn.Won with { Width = 90 },
    ];

    int countNo;

    public Node Window => list.Window;

    public IReadOnlyList<RowCell[]> Rows => list.Rows;

    public void AddHand(BingoAnswer answer, string bets, double staked, double won) =>
        list.Add(++countNo, HandOf(answer, "Start"), string.Join('-', answer.Numbers), bets, staked, won);

    public void AddDoubleUp(BingoAnswer answer, string action, double staked, double won) =>
        list.Add("", HandOf(answer, ""), CardOf(answer), action, staked, won);

    public void AddTake(BingoAnswer answer, string action, double taken) => list.Add("", HandOf(answer, ""), "", action, "--", taken);

    static RowCell CardOf(BingoAnswer answer) =>
        new(answer.Card, 0, PlayingCard.TryParse(answer.CardName, out var card) ? [CardSprites.InHistory(card)] : []);

    static string HandOf(BingoAnswer answer, string whileItRuns) => answer.IsGameOver ? answer.Hand : whileItRuns;
}
