/*
 * Follows sic bo rounds from the bet to the payout, and through what can disturb them: refusals,
 * top-ups, open windows, odd messages and a silent house. A throw is either set at the house
 * beforehand or replaced by dropping the house's result message and sending one written by hand.
 * The checks are tied to the seconds after the start, because lights, win and offer to rebet
 * appear one after another.
 */
using Salon.Client.Dice;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;
using Salon.Tests.Dice;
using static Salon.Client.Tests.Games.DiceProbe;
using static Salon.Rules.SicBoBet;
using static Salon.Tests.Dice.RegionEvening;

namespace Salon.Client.Tests.Games.DiceSicBo;

public class SicBoTests
{
    const string Room = "SicBo";

    static bool Sees(string name) => TestHost.Sees(name);

    /// <summary>
    /// Cuts the caption away, so tests can compare the bare total, or the dash that stands while
    /// there is none.
    /// </summary>
    static string Score(Evening evening) => Drawn.Read(evening.Drawn.In("Score")).Replace("TOTAL ", "");

    [Fact]
    public void A_round_is_sent_shown_paid_and_offered_again()
    {
        using var evening = Evening.At(Room, 1000.5);
        evening.Place(OneDie, 3, 10);
        evening.Place(Total, 0, 5);
        evening.Seconds(1);
        Assert.Equal((985.5, 15), (evening.Drawn.Balance, evening.Drawn.Stake));
        evening.House.NextResult("3-3-5");
        evening.Press(Key.Enter);
        evening.Seconds(1.8);
        // 1.8 seconds into the round nothing may give the result away yet, and the bets can no
        // longer be undone.
        Assert.Equal(("–", "", false), (Score(evening), evening.Drawn.Result, Sees("Btn_Undo")));
        evening.Seconds(0.4);
        // Two kinds of light are told apart: the spot on 3 held a bet and is paid, the one on 5
        // came up without a bet.
        Assert.Equal((RegionLight.Paid, RegionLight.Won), (Region(OneDie, 3).Highlight, Region(OneDie, 5).Highlight));
        Assert.Equal((true, false), (Sees("WinScreen"), Sees("Btn_Rebet")));
        evening.Seconds(1.7);

        var drawn = evening.Drawn;
        // Three came twice, so 10 brings back 30, and the 5 on the total is lost: 985.5 + 30 =
        // 1015.5.
        Assert.Equal((1015.5, 15, 30, "11", "11", "1"), (drawn.Balance, drawn.Stake, drawn.Win, drawn.Result, Score(evening), drawn.Hand));
        // After a round, new bets are refused until the old ones are taken up again. The rebet
        // then costs 15, giving 1000.5, and wipes score and lights.
        evening.Place(OneDie, 1, 5);
        Assert.Equal("Please click on Rebet button", Alert);
        evening.Click("Btn_Rebet");
        evening.Seconds(1);
        Assert.Equal((1000.5, "–", 0), (evening.Drawn.Balance, Score(evening), Lit().Count()));
    }

    [Fact]
    public void At_every_throw_the_dice_show_the_house_s_faces_and_what_lights_is_what_it_pays()
    {
        using var evening = Evening.At(Room, 100_000);
        // Longer frames keep the number of steps low, as the loop plays a round for each result
        // the odds list.
        evening.Frame = TimeSpan.FromSeconds(0.1);
        evening.Place(SmallOrBig, 0, 2);
        foreach (var (dice, _) in Odds.Results(ThreeDice.Odds))
        {
            evening.Throw(ResultNumbers.Write(dice));
            evening.Step();
            // The expected lights come from the rules, as every spot that returns anything for
            // these dice, and are sorted so that only the set counts.
            Assert.Equal(
                SicBoRules.Board.Spots.Where(spot => spot.Returns(dice) > 0).Select(spot => $"{spot.Type} {spot.Position}").Order(), Lit());
            Assert.Equal(dice, Find.AllByType<DieRoll>().Select(PipsOnTop));
        }
        // Checked once after all rounds, so a single wrong payout on the way would show here.
        Assert.Equal(evening.House.Balance, Table.ShownBalance);
    }

    [Fact]
    public void The_dice_hop_and_come_to_rest_on_the_floor_of_their_dish()
    {
        using var evening = Evening.At(Room);
        var dice = Find.AllByType<DieRoll>();
        // The height of a die at rest, taken before the throw, is the measure for both the hop and
        // the landing.
        var floor = dice[0].Node.Position.Y;
        evening.Place(OneDie, 1, 10);
        evening.Start("1-2-3");
        evening.Seconds(0.4);
        Assert.All(dice, die => Assert.True(die.Node.Position.Y > 2 * floor));
        evening.Seconds(2);
        Assert.All(dice, die => Assert.Equal(floor, die.Node.Position.Y, 0.001));
        // The distance is from the dish's own origin with the height included; it keeps the dice
        // off the middle and inside a ring.
        Assert.All(dice, die => Assert.InRange(die.Node.Position.Length(), 0.4, 0.8));
    }

    [Fact]
    public void Refused_bets_stay_and_can_be_played_again()
    {
        using var evening = Evening.At(Room, 1000);
        evening.Place(OneDie, 1, 10);
        evening.House.RefuseNextBet();
        evening.Click("Btn_PlayGame");
        evening.Frames(5);
        // The refused stake of 10 stays on the table, so 990 is shown and not 1000.
        Assert.Equal(("Internal server problem occured please try again", 990), (Alert, Table.ShownBalance));
        // Plays the same chips without charging them again: 990 + 20 = 1010.
        evening.Throw("1-2-3");
        Assert.Equal(1010, Table.ShownBalance);
    }

