/*
 * Plays ordinary rounds of the wheel of riches and checks where the wheel stops, what is paid and
 * what the table tells the player. Most trials start with 10 on 17 out of 1000, and PlayOut runs a
 * round with a given number to its settlement. Payouts and the limit for the total bet are
 * messages from the room, so some trials send their own and read the labels and rules drawn from
 * them. The rest covers doubling, Rebet, the tooltip and the Enter key.
 */
using Salon.Client.Tests.Games.Wheel;
using Salon.Client.WheelRiches;
using Salon.Engine;
using Salon.Rules.WheelRiches;
using Salon.Tests;
using static Salon.Client.Tests.Games.WheelRiches.RichesWords;
using static Salon.Tests.WheelRiches.RichesWheelHabits;
using FrameSerializer = Salon.Net.FrameSerializer;
using MessageKind = Salon.Net.MessageKind;

namespace Salon.Client.Tests.Games.WheelRiches;

public class RichesTests
{
    [Theory]
    [InlineData(5)]
    [InlineData(20)]
    [InlineData(60)]
    [InlineData(144)]
    public void The_wheel_stops_on_every_number_and_settles_once(int framesASecond)
    {
        using var evening = WithABet();
        evening.Frame = TimeSpan.FromSeconds(1.0 / framesASecond);
        for (var number = 0; number < RichesBoard.Numbers; number++)
        {
            evening.AwaitBetting();
            PlayOut(evening, $"{number}");
            Assert.Equal(number, Table.baseWheel.NumberAtPointer);
            // One row more for each round shows that it was settled once, and the next line
            // compares the balance with that of the House.
            Assert.Equal(number + 1, Table.history.Rows.Count);
            Assert.Equal(evening.House.Balance, Table.ShownBalance);
        }
        // The wheel has 39 fields, so the pointer ticks once for about 9.23 degrees. The angle
        // adds up over all rounds, and at five frames a second several ticks can fall into one
        // frame.
        Assert.Equal(Math.Round(Table.baseWheel.Angle * 39 / 360), Find.ByType<WheelofRichesCursorDetection>()!.Ticks);
        evening.Seconds(1);
        // The strip has the latest fifteen numbers, newest first: 35 down to 21.
        Assert.Equal(Enumerable.Range(21, 15).Reverse().Select(number => $"{number}"), evening.Drawn.Strip);
    }

    [Fact]
    public void Refused_bets_turn_no_wheel_and_stay_to_be_spun_again()
    {
        using var evening = WithABet();
        evening.House.RefuseNextBet();
        evening.Click("Spin");
        evening.Seconds(0.5);
        Assert.False(Table.baseWheel.IsTurning);
        PlayOut(evening, "17");
        // The refused bet stays on 17 and is charged once in all: 1000 - 10 + 290 = 1280.
        Assert.Equal(1280, Table.ShownBalance);
    }

    [Fact]
    public void The_room_sets_payouts_and_limit_and_a_growing_bet_counts_twice()
    {
        using var evening = WithABet();
        string[] keys = ["straight", "split", "onerow", "corner", "tworow", "dozen", "column", "evenodd", "redblack"];
        evening.House.Say("PAYOUT", WheelWords.Told(string.Join(' ', keys.Select((key, i) => $"{key}={i + 1}"))));
        // One value can't be read as a number, and then the whole message is dropped: straight
        // stays at 1 and doesn't become 35.
        evening.House.Say("PAYOUT", WheelWords.Told("straight=35 evenodd=many"));
        evening.House.Say("betdetails", WheelWords.Told("maxbet=25"));
        evening.Seconds(0.1);
        // Payouts for 10: straight at 1, red and black at 9, even and odd at 8.
        Assert.Equal(["10.00", "90.00", "80.00", "80.00"], Table.payoutLabels.Select(label => label.Text));
        Place(evening, 10, RichesBoard.Straight, 17);
        // Adding to a bet counts the total of 10 and the grown bet of 20, which makes 30 and
        // passes 25. A new bet on another spot counts 10 + 10 = 20 and fits.
        Assert.Equal("Will Reach Total Max Bet Limit With This Chip, So Try With Another Chip!", Table.Alerts.Message);
        Place(evening, 10, RichesBoard.Outside, 5);
        Assert.Equal(20, Table.totalBet);
    }

