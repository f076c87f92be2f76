namespace Salon.Tests.WheelSingle;

public static class SingleWheelHabits
{
    static readonly Moment[] moments = WheelPlay.Moments(Bets, "3-0", "7-2", "8-0", "1-1", "4-0", "9-0", "0-0");

    static readonly Outcome[] outcomes =
    [
        new("7-2", "fan sign 7 3X") { Sign = "fan sign 7", Panel = "YOU WON 2700 GAME WIN 900 BONUS WIN 1800" },
        new("0-0", "fan sign 0"),
    ];

    public static Habits[] All =>
    [
        new("SingleChance", WheelPlay.PlayOneRound)
        {
            Tidies = ["Refresh", "Close", "Stop", "Rebet", "Clear"],
            Outcomes = outcomes,
            Moments = moments,
        },
        new("SingleChanceTimer", WheelPlay.PlayOneRound)
        {
            Answers = ["MR", "TIME"],
            Outcomes = outcomes,
            Countdown = 40,
            Moments = moments,
        },
        new("JoloTargetTimer", WheelPlay.PlayOneRound)
        {
            Answers = ["MR", "TAKE"],
            Tidies = ["Refresh", "Close", "Take", "Rebet", "Clear"],
            Outcomes = [new("7-2", "target sign 7 3X") { Sign = "target sign 7" }, new("0-0", "target sign 0")],
            Countdown = 40,
            Moments = [.. moments, new("yellow", evening => { Bets(evening); evening.Seconds(1.4); }, Second: 24)],
        },
    ];

    static void Bets(Evening evening)
    {
        evening.LayOn(10, 1, 8);
        evening.LayOn(5, 4);
        evening.LayOn(100, 7);
        evening.LayOn(50, 3, 8, 10);
    }
}
