/*
 * Runs the same checks over the rooms that have a single wheel: the win plate, the pointer and
 * multiplier, play by keyboard, the invitations to bet, refusals and leaving in mid-spin. Tests
 * name their rooms in data rows or take them from PlainRooms, to which some add the timed rooms of
 * TimedWheelTests. A round is usually played by placing chips and calling PlayTo with a result.
 * Rooms are opened at second 20 or 3 where timed tables take part, so that betting is open.
 */
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using static Salon.Client.Tests.Games.Wheel.WheelWords;

namespace Salon.Client.Tests.Games.Wheel;

/// What the tables with one wheel have in common.
public class OneWheelTests
{
    /// <summary>
    /// The rooms without a timer, where the player starts the wheel himself. Tests that spin by
    /// Enter or by a click rely on that.
    /// </summary>
    public static TheoryData<string> PlainRooms => ["SingleChance", "DorarWheel", "RavoZedaviro", "KivoCricket"];

    /// <summary>
    /// In the row with 7-2 the plate shows two amounts, the second twice the first; in the others
    /// it shows the name of the field and 20.
    /// </summary>
    [Theory]
    [InlineData("SingleChance", "7-0", "7", "20")]
    [InlineData("SingleChance", "7-2", "90", "180")]
    [InlineData("DorarWheel", "7-0", "CANCER", "20")]
    [InlineData("RavoZedaviro", "7-0", "HEART Q", "20")]
    [InlineData("KivoCricket", "7-4", "ISOLA", "20")]
    public void The_plate_of_a_win_tells_field_and_stake_or_the_shares_of_a_bonus(string room, string result, string left, string right)
    {
        using var evening = Evening.At(room);
        evening.PlaceOn(10, 7, 2);
        evening.PlayTo(result);
        Assert.Equal((left, right), (TestHost.Text("Left"), TestHost.Text("Right")));
    }

    /// <summary>
    /// With 20 pegs one passes every 18 degrees, so a full turn gives 20 ticks.
    /// </summary>
    [Theory]
    [InlineData("SingleChance", 20)]
    [InlineData("JoloTargetTimer", 10)]
    [InlineData("DorarWheel", 12)]
    [InlineData("RavoZedaviro", 13)]
    [InlineData("KivoCricket", 11)]
    public void The_pointer_ticks_once_at_each_peg_that_passes(string room, int pegs)
    {
        using var evening = Evening.At(room, second: 20);
        evening.PlaceOn(10, 7);
        evening.PlayTo("3-1");
        evening.Seconds(3);
        Assert.Equal((int)Math.Round(Table.baseWheel.Angle * pegs / 360), Find.ByType<WheelPointer>()!.Ticks);
        // Between one and five turns. Without this check a wheel that never moved would pass with
        // 0 ticks.
        Assert.InRange(Table.baseWheel.Angle, 360, 1800);
    }

    [Theory]
    [InlineData("SingleChance")]
    [InlineData("JoloTargetTimer")]
    [InlineData("DorarWheel")]
    [InlineData("RavoZedaviro")]
    public void The_multiplier_pops_once_and_stays(string room)
    {
        using var evening = Evening.At(room, second: 20);
        evening.PlaceOn(10, 7);
        // The second round shows that the multiplier also works on a table that has already used
        // it.
        for (var round = 0; round < 2; round++)
        {
            evening.AwaitBetting();
            evening.PlayTo("3-1");
            var face = Table.txtBonus!.Node.Child("Face")!;
            var settled = face.Get<Picture>()!.Sprite;
            // Full size means that the pop is over when PlayTo returns; from here on the picture
            // must not change for half a second.
            Assert.Equal(1, face.LocalScale.X);
            for (var tenths = 0; tenths < 5; tenths++)
            {
                evening.Seconds(0.1);
                Assert.Equal(settled, face.Get<Picture>()!.Sprite);
            }
        }
    }

    /// <summary>
    /// The spots are listed in the order of the keys, which is why 11 for O comes before 10 for E
    /// at the first table.
    /// </summary>
    [Theory]
    [InlineData("SingleChance", "Digit0 Pad9 O E", "0 9 11 10")]
    [InlineData("DorarWheel", "Digit1 Q Digit6 Y", "0 1 10 11")]
    [InlineData("RavoZedaviro", "J Q K Digit1 Pad4 O E", "13 14 15 16 19 21 20")]
    [InlineData("KivoCricket", "Digit0 Pad9 T O E", "0 9 10 11 12")]
    public void The_keys_of_the_rules_lay_their_chips(string room, string keys, string spots)
    {
        using var evening = Evening.At(room);
        evening.TakeChip(10);
        foreach (var key in keys.Split(' '))
            evening.Press(Enum.Parse<Key>(key));
        // Removes the expected stake from each entry. A spot that got two chips would keep its
        // ":20" and fail.
        Assert.Equal(spots, Bets.Replace(":10", ""));
    }

    [Theory]
    [MemberData(nameof(PlainRooms))]
    public void After_all_odd_has_been_pressed_with_enter_the_next_enter_spins(string room)
    {
        using var evening = Evening.At(room);
        evening.TakeChip(10);
        // Selecting the button makes the first Enter press it. If it kept the key, the second
        // Enter would raise the total instead of turning the wheel.
        Selection.Offer(TestHost.Shown("AllOdd"));
        evening.Press(Key.Enter);
        var staked = Table.totalBet;
        evening.Seconds(0.5);
        evening.Press(Key.Enter);
        Assert.Equal((true, staked), (Table.bIsWheelRotating, Table.totalBet));
    }

