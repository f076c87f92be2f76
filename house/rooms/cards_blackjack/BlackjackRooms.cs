/*
 * Creates the blackjack rooms, one new BlackjackRoom per call.
 */
namespace Salon.GameServer.CardsBlackjack;

public static class BlackjackRooms
{
    public static Room[] All() => [new BlackjackRoom()];
}
