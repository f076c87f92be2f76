using Salon.Client.Roulette;
using Salon.Rules.RouletteNeighbours;

namespace Salon.Client.RouletteNeighbours;

/// A neighbour bet places the chosen chip on each of its numbers, so the book and the house only know straight bets.
public static class NeighbourBetting
{
    extension(RouletteTable table)
    {
        /// Each number is accepted or refused separately.
        public void AddNetBetObject(NeighbourSpot spot)
        {
            foreach (var straight in table.NeighbourbetsList(spot))
                straight.PlaceChip();
            table.PointAt(spot);
        }

        public double getNeighbourBetsAmt(NeighbourSpot spot) => table.NeighbourbetsList(spot).Sum(straight => straight.Staked);

        public void RemoveBet(NeighbourSpot spot)
        {
            foreach (var straight in table.NeighbourbetsList(spot))
                table.RemoveBet(straight.betType, straight.betPos);
        }

        IEnumerable<RouletteSpot> NeighbourbetsList(NeighbourSpot spot) =>
            NeighbourBets.Of(spot.betPos).Select(number => table.betRegions[number]!);
    }
}
