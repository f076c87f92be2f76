/*
 * Turns the house's closing message into one typed value. Read checks the balance and the dealer's
 * cards and throws FormatException if either is unusable, so HandleFinal can call it before it
 * changes the round's state.
 */
using Salon.Net;
using Salon.Rules;
using Salon.Rules.Cards;
using Salon.Rules.CardsBlackjack;

namespace Salon.Client.CardsBlackjack;

/// The house's "FINAL", read when it comes and shown when the dealer's hands are free.
sealed record BlackjackFinal(double Balance, string[] DealerCards, string DealerTotal, BJResult DealerResult, BlackjackFinal.Hand[] Hands)
{
    public sealed record Hand(int Position, double Win, BJResult Result);

    public static BlackjackFinal Read(NetObject told)
    {
        var balance = told.GetDouble("realchips");
        // A missing balance refuses the whole message, since this number becomes the player's new
        // balance.
        if (!told.ContainsKey("realchips") || !Money.IsAmount(balance))
            throw new FormatException("Final response - no balance");
        // Without the list there are no hands, and the round still ends.
        var hands = (told.GetNetArray("finalbetposinfo") ?? new NetArray()).Cast<INetObject>()
            .Select(hand => new Hand(hand.GetInt("deckposition"), hand.GetDouble("winamount"), ResultOf(hand, "result")));
        return new(balance, CardsOf(told, "dealerCards"), told.GetUtfString("dealercardsum") ?? "", ResultOf(told, "dealerresult"),
            [.. hands]);
    }

    /// Every hand has two cards at least.
    public static string[] CardsOf(INetObject told, string key) => told.GetUtfStringArray(key) is { Length: >= 2 } codes
        ? [.. codes.Select(code => $"{PlayingCard.Parse(code)}")]
        : throw new FormatException($"{key} is no hand");

    /// <summary>
    /// "is var" matches every number and just names it for Enum.IsDefined. A missing key or an
    /// undefined number gives UNKNOWN instead of an exception.
    /// </summary>
    public static BJResult ResultOf(INetObject told, string key) =>
        told.ContainsKey(key) && (BJResult)told.GetInt(key) is var result && Enum.IsDefined(result) ? result : BJResult.UNKNOWN;
}
