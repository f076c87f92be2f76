/*
 * Tests bets laid on the neighbours track and what the three rooms do with them, from the chip to
 * the payment. A key from 0 to 36 stakes on that number and two on either side; keys 37 to 39 are
 * calls on wider groups. Both become straight bets, so the tests read them from allBets, the total
 * or the balance. The rest covers autoplay, held buttons, leaving and coming back, and what is
 * shown around the table. Rooms are opened by name, and RoulettePlay.Roulette gives the table
 * whichever room it is.
 */
using Salon.Client.GameKit;
using Salon.Client.RouletteNeighbours;
using Salon.Engine;
using Salon.Tests.Roulette;
using static Salon.Client.Tests.Games.Roulette.RouletteChecks;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteNeighbours;

public class NeighbourBetTests
{
    const string OnDemand = "RouletteNeighbours", Timer = "RouletteNeighboursTimer", MiniTimer = "RouletteNeighboursMiniTimer";

    [Theory]
    [InlineData(OnDemand)]
    [InlineData(Timer)]
    [InlineData(MiniTimer)]
    public void Every_spot_takes_its_chip_and_the_house_pays(string room) => EverySpotTakesItsChipAndTheHousePays(room, 157, result: 2);

    [Theory]
    [InlineData(OnDemand)]
    [InlineData(Timer)]
    [InlineData(MiniTimer)]
    public void Bets_on_the_track_reach_the_house_as_straights(string room)
    {
        using var evening = Evening.At(room, balance: 1000);
        for (var key = 0; key < 40; key++)
            evening.Place(2, NEIGHBOUR, key);
        var table = RoulettePlay.Roulette;
        // Each number is reached by its own key and by those of its four neighbours, five chips,
        // and once more by the three calls together: 6 * 2 = 12.
        Assert.All(Enumerable.Range(0, 37), number => Assert.Equal(12, table.getBetAmtOnPos(STRAIGHT, number)));
        Assert.Equal(37, table.allBets.Size());
        evening.PlayTo(26);
        // All the chips cost 37 * 12 = 444, and the straight on 26 brings 12 * 36 = 432, so 1000 -
        // 444 + 432 = 988.
        Assert.Equal((988, 988), (table.ShownBalance, evening.House.Balance));
    }

    [Theory]
    [InlineData(OnDemand, 0)]
    [InlineData(Timer, 5)]
    [InlineData(MiniTimer, 0)]
    public void Only_the_timed_track_mirrors_stakes_and_who_leaves_keeps_his_unsent_chips(string room, int plaques)
    {
        using var evening = Evening.At(room, balance: 1000);
        evening.Place(10, NEIGHBOUR, 17);
        // One neighbour bet covers five numbers, hence five plaques where the track mirrors
        // stakes.
        Assert.Equal(plaques, Find.AllByType<TrackPlaque>().Count());
        // In this room the way out lies in the menu, which needs a second to slide open before it
        // can be clicked.
        if (room == Timer)
        {
            evening.Click("Menu");
            evening.Seconds(1);
        }
        evening.Click(room == Timer ? "LeaveTab" : "Leave");
        evening.UntilScene("MainMenu");
        // The chips were taken off at the table only; the house was never told of them.
        Assert.Equal(1000, evening.House.Balance);
    }

    [Fact]
    public void A_call_lays_chips_as_long_as_the_balance_lasts()
    {
        using var evening = Evening.At(OnDemand, balance: 30);
        evening.Place(5, NEIGHBOUR, 37);
        var bets = RoulettePlay.Roulette.allBets;
        var numbers = Enumerable.Range(0, bets.Size()).Select(i => bets.GetNetObject(i)!.GetUtfString("betpos"));
        // A balance of 30 pays for six chips of 5. The seventh is refused, and the six already
        // laid stay in the order in which the call set them.
        Assert.Equal("5 10 8 11 13 16", string.Join(' ', numbers));
        Assert.Equal("Insufficient Balance To Place Bet", Evening.AlertText);
    }

