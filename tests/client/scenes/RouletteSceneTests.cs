/*
 * Checks the full roulette scenes by playing them through Evening, which clicks nodes instead of
 * calling table methods. Open registers the casino's scenes and seats a player. The two round
 * tests then lay chips, fix the result at the house and compare the labels with the expected
 * payouts. The other two look at what must exist when a table opens, and at whether the wheel's
 * painted geometry matches its pocket nodes.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Tests.Tables;

/// The tables as a player has them before him: everything is clicked where it is seen.
public class RouletteSceneTests
{
    public static TheoryData<string> Rooms => ["ERoulette", "ERouletteTimer", "ERouletteMiniTimer"];

    [Theory]
    [MemberData(nameof(Rooms))]
    public void A_table_opens_with_what_its_logic_looks_for(string room)
    {
        using var evening = Open(room);
        // The tag "Player" marks the ball here, not the person playing.
        foreach (var (tag, name) in new[] { ("GameController", "GameLogic"), ("BetRegion", "BetRegion"), ("Player", "Ball") })
            Assert.Equal(name, Find.ByTag(tag)?.Name);
        var spots = Find.ByName("BetRegion")!.GetAllInChildren<RouletteSpot>();
        Assert.Equal(157, spots.Count);
        // Order counts as well as presence: the first 37 spots must be the numbers 0 to 36 in
        // turn.
        Assert.Equal(Enumerable.Range(0, 37).Select(n => $"{n}"), spots.Take(37).Select(spot => spot.Name));
        foreach (var chip in ChipSet.Roulette.Values)
            Assert.NotNull(Find.ByName($"{chip}-Chip"));
        Assert.Equal("10000.00", evening.Text("balanceLabel"));
        Assert.Equal(Evening.Player, evening.Text("playerIDLabel"));
        Assert.DoesNotContain(Log.Recent, line => line.Level == LogLevel.Error);
    }

    [Fact]
    public void A_round_on_demand()
    {
        using var evening = Open("ERoulette");
        Assert.False(TestHost.Sees("Spin"));
        evening.Click("10-Chip");
        evening.Click(Spot(BetType.STRAIGHT, 17));
        evening.Click(Spot(BetType.DOZEN, 2));
        Assert.Equal("20", evening.Text("totalBetLabel"));
        evening.House.NextResult(17);
        evening.Click("Spin");
        evening.Until(() => evening.Text("winLabel") != "");
        // Number 17 returns 10 × 36 = 360 and the second dozen, which holds it, 10 × 3 = 30,
        // together 390. The balance becomes 10000 - 20 + 390 = 10370.
        Assert.Equal("<color=#11F02EFF> You Won  : 390</color>", evening.Text("winLabel"));
        Assert.Equal("10370.00", evening.Text("balanceLabel"));
        evening.Seconds(1);

        // Laying the last bets again and clearing them must leave both the table and the house
        // where they were.
        evening.Click("Rebet");
        evening.Click("Clear");
        Assert.Equal("10370.00", evening.Text("balanceLabel"));
        Assert.Equal(10370, evening.House.Balance);

        evening.Click("History");
        evening.Seconds(0.5);
        // The last three texts are the round just played: result 17, stake 20, win 390. Labels
        // whose parent isn't a Row or Result are left out.
        Assert.Equal(["1", "1", "17", "20", "390"], Find.ByName("Rounds")!.GetAllInChildren<Label>().Where(label => label.Node.Parent!.Name is "Row" or "Result").Select(label => label.Text));
        evening.Press(Key.Escape);
        Assert.False(TestHost.Sees("HistoryWindow"));
        evening.Seconds(0.5);
        evening.Click("Leave");
        evening.UntilScene("MainMenu");
    }

    [Theory]
    [InlineData("ERouletteTimer", 69)]
    [InlineData("ERouletteMiniTimer", 49)]
    public void A_round_by_the_clock(string room, int length)
    {
        using var evening = Open(room);
        evening.Click("50-Chip");
        evening.Click(Spot(BetType.OTHER, 1));
        evening.House.NextResult(1);
        // The length limits this wait and the one for Rebet separately, not the two together.
        evening.Until(() => evening.Text("winLabel") != "", within: length);
        // An even-money win: 10000 - 50 + 100.
        Assert.Equal("10050.00", evening.Text("balanceLabel"));
        evening.Until(() => TestHost.Sees("Rebet"), within: length);

        evening.Click("Menu");
        evening.Seconds(1);
        evening.Click("RulesTab");
        Assert.True(TestHost.Sees("RulesWindow"));
        evening.Seconds(0.5);
        evening.Click("Close");
        evening.Click("CloseTab");
        evening.UntilScene("MainMenu");
    }

    /// The pockets that catch the ball stand where the painted ones are.
    [Fact]
    public void The_ball_lies_beside_the_number_that_is_called()
    {
        using var evening = Open("ERoulette");
        var pockets = Find.ByName("Pockets")!;
        for (var i = 0; i < WheelPlan.European.Pockets.Count; i++)
        {
            // Pocket i is painted i steps round from the first, and its node is found by that
            // pocket's label, so a different order in either shows up as a distance beyond 0.01.
            var painted = RouletteWheel.BallAt(RouletteWheel.PocketRadius, i * WheelPlan.European.DegreesPerPocket);
            var pocket = pockets.Child(WheelPlan.European.Pockets[i].Label)!;
            Assert.InRange(Vector3.Distance(painted, pocket.LocalPosition), 0, 0.01);
        }
    }

    static Evening Open(string room)
    {
        // The scenes have to be registered before Evening can open one.
        Casino.Register();
        return Evening.At(room);
    }

    /// <summary>
    /// First throws when no spot has this kind and name, so a wrong position fails at once.
    /// </summary>
    static Node Spot(BetType kind, int position) =>
        Find.AllByType<RouletteSpot>().First(spot => spot.betType == kind && spot.Name == $"{position}").Node;
}
