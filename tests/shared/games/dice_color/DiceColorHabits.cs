/*
 * Describes to the shared tests how the colour dice table is played, with its promises, outcomes
 * and pictures. Place puts chips on a colour, Spin fixes the throw at the house and plays it, and
 * Play combines the two for the pictures. ResultOf derives an outcome from one face, pairing the
 * throw with its colours. The delegates run only when a test calls them, and they need the table
 * on screen.
 */
using Salon.Client.DiceColor;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Tests.DiceColor;

public static class DiceColorHabits
{
    public static Habits[] All =>
    [
        new("DiceColor", evening =>
        {
            Place(evening, "Red", 10);
            evening.Click("Spin");
        })
        {
            PlayForTranscript = evening =>
            {
                Place(evening, "Red", 10, 25);
                Place(evening, "Green", 10);
                // Sides 4 and 2 are Red and Green, so this throw meets both bets, Red on two dice.
                // The next throw, 1-3-5, shows neither colour.
                Spin(evening, "4-4-2");
                Spin(evening, "1-3-5");
                evening.Press(Key.C);
            },
            Promises =
            [
                Promise.Of("On one die", DiceColorRules.Board, DiceColorRules.BetType, 4, 4, 2, 6),
                Promise.Of("On two dice", DiceColorRules.Board, DiceColorRules.BetType, 4, 4, 4, 1),
                Promise.Of("On three dice", DiceColorRules.Board, DiceColorRules.BetType, 4, 4, 4, 4),
                Promise.Of("On none", DiceColorRules.Board, DiceColorRules.BetType, 4, 5, 2, 3),
            ],
            StakesOldBetsOnChange = true,
            Outcomes = [new("4-4-2", "Red Red Green"), new("3-5-5", "Black White White")],
            Results = ThreeDice.Faces.Select(ResultOf),
            Spots = () => DiceColorRules.Colors.Select(color => (TestHost.Shown(color), $"{color} {color.ToUpperInvariant()}")),
            Moments =
            [
                new("betting", evening => Play(evening, 0.6)),
                new("deciding", evening =>
                {
                    Play(evening, 0.3);
                    evening.Click("Spin");
                    evening.Seconds(0.5);
                }),
                new("result", evening => Play(evening, 1.2, "1-5-3", "6-2-2", "4-1-5", "3-3-6", "2-5-1", "4-4-2")),
                new("lost", evening => Play(evening, 1, "3-5-5")),
                new("history", evening =>
                {
                    Play(evening, 0.3, "1-5-3", "3-5-5", "4-4-2");
                    evening.Click("History");
                    evening.Seconds(1);
                }),
            ],
        },
    ];

    /// Each die shows another side.
    static Outcome ResultOf(int face)
    {
        // The remainder wraps past six while keeping the three sides different: face 4 gives
        // 4-5-6, face 5 gives 5-6-1 and face 6 gives 6-1-2.
        int[] dice = [face, face % 6 + 1, (face + 1) % 6 + 1];
        // Sides count from 1 and the colours from 0, hence the subtraction.
        return new(string.Join('-', dice), string.Join(' ', dice.Select(side => DiceColorRules.Colors[side - 1])));
    }

    public static void Place(Evening evening, string color, params int[] chips)
    {
        foreach (var chip in chips)
        {
            evening.TakeChip(chip);
            evening.Click(color);
        }
    }

    public static void Spin(Evening evening, string dice)
    {
        // The house must know the throw before the click that asks for it.
        evening.House.NextResult(dice);
        evening.Click("Spin");
        // Waiting for the dice to rest lets the next throw or picture start from a finished round;
        // the wait is limited to 5.
        evening.Until(() => !Find.ByType<DiceColorLogic>()!.bIsDiceRotating, 5);
    }

    static void Play(Evening evening, double wait, params string[] throws)
    {
        // Stakes 170 in all and leaves out Black and White, so the throw 3-5-5 loses every bet.
        Place(evening, "Red", 100);
        Place(evening, "Green", 25, 10);
        Place(evening, "Blue", 25);
        Place(evening, "Yellow", 10);
        foreach (var dice in throws)
            Spin(evening, dice);
        evening.Seconds(wait);
    }
}
