/*
 * Checks that the next house settles whatever a crash left unfinished, with the same balance as if
 * the player had simply left. AssertEndsAsIfLeft plays a script of moves; Open builds the house
 * and passes its outgoing frames to Die, which copies the ledger and notes the copy in deaths. The
 * field current ties the two together: Open sets it to the ledger's file name and Die copies that
 * file, so Die must run before another ledger is opened and while the house still has its own
 * open. The small methods at the end build the messages for each game.
 */
using Microsoft.Data.Sqlite;
using Salon.GameServer.Bingo;
using Salon.GameServer.CardsBlackjack;
using Salon.GameServer.CardsWar;
using Salon.GameServer.WheelRiches;
using Salon.Rules.WheelRiches;

namespace Salon.GameServer.Tests;

/// A house that is killed leaves its ledger as it is at that moment. So the ledger is copied whenever a message is about to be
/// sent, and the next house opens the copy.
public sealed class DyingHouseTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("house").FullName;
    /// <summary>
    /// Told is the frame about to be sent, or a note from the test, and Ledger is the file name of
    /// the copy in folder.
    /// </summary>
    readonly List<(string Told, string Ledger)> deaths = [];
    readonly List<string> log = [];
    readonly ManualClock clock = new();
    string current = "";

    /// <summary>
    /// The folder goes first, so that it is removed even if the check fails. An error that a house
    /// logged fails the test here, although the balances were right.
    /// </summary>
    public void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        Assert.DoesNotContain(log, line => line.Contains("ERROR"));
    }

    /// <summary>
    /// The cards go to the dealer and the player in turn. DT S8 C9 H8 gives the dealer 19 and the
    /// player the two eights that SPLIT needs, and the cards after that are drawn by the moves.
    /// </summary>
    [Theory]
    [InlineData("DT ST C9 H6 CK", "HIT")]
    [InlineData("DT S5 C9 H6 CT", "DOUBLE")]
    [InlineData("DT S8 C9 H8 C2 C3 CT", "SPLIT", "STAND", "DOUBLE 4")]
    [InlineData("DA S5 CK H6", "INSURANCE")]
    [InlineData("DA SA C7 H6 H5", "INSURANCE", "HIT", "STAND")]
    [InlineData("DA SA CK HK")]
    [InlineData("DT SA C9 HK")]
    [InlineData("D6 ST CK HT", "STAND", "GETACTIONS -1")]
    public void After_a_crash_a_blackjack_hand_ends_as_if_its_player_had_left(string cards, params string[] moves) =>
        AssertEndsAsIfLeft(() => new BlackjackRoom(), [cards], [Deal(), .. moves.Select(Move)]);

    /// <summary>
    /// Two sevens leave the war undecided, so these scripts have a second move. H7 against S8 is
    /// over after the first.
    /// </summary>
    [Theory]
    [InlineData("H7 S7 DA CK", "0,0`100-1`10", "4,100")]
    [InlineData("H7 S7 D2 CK", "0,0`100", "4,100")]
    [InlineData("H7 S7", "0,0`100-1`1000", "3,100")]
    [InlineData("H7 S8", "0,0`100-1`10")]
    public void After_a_crash_a_war_ends_as_if_its_player_had_left(string cards, params string[] moves) =>
        AssertEndsAsIfLeft(() => new WarRoom(), [cards], [.. moves.Select(move => Say("MD", sent => sent.PutUtfString("md", move)))]);

    /// <summary>
    /// The script asks for two free spins after every one of these results, and a crash is tried
    /// after each request.
    /// </summary>
    [Theory]
    [InlineData("17")]
    [InlineData("37-5")]
    [InlineData("38-17-0-2")]
    public void After_a_crash_the_wheel_of_riches_owes_no_free_spin(string result) =>
        AssertEndsAsIfLeft(() => new RichesRoom(), [result], [SpinFor10(), FreeSpin(), FreeSpin()]);

    [Fact]
    public void After_a_crash_no_pending_bingo_win_is_lost()
    {
        var star = "1-0-13-0-25-bonus";
        // Thirteen results are queued for the first thirteen moves: one for the first ticket, H8
        // and HA for the two guesses, nine stars and a last bonus for the ten further tickets. The
        // moves with states 3 and 1 come without a queued result.
        AssertEndsAsIfLeft(
            () => new BingoRoom(),
            ["3-9-15-17-24", "H8", "HA", .. Enumerable.Repeat(star, 9), "3-9-15-17-24-bonus"],
            [Bingo(0, 1, 100), Bingo(2, 11), Bingo(2, 11), .. Enumerable.Repeat(Bingo(0, 1, 100), 10), Bingo(3), Bingo(1)]);
    }

    [Fact]
    public void After_a_crash_all_unfinished_hands_are_settled()
    {
        using (var house = Open([new BlackjackRoom()], "accounts.db"))
        {
            var ann = Guest.At(house, clock, "ann", "Blackjack");
            house.NextResult("Blackjack", "DT ST C9 H6");
            ann.Say(Deal());
            Die("a hand is dealt");
        }
        // Without pooling, disposing the connection really closes the file before the next house
        // opens it.
        using (var ledger = new SqliteConnection($"Data Source={Path.Combine(folder, deaths[^1].Ledger)};Pooling=False"))
        {
            ledger.Open();
            using var copy = ledger.CreateCommand();
            // Doubles the one unfinished hand under a new number, so that the next house finds
            // two.
            copy.CommandText = "INSERT INTO unfinished SELECT hand + 1, name, room, stake, paid, play FROM unfinished";
            copy.ExecuteNonQuery();
        }

        using var next = Open([new BlackjackRoom()], deaths[^1].Ledger);

        // The dealer's 19 beats the player's 16 in both hands, so each costs 100. The copied row
        // alone is enough for the second loss: a stake is taken when its hand is settled.
        Assert.Equal(9_800, next.BalanceOf("ann"));
    }

    [Fact]
    public void A_timed_round_is_booked_completely_before_any_player_hears_of_it()
    {
        using (var house = Open(CoinRooms.All(), "accounts.db", Die))
        {
            foreach (var name in (string[])["ann", "bob"])
                Guest.At(house, clock, name, CoinRooms.Timed).Bet(("heads", 100));
            house.NextResult(CoinRooms.Timed, "tails");
            // Drops the copies made during sign-in and betting. The one made on the next line
            // makes sure that there is at least one from before the draw, as the first check below
            // would pass on an empty list.
            deaths.Clear();
            Die("bets lie");
            clock.Advance(TimeSpan.FromSeconds(29));
        }
        // PMR marks the first frame that tells of the result. If players were booked and told one
        // by one, a copy from here on could show 9,900 for one and 10,000 for the other. If there
        // is no such frame, the index is -1 and the slices below throw.
        var drawn = deaths.FindIndex(death => death.Told.Contains("PMR"));

        Assert.All(deaths[..drawn], death => Assert.Equal((10_000, 10_000), Balances(death.Ledger)));
        Assert.All(deaths[drawn..], death => Assert.Equal((9_900, 9_900), Balances(death.Ledger)));

        (decimal, decimal) Balances(string ledger)
        {
            using var next = Open(CoinRooms.All(), ledger);
            return (next.BalanceOf("ann"), next.BalanceOf("bob"));
        }
    }

    /// Must hold whatever the last move was, and whichever of its answers were still sent.
    void AssertEndsAsIfLeft(Func<Room> makeRoom, string[] results, TransportMessage[] moves)
    {
        // Plays the first move alone, then the first two and so on, each time with a new room and
        // a new ledger, such as 2.db for two moves. So a crash is tried after every move of the
        // script.
        for (var made = 1; made <= moves.Length; made++)
        {
            deaths.Clear();
            decimal left;
            using (var house = Open([makeRoom()], $"{made}.db", Die))
            {
                var room = house.Rooms[0].Id;
                var ann = Guest.At(house, clock, "ann", room);
                foreach (var result in results)
                    house.NextResult(room, result);
                foreach (var move in moves[..made])
                {
                    // Keeps only the copies from the last move on, since earlier ones belong to a
                    // shorter script.
                    deaths.Clear();
                    ann.Say(move);
                }
                // Stands for a death after the last answer has gone out but before the player
                // leaves.
                Die("all is told");
                ann.Leave(room);
                // This is the measure for all copies: what ann has after leaving in the ordinary
                // way.
                left = house.BalanceOf("ann");
            }
            Assert.True(deaths.Count > 1, $"move {made} has no answer");
            foreach (var (told, ledger) in deaths)
            {
                using var next = Open([makeRoom()], ledger);
                Assert.True(left == next.BalanceOf("ann"), $"{left} after leaving, {next.BalanceOf("ann")} after death at: {told}");
            }
        }
    }

    House Open(IEnumerable<Room> rooms, string ledger, Action<string>? told = null) => new(rooms, new()
    {
        Clock = clock,
        Chance = new FirstOfAll(),
        Ledger = Ledger.Open(Path.Combine(folder, current = ledger), clock),
        Passwords = new Passwords(rounds: 1),
        FrameLog = line =>
        {
            if (line.StartsWith("to "))
                told?.Invoke(line);
        },
        Log = log.Add,
    });

    void Die(string told)
    {
        // Numbers start again after deaths is cleared, so a name such as 2.db-0 can come twice.
        // Overwriting is harmless, because the list no longer refers to the older copy.
        var copy = $"{current}-{deaths.Count}";
        // Recent commits may still be in the -wal file alone, so the main file by itself would be
        // out of date. SQLite finds the log by its name, so the copy needs the same ending. The
        // file goes away when the last connection closes, which is why the house must still be
        // open.
        foreach (var part in (string[])["", "-wal"])
            File.Copy(Path.Combine(folder, current + part), Path.Combine(folder, copy + part), overwrite: true);
        deaths.Add((told, copy));
    }

    /// <summary>
    /// Wraps a command and its parameters as a client would send them; put fills in the parameters.
    /// </summary>
    static TransportMessage Say(string command, Action<NetObject> put)
    {
        var sent = new NetObject();
        put(sent);
        return new() { Kind = MessageKind.Extension, Cmd = command, Params = sent };
    }

    static TransportMessage Deal() => Say("DEAL", deal => deal.PutNetArray("dealbets", List(bet =>
    {
        bet.PutInt("betposition", 3);
        bet.PutDouble("betamount", 100);
    })));

    /// A command, and the hand's position if it isn't the first.
    static TransportMessage Move(string move) => Say(move.Split(' ')[0], sent =>
    {
        // 'DOUBLE 4' is sent as DOUBLE for position 4, while 'HIT' gets 3, the position that Deal
        // bets on.
        sent.PutInt("betposition", move.Split(' ') is [_, var hand] ? int.Parse(hand) : 3);
        sent.PutBool("insured", true);
    });

    static TransportMessage SpinFor10() => Say("MD", sent => sent.PutNetArray("MDOS", List(bet =>
    {
        bet.PutInt("bettype", RichesBoard.Straight);
        bet.PutUtfString("betpos", "17");
        bet.PutDouble("betamount", 10);
    })));

    static TransportMessage FreeSpin() =>
        Say("MD", sent => sent.PutNetArray("MDOS", List(spin => spin.PutBool("freespin", true))));

    /// <summary>
    /// The list has two entries whatever the state. A move without a bet, such as Bingo(3), sends
    /// zeros in the second.
    /// </summary>
    static TransportMessage Bingo(int state, int ticketOrGuess = 0, double stake = 0) => Say("MD", sent => sent.PutNetArray("MDOS", List(
        first => first.PutInt("state", state),
        bet =>
        {
            bet.PutInt("bettype", ticketOrGuess);
            bet.PutDouble("betamount", stake);
        })));

    /// <summary>
    /// Makes one object for each action, in the order given.
    /// </summary>
    static NetArray List(params Action<NetObject>[] items)
    {
        var list = new NetArray();
        foreach (var put in items)
        {
            var item = new NetObject();
            put(item);
            list.AddNetObject(item);
        }
        return list;
    }

    /// Makes the same choices in every house.
    sealed class FirstOfAll : Random
    {
        /// <summary>
        /// Replaces this one overload. Code that draws with Next(min, max) or NextDouble would
        /// still get random numbers, and then the balances after leaving and after death could
        /// differ.
        /// </summary>
        public override int Next(int maxValue) => 0;
    }
}
