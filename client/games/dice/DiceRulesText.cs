using Salon.Client.GameKit;

namespace Salon.Client.Dice;

/// The sentence in the rules that explains when the dice are thrown.
public static class DiceRulesText
{
    public const string Play = "Play throws the dice.";

    public static readonly string Clock = RulesText.Clock("the dice are thrown");
}