    [Fact]
    public void The_pointer_lights_cloth_and_track_and_tells_the_sum()
    {
        using var evening = Evening.At(OnDemand);
        evening.Place(10, NEIGHBOUR, 0);
        evening.Seconds(0.3);
        var lit = Find.ByName("LitNumbers")!.GetAllInChildren<Picture>()
            .Where(light => light.Name.StartsWith("Lit ") && light.DrawnAlpha == 1);
        // Each of the five numbers is lit twice, once on the cloth and once on the track. The
        // slice cuts off the "Lit " in front of the number.
        Assert.Equal([0, 0, 3, 3, 15, 15, 26, 26, 32, 32], lit.Select(light => int.Parse(light.Name[4..])).Order());
        // The tip shows the sum over all five numbers, 5 * 10, not the single chip.
        Assert.Equal("50", RoulettePlay.Roulette.tooltip!.Text);
    }

    [Fact]
    public void The_track_mirrors_what_lies_on_the_numbers()
    {
        using var evening = Evening.At(Timer);
        evening.Place(10, NEIGHBOUR, 17);
        evening.Place(5, STRAIGHT, 17);
        evening.Place(5, SPLIT, 1);
        evening.Click(Evening.Spot(STRAIGHT, 2).Node, MouseButton.Right);
        evening.Press(Key.D);
        // The right click takes the chip off 2, and D doubles the rest: 17 has (10 + 5) * 2 = 30,
        // its remaining neighbours 20. The split is not counted on any plaque, as the track shows
        // straights only.
        Assert.Equal("6:20 17:30 25:20 34:20", Mirrored());
        evening.PlayTo(1);
        Assert.Equal("", Mirrored());
        evening.Seconds(6);
        evening.Click("Rebet");
        // The replay brings back the bets as they were sent, already doubled and without the 2.
        Assert.Equal("6:20 17:30 25:20 34:20", Mirrored());
        evening.Press(Key.C);
        Assert.Equal("", Mirrored());

        static string Mirrored() =>
            string.Join(' ', Find.AllByType<TrackPlaque>().Select(plaque => $"{plaque.Node.Parent!.Name[5..]}:{plaque.Amount.Text}"));
    }

    [Fact]
    public void The_whole_track_takes_chips_right_after_Clear()
    {
        using var evening = Evening.At(Timer);
        evening.Place(10, STRAIGHT, 17);
        evening.Press(Key.C);
        for (var key = 0; key < 40; key++)
            evening.Bet(NEIGHBOUR, $"{key}");
        // Every key must be taken: each of the 37 numbers gets six chips of 10, 2220 together. One
        // refused right after clearing would make the sum smaller.
        Assert.Equal(6 * 37 * 10, RoulettePlay.Roulette.totalBet);
    }

