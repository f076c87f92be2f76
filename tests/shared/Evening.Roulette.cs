using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Tests;

/// What one does at a roulette.
public sealed partial class Evening
{
    /// Takes chips of that value in hand.
    public void Chip(int value) =>
        Click(Find.ByType<RouletteTable>()!.betChips[ChipSet.Roulette.Values.IndexOf(value)].Node);

    /// Lays a chip on a spot of the cloth: `Bet(STRAIGHT, "17")`.
    public void Bet(BetType kind, string position) => Click(Spot(kind, int.Parse(position)).Node);

    /// The same without the pointer, and so without a frame passing.
    public static void PressSpot(BetType kind, int position) => Spot(kind, position).OnClick();

    public static RouletteSpot Spot(BetType kind, int position) =>
        Find.AllByType<RouletteSpot>().First(spot => spot.betType == kind && spot.Name == $"{position}");
}
