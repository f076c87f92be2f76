using Salon.Engine;

namespace Salon.Client.GameKit;

/// The chips that the player can choose, and the chosen one.
public sealed class ChipTray(Node chips)
{
    readonly BetRegionChipScript[] betChips = [.. chips.GetAllInChildren<BetRegionChipScript>().OrderBy(chip => chip.ChipValue)];
    BetRegionChipScript? selected;

    /// The value of the chosen chip; 0 until one is chosen.
    public double BetAmount => selected?.ChipValue ?? 0;

    /// Returns all chips, smallest first.
    public IReadOnlyList<BetRegionChipScript> GetChips() => betChips;

    public void SelectChip(double chipvalue)
    {
        selected?.IsEnabled = true;
        selected = betChips.First(chip => chip.ChipValue == chipvalue);
        selected.IsEnabled = false;
    }
}
