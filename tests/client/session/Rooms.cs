/*
 * Builds rooms from bare ids, each holding a European roulette game whatever its id says.
 */
using Salon.GameServer;
using Salon.Rules;

namespace Salon.Client.Tests.Session;

/// Rooms for a lobby. They can't be played.
static class Rooms
{
    public static Room[] Named(params string[] ids) => [.. ids.Select(id => new UntimedRoom(id, new RouletteGame(RouletteCloth.European)))];

    /// <summary>
    /// Three gives fixed ids; otherwise the count only picks a filter, as 17 or less keeps the
    /// built-in rooms and 18 or more takes the catalogue whole.
    /// </summary>
    public static Room[] Some(int count) => count switch
    {
        3 => Named("ERoulette", "ERouletteTimer", "ERouletteMiniTimer"),
        _ => Named([.. RoomCatalogue.Rooms.Select(room => room.stringID)
            .Where(id => count > 17 || RoomCatalogue.BuiltIn.Contains(id))]),
    };
}
