using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Tests;

/// What a player does at a roulette table.
public sealed partial class Evening
{
    /// Selects chips of that value.
    public void Chip(int value) =>
        Click(Find.ByType<RouletteTable>()!.betChips[ChipSet.Roulette.Values.IndexOf(value)].Node);

    /// Places a chip on a spot of the cloth: `Bet(STRAIGHT, "17")`.
    public void Bet(BetType kind, string position) => Click(Spot(kind, int.Parse(position)).Node);

    /// Does the same without the pointer, so no frame passes.
    public static void PressSpot(BetType kind, int position) => Spot(kind, position).OnClick();

    public static RouletteSpot Spot(BetType kind, int position) =>
        Find.AllByType<RouletteSpot>().First(spot => spot.betType == kind && spot.Name == $"{position}");
}
