using System.Globalization;

namespace Salon.Client.Tests.EveryTable;

/// A new table joins with a line. The player reads its balanceLabel and totalBetLabel, and finds by their names: the 2-Chip,
/// the BetRegion with a button for each spot, Clear, Rebet, Refresh and Leave. Enter plays. ./restless does it for nights.
public class RestlessTests
{
    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void Nothing_gets_lost_or_stuck(string room)
    {
        using var player = new RestlessPlayer(room, (int)Setting("SALON_RESTLESS_SEED", 1));
        player.Play(TimeSpan.FromHours(Setting("SALON_RESTLESS_HOURS", 2)));
    }

    static double Setting(string name, double otherwise) =>
        Environment.GetEnvironmentVariable(name) is { } value ? double.Parse(value, CultureInfo.InvariantCulture) : otherwise;
}
