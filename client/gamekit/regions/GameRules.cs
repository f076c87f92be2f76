using System.Globalization;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// The rules window of a table of regions. It tells what a stake of 10 brings.
public sealed class GameRules : Component
{
    public const int Stake = 10;

    /// Its labels take the payouts in the order of their names, compared as text.
    public Node? payoutDetails;

    /// What the player sees of them.
    public RowList Rows = null!;

    List<Label> lblPayouts = [];

    public static string WinText(double payout) => (payout * Stake).ToString(RegionTable.specifier, CultureInfo.InvariantCulture);

    public void UpdatePayoutDetails(List<double> payouts)
    {
        foreach (var (label, payout) in lblPayouts.Zip(payouts))
            label.Text = WinText(payout);
        if (payouts.Count > lblPayouts.Count)
            Log.Warning($"exception coming {payouts.Count} payouts for {lblPayouts.Count} labels");
    }

    public void Show(IEnumerable<RowCell[]> lines) => Rows.Fill(lines);

    protected override void OnCreate() => lblPayouts =
    [
        .. (payoutDetails?.GetAllInChildren<UiElement>(hidden: true) ?? [])
            .OrderBy(element => element.Name, StringComparer.InvariantCulture)
            .Select(element => element.Node.Get<Label>()!),
    ];
}
