using Salon.Engine;
using static Salon.Client.WheelDouble.DCAllBets.BetType;

namespace Salon.Tests.WheelDouble;

public static class DoubleWheelHabits
{
    public static Habits[] All =>
    [
        new("DoubleChance", PlayOneRound)
        {
            Tidies = ["Refresh", "Close", "Stop", "Rebet", "Clear"],
            Moments =
            [
                new("betting", Bets),
                new("sliding", evening => Spin(evening, seconds: 0.25)),
                new("spin", evening => Spin(evening, seconds: 2.5)),
                new("result", evening => Rounds(evening, "4-7-2")),
                new("chart", evening => { Rounds(evening, "9-0-0", "1-3-1", "0-6-0", "5-8-0", "2-1-2"); evening.Seconds(4); }),
                new("history", History),
            ],
        },
        new("DoubleChanceTimer", PlayOneRound)
        {
            Moments =
            [
                new("betting", Bets, Second: 5 * 69 + 20),
                new("limit", evening => { evening.LayOn(SPLIT, 3000, 4, 4); evening.Seconds(0.5); }, Second: 20),
                new("red", evening => { Bets(evening); evening.Seconds(12); }, Second: 40),
                new("result", evening => Rounds(evening, "4-7-2"), Second: 40),
            ],
        },
    ];

    static void PlayOneRound(Evening evening)
    {
        evening.Until(() => Evening.Digits.TakesBets, 80);
        evening.Step();
        evening.LayOn(SPLIT, 10, 7);
        if (TestHost.Sees("Spin"))
            evening.Click("Spin");
    }

    static void Bets(Evening evening)
    {
        evening.LayOn(SPLIT, 50, 2, 7, 7);
        evening.LayOn(STRAIGHT, 50, 18, 25, 25, 89, 89, 89);
        evening.LayOn(LINE, 500, 8);
        evening.LayOn(STRAIGHT, 1000, 66);
        evening.LayOn(STRAIGHT, 5, 3, 92);
        evening.LayOn(STRAIGHT, 2, 31);
        evening.LayOn(STREET, 10, 7);
        evening.LayOn(LINE, 20, 1);
        evening.LayOn(STRAIGHT, 20, 47, 54);
        evening.Seconds(0.8);
    }

    static void Spin(Evening evening, double seconds)
    {
        Bets(evening);
        evening.Click("Spin");
        evening.Seconds(seconds);
    }

    static void Rounds(Evening evening, params string[] results)
    {
        Bets(evening);
        evening.RepeatBetsFor(results);
        evening.Seconds(1.35);
    }

    static void History(Evening evening)
    {
        Rounds(evening, "0-6-0", "4-7-2", "2-1-0");
        evening.Seconds(4);
        evening.Click("History");
        evening.Seconds(0.6);
    }
}
