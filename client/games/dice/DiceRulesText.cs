namespace Salon.Client.Dice;

/// What the rules of all dice tables say alike.
public static class DiceRulesText
{
    public const string Play = "Play throws the dice.";

    public const string Clock =
        "The ring counts the seconds that are left. When it turns red, bets are closed and the dice are thrown for all players.";

    public const string TakingBack = "A right click takes a bet back.";

    /// button: the word on it.
    public static string Repeating(string button) =>
        $"After a round, {button} lays the same bets again; then you can change or clear them.";
}
