using Salon.Net;
using Salon.Rules.Cards;
using Salon.Rules.CardsBlackjack;

namespace Salon.Client.CardsBlackjack;

/// The card dealt for a hit or a double, and the state of its hand afterwards.
sealed record DealtCard(int Position, string Card, string Total, int[]? Actions, BJResult Result)
{
    public static DealtCard Read(NetObject message) => new(
        message.GetInt("currentpos"), $"{PlayingCard.Parse(message.GetUtfString("card"))}", message.GetUtfString("cardssum") ?? "",
        message.GetIntArray("validactions"), DealtHand.ResultOf(message, "result"));
}
