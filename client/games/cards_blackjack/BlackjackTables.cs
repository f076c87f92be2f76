/*
 * Lists blackjack with its scene builder and poster, anew on each read.
 */
using Salon.Client.GameKit;

namespace Salon.Client.CardsBlackjack;

public static class BlackjackTables
{
    public static TableEntry[] Tables => [new("Blackjack", BlackjackScene.Build, BlackjackPoster.Poster)];
}
