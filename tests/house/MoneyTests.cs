/*
 * Follows chips through stakes, wins, held wins, pots and top-ups, and checks what the ledger
 * keeps of them. OpenRoom exposes the protected settling methods of Room, so a test can stake at a
 * seat, pay the hand and end it without playing a game. Open builds a house around that room with
 * 100 first chips, and all tests share a manual clock. The last tests go below the house and use
 * Accounts and Ledger directly.
 */
using Salon.Rules;

namespace Salon.GameServer.Tests;

public class MoneyTests
{
    /// Lets a test do what a room can do.
    sealed class OpenRoom() : Room("Open")
    {
        public void End(Hand hand) => Settle("7", hand);

        public IReadOnlyList<Hand> EndApart(params Hand[] hands) => SettleApart("7", hands);

        protected override void Handle(Seat seat, string command, NetObject parameters) { }

        protected override string DrawResult(Random chance) => "7";

        protected override bool CanCome(string result) => true;
    }

    readonly ManualClock clock = new();
    readonly OpenRoom room = new();

    House Open(Room with, Ledger? ledger = null) => new([with], new()
    {
        Clock = clock,
        Ledger = ledger,
        Passwords = new Passwords(rounds: 1),
        FirstChips = 100,
    });

    /// <summary>
    /// Paying and holding come before the settling, which books the hand as it stands. A held win
    /// stays out of the balance until TakeHeld.
    /// </summary>
    void Play(Hand hand, double win, bool isHeld = false)
    {
        hand.Pay(win);
        if (isHeld)
            hand.Hold();
        room.End(hand);
    }

    [Fact]
    public void Held_wins_and_pots_survive_a_restart_and_a_win_can_be_taken_only_once()
    {
        var folder = Directory.CreateTempSubdirectory("house").FullName;
        var file = Path.Combine(folder, "accounts.db");
        using (var house = Open(room, Ledger.Open(file, clock)))
        {
            Guest.At(house, clock, "ann", room.Id);
            var hand = room.Seats[0].Stake(10);
            hand.Keep("pot", 0.3m);
            Play(hand, 90, isHeld: true);
        }
        // A new room and a newly opened ledger share no memory with the first ones, so whatever is
        // found below came from the file.
        var again = new OpenRoom();
        using (var house = Open(again, Ledger.Open(file, clock)))
        {
            Guest.At(house, clock, "ann", again.Id);
            var seat = again.Seats[0];
            // The stake of 10 leaves 90, and the win of 90 is only held, so it is not part of the
            // balance yet.
            Assert.Equal((90, new HeldHand(90, 1, 10, "7"), 0.3m), (seat.Balance, seat.HeldFrom, seat.Kept("pot")));
            // The tuple is evaluated from left to right: the first call takes 90, the second finds
            // nothing, and only then is the balance read, 90 + 90 = 180.
            Assert.Equal((90, 0, 180), (seat.TakeHeld(), seat.TakeHeld(), seat.Balance));
        }
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(60)]
    public void A_win_staked_again_can_not_be_taken_and_does_not_change_the_balance(int doubled)
    {
        using var house = Open(room);
        Guest.At(house, clock, "ann", room.Id);
        var seat = room.Seats[0];
        Play(seat.Stake(10), 30, isHeld: true);

        // The held 30 is now the stake of a new hand, so it can be neither taken nor staked a
        // second time while that hand is open.
        var hand = seat.StakeHeld();
        Assert.Equal(0, seat.TakeHeld());
        Assert.Throws<BetRefused>(seat.StakeHeld);
        Play(hand, doubled, isHeld: true);

        // The balance stays at 100 - 10 = 90 in both cases; only the held win becomes 0 or 60.
        Assert.Equal((90, doubled), (seat.Balance, seat.Held));
    }

    [Fact]
    public void A_failed_hand_does_not_affect_any_other()
    {
        using var house = Open(room);
        Guest.At(house, clock, "ann", room.Id);
        Guest.At(house, clock, "bob", room.Id);
        var (broken, sound) = (room.Seats[0].Stake(10), room.Seats[1].Stake(20));
        // A thousandth of a chip is finer than the ledger can book, which makes the settling of
        // this hand fail.
        broken.Keep("pot", 0.001m);

        Assert.Equal([broken], room.EndApart(broken, sound));
        // Ann's failed hand costs her nothing in the ledger, while Bob's stake of 20 is booked as
        // lost.
        Assert.Equal((100, 80), (house.BalanceOf("ann"), house.BalanceOf("bob")));
    }

