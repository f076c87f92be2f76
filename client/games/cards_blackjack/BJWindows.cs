using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Cards;

namespace Salon.Client.CardsBlackjack;

/// The history of rounds, with a row for each hand.
public sealed class BJHistory : Component
{
    public BJGameLogic gameLogic = null!;
    public RowList rows = null!;

    /// Adds a round. The first hand's row also shows what all hands have in common.
    public void UpdateHistory(int round, string handId, IEnumerable<SDeckInfo> hands, SDeckInfo dealer, double staked, double won)
    {
        foreach (var (line, hand) in hands.Index())
        {
            if (line == 0)
                rows.Add(round, handId, Cards(hand), Cards(dealer), staked, won);
            else
                rows.Add("", "", Cards(hand), "", "", "");
        }
    }

    public void CloseHistory() => gameLogic.HideHistory();

    static RowCell Cards(SDeckInfo hand) =>
        new(string.Join(", ", hand.cards), 0, [.. hand.cards.Select(PlayingCard.Parse).Select(CardSprites.InHistory)]);
}

public sealed class BJGameRules : Component
{
    public BJGameLogic gameLogic = null!;
    public Node window = null!;

    public void CloseGameRules() => gameLogic.HideGameRules();
}
