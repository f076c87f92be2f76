/*
 * Checks the messages at a table: that refusals appear when they should, that they end when they
 * no longer hold, and that small wins bring no congratulation. Most tests start from ReadyToBet
 * with a balance of 10 or 15, so that one or two clicks with the 10-chip exhaust it. StakeAll
 * prepares the empty balance, and Said joins the two places where a table may speak. Tables
 * without a fitting spot leave those tests by an early return.
 */
using System.Text.RegularExpressions;
using Salon.Client.CardsAndarBahar;
using Salon.Client.Digits;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Tests.EveryTable;

/// What a table tells its player fits what he has done and what has happened.
public partial class MessageTests
{
    const double LongestMessage = 10;

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void A_refusal_is_told_at_once_even_if_another_message_is_visible(string room)
    {
        using var evening = ReadyToBet(room, balance: 10);
        if (FirstSpot is not { } spot)
            return;
        // Ten clicks use up a balance of 10 even if each stakes only 1.
        for (var chips = 0; chips < 10; chips++)
            evening.Click(spot);
        // Lets the refusals caused by these clicks run out, so that only the attempts below can
        // bring a new one.
        evening.Seconds(LongestMessage + 1);
        Evening.Table.Alerts.Show("Passing", seconds: 5);
        evening.Click(spot);
        // At blackjack, the chip places itself.
        Find.ByName("10-Chip")?.Get<Button>()!.Press();
        evening.Seconds(0.3);
        // Alert and plate are joined by a space, so "^ $" means that neither says anything.
        // "Passing" means that the older message is still there.
        Assert.DoesNotMatch("^ $|Passing", $"{evening.Drawn.Alert} {Drawn.Read(evening.Drawn.In<MessagePlate>())}");
    }

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void Who_stakes_his_last_chip_or_takes_it_back_is_not_told_that_his_balance_is_insufficient(string room)
    {
        foreach (var isTouch in (bool[])[false, true])
        {
            using var evening = ReadyToBet(room, balance: 10);
            if (StakeAll(evening) is not { } spot)
                return;
            Assert.Equal("", Evening.AlertText);
            if (isTouch)
                evening.Touch(spot.Name, seconds: 1.1);
            else
                evening.Click(spot, MouseButton.Right);
            evening.Seconds(0.3);
            // An alert is tolerated if the chip wasn't returned, as the balance is then still 0.
            Assert.True(Evening.Table.ShownBalance == 0 || evening.Drawn.Alert == "", evening.Drawn.Alert);
        }
    }

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void A_refusal_ends_when_the_player_takes_chips_back(string room)
    {
        foreach (var isCleared in (bool[])[false, true])
        {
            using var evening = ReadyToBet(room, balance: 10);
            // The second pass needs a "Clear" button; without one the test ends after the
            // right-click pass.
            if (StakeAll(evening) is not { } spot || isCleared && !TestHost.Sees("Clear"))
                return;
            evening.Click(spot);
            // At blackjack, the chip places itself.
            Find.ByName("10-Chip")?.Get<Button>()!.Press();
            Assert.NotEqual("", Said);
            if (isCleared)
                evening.Click("Clear");
            else
                evening.Click(spot, MouseButton.Right);
            // At andar bahar, the player is then asked to choose a chip.
            Assert.True(Evening.Table.ShownBalance == 0 || Said is "" or CoreGameManager.SelectAChip, Said);
        }
    }

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void A_refusal_ends_with_the_next_bet(string room)
    {
        using var evening = ReadyToBet(room, balance: 15);
        var chip = TestHost.Sees("2-Chip") ? 2 : 1;
        if (FirstSpot is not { } spot || !TestHost.Sees($"{chip}-Chip"))
            return;
        spot.Name += " of fifteen";
        evening.Click(spot);
        evening.Click(spot);
        // The first 10 leaves 5, so the second is refused.
        Assert.NotEqual("", Said);
        evening.Click($"{chip}-Chip");
        evening.Click(spot);
        // With the 2-chip, 15 - 10 - 2 leaves 3; with the 1-chip, 4 are left.
        Assert.Equal((5 - chip, ""), (Evening.Table.ShownBalance, Said));
    }

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void A_held_button_is_refused_once(string room)
    {
        using var evening = ReadyToBet(room, balance: 10);
        if (StakeAll(evening) is null)
            return;
        // The button stays down for 11 s, longer than a message lasts; a refusal repeated
        // meanwhile could still be visible at the end.
        InputFeed.Button(MouseButton.Left, true);
        evening.Seconds(LongestMessage + 1);
        Assert.Equal("", Evening.AlertText);
        InputFeed.Button(MouseButton.Left, false);
        evening.Step();
    }

