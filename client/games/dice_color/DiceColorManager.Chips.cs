using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.DiceColor;

/// The chips in the tray and on the spots.
public abstract partial class DiceColorManager
{
    readonly Dictionary<DiceColorAllBets, List<Node>> chipsPlaced = [];

    public Button[] betChips = [];
    public Node chipTemplate = null!;

    public double betAmt { get; private set; }

    /// Counts from 1; 0 while no chip is chosen.
    public int lastBetChip { get; private set; }

    /// The one chip of that bet, as a stack; none after the last bet.
    public List<Node>? StackAt(int index) => index < allBets.Count ? chipsPlaced[allBets.Keys[index]] : null;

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
        betAmt = DiceColorRules.Chips.Values[chip - 1];
        foreach (var (index, button) in betChips.Index())
        {
            button.Interactable = index != chip - 1;
            button.Node.LocalScale = new(button.Interactable ? 1 : 1.3f);
        }
    }

    void ShowBet(DiceColorAllBets spot)
    {
        if (chipsPlaced.Remove(spot, out var old))
            old[0].Destroy();
        if (allBets[spot] > 0)
            chipsPlaced[spot] = [LayChip(spot, allBets[spot])];
        totalBetLabel.Text = NumberText.Of(totalBet);
        ShowActions(totalBet > 0);
    }

    /// The largest chip in the amount; where that isn't all, a tag tells it.
    Node LayChip(DiceColorAllBets spot, double amount)
    {
        var value = (int)DiceColorRules.Chips.Split(amount)[0];
        var chip = chipTemplate.Copy(spot.Node.Parent);
        chip.LocalScale = new(DiceColorScene.ChipScale);
        chip.Position = spot.Node.Position;
        chip.Get<Picture>()!.Sprite =
            Painted.Get($"color chip {value}", density => ChipPainter.PaintLying(value, density, DiceColorScene.ChipRadius));
        chip.Active = true;
        if (amount != value)
            chip.Get<LyingChip>()!.ShowSum(amount);
        return chip;
    }
}
