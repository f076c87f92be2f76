using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Cards;

namespace Salon.Client.CardsBlackjack;

/// The rounds played so far, a line for each hand.
public sealed class BJHistory : Component
{
    public BJGameLogic gameLogic = null!;
    public RowList rows = null!;

    /// Number, hand id, the player's cards, the dealer's, stake and win; each has a line for every hand.
    public void UpdateHistory(IReadOnlyList<string> entries)
    {
        var columns = entries.Select(entry => entry.Split('\n')).ToList();
        for (var line = 0; line < columns[2].Length; line++)
        {
            var cells = columns.ConvertAll(column => column[line]);
            rows.Add(cells[0], cells[1], Cards(cells[2]), Cards(cells[3]), Amount(cells[4]), Amount(cells[5]));
        }
    }

    public void CloseHistory() => gameLogic.HideHistory();

    static RowCell Cards(string codes) => new(codes, 0, [.. PlayingCard.ParseAll(codes).Select(CardSprites.InHistory)]);

    static RowCell Amount(string text) => text == "" ? text : (RowCell)double.Parse(text);
}

public sealed class BJGameRules : Component
{
    public BJGameLogic gameLogic = null!;
    public Node window = null!;

    public void CloseGameRules() => gameLogic.HideGameRules();
}
