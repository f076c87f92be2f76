/*
 * Plays evenings at different tables against a scripted house and checks balances, messages and
 * scenes. A test seats the player, or stays in the lobby to catch messages that arrive before the
 * table is up. It then makes the house repeat, drop, delay or alter what it sends. Told builds the
 * hand-made messages. The balance tests compare the table's ShownBalance with a sum worked out by
 * hand or with the house's own balance, starting from 10,000 unless told otherwise.
 */
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Tests.GameKit;

/// What all tables have in common, tested with the roulettes.
public class TableMannersTests
{
    [Theory]
    [InlineData("Escape")]
    [InlineData("choice")]
    [InlineData("felt")]
    [InlineData("felt", true)]
    public void Closing_the_menu_places_no_bet(string how, bool taps = false)
    {
        using var evening = Evening.At("ERouletteTimer");
        evening.Taps = taps;
        evening.Chip(10);
        evening.Click("Menu");
        evening.Seconds(1);

        // A chip is in hand, so a click on the felt that got through the closing menu would place
        // a bet and lower the balance checked below.
        if (how == "Escape")
            evening.Press(Key.Escape);
        else if (how == "choice")
            evening.Click("RulesTab");
        else
            evening.Click(new System.Numerics.Vector2(835, 380));
        evening.Seconds(1);

        Assert.True(Find.ByType<Roulette.TimedRoulette>()!.isMenuClosed);
        Assert.Equal(10_000, Evening.Table.ShownBalance);
    }

    [Fact]
    public void A_stack_shows_its_stake_even_if_its_chips_add_up_to_more()
    {
        using var evening = Evening.At("ERoulette");
        evening.Chip(2);
        for (var i = 0; i < 3; i++)
            evening.Bet(BetType.STRAIGHT, "17");
        evening.Step();

        // The tag has to read the stake, 3 × 2 = 6, whatever chips are drawn to represent it.
        Assert.Equal("6", Find.ByName("StakeTag")!.GetInChildren<Label>()!.Text);
    }

    [Fact]
    public void A_repeated_top_up_message_counts_once_and_a_later_equal_top_up_counts_too()
    {
        using var evening = Evening.At("ERoulette");
        // With repeats on, two top-ups arrive as more than two messages. Exactly two may count:
        // 10,000 + 2 × 500 = 11,000.
        evening.House.Repeat("refreshChips");
        evening.House.TopUp(500);
        evening.House.TopUp(500);
        evening.Seconds(1);

        evening.Click("Refresh");

        Assert.Equal(11_000, Evening.Table.ShownBalance);
    }

    [Theory]
    [InlineData("JoloRouletteTimer", "TakeWin")]
    [InlineData("JoloTargetTimer", "Take")]
    public void A_top_up_that_is_taken_along_with_a_win_counts_once(string room, string take)
    {
        var habits = AllHabits.Of(room);
        using var evening = Evening.At(room);
        habits.Moments.First(moment => moment.Name == "betting").Play(evening);
        habits.Arrange(evening, habits.Outcomes[0].Result);
        // The round must be settled at the house before the player leaves, so that an untaken win
        // is waiting on return.
        evening.Until(() => evening.House.All.HandsOf(Evening.Player) == 1, habits.LongestRound);
        evening.Session.LeaveRoom();
        evening.UntilScene("MainMenu");

        evening.SitDown(room);
        // The top-up comes while the win is still waiting, so taking the win brings in a balance
        // that already contains the 500. The later announcement and the explicit refresh must not
        // add it again.
        evening.House.TopUp(500);
        evening.Click(take);
        // Another server may still announce it.
        evening.House.Say("refreshChips", Told(("realchips", evening.House.Balance), ("refreshAmount", 500.0)));
        evening.Seconds(2);
        Evening.Table.RefreshChips();

        Assert.Equal(evening.House.Balance, Evening.Table.ShownBalance);
    }

    [Theory]
    [InlineData("ERoulette")]
    [InlineData("SicBo")]
    public void A_top_up_that_arrives_while_the_table_is_built_counts_once(string room)
    {
        using var evening = Evening.InLobby();
        evening.Session.JoinGameRoom(room);
        // The top-up is sent after joining but before the room's scene is up, so it has to survive
        // the building of the table.
        evening.House.TopUp(100);
        evening.Until(() => Evening.Scene == room);
        // A stall during the start must neither lose the top-up nor apply it twice: 10,000 + 100 =
        // 10,100.
        evening.Stall(1.5);
        evening.Seconds(1);
        Evening.Table.RefreshChips();
        Assert.Equal(10_100, Evening.Table.ShownBalance);
    }

    [Theory]
    [InlineData("ERoulette")]
    [InlineData("JoloRouletteTimer")]
    [InlineData("SicBo")]
    public void A_top_up_that_the_rooms_balance_already_includes_is_not_added_again(string room)
    {
        using var evening = Evening.InLobby();
        evening.Session.JoinGameRoom(room);
        // The announced balance of 10,000 equals the one the room reports, which marks the 500 as
        // already included. Adding it would show 10,500.
        evening.House.Say("refreshChips", Told(("realchips", 10_000.0), ("refreshAmount", 500.0)));
        evening.UntilScene(room);
        evening.Seconds(1);
        Evening.Table.RefreshChips();
        Assert.Equal(10_000, Evening.Table.ShownBalance);
    }

