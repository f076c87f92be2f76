using Salon.Net;
using Salon.Rules.Cards;
using Salon.Rules.CardsBlackjack;

namespace Salon.Client.CardsBlackjack;

/// The card that a hit or a double has brought, and how its hand stands now.
sealed record DealtCard(int Position, string Card, string Total, int[]? Actions, BJResult Result)
{
    public static DealtCard Read(NetObject told) => new(
        told.GetInt("currentpos"), $"{PlayingCard.Parse(told.GetUtfString("card"))}", told.GetUtfString("cardssum") ?? "",
        told.GetIntArray("validactions"), DealtHand.ResultOf(told, "result"));
}
