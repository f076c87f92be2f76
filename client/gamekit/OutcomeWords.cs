namespace Salon.Client.GameKit;

/// The words for a settled round, the same wherever a table shows them.
public static class OutcomeWords
{
    public const string Won = "YOU WON", Returned = "RETURNED", Lost = "TRY AGAIN";

    /// A payout is a win only if it is more than the stake. staked: null if the round was free or the stake isn't known.
    public static string Of(double won, double? staked, string lost = Lost) =>
        won <= 0 ? lost : won > (staked ?? 0) ? Won : Returned;
}
