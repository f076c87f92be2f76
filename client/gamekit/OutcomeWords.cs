namespace Salon.Client.GameKit;

/// How a settled round is put into words, wherever a table tells it.
public static class OutcomeWords
{
    public const string Won = "YOU WON", Returned = "RETURNED", Lost = "TRY AGAIN";

    /// What comes back is a win only if it is more than was staked. staked: none where the round was free, or it isn't known.
    public static string Of(double won, double? staked, string lost = Lost) =>
        won <= 0 ? lost : won > (staked ?? 0) ? Won : Returned;
}
