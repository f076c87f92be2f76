using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.RouletteNeighbours;

/// The markers of one kind of bet, by slot.
public sealed record BetClass(BetType betType, string betName, IReadOnlyList<TrackPlaque> allBets);

/// Shows the stakes on the racetrack as well.
public sealed class NeighboursTableBetRegion : Component
{
    public readonly List<BetClass> betRegions = [];

    /// Returns the slot of a bet with a zero.
    public static int ChangeBetPos(int position) => Math.Max(0, Array.IndexOf([2, 3, 5, 6, 8, 9], position));

    public void SetChips(BetType kind, int position, double amount)
    {
        foreach (var marker in MarkersOf(kind, position))
            marker.Show(amount);
    }

    public void ClearChipsOnRightClick(BetType kind, int position)
    {
        foreach (var marker in MarkersOf(kind, position))
            marker.Hide();
    }

    public void ClearChips()
    {
        foreach (var marker in betRegions.SelectMany(group => group.allBets))
            marker.Hide();
    }

    IEnumerable<TrackPlaque> MarkersOf(BetType kind, int position) => betRegions
        .Where(group => group.betType == kind)
        .Select(group => group.allBets[kind == BetType.ZERO ? ChangeBetPos(position) : position]);
}
