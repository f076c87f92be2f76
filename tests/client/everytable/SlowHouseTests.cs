using Salon.Engine;

namespace Salon.Client.Tests.EveryTable;

public class SlowHouseTests
{
    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void The_sign_says_that_the_table_waits_for_the_house_only_when_an_answer_is_overdue(string room)
    {
        Assert.Empty(WaitsIn(room, late: 0));
        Assert.Empty(WaitsIn(room, late: 1.5));
        var waits = WaitsIn(room, late: 6);
        Assert.NotEmpty(waits);
        Assert.All(waits, seconds => Assert.InRange(seconds, 2.5, 4.5));
    }

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void A_house_that_falls_silent_holds_nobody(string room)
    {
        var habits = AllHabits.Of(room);
        using var evening = Evening.At(room, second: 20);
        evening.Frame = TimeSpan.FromSeconds(0.1);
        evening.House.Relay = frame => frame.Replace("\"cmd\":\"", "\"cmd\":\"NOT ");
        evening.Seconds(habits.LongestRound);
        evening.Until(() =>
        {
            Find.AllByType<Button>().Find(button => button.Name.Contains("Leave"))?.Press();
            return Evening.Scene != room;
        }, within: 60, "the way out");
    }

    /// Plays a round whose answers are late. Returns for how long the sign says that the table waits, each time that it does.
    static List<double> WaitsIn(string room, double late)
    {
        var habits = AllHabits.Of(room);
        using var evening = Evening.At(room, second: 3);
        evening.Frame = TimeSpan.FromSeconds(0.1);
        foreach (var answer in habits.Answers)
            evening.House.Delay(answer, late);
        var (waits, isWaiting) = (new List<double>(), false);
        evening.BeforeFrame += () =>
        {
            var wasWaiting = isWaiting;
            isWaiting = evening.Drawn.Sign.Contains("WAITING FOR THE HOUSE");
            if (isWaiting && !wasWaiting)
                waits.Add(0);
            if (isWaiting)
                waits[^1] += evening.Frame.TotalSeconds;
        };
        habits.PlayOneRound(evening);
        evening.Until(() => evening.House.All.HandsOf(Evening.Player) > 0, habits.LongestRound);
        evening.Seconds(late + 3);
        return waits;
    }
}
