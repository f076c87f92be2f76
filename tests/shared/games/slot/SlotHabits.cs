using Salon.Engine;

namespace Salon.Tests.Slot;

public static class SlotHabits
{
    public static Habits[] All =>
    [
        new("ThreeReelSlots", evening => StakeAndSpin(evening, "2"))
        {
            LongestRound = 40,
            Tidies = ["Close", "Clear"],
            TakesTopUps = false,
            PlayForTranscript = evening =>
            {
                Stake(evening, "20");
                Spin(evening, "HA HK HQ", seconds: 6);
                Spin(evening, "S2 DJ H9");
            },
            HasChips = false,
            Outcomes =
            [
                new("HA HK HQ", "") { History = "HA HK HQ" },
                new("S2 DJ H9", "") { History = "S2 DJ H9" },
            ],
            Moments =
            [
                new("betting", evening => { Stake(evening, "20"); evening.Seconds(1); }),
                new("spin", evening => Play(evening, 1.45, "HA HK HQ")),
                new("result", evening => Play(evening, 5, "HA HK HQ")),
                new("pair", evening => Play(evening, 5, "S9 DJ H9")),
                new("lost", evening => Play(evening, 2.9, "S2 DJ H9")),
                new("history", evening =>
                {
                    Play(evening, 4.5, "HA HK HQ", "S2 DJ H9", "C7 CT C7", "D5 S4 H6");
                    evening.Click("History");
                    evening.Seconds(0.6);
                }),
                new("alert", evening => { Stake(evening, "20000"); evening.Seconds(0.5); }),
            ],
        },
    ];

    /// One step of that size.
    public static void Stake(Evening evening, string step)
    {
        evening.Click("Step");
        evening.Press(Key.A, Key.Control);
        evening.Press(Key.Backspace);
        evening.Type(step);
        evening.Click("Plus");
    }

    public static void Spin(Evening evening, string result, double seconds = 4.2)
    {
        evening.House.NextResult(result);
        evening.Click("Spin");
        evening.Seconds(seconds);
    }

    static void StakeAndSpin(Evening evening, string stake)
    {
        Stake(evening, stake);
        evening.Click("Spin");
    }

    static void Play(Evening evening, double seconds, params string[] results)
    {
        foreach (var result in results)
        {
            evening.House.NextResult(result);
            StakeAndSpin(evening, "20");
            evening.Seconds(seconds);
        }
    }
}