    /// <summary>
    /// The first four rows have a usable amount and end at 10,100 even if the balance is negative,
    /// text or missing. In the last two the amount itself is negative or text, and the player is
    /// sent back to Loading.
    /// </summary>
    [Theory]
    [InlineData("realchips", 10_100.0, 100.0)]
    [InlineData("realchips", -1.0, 100.0)]
    [InlineData("realchips", "much", 100.0)]
    [InlineData("else", 0, 100.0)]
    [InlineData("realchips", 10_100.0, -100.0)]
    [InlineData("realchips", 10_100.0, "much")]
    public void A_top_up_message_needs_only_its_amount(string key, object balance, object amount)
    {
        using var evening = Evening.At("ERoulette");
        evening.House.Say("refreshChips", Told((key, balance), ("refreshAmount", amount)));
        // The pattern matches just a double equal to 100, so both -100.0 and the text "much" take
        // this branch.
        if (amount is not 100.0)
        {
            evening.UntilScene("Loading", within: 5);
            return;
        }
        evening.Seconds(0.5);
        evening.Click("Refresh");
        Assert.Equal(10_100, Evening.Table.ShownBalance);
    }

    [Fact]
    public void Two_top_ups_that_lead_to_the_same_balance_both_count()
    {
        using var evening = Evening.At("ERoulette");
        evening.House.Say("refreshChips", Told(("realchips", 10_100.0), ("refreshAmount", 100.0)));
        evening.Seconds(0.5);
        evening.Click("Refresh");
        evening.Chip(100);
        // The bet brings the balance from 10,100 back to 10,000, so an identical second message is
        // a new top-up and not a repeat. Discarding messages by comparing their contents alone
        // would lose 100 here.
        evening.Bet(BetType.STRAIGHT, "17");
        evening.House.Say("refreshChips", Told(("realchips", 10_100.0), ("refreshAmount", 100.0)));
        evening.Seconds(0.5);
        evening.Click("Refresh");
        Assert.Equal(10_100, Evening.Table.ShownBalance);
    }

    [Theory]
    [InlineData("realchips")]
    [InlineData("winamt")]
    public void A_taken_win_with_unreadable_amounts_is_not_credited(string key)
    {
        using var evening = Evening.At("JoloTargetTimer", second: 2);
        evening.PlaceOn(50, 7);
        evening.PlayTo("7-0");
        evening.Until(() => TestHost.Sees("Take"), 10);
        // The genuine answer is held back before the click, so that the hand-made one below is
        // what the table gets to judge.
        evening.House.Drop("TAKE");
        evening.Click("Take");
        // Told puts the pairs in order, so the chosen key ends with -1.0 while the other amount
        // stays plausible. One bad amount is enough to reject the win.
        evening.House.Say("TAKE", Told(("realchips", 10_400.0), ("winamt", 450.0), (key, -1.0)));
        evening.UntilScene("Loading", within: 5);
    }

    [Theory]
    [InlineData("LR")]
    [InlineData("chips")]
    public void After_an_unreadable_balance_the_player_must_sign_in_again(string command)
    {
        // Both commands carry a balance given as text, and the client must return to Loading
        // rather than carry on with a guess.
        using var evening = Evening.InLobby();
        evening.House.Say(command, Told(("realchips", "much")));
        evening.UntilScene("Loading", within: 2);
    }

    /// <summary>
    /// Text goes in as a string and anything else as a double, so a test can put a wrongly typed
    /// value under a real key. An int such as 0 is converted too.
    /// </summary>
    static NetObject Told(params (string Key, object Value)[] values)
    {
        var told = new NetObject();
        foreach (var (key, value) in values)
            if (value is string text)
                told.PutUtfString(key, text);
            else
                told.PutDouble(key, Convert.ToDouble(value));
        return told;
    }

