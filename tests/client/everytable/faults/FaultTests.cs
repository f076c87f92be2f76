/*
 * Tries faults in a room's messages one by one and fails with a list of those that did harm, each
 * with the command that repeats it alone.
 */
namespace Salon.Client.Tests.EveryTable;

/// An operator's server may send faulty messages. `./faults` tries every possible fault in a room, these tests only a sample.
public class FaultTests
{
    const int Sample = 20;

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void No_faulty_message_traps_the_player_or_leaves_a_wrong_balance(string room)
    {
        var chosen = Environment.GetEnvironmentVariable("SALON_FAULT");
        var habits = AllHabits.Of(room);
        var all = FaultyEvening.FaultsOf(habits).ToArray();
        // The fixed seed picks the same sample in each run, so a failure can be repeated.
        if (chosen is null)
            new Random(1).Shuffle(all);
        var faults = chosen switch
        {
            null => all[..Sample],
            "all" => all,
            _ => [.. all.Where(fault => $"{fault}" == chosen)],
        };
        // A misspelt SALON_FAULT selects nothing and would otherwise pass without trying anything.
        Assert.True(faults.Length > 0, $"None of the {all.Length} faults at {room} is called {chosen}.");

        var harms = new List<string>();
        foreach (var fault in faults)
            if (FaultyEvening.Try(habits, fault) is { } harm)
                harms.Add($"{fault}: {harm}\n    ./faults {room} '{fault}'");
        Assert.True(harms.Count == 0, $"{room}: {harms.Count} of {faults.Length} faults do harm\n{string.Join('\n', harms)}");
    }
}
