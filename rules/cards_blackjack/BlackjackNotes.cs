using System.Globalization;
using Salon.Rules.Cards;

namespace Salon.Rules.CardsBlackjack;

/// Writes a round on one line: the dealer's cards, and for each hand its position, stake, insurance, whether it was
/// split, and its cards, as in "DA S9 | 3 100 50 whole C9 H8". That is enough to finish the round when its player has
/// left.
public static class BlackjackNotes
{
    const string Whole = "whole", Split = "split";

    public static string Write(BlackjackRound round) =>
        string.Join(" | ", round.Hands.Select(Write).Prepend(string.Join(' ', round.Dealer.Cards)));

    public static BlackjackRound Read(string notes, Random chance)
    {
        var parts = notes.Split(" | ");
        return new(PlayingCard.ParseAll(parts[0]), parts[1..].Select(Read), chance);
    }

    static string Write(BlackjackHand hand) => string.Create(CultureInfo.InvariantCulture,
        $"{hand.Position} {hand.Stake} {hand.Insurance} {(hand.IsSplit ? Split : Whole)} {string.Join(' ', hand.Cards)}");

    static BlackjackHand Read(string notes)
    {
        var words = notes.Split(' ', 5);
        return new(int.Parse(words[0]), Amount(words[1]))
        {
            Insurance = Amount(words[2]),
            IsSplit = words[3] == Split,
            Cards = [.. PlayingCard.ParseAll(words[4])],
        };

        static double Amount(string text) => double.Parse(text, CultureInfo.InvariantCulture);
    }
}