    [Fact]
    public void Enter_still_plays_after_a_chip_was_selected_with_the_keyboard()
    {
        using var evening = Evening.At("Blackjack");
        evening.Click($"Spot{Rules.CardsBlackjack.BlackjackRules.Spots[0]}");
        // Tabs through the controls until the chip is selected; the limit of 60 turns an
        // unreachable chip into a failure instead of an endless loop.
        for (var tabs = 0; Selection.Current?.Name != "10-Chip"; tabs++)
        {
            Assert.True(tabs < 60);
            evening.Press(Key.Tab);
        }
        evening.Press(Key.Enter);
        // Taken after the first Enter has chosen the chip. The second Enter must send exactly one
        // message and leave the balance alone, so it plays instead of pressing the chip again.
        var (staked, sent) = (Evening.Table.ShownBalance, evening.House.Heard.Count);
        evening.Press(Key.Enter);
        evening.Seconds(0.2);
        Assert.Equal((staked, sent + 1), (Evening.Table.ShownBalance, evening.House.Heard.Count));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_double_click_beside_the_open_sound_tabs_closes_them_and_places_no_chip(bool taps)
    {
        using var evening = Evening.At("ERoulette");
        evening.Taps = taps;
        evening.Chip(10);
        // The place of 17 is noted before the tabs open, so that the same point can be clicked
        // while they are in the way.
        var felt = TestHost.PlaceOf("17");
        evening.Click("SoundButton");
        evening.Seconds(1);
        evening.Click(felt);
        evening.Seconds(0.1);
        // The first click closes the tabs; this one follows 0.1 s later and must not reach the
        // felt as a bet.
        evening.Click(felt);
        evening.Seconds(1);
        Assert.Equal((10_000, false), (Evening.Table.ShownBalance, Find.ByType<SfXManager>()!.isOpened));
        // An ordinary bet still has to work afterwards, 10,000 - 10 = 9,990, so the clicks are not
        // blocked for good.
        evening.Bet(BetType.STRAIGHT, "17");
        Assert.Equal(9990, Evening.Table.ShownBalance);
    }

    [Fact]
    public void If_the_house_does_not_answer_a_leave_the_player_is_told_and_ends_at_the_sign_in()
    {
        using var evening = Evening.At("ERoulette");
        // With the answer to the leave request suppressed, the player first sees a waiting message
        // and is then returned to Loading.
        evening.House.Drop("chips");

        evening.Click("Leave");
        evening.Seconds(2);

        Assert.Equal(AlertKind.Waiting, Evening.Table.Alerts.Kind);
        evening.UntilScene("Loading", within: 20);
    }

    [Fact]
    public void Leave_clicked_twice_is_sent_once()
    {
        using var evening = Evening.At("ERoulette");
        var before = evening.House.Heard.Count;
        // The delay keeps the first request unanswered while the second click arrives. Without it,
        // the scene might change before the second click could do any harm.
        evening.House.Delay("chips", 0.5);
        evening.Click("Leave");
        evening.Click("Leave");
        evening.UntilScene("MainMenu");
        Assert.Single(evening.House.Heard.Skip(before), frame => frame.Contains("getchips"));
    }

    [Fact]
    public void A_room_that_tells_no_past_results_does_not_show_those_of_another()
    {
        using var evening = Evening.At("ERouletteTimer", second: 130);
        Assert.NotEmpty(evening.Drawn.Strip);
        Evening.Table.LevelSelect();
        evening.UntilScene("MainMenu");
        // Renaming the key hides past results from the second room. The first room's strip was
        // filled, so anything still showing would be left over from there.
        evening.House.Relay = frame => frame.Replace("pastresults", "else");
        evening.SitDown("ERouletteMiniTimer");
        evening.Seconds(1);
        Assert.Empty(evening.Drawn.Strip);
    }

    [Theory]
    [InlineData("maria.schneider@example.com")]
    [InlineData("wwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwww")]
    public void A_long_name_is_shortened_to_fit_without_being_squashed(string name)
    {
        using var evening = new Evening();
        evening.SignIn(name);
        evening.SitDown("ERoulette");
        evening.Seconds(1);

        var label = Evening.Table.playerIDLabel;
        // The name may lose its end but must keep at least ten leading characters. The scale of 1
        // rules out squeezing, and the preferred width proves that the shortened text fits.
        Assert.StartsWith(name[..10], label.Text);
        Assert.Equal(1, label.Node.LocalScale.X);
        Assert.True(label.PreferredWidth <= label.Rect.Width);
    }

    /// <summary>
    /// On a disabled Rebet or TeamSwitch, Enter falls through to play. On a disabled step such as
    /// Fewer or table6Less it sends nothing.
    /// </summary>
    [Theory]
    [InlineData("SingleChance", "Rebet", true)]
    [InlineData("KivoCricket", "TeamSwitch", true)]
    [InlineData("SingleChance", "Fewer", false)]
    [InlineData("RouletteNeighbours", "Fewer", false)]
    [InlineData("DoubleChance", "Fewer", false)]
    [InlineData("Bingo", "table6Less", false)]
    public void Enter_plays_while_the_selected_control_is_disabled_unless_that_is_a_step(string room, string control, bool plays)
    {
        var betting = AllHabits.Of(room).Moments.First(moment => moment.Name == "betting");
        using var evening = Evening.At(room, 100_000, betting.Second);
        betting.Play(evening);
        evening.Seconds(0.5);
        Selection.Offer(TestHost.Shown(control));
        // Guards the setup: were the control enabled, Enter would press it and the test would
        // prove nothing.
        Assert.False(Selection.Current!.Get<Control>()!.CanInteract);
        // Counted after the betting has been played, so only messages caused by Enter can raise
        // it.
        var heard = evening.House.Heard.Count;
        evening.Press(Key.Enter);
        evening.Seconds(0.5);
        Assert.Equal(plays, evening.House.Heard.Count > heard);
    }
}
