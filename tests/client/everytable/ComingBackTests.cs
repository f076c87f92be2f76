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
        if (evening.Session.betSent != "1")
        {
            evening.Seconds(3);
            Assert.Equal(evening.House.Balance, Evening.Table.ShownBalance);
            return;
        }

        evening.House.Drop("MR");
        evening.Until(() => Evening.Scene != room, within: 55, "the way out");
    }
}
