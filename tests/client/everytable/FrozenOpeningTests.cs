namespace Salon.Client.Tests.EveryTable;

/// The window freezes while a table opens, so the room's state arrives late.
public class FrozenOpeningTests
{
    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void The_next_round_is_played(string room)
    {
        const double freeze = 12;
        var habits = AllHabits.Of(room);
        if (habits.Countdown is not { } countdown)
            return;
        using var evening = Evening.InLobby();
        evening.Session.JoinGameRoom(room);
        evening.Stall(freeze);
        evening.Until(() => evening.House.IntoRound(room)!.Value.TotalSeconds < freeze, countdown + 20);
        evening.Seconds(5);
        habits.PlayOneRound(evening);
        evening.Seconds(countdown);
        Assert.Equal(1, evening.House.All.HandsOf(Evening.Player));
    }
}