    [Fact]
    public void A_held_button_lays_a_chip_every_half_second_and_a_held_finger_takes_them_back()
    {
        using var evening = Evening.At(Timer);
        evening.Frame = TimeSpan.FromSeconds(0.02);
        evening.Chip(10);
        var spot = Evening.Spot(DOZEN, 2).Node;
        // Hover and Touch find their target by name, so the spot gets one that no other node is
        // likely to share.
        spot.Name = "SecondDozen";
        evening.Hover(spot.Name);
        InputFeed.Button(MouseButton.Left, true);
        evening.Seconds(1.2);
        InputFeed.Button(MouseButton.Left, false);
        evening.Seconds(1);
        // The chips fall at the press, after 0.5 s and after 1 s. The second of waiting since the
        // release shows that none follow.
        Assert.Equal(30, RoulettePlay.Roulette.totalBet);
        evening.Touch(spot.Name, 0.8);
        Assert.Equal(0, RoulettePlay.Roulette.totalBet);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Stop_ends_autoplay_after_the_result(bool duringSpin)
    {
        using var evening = Evening.At(OnDemand);
        var table = Find.ByType<NERGameLogic>()!;
        evening.Place(10, OTHER, 1);
        evening.Click("Toggle");
        evening.StartSpin(1);
        evening.Seconds(0.5);
        // For the row during the spin this ends at once; for the other it waits until the wheel
        // stands.
        evening.Until(() => duringSpin || !table.isWheelRotating);
        Assert.False(ButtonFace.Of(table.StopButton).IsDimmed());
        evening.Click("Stop");
        // During the spin Stop only promises the end and says so; with the wheel at rest it takes
        // effect immediately and needs no message.
        Assert.Equal((duringSpin ? "Autoplay ends with this spin!" : "", false), (Evening.AlertText, TestHost.Sees("Stop")));
        Assert.Equal((!duringSpin, !duringSpin), (TestHost.Sees("Toggle"), table.ButtonRules.Interactable));
        evening.Seconds(10);
        Assert.Equal((true, true, 9), (TestHost.Sees("Rebet"), TestHost.Sees("Toggle"), table.noofautospins));
        Assert.Equal((true, 10_010), (table.IsAtRest, table.ShownBalance));
        // The button swells and shrinks to draw the eye, so the click is made while it is large.
        // Its scale must then return to exactly 1.
        evening.Until(() => table.rebetButton.LocalScale.X > 1.2, 1);
        evening.Click("Rebet");
        Assert.Equal(1, table.rebetButton.LocalScale.X);
    }

    [Fact]
    public void Plain_pictures_among_the_spots_are_hidden_when_a_scene_loads()
    {
        using var evening = Evening.At(OnDemand);
        var overlay = Node.WithRect("Overlay", Find.ByName("2-SplitBets_sprite")).Add<Picture>();
        // This parent's name differs from the real one only in its capitals and sits beside it, so
        // its picture must be left alone. The spots' own pictures have to stay visible as well.
        var beside = Node.WithRect("Overlay", Node.WithRect("2-splitbets_sprite", Find.ByName("BetRegion"))).Add<Picture>();
        Client.Roulette.TableHighlightSanitizer.SanitizeOverlays();
        Assert.Equal((false, false, 0), (overlay.Enabled, overlay.TakesPointer, overlay.Color.A));
        Assert.True(beside.Enabled && Evening.Spot(SPLIT, 1).Node.Get<Picture>()!.Enabled);
        Assert.True(TestHost.Sees("TableHighlightSanitizer_Global"));
    }

    [Fact]
    public void The_short_table_may_be_left_in_the_red_and_who_comes_back_around_the_draw_has_his_win()
    {
        using var evening = Evening.At(MiniTimer, balance: 1000);
        var cycle = Rules.RouletteNeighbours.NeighbourRules.MiniTimer;
        evening.Frame = TimeSpan.FromSeconds(0.05);
        // The return is tried at 17 moments, from 2 s before the draw to 2.8 s after it, in steps
        // of 0.3 s. The short frames set above are needed to hit them.
        for (var tenths = -20; tenths <= 30; tenths += 3)
        {
            // A straight of 10 wins 360 and costs 10, so each pass must add 350 to whatever the
            // house held before.
            var due = evening.House.Balance + 350;
            evening.UntilBetting();
            evening.Place(10, STRAIGHT, 7);
            evening.House.NextResult(7);
            evening.Until(() => evening.House.Seconds % cycle.Length >= 32.2, cycle.Length);
            evening.Click("Leave");
            evening.UntilScene("MainMenu");
            evening.Until(() => evening.House.Seconds % cycle.Length >= cycle.DrawAt + tenths / 10.0, cycle.Length);
            evening.SitDown(MiniTimer);
            evening.Seconds(18);
            // Depending on the moment of return, the win is already in the balance or still
            // offered. Refresh is pressed only if it is there, so both ways must end in the same
            // sum.
            Find.ByName("Refresh")?.Get<Button>()!.Press();
            evening.Seconds(0.5);
            // The tenths stand on both sides just so that a failure tells at which moment it
            // happened.
            Assert.Equal((tenths, due, due), (tenths, evening.House.Balance, RoulettePlay.Roulette.ShownBalance));
        }
    }

    [Fact]
    public void The_app_link_shows_only_where_an_address_is_set()
    {
        using var evening = Evening.At(OnDemand);
        Assert.False(TestHost.Sees("AppLink"));
        Preferences.Set("appAddress", "https://example.org/app");
        // The address is set while the table is open, so the table is left and opened again before
        // the link is looked for.
        evening.Click("Leave");
        evening.UntilScene("MainMenu");
        evening.SitDown(OnDemand);
        Assert.False(TestHost.Sees("AppLinkTip"));
        evening.Hover("AppLink");
        Assert.True(TestHost.Sees("AppLinkTip"));
    }
}
