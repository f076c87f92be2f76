using Salon.Engine;

namespace Salon.Client.GameKit;

/// The chips that the player chooses from, and his choice.
public sealed class ChipTray(Node chips)
{
    readonly BetRegionChipScript[] betChips = [.. chips.GetAllInChildren<BetRegionChipScript>().OrderBy(chip => chip.ChipValue)];
    BetRegionChipScript? selected;

    /// 0 until a chip is chosen.
    public double BetAmount => selected?.ChipValue ?? 0;

    /// Smallest first.
    public IReadOnlyList<BetRegionChipScript> GetChips() => betChips;

    public void SelectChip(double chipvalue)
    {
        selected?.IsEnabled = true;
        selected = betChips.First(chip => chip.ChipValue == chipvalue);
        selected.IsEnabled = false;
    }
}
