using System.Globalization;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// The rules window of a table of regions. It lists what a stake of 10 returns.
public sealed class GameRules : Component
{
    public const int Stake = 10;

    public RowList Rows = null!;

    public static string WinText(double payout) => (payout * Stake).ToString("F2", CultureInfo.InvariantCulture);
}
