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

    public static Habits[] All => [Of("SicBo"), Of("SicBoTimer")];

    static Habits Of(string room) =>
        RegionEvening.HabitsOf(room, SicBoBet.OneDie, Bets, wins: "5-3-5").WithTranscript(oneOfEachKind, "5-3-5", "5-5-5");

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
