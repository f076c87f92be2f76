using Salon.Rules;
using Salon.Tests.Dice;

namespace Salon.Tests.DiceSicBo;

public static class SicBoHabits
{
    static readonly (Enum, int)[] oneOfEachKind =
    [
        (SicBoBet.OneDie, 5), (SicBoBet.Double, 5), (SicBoBet.Pair, 10), (SicBoBet.Triple, 5), (SicBoBet.AnyTriple, 0),
        (SicBoBet.SmallOrBig, 1), (SicBoBet.Total, 9),
    ];

    public static Habits[] All => [Of("SicBo"), Of("SicBoTimer") with { Countdown = 60 }];

    static Habits Of(string room) => RegionEvening.HabitsOf(room, SicBoBet.OneDie, Bets,
        wins: new("5-3-5", "13") { Strip = "", History = "die face 5 die face 3 die face 5" },
        loses: new("2-3-4", "9") { Strip = "", History = "die face 2 die face 3 die face 4" })
        .WithTranscript(oneOfEachKind, "5-3-5", "5-5-5");

    static void Bets(Evening evening)
    {
        evening.Lay(SicBoBet.SmallOrBig, 1, 100, 50, 25, 10, 2);
        evening.Lay(SicBoBet.Total, 9, 10, 25, 2, 2, 2);
        evening.Lay(SicBoBet.Total, 4, 10);
        evening.Lay(SicBoBet.Triple, 1, 5, 2, 2);
        evening.Lay(SicBoBet.Pair, 4, 10);
        evening.Lay(SicBoBet.OneDie, 3, 50);
        evening.Lay(SicBoBet.AnyTriple, 0, 5);
    }
}
