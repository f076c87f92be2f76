/*
 * Checks how the sign words a round in which some bet wins but the player still gets back less
 * than he staked.
 */
using Salon.Tests.Roulette;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.Roulette;

public class OutcomeTests
{
    /// 60 is staked each time, and only the bet on the first dozen, or six, wins.
    [Theory]
    [InlineData("ERoulette", 30)]
    [InlineData("ERouletteTimer", 30)]
    [InlineData("ERouletteMiniTimer", 30)]
    [InlineData("RouletteNeighbours", 30)]
    [InlineData("RouletteNeighboursTimer", 30)]
    [InlineData("RouletteNeighboursMiniTimer", 30)]
    [InlineData("SpecialRoulette12", 30)]
    [InlineData("Roulette12", 20)]
    [InlineData("SpecialAmRouletteTimer", 30)]
    [InlineData("JoloRouletteTimer", 30)]
    public void Less_than_was_staked_is_no_win(string room, int returned)
    {
        using var evening = Evening.At(room);
        evening.Place(50, STRAIGHT, 8);
        evening.Place(10, DOZEN, 1);
        evening.PlayTo(2);
        evening.Seconds(1);
        // The 50 on number 8 loses and the 10 on the dozen returns 30, or 20 in Roulette12. Only
        // the beginning of the sign is compared.
        Assert.StartsWith($"2 RETURNED {returned}", evening.Drawn.Sign);
    }
}
