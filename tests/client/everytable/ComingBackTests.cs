/*
 * Tests what a player finds when he rejoins a table after leaving it with bets placed, or after
 * his machine slept. Both tests play against the simulated house and compare its balance and the
 * frames it heard with what the table shows or sends.
 */
using Salon.Client.Session;

namespace Salon.Client.Tests.EveryTable;

public class ComingBackTests
{
    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void A_returning_player_sees_his_balance_and_must_sign_in_again_if_the_result_of_earlier_bets_is_lost(string room)
    {
        using var evening = Evening.At(room, second: 3);
        var habits = AllHabits.Of(room);
        habits.PlayOneRound(evening);
        evening.Until(() => evening.House.Balance != 10_000 || evening.House.All.HandsOf(Evening.Player) > 0, habits.LongestRound);
        evening.Session.LeaveRoom();
        evening.UntilScene("MainMenu");
        evening.SitDown(room);
        evening.Step();
        // Without bets pending in the session, the balance must simply agree. Otherwise the result
        // is dropped, and the player must be taken out of the room within 55 s.
        if (evening.Session.betSent != "1")
        {
            evening.Seconds(3);
            Assert.Equal(evening.House.Balance, Evening.Table.ShownBalance);
            return;
        }

        evening.House.Drop("MR");
        evening.Until(() => Evening.Scene != room, within: 55, "the way out");
    }

    /// The machine wakes up shortly before the bets are due, and the house's answer is late.
    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void A_table_that_is_joined_again_after_a_sleep_sends_nothing_until_it_is_open(string room)
    {
        var habits = AllHabits.Of(room);
        if (habits.Countdown is not { } countdown)
            return;
        double sentAt;
        // The first evening only finds out at which house second the table sends its bets. The
        // second repeats the same start and puts the sleep one second before that.
        using (var evening = Evening.At(room, second: 3))
        {
            var heard = evening.House.Heard.Count;
            habits.PlayOneRound(evening);
            evening.Until(() => evening.House.Heard.Skip(heard).Any(IsSentByTable), countdown);
            sentAt = evening.House.Seconds;
        }

        using (var evening = Evening.At(room, second: 3))
        {
            habits.PlayOneRound(evening);
            evening.Until(() => evening.House.Seconds >= sentAt - 1, countdown);
            // Both are noted before the resume, so that the new table can be told from the old and
            // only later frames are searched.
            var (table, heard) = (Evening.Table, evening.House.Heard.Count);
            evening.House.Delay("LR", 3);
            ResumeSync.Resumed(5);
            evening.Until(() => Evening.Table != table, 5, "the new table");
            Assert.DoesNotContain(evening.House.Heard.Skip(heard), IsSentByTable);

            evening.Seconds(countdown + 20);
            Assert.Equal((room, evening.House.Balance), (Evening.Scene, Evening.Table.ShownBalance));
        }
    }

    /// <summary>
    /// Without the two exclusions, HTBT and GET_TIME frames would count as bets sent.
    /// </summary>
    static bool IsSentByTable(string frame) => frame.Contains("\"ext\"") && !frame.Contains("HTBT") && !frame.Contains("GET_TIME");
}
