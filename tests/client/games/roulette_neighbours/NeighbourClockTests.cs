/*
 * Runs the shared roulette checks in the two timed neighbour rooms: late bets only in
 * RouletteNeighboursTimer, and the send count in both, expected at 41 there and at 31 in
 * RouletteNeighboursMiniTimer.
 */
using Salon.Client.Tests.Games.Roulette;

namespace Salon.Client.Tests.Games.RouletteNeighbours;

public class NeighbourClockTests
{
    [Theory]
    [MemberData(nameof(RouletteChecks.LateBets), MemberType = typeof(RouletteChecks))]
    public void Late_bets_are_told_and_the_table_is_left(string command, string comment) =>
        RouletteChecks.LateBetsAreToldAndTheTableIsLeft("RouletteNeighboursTimer", command, comment);

    [Theory]
    [InlineData("RouletteNeighboursTimer", 41)]
    [InlineData("RouletteNeighboursMiniTimer", 31)]
    public void The_house_sets_the_count(string room, int sendsAt) => RouletteChecks.TheHouseSetsTheCount(room, sendsAt);
}
