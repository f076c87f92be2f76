/*
 * Plays an invented dice game through a test house to check how a board judges bets, pays them and
 * limits what can be drawn. The tests share one static Game, whose results read face, then
 * multiplier, such as 3-2. The betting tests place bets as a signed-in guest, then read the MR
 * answer and the balance, while the drawing test asks Game directly.
 */
using Salon.Rules;

namespace Salon.GameServer.Tests;

/// A die and a multiplier. Each face accepts 5 to 100, the table 10 to 150.
public class BoardGameTests
{
    const string Room = "Die";

    static readonly BoardGame Game = new(
        new Board([.. Enumerable.Range(1, 6).Select(Face)], TableMin: 10, TableMax: 150),
        Odds.Even(6, first: 1),
        Odds.Of((1, 9), (2, 1)));

    /// <summary>
    /// Limits on a face apply to the sum of its bets: twice 60 fits the table's 150 but puts 120 on
    /// a face that takes 100. The last row would add up to a legal 15, so a negative bet has to be
    /// refused by itself.
    /// </summary>
    public static TheoryData<(int, string, double)[]> Refused => new(
        [],
        [(2, "3", 10)],
        [(1, "03", 10)],
        [(1, "3", 10.5)],
        [(1, "3", 10), (1, "4", 4)],
        [(1, "3", 60), (1, "3", 60)],
        [(1, "3", 5)],
        [(1, "3", 100), (1, "4", 100)],
        [(1, "3", 20), (1, "3", -5)]);

    [Fact]
    public void Winning_spots_are_paid_by_the_board()
    {
        using var test = new TestHouse(new UntimedRoom(Room, Game));
        var ann = test.Guest("ann", Room);
        test.House.NextResult(Room, "3-2");

        ann.BetOn((1, "3", 10), (1, "4", 50), (1, "3", 5));

        // Face 3 holds 10 + 5 = 15 chips and pays 5 * 2 for each, which makes 150. With 65 staked,
        // the balance is 10,000 - 65 + 150 = 10,085.
        Assert.Equal("150", ann.Take("MR").GetUtfString("winamount"));
        Assert.Equal(10_085, ann.Chips());
    }

    [Theory]
    [MemberData(nameof(Refused))]
    public void Bets_that_the_board_does_not_allow_move_no_chips((int, string, double)[] bets)
    {
        using var test = new TestHouse(new UntimedRoom(Room, Game));
        var ann = test.Guest("ann", Room);

        ann.BetOn(bets);

        Assert.Equal("1", ann.Take("MR").GetUtfString("comment"));
        Assert.Equal(10_000, ann.Chips());
    }

    [Fact]
    public void Only_results_with_odds_can_be_drawn()
    {
        var chance = new Random(1);
        var drawn = Enumerable.Range(0, 2000).Select(_ => Game.Draw(chance)).ToHashSet();

        // Six faces times two multipliers. A result with multiplier 2 comes about once in 60
        // draws, so 2,000 draws find all twelve, and the fixed seed keeps the outcome the same in
        // every run.
        Assert.Equal(12, drawn.Count);
        Assert.All(drawn, result => Assert.True(Game.CanCome(result)));
        Assert.All(["", "3", "0-1", "3-3", "03-1", "3-1-1", "x-1"], result => Assert.False(Game.CanCome(result)));
    }

    static Spot Face(int face) => new(1, $"{face}", 5, 100, numbers => numbers[0] == face ? 5 * numbers[1] : 0);
}
