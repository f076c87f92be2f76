using Salon.Client.GameKit;
using Salon.Net;

namespace Salon.Client.Roulette;

/// What the house has sent about the player's bets in a round. They have no hand's number if there were none.
public sealed record HandResult(string Number, double Won)
{
    public static readonly HandResult None = new("0", 0);

    /// Shown in place of the number if there were no bets.
    public const string NoNumber = "-----";

    public bool HasNumber => IsNumber(Number);

    public string Shown => HasNumber ? Number : NoNumber;

    public static HandResult Read(NetObject message) => new(NumberIn(message), Math.Round(message.AmountInText("winamount"), 2));

    public static string NumberIn(NetObject message) => message.GetUtfString("handid")?.Trim() ?? "";

    /// The house sends "0" or an empty text if there is no hand.
    public static bool IsNumber(string text) => text is not ("" or "0");
}
