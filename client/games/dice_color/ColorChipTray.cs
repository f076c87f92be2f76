using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.DiceColor;

/// The chips that the player can choose, and the chosen one.
public sealed class ColorChipTray
{
    public Button[] betChips = [];

    /// The number of the chosen chip, from 1; 0 while none is chosen.
    public int lastBetChip { get; private set; }

    public double betAmt => lastBetChip == 0 ? 0 : DiceColorRules.Chips.Values[lastBetChip - 1];

    public void AddChip1() => ChooseChip(1);

    public void AddChip5() => ChooseChip(2);

    public void AddChip10() => ChooseChip(3);

    public void AddChip25() => ChooseChip(4);

    public void AddChip100() => ChooseChip(5);

    public void AddChip500() => ChooseChip(6);

    public void AddChip1k() => ChooseChip(7);

    public void AddChip3k() => ChooseChip(8);

    void ChooseChip(int chip)
    {
        lastBetChip = chip;
        foreach (var (index, button) in betChips.Index())
        {
            button.Interactable = index != chip - 1;
            button.Node.LocalScale = new(button.Interactable ? 1 : 1.3f);
        }
    }
}
