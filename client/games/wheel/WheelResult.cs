namespace Salon.Client.Wheel;

/// What the house sent about a round. Win is the whole win, including the bonus. Balance is null if it couldn't be read.
public sealed record WheelResult(int[] Numbers, int Bonus, double Win, double? Balance, string Hand)
{
    /// The hand of a player who only watched.
    public const string NoHand = "0";

    /// The part of the win that came from the bonus.
    public double BonusWin { get; init; }

    /// Null if the house doesn't send it.
    public double? Stake { get; init; }

    /// True if bets have been sent since, whose result is still to come. The balance then waits for that.
    public bool IsFromEarlierRound { get; init; }

    public int Number => Numbers[0];

    public bool HasHand => Hand != NoHand;

    public string HandText => HasHand ? Hand : "-----";
}
