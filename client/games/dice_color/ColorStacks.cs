using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.DiceColor;

/// Shows one chip on each spot with a bet: the largest that fits into the amount. If the amount is larger than that, a tag shows it.
public sealed class ColorStacks(Node templates)
{
    const float Scale = 1.5f, Radius = 23;

    readonly Node template = PlacedChip.Template(templates, Scale * ChipPainter.OnFelt / Radius);
    readonly OrderedDictionary<DiceColorAllBets, List<Node>> chipsPlaced = [];

    /// Returns null after the last bet.
    public List<Node>? StackAt(int index) => index < chipsPlaced.Count ? chipsPlaced.GetAt(index).Value : null;

    public void Show(DiceColorAllBets spot, double amount)
    {
        if (chipsPlaced.Remove(spot, out var old))
            old[0].Destroy();
        if (amount > 0)
            chipsPlaced[spot] = [PlaceChip(spot, amount)];
    }

    Node PlaceChip(DiceColorAllBets spot, double amount)
    {
        var value = (int)DiceColorRules.Chips.Split(amount)[0];
        var chip = template.Copy(spot.Node.Parent);
        chip.LocalScale = new(Scale);
        chip.Position = spot.Node.Position;
        var placed = chip.Get<PlacedChip>()!;
        placed.Face = Painted.Get($"color chip {value}", density => ChipPainter.PaintPlaced(value, density, Radius));
        chip.Active = true;
        if (amount != value)
            placed.ShowSum(amount);
        return chip;
    }
}
