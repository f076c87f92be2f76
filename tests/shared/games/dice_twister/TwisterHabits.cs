using Salon.Rules;
using Salon.Tests.Dice;

namespace Salon.Tests.DiceTwister;

public static class TwisterHabits
{
    static readonly (Enum, int)[] oneOfEachKind =
        [(TwisterBet.Face, 4), (TwisterBet.Range, 1), (TwisterBet.Parity, 0), (TwisterBet.Total, 9)];

    public static Habits[] All => [Of("DiceTwister"), Of("DiceTwisterTimer") with { Answers = ["MR", "PMR"] }];

    static Habits Of(string room) =>
        RegionEvening.HabitsOf(room, TwisterBet.Face, Bets, wins: "4-2-6").WithTranscript(oneOfEachKind, "4-2-6", "5-5-5", "1-2-3");

    static void Bets(Evening evening)
    {
        evening.Lay(TwisterBet.Face, 4, 50, 10, 5, 2);
        evening.Lay(TwisterBet.Face, 1, 5);
        evening.Lay(TwisterBet.Parity, 0, 50);
        foreach (var total in (int[])[3, 7, 10, 12, 16])
            evening.Lay(TwisterBet.Total, total - TwisterRules.LowestTotal, 10, 5, 2, 1);
        evening.Lay(TwisterBet.Range, 1, 50);
    }
}
