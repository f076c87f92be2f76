using Salon.Engine;

namespace Salon.Client.CardsBlackjack;

/// The spots from left to right, and the one that gets the next chip.
sealed class SpotRow(Node parent)
{
    readonly BlackjackBetRegion[] betRegions = [.. parent.GetAllInChildren<BlackjackBetRegion>().OrderBy(spot => spot.BetPos)];

    public BlackjackBetRegion? Selected { get; private set; }

    public BlackjackBetRegion? At(int position) => Array.Find(betRegions, spot => spot.BetPos == position);

    public void Select(int position)
    {
        Selected?.highlight.Active = false;
        Selected = At(position);
        Selected?.highlight.Active = true;
    }
}
