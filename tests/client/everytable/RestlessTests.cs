using System.Globalization;

namespace Salon.Client.Tests.EveryTable;

/// A new table is included as soon as it has Habits. ./restless does this for nights.
public class RestlessTests
{
    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void Nothing_gets_lost_or_stuck(string room)
    {
        using var player = new RestlessPlayer(AllHabits.Of(room), (int)Setting("SALON_RESTLESS_SEED", 1));
        player.Play(TimeSpan.FromHours(Setting("SALON_RESTLESS_HOURS", 2)));
    }

    static double Setting(string name, double otherwise) =>
        Environment.GetEnvironmentVariable(name) is { } value ? double.Parse(value, CultureInfo.InvariantCulture) : otherwise;
}
