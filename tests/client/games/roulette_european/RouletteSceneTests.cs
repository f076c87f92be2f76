/*
 * Opens the three roulette rooms as whole scenes and checks that they can be played, read and
 * drawn. Bets, buttons and keys go through the Evening, and outcomes are read from labels, from
 * the table or from the balance at the house. Results are set at the house before the spin, or
 * before the clock ends the betting in the timed rooms. Further tests measure text space, picture
 * sharpness, memory use and the positions of the pockets.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Rules;
using Salon.Tests.Roulette;

namespace Salon.Client.Tests.Games.RouletteEuropean;

/// Plays the tables as a player does: everything is clicked at the position where it is seen.
public class RouletteSceneTests
{
    public static TheoryData<string> Rooms => ["ERoulette", "ERouletteTimer", "ERouletteMiniTimer"];

    [Theory]
    [MemberData(nameof(Rooms))]
    public void A_table_opens_with_what_its_logic_looks_for(string room)
    {
        using var evening = Evening.At(room);
        // These objects are found by their tags, so a renamed or untagged one would break the
        // lookup without a compile error.
        foreach (var (tag, name) in new[] { ("GameController", "GameLogic"), ("BetRegion", "BetRegion"), ("Player", "Ball") })
            Assert.Equal(name, Find.ByTag(tag)?.Name);
        var spots = Find.ByName("BetRegion")!.GetAllInChildren<RouletteSpot>();
        Assert.Equal(157, spots.Count);
        // The straight spots have to come first in the tree and in the order 0 to 36.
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
        using var evening = Evening.At("ERoulette");
        Assert.False(TestHost.Sees("Spin"));
        evening.Chip(10);
        evening.Bet(BetType.STRAIGHT, "17");
        // 17 lies in the second dozen, so both bets win: 360 + 30 = 390, and 10000 - 20 + 390 =
        // 10370.
        evening.Bet(BetType.DOZEN, "2");
        Assert.Equal("20", evening.Text("totalBetLabel"));
        evening.House.NextResult(17);
        evening.Click("Spin");
        evening.Until(() => RoulettePlay.Roulette.winLabel.Won is not null);
        Assert.Equal(390, RoulettePlay.Roulette.winLabel.Won);
        Assert.Equal("10370.00", evening.Text("balanceLabel"));
        evening.Seconds(1);

        evening.Click("Rebet");
        // Bets that are staked again and cleared before a spin must cost nothing, neither on the
        // label nor at the house.
        evening.Click("Clear");
        Assert.Equal("10370.00", evening.Text("balanceLabel"));
        Assert.Equal(10370, evening.House.Balance);

        evening.Click("History");
        evening.Seconds(0.5);
        // The "or" belongs to the name pattern, so empty labels are left out under both parents.
        // The last three texts are the result, the stake and the win.
        Assert.Equal(["1", "1", "17", "20", "390"], Find.ByName("Rounds")!.GetAllInChildren<Label>()
            .Where(label => label.Node.Parent!.Name is "Row" or "Result" && label.Text != "").Select(label => label.Text));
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
        using var evening = Evening.At(room);
        evening.Chip(50);
        evening.Bet(BetType.OTHER, "1");
        evening.House.NextResult(1);
        // Nothing is pressed to spin; the room's clock closes the betting. The length is the time
        // in seconds that each wait may take.
        evening.Until(() => RoulettePlay.Roulette.winLabel.Won is not null, within: length);
        // The bet wins even money: 10000 - 50 + 100 = 10050.
        Assert.Equal("10050.00", evening.Text("balanceLabel"));
        evening.Until(() => TestHost.Sees("Rebet"), within: length);

        evening.Click("Menu");
        // The tab is clicked where it is seen, so the menu must have stopped sliding first.
        evening.Seconds(1);
        evening.Click("RulesTab");
        Assert.True(TestHost.Sees("RulesWindow"));
        evening.Seconds(0.5);
        evening.Click("Close");
        evening.Click("Menu");
        evening.Seconds(1);
        evening.Click("LeaveTab");
        evening.UntilScene("MainMenu");
    }

    [Theory]
    [MemberData(nameof(Rooms))]
    public void All_texts_have_room(string room)
    {
        // The long balance and the stake of 5 * 3000 = 15000 stretch the labels close to what they
        // may have to hold.
        using var evening = Evening.At(room, balance: 123_456_789.25);
        evening.Chip(3000);
        for (var i = 0; i < 5; i++)
            evening.Bet(BetType.DOZEN, "2");
        evening.House.NextResult(17);
        // Enter starts the round on demand; the wait of up to 70 seconds also covers the timed
        // rooms.
        evening.Press(Key.Enter);
        evening.Until(() => RoulettePlay.Roulette.winLabel.Won is not null, within: 70);
        evening.Seconds(8);
        Assert.Empty(Evening.BadTexts());
        foreach (var window in new[] { "HistoryWindow", "RulesWindow" })
        {
            // The windows are opened through the table, as the rooms do not have the same buttons
            // for them.
            var table = Find.ByType<RouletteTable>()!;
            (window == "RulesWindow" ? (Action)table.ShowRules : table.ShowHistory)();
            evening.Seconds(0.5);
            Assert.True(TestHost.Sees(window));
            Assert.Empty(Evening.BadTexts());
        }
    }

    [Fact]
    public void Enter_presses_what_the_keys_have_selected_and_spins_otherwise()
    {
        using var evening = Evening.At("ERoulette");
        evening.Chip(10);
        evening.Bet(BetType.STRAIGHT, "17");
        for (var tabs = 0; Selection.Current?.Name != "History"; tabs++)
        {
            // The bound turns an unreachable button into a failure instead of an endless loop.
            Assert.True(tabs < 30, "The keys never reach the history.");
            evening.Press(Key.Tab);
        }
        evening.Press(Key.Enter);
        Assert.True(TestHost.Sees("HistoryWindow"));
        evening.Press(Key.Escape);
        evening.Seconds(1);
        Assert.Equal("9990.00", evening.Text("balanceLabel"));
        // Enter went to the selected button alone: only the 10 staked are missing, and no round
        // has begun.
        Assert.True(Find.ByType<RouletteTable>()!.TakesBets);
        evening.Click("Double");
        // After a click with the mouse, Enter must spin and not press Double once more.
        evening.Press(Key.Enter);
        Assert.False(Find.ByType<RouletteTable>()!.TakesBets);
    }

    [Fact]
    public void A_larger_window_gets_sharper_pictures()
    {
        using var evening = Evening.At("ERoulette");
        var face = Find.ByName("50-Chip")!.Child("Face")!.Get<Picture>()!;
        var (before, size) = (face.Sprite!.Texture, face.Sprite.Size);
        Screen.Window = new(2560, 1440);
        evening.Seconds(1);
        // The old texture has to be released when the sharper one replaces it, or each resize
        // would leak one.
        Assert.False(before.Alive);
        // The window is twice as wide and high as 1280 by 720, so a unit gets two pixels while the
        // size in units stays the same.
        Assert.Equal(2, face.Sprite.PixelsPerUnit);
        Assert.InRange(face.Sprite.Size.X, size.X - 1, size.X + 1);
        // The window size is static and would otherwise carry over into later tests.
        Screen.Window = new(1280, 720);
    }

    [Theory]
    [MemberData(nameof(Rooms))]
    public void A_table_at_rest_leaves_no_garbage(string room)
    {
        using var evening = Evening.At(room, second: 2);
        var clean = 0;
        for (var frame = 0; frame < 120; frame++)
        {
            // The clock moves before the counter is read, so that only the step and the drawing
            // are measured.
            evening.Clock.Advance(evening.Frame);
            var before = GC.GetAllocatedBytesForCurrentThread();
            Game.Step(evening.Frame);
            InterfaceDrawing.Draw();
            clean += GC.GetAllocatedBytesForCurrentThread() == before ? 1 : 0;
        }
        // Up to 20 of the 120 frames may allocate, which leaves room for occasional work; a steady
        // allocation per frame fails.
        Assert.InRange(clean, 100, 120);
    }

    /// The pockets that catch the ball are at the positions of the painted ones.
    [Fact]
    public void The_ball_lies_beside_the_number_that_is_called()
    {
        using var evening = Evening.At("ERoulette");
        var pockets = Find.ByName("Pockets")!;
        for (var i = 0; i < WheelPlan.European.Pockets.Count; i++)
        {
            // The painted position follows from the index in the wheel's order, while the pocket
            // is found by its label. A pocket with the wrong number is therefore noticed as well.
            var painted = RouletteWheel.BallAt(RouletteWheel.PocketRadius, i * WheelPlan.European.DegreesPerPocket);
            var pocket = pockets.Child(WheelPlan.European.Pockets[i].Label)!;
            Assert.InRange(Vector3.Distance(painted, pocket.LocalPosition), 0, 0.01);
        }
    }
}
