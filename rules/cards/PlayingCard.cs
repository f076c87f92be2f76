namespace Salon.Rules.Cards;

public enum CardSuit { Spades, Hearts, Clubs, Diamonds }

/// Ranks go from 1, the ace, to 13, the king. In messages a card is written as its suit and rank: "HT" is the ten of
/// hearts.
public readonly record struct PlayingCard(CardSuit Suit, int Rank)
{
    public const int Ace = 1, Jack = 11, Queen = 12, King = 13;

    const string SuitLetters = "SHCD", RankLetters = "A23456789TJQK";

    public static IReadOnlyList<PlayingCard> Deck { get; } =
        [.. Enum.GetValues<CardSuit>().SelectMany(suit => Enumerable.Range(Ace, King).Select(rank => new PlayingCard(suit, rank)))];

    /// The rank in games in which the ace beats the king.
    public int RankAceHigh => Rank == Ace ? King + 1 : Rank;

    /// Accepts "H10" as well as "HT".
    public static bool TryParse(string? code, out PlayingCard card)
    {
        if (code is [_, '1', '0'])
            code = $"{code[0]}T";
        var suit = code?.Length == 2 ? SuitLetters.IndexOf(code[0]) : -1;
        var rank = suit < 0 ? 0 : RankLetters.IndexOf(code![1]) + 1;
        card = rank > 0 ? new((CardSuit)suit, rank) : default;
        return rank > 0;
    }

    public static PlayingCard Parse(string? code) =>
        TryParse(code, out var card) ? card : throw new FormatException($"'{code}' is no card.");

    /// Reads cards separated by spaces, bars, commas or dashes.
    public static PlayingCard[] ParseAll(string codes) => [.. Split(codes).Select(Parse)];

    public static bool AreCards(string codes) => Split(codes) is { Length: > 0 } all && all.All(code => TryParse(code, out _));

    public override string ToString() => $"{SuitLetters[(int)Suit]}{RankLetters[Rank - 1]}";

    static string[] Split(string codes) => codes.Split([' ', '|', ',', '-'], StringSplitOptions.RemoveEmptyEntries);
}
