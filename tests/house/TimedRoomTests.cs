/*
 * Plays the timed coin room on a clock the tests move themselves, so that each one can stop just
 * before or after a moment of the round. Guests bet, NextResult fixes the coin, and moving the
 * clock makes the room draw (PMR) and pay (MR). Take picks out one message, while Heard names the
 * commands still unread and empties the inbox, so some calls of Heard only clear the way for the
 * next check. The last test builds its own house around BrokenBank, whose bets on heads return an
 * amount that cannot be booked.
 */
namespace Salon.GameServer.Tests;

/// The coin's round has 30 s: the draw comes at 20, the payout at 21.
public class TimedRoomTests
{
    const string Room = CoinRooms.Timed;

    [Fact]
    public void All_players_are_in_the_same_round()
    {
        using var test = new TestHouse();
        var ann = test.Guest("ann", Room);
        test.Wait(12.5);
        var bob = test.Guest();
        bob.SignIn("bob");
        // The round is older than bob's visit: he arrives after 12.5 s and gets the whole seconds
        // of the common timer.
        Assert.Equal(12, bob.Join(Room).GetInt("timer"));
        ann.Bet(("heads", 100));
        bob.Bet();
        test.House.NextResult(Room, "heads");

        // 12.5 + 7.4 = 19.9 s, just short of the draw.
        test.Wait(7.4);
        Assert.Equal("", ann.Heard());
        test.Wait(0.1);
        Assert.Equal("heads", ann.Take("PMR").GetUtfString("result"));
        Assert.Equal("heads", bob.Take("PMR").GetUtfString("result"));
        test.Wait(1);

        var won = ann.Take("MR");
        var watched = bob.Take("MR");
        Assert.Equal(("200", "10100", "0"), (won.GetUtfString("winamount"), won.GetUtfString("realchips"), won.GetUtfString("comment")));
        // Bob's list was empty, so he sees the result but has no hand: handid is 0 and his balance
        // is untouched.
        Assert.Equal(
            ("0", "10000", "0"),
            (watched.GetUtfString("winamount"), watched.GetUtfString("realchips"), watched.GetUtfString("handid")));
    }

    [Fact]
    public void The_clock_does_not_drift()
    {
        using var test = new TestHouse();
        var ann = test.Guest("ann", Room);

        // A thousand rounds and 3 s: a delay of only 1 ms a round would add up to a second and
        // show in the timer.
        test.Wait(30 * 1000 + 3);

        Assert.Equal(3, ann.Ask("GET_TIME", "TIME").GetInt("timer"));
        Assert.Equal(1000, ann.Read().Count(message => message.Cmd == "PMR"));
        var state = ann.Join(Room);
        // The history is cut to 15 results, and 27000 is the rest of the round, 30 - 3 s, in
        // milliseconds.
        Assert.Equal(15, state.GetUtfString("pastresults")!.Split('`').Length);
        Assert.Equal("27000", state.GetUtfString("nextHandStart"));
    }

    [Theory]
    [InlineData(0, "")]
    [InlineData(19.9, "")]
    [InlineData(20.5, "INVALID_BET")]
    [InlineData(29.9, "INVALID_BET")]
    public void Bets_are_accepted_until_the_draw(double second, string answer)
    {
        using var test = new TestHouse();
        var ann = test.Guest("ann", Room);
        test.Wait(second);
        // At 20.5 s and later the inbox already holds PMR, which would spoil the comparison below.
        ann.Heard();

        ann.Bet();
        ann.Bet(("heads", 100));

        // Late or not, the empty list gets no answer, so the two calls give one INVALID_BET.
        Assert.Equal(answer, ann.Heard());
        Assert.Equal(answer == "" ? 9_900 : 10_000, ann.Chips());
    }

    [Fact]
    public void An_empty_list_does_not_cancel_the_bets_and_a_second_list_does_not_add_to_them()
    {
        using var test = new TestHouse();
        var ann = test.Guest("ann", Room);
        ann.Bet(("heads", 100));
        ann.Join(Room);
        ann.Bet();
        ann.Bet(("heads", 50));
        test.House.NextResult(Room, "heads");

        test.Wait(21);

        // Twice the first stake of 100. It would be 100 if the 50 had replaced it, and 300 if it
        // had been added.
        Assert.Equal("200", ann.Take("MR").GetUtfString("winamount"));
    }