    [Theory]
    [MemberData(nameof(PlainRooms))]
    public void A_round_is_played_by_keys_alone(string room)
    {
        using var evening = Evening.At(room);
        // Tabs on until the chip of 10 is selected. The limit of 60 turns a chip that can't be
        // reached into a failure instead of an endless loop.
        for (var tabs = 0; Selection.Current?.Name != "10-Chip"; tabs++)
        {
            Assert.True(tabs < 60);
            evening.Press(Key.Tab);
        }
        // The first Enter takes the chip, the digit lays it and the last Enter spins.
        foreach (var key in (Key[])[Key.Enter, Key.Digit1, Key.Enter])
            evening.Press(key);
        Assert.Equal((10, true), (Table.totalBet, Table.bIsWheelRotating));
    }

    [Theory]
    [MemberData(nameof(PlainRooms))]
    public void Until_rebet_nothing_on_the_board_invites_a_chip(string room)
    {
        using var evening = Evening.At(room);
        evening.PlaceOn(10, 7);
        evening.PlayTo("1-1");
        evening.Seconds(3);
        // After a lost round a click on the spot must not light it up: its glow stays at 0 and
        // AllOdd stays dimmed. Delete then opens the board again, and both change.
        evening.Click(WheelPlay.SpotAt(7));
        evening.Seconds(0.3);
        var allOdd = TestHost.Shown("AllOdd").GetInChildren<ButtonFace>()!;
        Assert.Equal((0f, true), (Table.betRegions[7].Light!.Glow.DrawnAlpha, allOdd.IsDimmed()));

        evening.Press(Key.Delete);
        evening.Seconds(0.3);
        Assert.Equal((true, false), (Table.betRegions[7].Light!.Glow.DrawnAlpha > 0, allOdd.IsDimmed()));
    }

    [Theory]
    [MemberData(nameof(PlainRooms))]
    [MemberData(nameof(TimedWheelTests.Rooms), MemberType = typeof(TimedWheelTests))]
    public void The_sign_only_asks_for_what_the_table_takes(string room)
    {
        using var evening = Evening.At(room, second: 20);
        evening.PlaceOn(10, 7);
        evening.PlayTo("1-1");
        var asked = new HashSet<string?>();
        // Samples the sign every tenth of a second for 12 seconds, because a wrong invitation
        // might last only a moment. A wish matters only when it is one of the two invitations;
        // then the table must be able to fulfil it.
        for (var seconds = 0.0; seconds < 12; seconds += 0.1)
        {
            var wish = Table.lastWin!.Asks();
            asked.Add(wish);
            Assert.True(wish != TableSign.PlaceBets || Table.TakesChips, $"No chip is taken {seconds:0.0} s after the result");
            Assert.True(wish != Table.RebetInvitation || WheelPlay.CanPress("Rebet"), $"No rebet {seconds:0.0} s after the result");
            evening.Seconds(0.1);
        }
        // Without this, a sign that never asks for anything would pass.
        Assert.Contains(Table.RebetInvitation, asked);
    }

    [Theory]
    [MemberData(nameof(PlainRooms))]
    [MemberData(nameof(TimedWheelTests.Rooms), MemberType = typeof(TimedWheelTests))]
    public void A_refusal_ends_with_the_next_bet(string room)
    {
        using var evening = Evening.At(room, balance: 150, second: 3);
        evening.Click(WheelPlay.SpotAt(7));
        Assert.Equal("Please select a Chip before placing bets!", Alert);
        evening.PlaceOn(10, 7);
        Assert.Equal("", Alert);
        evening.TakeChip(100);
        // With 140 left, the chip of 100 makes AllOdd fail each time, and each time another action
        // must empty the alert. AllEven is allowed only with the smaller chip, which is therefore
        // taken first.
        foreach (var (refused, allowed) in ((string, string)[])[("AllOdd", "Double"), ("AllOdd", "Clear"), ("AllOdd", "AllEven")])
        {
            evening.Click(refused);
            Assert.NotEqual("", Alert);
            if (allowed == "AllEven")
                evening.TakeChip(10);
            evening.Click(allowed);
            Assert.Equal("", Alert);
        }
    }

    [Theory]
    [MemberData(nameof(PlainRooms))]
    public void Who_leaves_while_the_wheel_turns_keeps_his_win_and_finds_a_fresh_table(string room)
    {
        using var evening = Evening.At(room, balance: 1000);
        evening.PlaceOn(10, 7);
        evening.House.NextResult("7-1");
        evening.Click("Spin");
        evening.Seconds(1);
        // The win has to be read while the wheel turns, since leaving discards this table. One
        // second is enough for Turning to be set.
        var win = Table.Turning!.Win;
        Table.LevelSelect();
        evening.UntilScene("MainMenu");
        evening.SitDown(room);
        evening.Seconds(1);
        // The 10 staked leaves 990, and the win is added although the player never saw the wheel
        // stop.
        Assert.Equal((990 + win, "", true), (Table.ShownBalance, Bets, Table is { IsAtRest: true, TakesChips: true }));
        WheelSweeps.AssertNoError();
    }

    /// <summary>
    /// Zero would pass a plain test for even numbers, so the covered fields are compared in full
    /// and have to start at 2.
    /// </summary>
    [Theory]
    [InlineData("SingleChance", 10, "2 4 6 8")]
    [InlineData("JoloTargetTimer", 10, "2 4 6 8")]
    [InlineData("RavoZedaviro", 20, "2 4 6 8 10 12")]
    [InlineData("KivoCricket", 12, "2 4 6 8 10")]
    public void Even_never_covers_zero(string room, int even, string fields)
    {
        using var evening = Evening.At(room);
        Assert.Equal(fields, string.Join(' ', WheelPlay.SpotAt(even).Get<WheelSpot>()!.Covers));
    }
}
