/*
 * Keeps the bets of one table position and draws them as a pile of chips with a total.
 * CasinoWarLogic calls OnBetAdded and OnBetRemoved, which change the stake and then have
 * UpdateChips redraw the pile from the new total. The deck finds the logic and reads its position
 * in OnCreate, and registers itself in OnStart, so that the logic can reach it by position.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Trials;

/// The stack of chips at the position named by its node.
public sealed class CWDeckRegion : Component
{
    public sealed class Stake
    {
        public int deckPos;
        public double totalBetPlaced;
        /// <summary>
        /// The single amounts in the order they were placed, so that the last one can be taken
        /// back; their sum is totalBetPlaced.
        /// </summary>
        public readonly Stack<double> betsStack = [];
        public readonly List<Node> chipsPlaced = [];
    }

    const float Rise = 3;

    public Node chipsPlacement = null!;
    public Node? panelChipsTotal;

    CasinoWarLogic gameLogic = null!;

    [field: NotCopied] public Stake DeckInfo { get; } = new();

    public void OnBetAdded(double amount)
    {
        DeckInfo.betsStack.Push(amount);
        UpdateChips(DeckInfo.totalBetPlaced += amount);
    }

    public void OnBetRemoved(double amount)
    {
        // The amount must be the one on top of the stack, as RemoveLastBet passes it, or stack and
        // total drift apart. Pop throws when the stack is empty.
        DeckInfo.betsStack.Pop();
        UpdateChips(DeckInfo.totalBetPlaced -= amount);
    }

    public void UpdateChips(double total)
    {
        if (total <= 0)
        {
            RemoveChips();
            ShowTotalChips(false);
            return;
        }
        if (gameLogic.pfChipPlaced is not { } template)
            return;
        if (gameLogic.MultipleChipsOnBetRegion)
        {
            // The pile is rebuilt from the total, so small chips merge into larger ones: five bets
            // of 10 show as one 50 if there is such a chip.
            RemoveChips();
            FindChips(total).ForEach(value => InstantiateChip(value, template));
        }
        else if (DeckInfo.chipsPlaced.Count == 0)
            InstantiateChip(0, template);
        ShowTotalChips(true);
    }

    public void RemoveChips()
    {
        DeckInfo.chipsPlaced.ForEach(chip => chip.Destroy());
        // The count must return to zero, as it sets the height of the next chip and tells whether
        // a single chip is already shown.
        DeckInfo.chipsPlaced.Clear();
    }

    /// Largest first. A remainder below the smallest chip is shown as one more of the smallest.
    public List<double> FindChips(double total)
    {
        var values = Array.FindAll(gameLogic.GetChipsValue(), value => value > 0);
        List<double> found = [];
        // Relies on GetChipsValue being in ascending order, so that the last value that fits is
        // the largest. With chips of 10, 50 and 100, a total of 165 gives 100, 50, 10, and the
        // remaining 5 gives another 10, which takes the rest below zero and ends the loop. Without
        // chips the list stays empty.
        for (var left = total; left > 0 && values.Length > 0; left -= found[^1])
            found.Add(values.LastOrDefault(value => value <= left, values[0]));
        return found;
    }

    /// Values without a picture keep the template's.
    public void InstantiateChip(double value, Node template)
    {
        var chip = template.Copy(chipsPlacement);
        if (gameLogic.SpriteChips.Find(sprite => sprite.Name == NumberText.Of(value)) is { } face)
            chip.Get<Picture>()!.Sprite = face;
        // Counted before the chip joins the list, so the chips sit at heights 0, 3, 6 and so on.
        var chipPos = new Vector3(0, Rise * DeckInfo.chipsPlaced.Count, 0);
        (chip.LocalScale, chip.LocalPosition, chip.Rotation, chip.Active) = (gameLogic.ChipScale, chipPos, Quaternion.Identity, true);
        DeckInfo.chipsPlaced.Add(chip);
    }

    public void ShowTotalChips(bool shown)
    {
        panelChipsTotal?.Active = shown;
        panelChipsTotal?.GetInChildren<Label>()?.Text = NumberText.Of(DeckInfo.totalBetPlaced);
    }

    /// <summary>
    /// The node's name must be a whole number, or Parse throws.
    /// </summary>
    protected override void OnCreate() => (gameLogic, DeckInfo.deckPos) = (CasinoWarLogic.OfScene, int.Parse(Name));
    protected override void OnStart() => gameLogic.OnDeckRegionCreated(this);
}
