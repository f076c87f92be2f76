using Salon.Engine;

namespace Salon.Client.Tests.EveryTable;

/// At every timed table, the window hangs while betting closes.
public class HangTests
{
    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void Chips_placed_or_taken_back_in_time_count_even_if_the_window_hangs(string room)
    {
        var habits = AllHabits.Of(room);
        if (habits.Countdown is not { } countdown)
            return;
        // The triple wheel is drawn before its ring reads 0.
        var (from, until) = (countdown - 12, countdown - (room == "TripleWheelTimer" ? 5 : 1));
        foreach (var isTakenBack in (bool[])[false, true])
        {
            using var evening = Evening.At(room, second: 3);
            if (TestHost.Sees("10-Chip"))
                evening.Click("10-Chip");
            var spot = habits.Spots().First().Spot;
            if (isTakenBack)
                evening.Click(spot);
            evening.Seconds(from - evening.House.IntoRound(room)!.Value.TotalSeconds);
            evening.Stall(until - from, () =>
            {
                evening.Click(spot, isTakenBack ? MouseButton.Right : MouseButton.Left);
                if (isTakenBack)
                    // Not every table takes chips back by a right click.
                    evening.Press(Key.C);
            });
            evening.Seconds(countdown);
            Assert.Equal((isTakenBack, isTakenBack ? 0 : 1), (isTakenBack, evening.House.All.HandsOf(Evening.Player)));
        }
    }
}
