using Salon.Rules.CardsBlackjack;

namespace Salon.Client.CardsBlackjack;

public enum DeckStatus { IN_LOOP, PLAY, TURN_OVER }

/// What is known about the hand at one position.
public sealed class SDeckInfo(int position)
{
    public readonly int deckPos = position;
    public readonly List<string> cards = [];
    public readonly List<BJAction> actions = [];
    public string cardsTotal = "";
    public DeckStatus currentStatus;
    public BJResult result = BJResult.UNKNOWN;
    /// Chips, doubles and the split bet, but not the insurance.
    public double totalBetPlaced;
    public readonly Stack<double> betsStack = [];
    public readonly List<BJCardScript> cardsPlaced = [];
    /// The chips as they were at the deal, the first one on top.
    public readonly Stack<double> betsStackDump = [];
    public double insuranceAmount;
    public double winAmount;

    public void SetActions(IEnumerable<int>? codes)
    {
        actions.Clear();
        actions.AddRange((codes ?? []).Where(code => code != 0).Select(code => (BJAction)code));
    }

    public void ResetDeck()
    {
        ResetDeckWitoutTotalBet();
        totalBetPlaced = 0;
    }

    public void ResetDeckWitoutTotalBet()
    {
        cards.Clear();
        actions.Clear();
        betsStack.Clear();
        cardsPlaced.Clear();
        cardsTotal = "";
        currentStatus = DeckStatus.IN_LOOP;
        result = BJResult.UNKNOWN;
        insuranceAmount = winAmount = 0;
    }
}
