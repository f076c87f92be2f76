namespace Salon.Client.GameKit;

/// The refusals whose words differ between games.
public sealed record RegionTexts(string RebetWaits, string NoChipChosen, string DoubleExceedsTable)
{
    public const string AcceptTopUp = "Accept Refresh Amount";
    public const string NoBalance = "Insufficient Balance To Place Bet!";
}
