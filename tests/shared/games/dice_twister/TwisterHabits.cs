using Salon.Rules;
using Salon.Tests.Dice;

namespace Salon.Tests.DiceTwister;

public static class TwisterHabits
{
    static readonly (Enum, int)[] oneOfEachKind =
        [(TwisterBet.Face, 4), (TwisterBet.Range, 1), (TwisterBet.Parity, 0), (TwisterBet.Total, 9)];

    public static Habits[] All => [Of("DiceTwister"), Of("DiceTwisterTimer") with { Answers = ["MR", "PMR"], Countdown = 45 }];

    static Habits Of(string room) => RegionEvening.HabitsOf(room, TwisterBet.Face, Bets,
        wins: new("4-2-6", "12") { Strip = "twister throw 4-2-6", History = "die face 4 die face 2 die face 6" },
        loses: new("2-3-4", "9") { Strip = "twister throw 2-3-4", History = "die face 2 die face 3 die face 4" })
        .WithTranscript(oneOfEachKind, "4-2-6", "5-5-5", "1-2-3");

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
