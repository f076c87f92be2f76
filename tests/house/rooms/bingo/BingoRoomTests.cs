/*
 * Tests the bingo room as a series of MD moves, each answered by an MR. A move has a state: 0
 * plays a draw, 1 collects the win, 2 stakes it on a card, and 3 takes the jackpot. A win waits in
 * the room until it is collected, and a won jackpot has to be taken before that. Play and
 * EarnJackpot fix the draws and send their moves through Move. The tests share one guest, whose
 * starting balance is kept in first.
 */
using Salon.GameServer.Bingo;
using Salon.Net;

namespace Salon.GameServer.Tests.Games.Bingo;

public sealed class BingoRoomTests : IDisposable
{
    const string Winning = "3-9-15-17-24", Losing = "1-0-13-0-25";

    readonly TestHouse test = new(new BingoRoom());
    readonly Guest ann;
    readonly double first;

    public BingoRoomTests()
    {
        ann = test.Guest("ann", "Bingo");
        first = ann.Chips();
    }

    public void Dispose() => test.Dispose();

    /// <summary>
    /// The first entry of MDOS carries only the state, and the bets follow it, so the head must be
    /// added before the loop.
    /// </summary>
    NetObject Move(int state, params (int Type, double Amount)[] bets)
    {
        var (entries, head, move) = (new NetArray(), new NetObject(), new NetObject());
        head.PutInt("state", state);
        entries.AddNetObject(head);
        foreach (var (type, amount) in bets)
        {
            var bet = new NetObject();
            bet.PutInt("bettype", type);
            bet.PutDouble("betamount", amount);
            entries.AddNetObject(bet);
        }
        move.PutNetArray("MDOS", entries);
        return ann.Ask("MD", "MR", move);
    }

    NetObject Play(string draw, params (int, double)[] bets)
    {
        test.House.NextResult("Bingo", draw);
        return Move(0, bets);
    }

    /// <summary>
    /// Nine losing draws with a bonus bring one star each; the tenth draw is the caller's. The pot
    /// grows by 3 % of the stakes, so ten stakes of 100 make 30.
    /// </summary>
    NetObject EarnJackpot(string tenth, double stake)
    {
        for (var star = 1; star < 10; star++)
            Assert.Equal(star, Play(Losing + "-bonus", (1, stake)).GetInt("jackpot"));
        return Play(tenth + "-bonus", (1, stake));
    }

    static void AssertRefused(params NetObject[] answers) =>
        Assert.All(answers, answer => Assert.Equal("0", answer.GetUtfString("handid")));

    [Fact]
    public void Bad_bets_and_impossible_moves_change_no_balance()
    {
        // The arguments are evaluated from left to right, so all these moves have reached the room
        // before the first answer is checked.
        AssertRefused(
            Move(0), Move(0, (6, 2)), Move(0, (-1, 2)), Move(0, (0, 0)), Move(0, (0, -2)), Move(0, (0, 2.5)), Move(0, (0, 2), (0, 2)),
            Move(0, (0, 2000), (1, 2)), Move(1), Move(2, (11, 0)), Move(3), Move(7), ann.Ask("MD", "MR", new()));
        Assert.Equal(first, ann.Chips());

        Play(Winning, (0, 1999), (1, 2));
        // The win of 14 is still waiting: a new draw, a double-up without a valid guess and an
        // unearned jackpot are refused, and none of them may destroy the win.
        AssertRefused(Move(0, (0, 2)), Move(2), Move(2, (12, 0)), Move(3));
        Assert.Equal(first - 2001 + 14, Move(1).GetDouble("realchips"));
        AssertRefused(Move(1));
    }

