namespace Salon.Client.Wheel;

/// What the house told of a round. Win is the whole win, bonus and all. Balance is none where it could not be read.
public sealed record WheelResult(int[] Numbers, int Bonus, double Win, double? Balance, string Hand)
{
    /// The hand of a player who only watched.
    public const string NoHand = "0";

    /// The share of the win that the bonus brought.
    public double BonusWin { get; init; }

    /// Where the house tells it.
    public double? Stake { get; init; }

    public int Number => Numbers[0];

    public bool HasHand => Hand != NoHand;

    public string HandText => HasHand ? Hand : "-----";
}