    [Fact]
    public void Payouts_and_limit_count_also_when_they_come_right_behind_the_rooms_state()
    {
        var payouts = Frame("PAYOUT", "straight=35 evenodd=0.9 redblack=3");
        var limit = Frame("betdetails", "maxbet=500");
        using var evening = Evening.InLobby();
        // Puts both messages directly behind the room's state and replaces the room's own with a
        // harmless pong, so only the early ones can have set the values.
        evening.House.Relay = frame =>
            frame.Contains("\"LR\"") ? $"{frame}\n{payouts}\n{limit}"
            : frame.Contains("\"PAYOUT\"") || frame.Contains("\"betdetails\"") ? FrameSerializer.Pong
            : frame;
        evening.SitDown(Room);
        evening.OpenWindow("Rules", 5);
        evening.Seconds(0.5);
        Assert.Equal(["350.00", "30.00", "9.00", "9.00"], Table.payoutLabels.Select(label => label.Text));
        var rules = evening.Drawn.Rules;
        // The rules count the stake in, so a payout of 35 reads 36 × and 0.9 reads 1.9 ×.
        Assert.Equal(["36 ×", "4 ×", "1.9 ×", "1.9 ×"], rules.Take(4).Select(line => line["PAYS"]));
        Assert.Equal((500, "2 – 500"), (Table.maxTotalBetLimit, rules[^1]["LIMITS"]));

        // Writes a message as the text of one frame, from pairs such as maxbet=500 with spaces
        // between them.
        static string Frame(string command, string values) =>
            FrameSerializer.FormatFrame(new() { Kind = MessageKind.Extension, Cmd = command, Params = WheelWords.Told(values) });
    }

    [Fact]
    public void The_tooltip_follows_the_stake_under_the_pointer()
    {
        using var evening = WithABet();
        evening.Press(Key.D);
        evening.Step();
        // D doubles the 10 under the pointer, and a right click then takes the stake away and the
        // tooltip with it. Both show after the next frame.
        Assert.Equal("20", TestHost.Text("tooltip"));
        evening.Click(Table.betRegions[17].Node, MouseButton.Right);
        evening.Step();
        Assert.False(TestHost.Sees("tooltip"));
    }

    /// <summary>
    /// With 20 the last 10 goes on the table. With 19 only 9 is left, so the double is refused and
    /// 10 stays staked, while a refused Rebet leaves nothing.
    /// </summary>
    [Theory]
    [InlineData(20, "Double", 0, 20)]
    [InlineData(19, "Double", 9, 10)]
    [InlineData(20, "Spin Rebet", 0, 10)]
    [InlineData(19, "Spin Rebet", 9, 0)]
    public void Doubling_and_Rebet_take_the_last_chip_and_never_more(double first, string buttons, double left, double staked)
    {
        using var evening = Evening.At(Room, first);
        Place(evening, 10, RichesBoard.Straight, 17);
        evening.House.NextResult("4");
        foreach (var button in buttons.Split(' '))
        {
            // Rebet appears only after the round, so each button has to be waited for before it is
            // clicked.
            evening.Until(() => TestHost.Sees(button), 20, button);
            evening.Click(button);
        }
        evening.Seconds(1);
        Assert.Equal((left, staked), (evening.Drawn.Balance, evening.Drawn.Stake));
    }

    /// <summary>
    /// Staked are 20, half of it on 17, which loses. Straight 4 pays far more than that; the
    /// outside bet wins too but brings no more than the 20, so it counts as returned.
    /// </summary>
    [Theory]
    [InlineData(RichesBoard.Straight, 4, "YOU WON")]
    [InlineData(RichesBoard.Outside, 5, "RETURNED")]
    public void Sign_and_marquee_call_a_win_only_what_is_more_than_was_staked(int type, int spot, string words)
    {
        using var evening = WithABet();
        Place(evening, 10, type, spot);
        PlayOut(evening, "4");
        evening.Seconds(1.5);
        Assert.Equal((words, words), (Table.lastWin!.Caption, Drawn.Read(evening.Drawn.In("Won").Where(thing => thing.Name == "Caption"))));
    }

    [Fact]
    public void Enter_leaves_a_win_on_show_and_names_Rebet_only_once_it_is_there()
    {
        using var evening = WithABet();
        PlayOut(evening, "17");
        evening.Seconds(1);
        evening.Press(Key.Enter);
        evening.Seconds(0.5);
        // While the win is on show and Rebet is missing, Enter must neither remove the win nor
        // raise an alert.
        Assert.Equal(("YOU WON 290", ""), (Drawn.Read(evening.Drawn.In("Won")), Table.Alerts.Message));
        evening.Until(() => TestHost.Sees("Rebet"), 5);
        // Clears the alert that came with Rebet, so that the text read below can only come from
        // Enter.
        Table.HideAlertBox();
        evening.Press(Key.Enter);
        Assert.Equal("Please click on Rebet button", Table.Alerts.Message);
    }

    [Fact]
    public void Enter_at_an_empty_table_tells_the_minimum()
    {
        using var evening = Evening.At(Room);
        evening.Press(Key.Enter);
        Assert.Equal("Minimum bet amount is: 2", Table.Alerts.Message);
    }
}
