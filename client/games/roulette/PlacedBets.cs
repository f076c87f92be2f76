using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// The bets on the cloth, and the chips that show them. Whether a bet may be placed, and who pays, is up to the table.
public sealed class PlacedBets(RouletteTable table)
{
    const float ChipRise = 0.01f;

    readonly RouletteKind kind = table.Kind;
    readonly Node layer = Find.ByTag("BetRegion")!;

    /// Raised for each bet whose chips appear or change.
    public event Action<SpotBet>? Shown;

    public event Action<SpotBet>? Removed;

    /// Raised when all chips are hidden or removed.
    public event Action? AllHidden;

    /// True between the end of a round and its rebet, at tables that hide the chips then.
    public bool AreHidden { get; private set; }

    public BetBook Book { get; } = new(table.STRAIGHTMAX);

    /// In the order of the bets.
    public List<RouletteTable.betInfo> Stacks { get; } = [];

    /// The position above the chip that was placed last.
    public Vector3 Top { get; private set; }

    /// Adds an amount to the bet on a spot, whose chips start at the given position.
    public void Add(BetType type, int position, double amount, int maximum, Vector3 place)
    {
        var bet = Book.Stake(type, position, kind.Cloth.Layout.Covered(type, position), maximum, amount);
        var index = Book.IndexOf(type, position);
        if (index == Stacks.Count)
            Stacks.Add(Stack(bet, place));
        else
            Rebuild(index, place);
    }

    public void Double()
    {
        Book.Double();
        for (var i = 0; i < Stacks.Count; i++)
            Rebuild(i, Stacks[i].chipsPlaced[0].Position);
    }

    public void RemoveAt(int index)
    {
        Removed?.Invoke(Book.Bets[index]);
        DestroyChips(index);
        Stacks.RemoveAt(index);
        Book.RemoveAt(index);
    }

    public void Clear()
    {
        for (var i = 0; i < Stacks.Count; i++)
            DestroyChips(i);
        Stacks.Clear();
        Book.Clear();
        AreHidden = false;
        AllHidden?.Invoke();
    }

    public void Show()
    {
        SetActive(true);
        foreach (var bet in Book.Bets)
            Shown?.Invoke(bet);
    }

    public void Hide()
    {
        SetActive(false);
        AllHidden?.Invoke();
    }

    void SetActive(bool active)
    {
        AreHidden = !active && Stacks.Count > 0;
        foreach (var stack in Stacks)
            stack.chipsPlaced.ForEach(chip => chip.Active = active);
    }

    void Rebuild(int index, Vector3 place)
    {
        DestroyChips(index);
        Stacks[index] = Stack(Book.Bets[index], place);
    }

    void DestroyChips(int index) => Stacks[index].chipsPlaced.ForEach(chip => chip.Destroy());

    RouletteTable.betInfo Stack(SpotBet bet, Vector3 place)
    {
        Top = place;
        Shown?.Invoke(bet);
        var values = ChipSet.Roulette.Split(bet.Amount);
        var faces = kind.ShowsTotals
            ? [TotalChip(bet, largest: (int)values[0])]
            : values.ConvertAll(value => table.SpriteChips.Find(sprite => sprite.Name == NumberText.Of(value)));
        return new(faces.ConvertAll(AddChip), bet.Maximum);
    }

    Sprite TotalChip(SpotBet bet, int largest)
    {
        var total = (int)bet.Amount;
        return kind.Print.PlaceOf(kind.Cloth.Find(bet.Kind, bet.Position)!).IsNarrow
            ? Painted.Get($"total plaque {total}", density => TotalChipPainter.PaintPlaque(total, largest, density))
            : Painted.Get($"total chip {total}", density => TotalChipPainter.Paint(total, largest, density));
    }

    Node AddChip(Sprite? face)
    {
        var chip = table.pfChipPlaced.Copy(layer);
        chip.Get<PlacedChip>()!.Face = face;
        chip.LocalScale = new(kind.PlacedChipScale, kind.PlacedChipScale, 1);
        chip.LocalRotation = Quaternion.Identity;
        chip.Position = Top;
        chip.Active = true;
        Top += new Vector3(0, ChipRise, 0);
        return chip;
    }
}
