/*
 * Keeps the list of played rounds. IntializeContent numbers a round, has SetContent turn it into
 * cells and adds them to contentParent. Callers reach the component through Instance, which
 * OnCreate sets and which logs an error and gives null when no living component exists.
 */
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Cards;

namespace Salon.Client.CardsWar;

/// The rounds played since the player sat down.
public sealed class SetHistoryContent : Component
{
    static SetHistoryContent? _instance;

    public RowList contentParent = null!;

    static SetHistoryContent() => Statics.OnReset(() => _instance = null);

    public static SetHistoryContent? Instance
    {
        get
        {
            if (_instance.IfAlive() is null)
                Log.Error("_instance is null");
            return _instance.IfAlive();
        }
    }

    /// <summary>
    /// The number comes from the rows already there, so the first round is 1.
    /// </summary>
    public void IntializeContent(string handId, PlayingCard[] result, int playAmt, double winAmt, bool isResultString) =>
        contentParent.Add(SetContent.Set(contentParent.Rows.Count + 1, handId, result, playAmt, winAmt, isResultString));

    protected override void OnCreate() => _instance = this;
}

/// A row of the history.
public static class SetContent
{
    public static readonly RowColumn[] Columns =
    [
        RowColumn.No, RowColumn.Hand with { Width = 100 }, RowColumn.Result("PLAYER"), RowColumn.Result("DEALER"),
        RowColumn.Play, RowColumn.Won,
    ];

    /// result: the player's card and the dealer's, shown as pictures or as codes.
    public static RowCell[] Set(int srNo, string handId, PlayingCard[] result, int playAmt, double winAmt, bool isresutString)
    {
        // The cells must stand in the order of Columns: number, hand, player, dealer, play, won.
        return [srNo, handId, Cell(result[0]), Cell(result[1]), playAmt, winAmt];

        RowCell Cell(PlayingCard card) => isresutString ? $"{card}" : (RowCell)CardSprites.InHistory(card);
    }
}