    [Fact]
    public void A_top_up_bars_the_table_until_it_is_taken_but_in_a_round_comes_with_the_win()
    {
        using var evening = Evening.At(Room, 1000);
        evening.House.TopUp(50);
        evening.Frames(3);
        // This bet is refused, since a top-up waits to be accepted; the same bet goes through
        // after the refresh.
        evening.Place(OneDie, 1, 10);
        Assert.Equal("Accept Refresh Amount", Alert);
        evening.Click("Btn_Refresh");
        evening.Place(OneDie, 1, 10);
        evening.Start("1-2-3");
        evening.House.TopUp(7);
        evening.Seconds(1);
        // 1000 + 50 - 10 = 1040: the 7 that came during the round is held back without a button.
        Assert.Equal((false, 1040), (Sees("Btn_Refresh"), Table.ShownBalance));
        evening.Seconds(1.2);
        // The win of 20 and the held 7 arrive together: 1040 + 27 = 1067.
        Assert.Equal(1067, Table.ShownBalance);
    }

    [Fact]
    public void No_round_is_played_behind_a_window()
    {
        using var evening = Evening.At(Room);
        evening.Place(OneDie, 1, 10);
        evening.Click("Btn_History");
        evening.Click("Btn_PlayGame");
        // Pressing play with the history open must start the round and close the window in one go.
        Assert.Equal((true, false), (Table.IsGameInProgress, Table.isWindowOpened));
        evening.Seconds(4);
        Assert.True(Sees("Btn_Rebet"));
    }

    [Fact]
    public void Chips_that_have_won_are_still_seen_when_the_others_are_gone()
    {
        using var evening = Evening.At(Room);
        evening.Place(OneDie, 3, 10, 5);
        evening.Place(OneDie, 6, 50);
        evening.Throw("1-2-3");
        var air = Find.ByType<ChipMotion>()!.Air;
        evening.Seconds(0.8);
        // The label reads 15, the stack on 3, so the lost 50 has already left the air while the
        // winning chips are still on their way.
        Assert.Equal((2, "15"), (air.Children.Count, air.GetInChildren<Label>()!.Text));
        evening.Seconds(0.8);
        Assert.Empty(air.Children);
    }

    /// <summary>
    /// The flag for the total is read as a number. Sent as text it must cost only the lights, while
    /// the faces still add up to 6 and the win still makes 1000 - 10 + 20 = 1010.
    /// </summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData("1", false)]
    public void A_value_of_another_type_costs_the_lights_but_neither_faces_nor_win(object wonOnTotal, bool isLit)
    {
        using var evening = Evening.At(Room, 1000);
        evening.Place(OneDie, 3, 10);
        evening.House.Drop("MR");
        evening.Click("Btn_PlayGame");
        evening.House.Say("MR", Message("result1", 3, "result2", 1, "result3", 2, "winon_total", wonOnTotal, "winamount", 20.0));
        evening.Seconds(3.5);
        var drawn = evening.Drawn;
        Assert.Equal(("6", "6", 1010, isLit), (Score(evening), drawn.Result, drawn.Balance, Lit().Any()));
    }

    [Fact]
    public void Board_and_rules_tell_the_payouts_that_the_house_tells()
    {
        using var evening = Evening.At(Room);
        // Sends 14 payouts, 50 to 63, one for each total from 4 to 17. The first and the last must
        // appear on the board and, as 500.00 and 630.00, in the rules.
        evening.House.Say(
            "payoutDetails", Message("double", 8.5, "total", Enumerable.Range(50, 14).Select(pays => (double)pays).ToArray()));
        evening.Frames(3);
        var printed = Find.AllByName("Pays").Select(node => node.Get<Label>()!.Text).ToList();
        Assert.Superset(new HashSet<string> { "DOUBLE 8.5:1", "50:1", "63:1" }, printed.ToHashSet());
        evening.Click("Btn_GameRules");
        Assert.Contains(
            Table.GameRules.Rows.Rows,
            row => row.Select(cell => cell.Text).SequenceEqual(["Total 4 or 17", "1 – 15", "500.00 / 630.00"]));
    }

    /// <summary>
    /// A silent house is given 30 seconds before the table gives up; a cut link or a message
    /// without dice ends it within half a second.
    /// </summary>
    [Theory]
    [InlineData("silent", 30)]
    [InlineData("cut off", 0)]
    [InlineData("unreadable", 0)]
    public void Without_a_result_the_table_ends_in_the_sign_in(string house, double after)
    {
        using var evening = Evening.At(Room);
        evening.Place(OneDie, 1, 10);
        evening.House.Drop("MR");
        evening.Click("Btn_PlayGame");
        if (house == "cut off")
            evening.House.CutLink();
        if (house == "unreadable")
            evening.House.Say("MR", Message("comment", "0", "winamount", "20"));
        evening.Seconds(after + 0.5);
        // The alert must be seen before the scene changes, so the player learns why the table
        // closed.
        Assert.Equal("Please Wait Network is not Responding", Alert);
        evening.UntilScene("Loading", within: 2);
    }

    [Fact]
    public void An_element_without_a_view_is_an_error_and_no_end()
    {
        using var evening = Evening.At(Room);
        // A bare element lacks the view that its click needs. The failure must end in the log with
        // the node's name and leave the player at the table.
        new Node("Stray").Add<Client.DiceSicBo.SicboUiElement>().OnClick();
        evening.Step();
        Assert.Contains(Log.Recent, line => line.Level == LogLevel.Error && line.Text.Contains("Stray"));
        Assert.Equal(Room, Evening.Scene);
    }
}
