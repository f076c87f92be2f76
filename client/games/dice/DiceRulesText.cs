using Salon.Client.GameKit;

namespace Salon.Client.Dice;

/// How a throw comes about.
public static class DiceRulesText
{
    public const string Play = "Play throws the dice.";

    public static readonly string Clock = RulesText.Clock("the dice are thrown");
}
