using System.Numerics;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// Choosing chips, and the stacks that show what lies on the spots.
public abstract partial class RouletteTable
{
    const float ChipRise = 0.01f;

    /// In the order of the chips.
    public Button[] betChips = [];

    /// Each is named by the value of its chip.
    public List<Sprite> SpriteChips = [];

    /// What every chip on the cloth is a copy of.
    public Node pfChipPlaced = null!;

    /// The stacks, in the order of the bets.
    public readonly List<betInfo> allBetsInfo = [];

    protected Node placement = null!;

    Vector3 chipPos;

    public double betAmt { get; private set; }

    /// Counts from 1; 0 while no chip is chosen.
    public int lastBetChip { get; private set; }

    protected virtual float ChosenChipScale => 1.3f;

    protected virtual float PlacedChipScale => 1;

    public double StakeAt(int index) => book.Bets[index].Amount;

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
        chip.Node.LocalScale = chosen ? new Vector3(ChosenChipScale) : Vector3.One;
    }

    public List<double> FindChips(double betamt) => ChipSet.Roulette.Split(betamt);

    /// The stack that shows an amount, from the given place upwards.
    List<Node> StackChips(double amount, Vector3 place)
    {
        chipPos = place;
        return FindChips(amount).ConvertAll(InstantiateChip);
    }

    Node InstantiateChip(double value)
    {
        var chip = pfChipPlaced.Copy(placement);
        if (chip.Get<Picture>() is { } picture)
            picture.Sprite = SpriteChips.Find(sprite => sprite.Name == NumberText.Of(value));
        chip.LocalScale = new(PlacedChipScale, PlacedChipScale, 1);
        chip.LocalRotation = Quaternion.Identity;
        chip.Position = chipPos;
        chip.Active = true;
        chipPos.Y += ChipRise;
        return chip;
    }

    void RestackChips(int index, Vector3 place)
    {
        removePlacedChips(index);
        var bet = book.Bets[index];
        allBetsInfo[index] = new betInfo(StackChips(bet.Amount, place), bet.Maximum);
    }

    void removePlacedChips(int index) => allBetsInfo[index].chipsPlaced.ForEach(chip => chip.Destroy());

    protected void ShowChips(bool shown)
    {
        foreach (var stack in allBetsInfo)
            stack.chipsPlaced.ForEach(chip => chip.Active = shown);
    }

    /// What lies on one spot, lowest chip first.
    public sealed record betInfo(List<Node> chipsPlaced, int maxBet);
}
