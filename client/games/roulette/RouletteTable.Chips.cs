using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// Choosing chips, and the stacks that show the stakes on the spots.
public abstract partial class RouletteTable
{
    const float ChipRise = 0.01f;

    /// In the order of the chips.
    public Button[] betChips = [];

    /// Each sprite is named by the value of its chip.
    public List<Sprite> SpriteChips = [];

    /// The template for the chips on the cloth.
    public Node pfChipPlaced = null!;

    /// The stacks, in the order of the bets.
    public readonly List<betInfo> allBetsInfo = [];

    protected Node placement = null!;

    Vector3 chipPos;

    public double betAmt { get; private set; }

    /// The number of the chosen chip, starting with 1; 0 if none is chosen.
    public int lastBetChip { get; private set; }

    protected virtual float ChosenChipScale => 1.3f;

    public virtual float PlacedChipScale => 1;

    public double StakeAt(int index) => Book.Bets[index].Amount;

    /// Returns the chips on a spot, lowest first.
    public List<Node> ChipsOn(BetType kind, int position) =>
        Book.IndexOf(kind, position) is >= 0 and var index ? allBetsInfo[index].chipsPlaced : [];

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

    /// Called when a spot's chips have been rebuilt.
    protected virtual void OnBetShown(SpotBet bet)
    {
    }

    protected virtual void OnBetRemoved(SpotBet bet)
    {
    }

    /// Stacks the chips that show a bet, starting at the given position.
    betInfo StackChips(SpotBet bet, Vector3 place)
    {
        chipPos = place;
        OnBetShown(bet);
        var faces = Kind.ShowsTotals
            ? [TotalChip(bet)]
            : FindChips(bet.Amount).ConvertAll(value => SpriteChips.Find(sprite => sprite.Name == NumberText.Of(value)));
        return new betInfo(faces.ConvertAll(InstantiateChip), bet.Maximum);
    }

    Sprite TotalChip(SpotBet bet)
    {
        var (total, largest) = ((int)bet.Amount, (int)FindChips(bet.Amount)[0]);
        return Kind.Print.PlaceOf(Kind.Cloth.Find(bet.Kind, bet.Position)!).IsNarrow
            ? Painted.Get($"total plaque {total}", density => TotalChipPainter.PaintPlaque(total, largest, density))
            : Painted.Get($"total chip {total}", density => TotalChipPainter.Paint(total, largest, density));
    }

    Node InstantiateChip(Sprite? face)
    {
        var chip = pfChipPlaced.Copy(placement);
        chip.Get<PlacedChip>()!.Face = face;
        chip.LocalScale = new(PlacedChipScale, PlacedChipScale, 1);
        chip.LocalRotation = Quaternion.Identity;
        chip.Position = chipPos;
        chip.Active = true;
        chipPos.Y += ChipRise;
        return chip;
    }

    void addChipsStack(int index, Vector3 place)
    {
        removePlacedChips(index);
        allBetsInfo[index] = StackChips(Book.Bets[index], place);
    }

    void removePlacedChips(int index) => allBetsInfo[index].chipsPlaced.ForEach(chip => chip.Destroy());

    protected virtual void ShowChips(bool shown)
    {
        foreach (var stack in allBetsInfo)
            stack.chipsPlaced.ForEach(chip => chip.Active = shown);
    }

    /// The chips on one spot, lowest first.
    public sealed record betInfo(List<Node> chipsPlaced, int maxBet);
}
