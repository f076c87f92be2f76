using System.Globalization;

namespace Salon.Client.GameKit;

/// Sentences that the rules of different families have in common.
public static class RulesText
{
    public const string TakingBack = "Right-click a bet to take it back.";

    /// deciding: the event that ends betting, such as "the wheel spins".
    public static string Clock(string deciding) =>
        $"The ring counts down the seconds. When it turns red, bets are closed and {deciding} for all players.";

    /// button: the word on the button.
    public static string Repeating(string button) =>
        $"After a round, {button} places the same bets again; then you can change or clear them.";

    public static string Grouped(double amount) => amount.ToString("#,0", CultureInfo.InvariantCulture);
}
