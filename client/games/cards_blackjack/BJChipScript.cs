using Salon.Engine;

namespace Salon.Client.CardsBlackjack;

/// A chip in the tray. At this table, a click places it immediately on the selected spot.
public sealed class BJChipScript : Component
{
    public double ChipValue;
    public BJGameLogic gameLogic = null!;

    public void OnClicked() => gameLogic.OnChipClicked(ChipValue);
}
