/*
 * Lets the window stall, or the clock run on, at awkward moments and checks that the table
 * recovers. Three tests join from the lobby and disturb the opening; the win test stalls a table
 * at which bets are already placed. They compare the shown scene, balance or text, or the hands
 * booked, with what the house's side requires.
 */
using Salon.Client.Session;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Tests.EveryTable;

/// The window freezes while a table opens, so the room's state arrives late, and together with the messages that follow it.
public class FrozenOpeningTests
{
    const double Balance = 20_000;

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void The_next_round_is_played(string room)
    {
        const double freeze = 12;
        var habits = AllHabits.Of(room);
        if (habits.Countdown is not { } countdown)
            return;
        using var evening = Evening.InLobby();
        evening.Session.JoinGameRoom(room);
        evening.Stall(freeze);
        // Waits for a round less than 12 s old, since the stall may have ended anywhere in one.
        evening.Until(() => evening.House.IntoRound(room)!.Value.TotalSeconds < freeze, countdown + 20);
        evening.Seconds(5);
        habits.PlayOneRound(evening);
        evening.Seconds(countdown);
        Assert.Equal(1, evening.House.All.HandsOf(Evening.Player));
    }

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void Top_ups_count_once(string room)
    {
        using var evening = Evening.InLobby(Balance);
        evening.Session.JoinGameRoom(room);
        // Only the clock is moved here; the frames are run after both top-ups. The balance must be
        // 20,000 + 320 = 20,320, so a top-up that is lost or counted twice fails.
        evening.Clock.Advance(TimeSpan.FromSeconds(1.2));
        evening.House.TopUp(20);
        evening.House.TopUp(300);
        evening.Seconds(3);
        Evening.Table.RefreshChips();
        Assert.Equal((room, Balance + 320), (Evening.Scene, Evening.Table.ShownBalance));
    }

    /// The machine wakes up shortly before the draw.
    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void A_win_is_in_the_balance_before_the_next_round_ends(string room)
    {
        var habits = AllHabits.Of(room);
        if (habits.Countdown is not { } countdown)
            return;
        var betting = habits.Moments.First(moment => moment.Name == "betting");
        foreach (var early in (double[])[0.5, 1.5, 3])
        {
            using var evening = Evening.At(room, Balance, betting.Second);
            betting.Play(evening);
            habits.Arrange(evening, habits.Outcomes[0].Result);
            // The draw is taken as 1 s after the countdown's end. With a countdown of 30 and early
            // = 3, the stall begins 28 s into the round.
            evening.Until(() => evening.House.IntoRound(room)!.Value.TotalSeconds > countdown + 1 - early, countdown);
            ResumeSync.Resumed(5);
            evening.Stall(5);
            evening.Until(() => Evening.Table.ShownBalance == evening.House.Balance, 30, $"{early} s before the draw: the win");
            Assert.Equal(1, evening.House.All.HandsOf(Evening.Player));
        }
    }

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void Who_is_signed_out_meanwhile_learns_why(string room)
    {
        using var evening = Evening.InLobby();
        evening.Session.JoinGameRoom(room);
        evening.House.All.SignOut(Evening.Player, LossReason.SignedInElsewhere);
        evening.Stall(1);
        evening.UntilScene("Loading", within: 10);
        Assert.Equal("This account is already signed in\non another device.", TestHost.Text("farewell"));
    }
}
