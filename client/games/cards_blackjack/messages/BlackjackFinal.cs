/*
 * Turns the final message into a record before anything is shown, using DealtHand's readers for
 * cards and results. A missing list of wins or a dealer's hand of fewer than two cards throws a
 * FormatException, while a missing total becomes empty and an undefined result UNKNOWN.
 */
using Salon.Client.GameKit;
using Salon.Net;
using Salon.Rules.CardsBlackjack;
using static Salon.Client.CardsBlackjack.DealtHand;

namespace Salon.Client.CardsBlackjack;

/// The house's "FINAL" message. It is read on arrival and shown when the dealer's hands are free.
sealed record BlackjackFinal(double Balance, string[] DealerCards, string DealerTotal, BJResult DealerResult, BlackjackFinal.Hand[] Hands)
{
    public sealed record Hand(int Position, double Win, BJResult Result);

    public static BlackjackFinal Read(NetObject message)
    {
        // Select is lazy: the hands are read when the list is spread into the array below.
        var hands = (message.GetNetArray("finalbetposinfo") ?? throw new FormatException("Final response - no wins")).Cast<INetObject>()
            .Select(hand => new Hand(hand.GetInt("deckposition"), hand.Amount("winamount"), ResultOf(hand, "result")));
        return new(
            message.Amount("realchips"),
            CardsOf(message, "dealerCards"),
            message.GetUtfString("dealercardsum") ?? "",
            ResultOf(message, "dealerresult"),
            [.. hands]);
    }
}
