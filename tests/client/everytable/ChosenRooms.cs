/*
 * Feeds the room of each table in AllHabits.Chosen to the theories as test data.
 */
namespace Salon.Client.Tests.EveryTable;

sealed class ChosenRooms : TheoryData<string>
{
    public ChosenRooms()
    {
        foreach (var table in AllHabits.Chosen)
            Add(table.Room);
    }
}