    [Fact]
    public void A_player_who_leaves_bets_on_the_table_is_told_what_they_won()
    {
        using var test = new TestHouse();
        var ann = test.Guest("ann", Room);
        ann.Bet(("heads", 100));
        ann.Leave(Room);
        Assert.Equal(9_900, ann.Chips());
        test.House.NextResult(Room, "heads");
        test.Wait(19.5);
        ann.Join(CoinRooms.Untimed);

        // This is 0.6 s after she joined the other room: the draw is over, but she is told only
        // between 0.6 and 1.1 s after joining.
        test.Wait(0.6);
        Assert.Equal("", ann.Heard());
        test.Wait(0.5);

        var told = ann.Take("refreshChips");
        // refreshAmount is the whole return of 200, stake included, not the gain of 100.
        Assert.Equal((10_100, 200), (told.GetDouble("realchips"), told.GetDouble("refreshAmount")));
        Assert.Equal("", ann.Heard());
    }

    [Fact]
    public void A_round_continues_for_a_player_who_loses_the_connection()
    {
        using var test = new TestHouse();
        var ann = test.Guest("ann", Room);
        ann.Bet(("heads", 100));
        test.House.CutLink("ann");
        Assert.True(ann.HasLost);
        test.House.NextResult(Room, "heads");

        test.Wait(20);

        // The money is there at 20 s, so the balance changes with the draw and does not wait for
        // the MR at 21.
        Assert.Equal(10_100, test.House.BalanceOf("ann"));
    }

    [Fact]
    public void A_table_that_is_still_opening_receives_nothing_about_the_running_round()
    {
        using var test = new TestHouse();
        test.Wait(19.5);
        var ann = test.Guest("ann", Room);
        test.House.TopUp("ann", 5);

        // The draw at 20 s falls into the opening of the table. PMR and MR are not sent later
        // either, while the notice of the top-up is only held back.
        test.Wait(0.9);
        Assert.Equal("", ann.Heard());
        test.Wait(10);

        Assert.Equal("refreshChips", ann.Heard());
    }

    [Theory]
    [InlineData(1e20)]
    [InlineData(double.NaN)]
    public void A_hand_that_cannot_be_booked_is_void_and_the_others_count(double win)
    {
        var clock = new ManualClock();
        var room = new TimedRoom(Room, new BrokenBank(win), CoinRooms.Cycle);
        using var house = new House([room], new() { Clock = clock, Passwords = new Passwords(rounds: 1) });
        var ann = Guest.At(house, clock, "ann", Room);
        var bob = Guest.At(house, clock, "bob", Room);
        ann.Bet((BrokenBank.Side, 100));
        bob.Bet(("tails", 50));
        house.NextResult(Room, "heads");

        clock.Advance(TimeSpan.FromSeconds(29));

        Assert.Equal("Request Arrived At Invalid Time", ann.Take("INVALID_BET").GetUtfString("comment"));
        Assert.Equal("0", ann.Take("MR").GetUtfString("handid"));
        Assert.Equal(10_000, ann.Chips());
        Assert.Equal("9950", bob.Take("MR").GetUtfString("realchips"));
        ann.Heard();
        // The second round draws at 50 s and pays at 51, which shows that the failed hand did not
        // stop the room.
        clock.Advance(TimeSpan.FromSeconds(30));
        Assert.Equal("PMR MR", ann.Heard());
    }

    /// <summary>
    /// Keeps the stake and replaces only the payback of a bet on heads. It looks at the first bet
    /// of the list, so each guest here bets on one side.
    /// </summary>
    sealed class BrokenBank(double win) : CoinGame
    {
        public const string Side = "heads";

        public override Wager Accept(NetObject move) =>
            Bet.ReadAll(move)[0].Position == Side ? base.Accept(move) with { PaysBack = _ => win } : base.Accept(move);
    }
}
