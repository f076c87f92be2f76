/*
 * Supplies the rules text, the key list and the payout lines for the number tables. Text and Lines
 * take the board as a parameter, so the limits and payouts shown follow the table that asks.
 */
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Rules;
using Salon.Rules.WheelSingle;

namespace Salon.Client.WheelSingle;

/// The rules window of the three tables.
static class NumberRules
{
    public static string Text(Board board, string rounds) => WheelRulesText.Of(
        board,
        "a number, ODD or EVEN. EVEN doesn't cover 0, but ALL EVEN also places a chip there",
        rounds,
        WheelRulesText.Bonus);

    public static void ListNumbers(this TableKeys keys)
    {
        keys.List(["0 – 9"], "Number");
        keys.List(["O", "E"], "Odd, even");
    }

    public static RuleLine[] Lines(Board board)
    {
        return
        [
            Line("Number", "1 number", WheelPays.Straight, 0),
            Line("Odd", "1, 3, 5, 7, 9", SingleWheelRules.Other, SingleWheelRules.OddField),
            Line("Even", "2, 4, 6, 8", SingleWheelRules.Other, SingleWheelRules.EvenField),
            .. WheelRulesText.BonusLines,
        ];

        // Looks the spot up by its type and its position as text. The spot of 0 stands for all the
        // single numbers, so they share one line.
        RuleLine Line(string bet, string covers, int type, int position) =>
            WheelRulesText.Line(bet, covers, board.Find(type, $"{position}")!, SingleWheelRules.Pays.Fields);
    }
}
