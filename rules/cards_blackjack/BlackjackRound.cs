using Salon.Rules.Cards;
using static Salon.Rules.CardsBlackjack.BlackjackRules;

namespace Salon.Rules.CardsBlackjack;

/// One round, from the deal to the dealer's last card. The dealer checks for blackjack before any player's hand is
/// played.
public sealed class BlackjackRound
{
    readonly Shoe shoe;
    readonly List<BlackjackHand> hands;
    readonly Queue<BlackjackHand> unasked = [];

    /// Deals in the order of the table: the dealer's open card, the spots from the left, the hidden card, the spots
    /// again.
    public BlackjackRound(Shoe shoe, IEnumerable<(int Spot, double Stake)> bets)
    {
        this.shoe = shoe;
        hands = [.. bets.OrderBy(bet => bet.Spot).Select(bet => new BlackjackHand(bet.Spot, bet.Stake))];
        for (var pass = 0; pass < 2; pass++)
        {
            Dealer.Cards.Add(shoe.Draw());
            hands.ForEach(hand => hand.Cards.Add(shoe.Draw()));
        }
        if (Dealer.Cards[0].Rank == PlayingCard.Ace)
            unasked = new(hands.Where(hand => hand.IsOpen));
    }

    /// Restores a round from the cards that were drawn. It can only be finished: insurance isn't offered again.
    internal BlackjackRound(PlayingCard[] dealerCards, IEnumerable<BlackjackHand> hands, Random chance)
    {
        this.hands = [.. hands];
        Dealer.Cards.AddRange(dealerCards);
        PlayingCard[] drawn = [.. dealerCards, .. this.hands.SelectMany(hand => hand.Cards)];
        shoe = new(Decks, chance, drawn);
        foreach (var _ in drawn)
            shoe.Draw();
    }

    public BlackjackHand Dealer { get; } = new(BlackjackRules.Dealer, 0);

    /// The hands in the order in which they are played.
    public IReadOnlyList<BlackjackHand> Hands => hands;

    public bool OffersInsurance => unasked.Count > 0;

    /// The hand that must decide on insurance or on its move; null if only the dealer is left to play.
    public BlackjackHand? Current => OffersInsurance ? unasked.Peek() : Dealer.IsBlackjack ? null : hands.Find(hand => hand.IsOpen);

    /// Returns what a hand may do on its turn. While insurance is offered, this reveals nothing about the hidden card.
    public List<BJAction> ActionsOf(BlackjackHand hand)
    {
        if (!hand.IsOpen || Current == null)
            return [];
        List<BJAction> actions = [BJAction.HIT, BJAction.STAND];
        if (hand.Cards.Count == 2)
            actions.Add(BJAction.DOUBLEDOWN);
        if (hand is { IsSplit: false, Cards: [var first, var second] } && ValueOf(first) == ValueOf(second))
            actions.Add(BJAction.SPLIT);
        if (unasked.Contains(hand))
            actions.Add(BJAction.INSURANCE);
        return actions;
    }

    public bool Allows(int position, BJAction action) =>
        Current is { } hand && hand.Position == position && (action == BJAction.INSURANCE) == OffersInsurance
        && ActionsOf(hand).Contains(action);

    public void Insure(bool isInsured)
    {
        var hand = unasked.Dequeue();
        hand.Insurance = isInsured ? hand.Stake / 2 : 0;
    }

    public void Hit() => Current!.Cards.Add(shoe.Draw());

    public void Stand() => Current!.HasStood = true;

    public void Double()
    {
        var hand = Current!;
        hand.Stake *= 2;
        hand.Cards.Add(shoe.Draw());
        hand.HasStood = true;
    }

    /// Splits the current hand and returns the second one. Split aces get one card each.
    public BlackjackHand Split()
    {
        var first = Current!;
        var second = new BlackjackHand(first.Position + 1, first.Stake) { Cards = { first.Cards[1] } };
        first.Cards.RemoveAt(1);
        hands.Insert(hands.IndexOf(first) + 1, second);
        foreach (var hand in (ReadOnlySpan<BlackjackHand>)[first, second])
        {
            hand.IsSplit = true;
            hand.HasStood = hand.Cards[0].Rank == PlayingCard.Ace;
            hand.Cards.Add(shoe.Draw());
        }
        return second;
    }

    /// Stands on all open hands, without insurance. The dealer draws only if there is a hand left that he can beat.
    public void Finish()
    {
        unasked.Clear();
        hands.ForEach(hand => hand.HasStood = true);
        if (hands.TrueForAll(hand => hand.OwnResult != BJResult.UNKNOWN))
            return;
        while (Dealer.Total < DealerStands)
            Dealer.Cards.Add(shoe.Draw());
    }
}