    /// The window freezes from the player's last bet until after the draw.
    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void The_reason_for_returned_bets_stays_for_four_seconds_whatever_the_player_does(string room)
    {
        var habits = AllHabits.Of(room);
        if (habits.Countdown is not { } countdown)
            return;
        using var evening = Evening.At(room, second: 3);
        habits.PlayOneRound(evening);
        var spot = TestHost.PlaceOf(FirstSpot!.Name);
        // The stall ends 15 s after the countdown does, whatever time the bets took.
        evening.Stall(countdown + 15 - evening.House.IntoRound(room)!.Value.TotalSeconds);
        evening.Until(() => Evening.AlertText == TableLogic.UnsentAlert, 15, "the reason");
        var told = evening.House.Seconds;
        while (Evening.AlertText == TableLogic.UnsentAlert)
        {
            evening.Click(spot);
            evening.Click(spot, MouseButton.Right);
            evening.Press(Key.C);
        }
        // Time passes only through the clicks and key presses in the loop, so the reading may miss
        // the exact 4 s by a little.
        Assert.InRange(evening.House.Seconds - told, 3.9, 4.2);
    }

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void Nobody_is_congratulated_on_less_than_his_stake(string room)
    {
        const string won = "2";
        var habits = AllHabits.Of(room);
        using var evening = ReadyToBet(room);
        // Lowers each matched win amount to 2, so that a win, if there is one, is smaller than a
        // stake of 10.
        evening.House.Relay = frame => WinAmount().Replace(frame, match => match.Value.Contains("\"d\"") ? $"{won}.0" : won);
        var told = new HashSet<string>();
        // Collects texts before each frame, so a message that vanishes before the end is caught
        // too.
        evening.BeforeFrame += () => told.UnionWith(TestHost.DrawnGraphics().Select(thing => thing.Text));
        habits.PlayOneRound(evening);
        evening.Until(() => evening.House.All.HandsOf(Evening.Player) > 0, 2 * habits.LongestRound);
        evening.Seconds(20);
        Assert.DoesNotContain(told, text => Congratulation().IsMatch(text));
    }

    static string Said => Evening.AlertText + Find.ByType<MessagePlate>()?.Message;

    /// <summary>
    /// Depends on the current scene, so an evening must already be in its room.
    /// </summary>
    static Node? FirstSpot => AllHabits.Of(Evening.Scene).Spots().Select(spot => spot.Spot).FirstOrDefault();

    /// Returns the spot with the player's last chip. Null if the table has no spots, or doesn't take that chip.
    static Node? StakeAll(Evening evening)
    {
        if (FirstSpot is not { } spot)
            return null;
        // Touch is later given this name instead of the node, so the name is made distinct.
        spot.Name += " of all";
        evening.Click(spot);
        return Evening.Table.ShownBalance == 0 ? spot : null;
    }

    /// <summary>
    /// The caller owns the evening and must dispose it. At a table with a TakesBets condition this
    /// first waits up to 80 s for it, and the 10-chip is chosen if it's visible.
    /// </summary>
    static Evening ReadyToBet(string room, double balance = 10_000)
    {
        var evening = Evening.At(room, balance, second: 3);
        if (AllHabits.Of(room).TakesBets is { } takesBets)
            evening.Until(takesBets, 80);
        if (TestHost.Sees("10-Chip"))
            evening.Click("10-Chip");
        return evening;
    }

    [GeneratedRegex("""(?<="(winamount|winamt)":\["(s|d)","?)[\d.]+""")]
    private static partial Regex WinAmount();

    [GeneratedRegex("you won|congrat", RegexOptions.IgnoreCase)]
    private static partial Regex Congratulation();
}