    /// <summary>
    /// A stake of 81 leaves 19 chips and is topped up to 100 again; 80 leaves 20, which is still
    /// enough. With nothing left but a held win of 50 there is no top-up either.
    /// </summary>
    [Theory]
    [InlineData(81, 0, 81)]
    [InlineData(80, 0, 0)]
    [InlineData(100, 50, 0)]
    public void A_player_with_next_to_no_chips_is_topped_up_after_the_round_was_shown(int stake, int held, int topUp)
    {
        using var house = Open(room);
        var ann = Guest.At(house, clock, "ann", room.Id);
        clock.Advance(TimeSpan.FromSeconds(2));
        Play(room.Seats[0].Stake(stake), held, isHeld: true);
        clock.Advance(TimeSpan.FromSeconds(10));
        // Ten seconds after the hand the player has been told nothing, so that new chips do not
        // give the result away before it was shown.
        Assert.Equal("", ann.Heard());

        clock.Advance(TimeSpan.FromSeconds(10));

        // The sum is 0 if no refreshChips came, which covers the cases without a top-up.
        Assert.Equal(topUp, ann.Read().Where(told => told.Cmd == "refreshChips").Sum(told => told.Params!.GetDouble("refreshAmount")));
        Assert.Equal(100 - stake + topUp, house.BalanceOf("ann"));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(50)]
    public void A_player_who_leaves_without_chips_gets_new_ones_in_the_lobby_and_keeps_a_held_win(int held)
    {
        using var house = Open(room);
        var ann = Guest.At(house, clock, "ann", room.Id);
        Play(room.Seats[0].Stake(100), held, isHeld: true);

        ann.Leave(room.Id);

        // In the lobby a held win does not stand in the way of new chips, unlike at the table.
        Assert.Equal(100, ann.Chips());
        ann.Join(room.Id);
        Assert.Equal(held, room.Seats[0].TakeHeld());
    }

    [Fact]
    public void Half_a_surrogate_pair_is_not_accepted_as_name_or_password()
    {
        using var ledger = Ledger.InMemory(clock);
        var accounts = new Accounts(ledger, new Passwords(rounds: 1), 100);
        // Encoding text as UTF-8 turns half a pair into U+FFFD. The account therefore has that
        // very character in its name: if a broken name were encoded unchecked, it would reach this
        // account. The complete pair in the password is valid.
        Assert.Equal(SignInCode.Welcome, accounts.SignIn("eve\ufffd", "x\U0001F600"));

        Assert.Equal(SignInCode.UnknownName, accounts.SignIn("eve\ud800", "x\U0001F600"));
        Assert.Equal(SignInCode.WrongPassword, accounts.SignIn("eve\ufffd", "x\ud800"));
        Assert.Equal(PasswordChangeCode.FieldMissing, accounts.ChangePassword("eve\ufffd", "x\U0001F600", "\udc00", "\udc00"));
        Assert.Throws<HouseException>(() => ledger.BalanceOf("eve\ud800"));
    }

    [Fact]
    public void A_player_who_hangs_up_during_the_check_gets_no_account()
    {
        using var ledger = Ledger.InMemory(clock);
        var accounts = new Accounts(ledger, new Passwords(rounds: 1), 100);

        // The token is cancelled before the call, and the sign-in must end without storing a
        // secret for the new name.
        Assert.Throws<OperationCanceledException>(() => accounts.SignIn("eve", "x", new CancellationToken(canceled: true)));

        Assert.Null(ledger.SecretOf("eve"));
    }

    [Fact]
    public void A_damaged_ledger_is_reported_by_name_and_not_changed()
    {
        var file = Path.GetTempFileName();
        var damaged = new string('x', 9_000);
        File.WriteAllText(file, damaged);

        Assert.Contains("damaged", Assert.Throws<HouseException>(() => Ledger.Open(file, clock)).Message);

        // Opening must fail before anything is written, so the file still holds the same 9,000
        // characters.
        Assert.Equal(damaged, File.ReadAllText(file));
        File.Delete(file);
    }
}
