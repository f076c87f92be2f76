using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Cards;

namespace Salon.Client.CardsWar;

/// The rounds played since the table opened.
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

    public void IntializeContent(string handId, PlayingCard[] result, int playAmt, double winAmt) =>
        contentParent.Add(new SetContent(contentParent.Rows.Count + 1, handId, result, playAmt, winAmt).Cells);

    protected override void OnCreate() => _instance = this;
}

/// One round in the history. result: the player's card and the dealer's.
public sealed record SetContent(int srNo, string handId, PlayingCard[] result, int playAmt, double winAmt)
{
    public static readonly RowColumn[] Columns =
        [RowColumn.No, RowColumn.Hand with { Width = 100 }, RowColumn.Result("PLAYER"), RowColumn.Result("DEALER"), RowColumn.Play,
            RowColumn.Won];

    public RowCell[] Cells => [srNo, handId, CardSprites.InHistory(result[0]), CardSprites.InHistory(result[1]), playAmt, winAmt];
}
