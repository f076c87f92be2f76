using System.Numerics;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// Choosing a chip.
public abstract partial class RouletteTable
{
    /// In the order of the chips.
    public Button[] betChips = [];

    /// Each sprite is named by the value of its chip.
    public List<Sprite> SpriteChips = [];

    /// The template for the chips on the cloth.
    public Node pfChipPlaced = null!;

    public double betAmt { get; private set; }

    /// The number of the chosen chip, starting with 1; 0 if none is chosen.
    public int lastBetChip { get; private set; }

    public double BetAmt() => betAmt;

    public void AddChip2() => ChooseChip(1);

    public void AddChip5() => ChooseChip(2);

    public void AddChip10() => ChooseChip(3);

    public void AddChip50() => ChooseChip(4);

    public void AddChip100() => ChooseChip(5);

    public void AddChip500() => ChooseChip(6);

    public void AddChip1k() => ChooseChip(7);

    public void AddChip3k() => ChooseChip(8);

    void ChooseChip(int chip)
    {
        if (lastBetChip > 0)
            SetChosen(betChips[lastBetChip - 1], false);
        betAmt = ChipSet.Roulette.Values[chip - 1];
        lastBetChip = chip;
        SetChosen(betChips[chip - 1], true);
    }

    void SetChosen(Button chip, bool chosen)
    {
        chip.Interactable = !chosen;
        chip.Node.LocalScale = chosen ? new Vector3(Kind.ChosenChipScale) : Vector3.One;
    }
}