    [Fact]
    public void Only_paid_lines_are_listed_and_a_line_of_five_has_two_groups()
    {
        var answer = Play("2-7-12-17-22", (0, 2), (3, 4));
        Assert.Equal("0:300'1:0'2:0'3:0'4:0'5:0", answer.GetUtfString("winontickets"));
        Assert.Equal("0:2'7'12`0:12'17'22", answer.GetUtfString("winon"));
        Assert.Equal((false, 300, first - 6), (answer.GetBool("gameover"), answer.GetDouble("winamount"), answer.GetDouble("realchips")));
    }

    [Theory]
    [InlineData(11, "H8", 140)]
    [InlineData(11, "HA", 0)]
    [InlineData(10, "S6", 140)]
    [InlineData(10, "S7", 0)]
    public void A_double_up_stakes_the_win_and_never_the_balance(int guess, string card, double win)
    {
        Play(Winning, (1, 10));
        test.House.NextResult("Bingo", card);
        var answer = Move(2, (guess, 0));
        Assert.Equal($"{card[1]}{card[0]}", answer.GetUtfString("doubleupcard"));
        Assert.Equal((win == 0, win), (answer.GetBool("gameover"), answer.GetDouble("winamount")));
        // The stake of 10 brought 70, which a right guess doubles to 140. The balance stays at
        // first - 10 either way, because the win is not credited before it is collected.
        Assert.Equal(first - 10, answer.GetDouble("realchips"));
    }

    [Fact]
    public void The_tenth_star_pays_the_pot_once_and_the_win_is_still_waiting()
    {
        Assert.Equal(30, EarnJackpot(Winning, 100).GetDouble("jackpotwinamount"));
        // The pot comes first: until state 3 has taken it, neither collecting nor a new draw is
        // possible.
        AssertRefused(Move(1), Move(0, (0, 2)));
        var answer = Move(3);
        Assert.Equal((0, 0, 1400), (answer.GetInt("jackpot"), answer.GetDouble("jackpotamt"), answer.GetDouble("winamount")));
        AssertRefused(Move(3));
        Assert.Equal(first - 1000 + 30 + 1400, Move(1).GetDouble("realchips"));
    }

    [Theory]
    [InlineData(9, true)]
    [InlineData(10, false)]
    public void A_won_jackpot_delays_the_top_up_but_a_growing_one_does_not(int stars, bool isToppedUp)
    {
        // Spends all but 5 chips in exactly the given number of losing draws; the last stake takes
        // the remainder. With 10,000 chips and nine stars that is eight times 1,110 and then
        // 1,115.
        var (stake, last) = Math.DivRem((int)first - 5, stars);
        for (var star = 1; star <= stars; star++)
            Play(Losing + "-bonus", (1, star < stars ? stake : stake + last));
        Assert.Equal(5, ann.Ask("MD", "MR").GetDouble("realchips"));

        test.Wait(60);

        Assert.Equal(isToppedUp, ann.Heard().Contains("refreshChips"));
        Assert.Equal(!isToppedUp, Move(3).GetUtfString("handid") != "0");
    }

    [Fact]
    public void A_pot_below_one_chip_is_credited_at_once()
    {
        var answer = EarnJackpot(Losing, 2);
        // 3 % of 20 is 0.6. The game is over at once, so no move with state 3 is needed.
        Assert.Equal((true, first - 20 + 0.6), (answer.GetBool("gameover"), answer.GetDouble("realchips")));
    }

    [Fact]
    public void A_returning_player_has_the_waiting_win_and_keeps_the_stars()
    {
        EarnJackpot(Winning, 100);
        // Joining again credits both the pot of 30 and the win of 1,400 without a move.
        Assert.Equal(first - 1000 + 30 + 1400, ann.Join("Bingo").GetDouble("realchips"));
        Play(Losing + "-bonus", (0, 100));
        ann.Join("Bingo");
        var answer = Play(Losing, (0, 100));
        // The last draw has no bonus, so the star count stays at 1, but its stake still feeds the
        // pot: 3 % of 200 is 6.
        Assert.Equal((1, 6), (answer.GetInt("jackpot"), answer.GetDouble("jackpotamt")));
    }
}
