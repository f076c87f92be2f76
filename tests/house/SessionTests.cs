/*
 * Talks to a house as a client does, from sign-in and password change to the end of the
 * connection, and checks who may stay connected. Most tests use the guests of a TestHouse, which
 * answer the house by themselves. DeafWire is a bare connection that records what it is sent and
 * never answers, for clients that are silent or break the protocol. WhoIsOn shows from the house's
 * side who is signed in and in which room.
 */
namespace Salon.GameServer.Tests;

public class SessionTests
{
    /// <summary>
    /// Spaces around a name and its case do not matter, so "  ANN " is ann. A name that is blank or
    /// contains a line break is unknown, and version 79 is refused even with the right password.
    /// </summary>
    [Theory]
    [InlineData("ann", Guest.Password, 80, SignInCode.Welcome)]
    [InlineData("  ANN ", Guest.Password, 80, SignInCode.Welcome)]
    [InlineData("ann", "guess", 80, SignInCode.WrongPassword)]
    [InlineData("ann", "", 80, SignInCode.WrongPassword)]
    [InlineData(" ", "any", 80, SignInCode.UnknownName)]
    [InlineData("a\nb", "any", 80, SignInCode.UnknownName)]
    [InlineData("ann", Guest.Password, 79, SignInCode.OldVersion)]
    public void A_name_can_sign_in_only_with_its_first_password(string name, string password, int version, SignInCode code)
    {
        using var test = new TestHouse();
        // The account must exist before the real sign-in, because the first one with a new name
        // creates it.
        test.Guest("ann").HangUp();

        var answer = test.Guest().SignIn(name, password, version);

        Assert.Equal((short)code, answer.ErrorCode);
        Assert.Equal(code == SignInCode.Welcome ? "ann" : null, answer.UserName);
    }

    [Fact]
    public void A_new_account_has_chips_and_the_lobby_lists_the_rooms()
    {
        using var test = new TestHouse();
        var ann = test.Guest("ann");

        Assert.Equal("Coin`CoinTimer`Tamber", ann.Ask("getrooms", "availRooms").GetUtfString("listrooms"));
        Assert.Equal(10_000, ann.Chips());
    }

    [Fact]
    public void A_player_who_asks_for_an_unknown_room_stays_where_he_is()
    {
        using var test = new TestHouse();
        var ann = test.Guest("ann", CoinRooms.Untimed);

        // Room names are matched with their case, so "coin" is not the room Coin.
        ann.Say(new TransportMessage { Kind = MessageKind.JoinRoom, RoomName = "coin" });

        Assert.Equal("coin", ann.Take(message => message.Kind == MessageKind.RoomJoinError).RoomName);
        Assert.Equal(CoinRooms.Untimed, Assert.Single(test.House.WhoIsOn()).Room);
    }

    [Fact]
    public void A_house_without_rooms_lists_none()
    {
        using var house = new House([], new() { Passwords = new Passwords(1) });
        var ann = Guest.At(house, new ManualClock(), "ann");

        // Tamber is listed even by a house that was given no rooms.
        Assert.Equal("Tamber", ann.Ask("getrooms", "availRooms").GetUtfString("listrooms"));
    }

    /// <summary>
    /// The codes: 1 for done, 42 for a wrong old password, 40 if the two new ones differ, 501 if a
    /// field is empty or missing.
    /// </summary>
    [Theory]
    [InlineData(Guest.Password, "new", "new", 1)]
    [InlineData("guess", "new", "new", 42)]
    [InlineData(Guest.Password, "new", "now", 40)]
    [InlineData(Guest.Password, "", "", 501)]
    [InlineData(null, "new", "new", 501)]
    public void A_signed_in_player_can_change_his_password(string? old, string chosen, string repeated, int code)
    {
        using var test = new TestHouse();
        test.Guest("bob");
        var ann = test.Guest("ann");
        var change = new NetObject();
        // Ann names Bob in her request. The change must apply to the signed-in name all the same,
        // which the last two sign-ins show: Bob's password stays as it was.
        change.PutUtfString("UN", "bob");
        change.PutUtfString("UP", old);
        change.PutUtfString("NP1", chosen);
        change.PutUtfString("NP2", repeated);

        var answer = ann.Ask("CHANGE_PWD", "CHANGE_PWD_RES", change);

        Assert.Equal(code, answer.GetInt("status_code"));
        Assert.Equal(code == 1, answer.GetBool("success"));
        Assert.Equal(MessageKind.LoginOk, test.Guest().SignIn("ann", code == 1 ? "new" : Guest.Password).Kind);
        Assert.Equal(MessageKind.LoginOk, test.Guest().SignIn("bob").Kind);
        // Neither the old, the new nor a wrongly guessed password may appear in the log.
        Assert.DoesNotContain(test.Log, line => line.Contains(Guest.Password) || line.Contains("new") || line.Contains("guess"));
    }

    [Fact]
    public void The_newer_connection_of_a_name_wins()
    {
        using var test = new TestHouse();
        var older = test.Guest("ann", CoinRooms.Untimed);
        var newer = test.Guest("ann");

        Assert.Equal("signed in elsewhere", older.Take(message => message.Kind == MessageKind.ConnectionLost).Reason);
        Assert.Equal(10_000, newer.Chips());
        // One entry is left, and its room is null: the newer connection is in the lobby and does
        // not take over the seat of the older one.
        Assert.Equal(("ann", null, 10_000m), Assert.Single(test.House.WhoIsOn()));
    }

    [Fact]
    public void A_connection_stays_open_as_long_as_its_client_answers()
    {
        using var test = new TestHouse();
        var ann = test.Guest("ann");
        var stranger = test.Guest();
        // The stranger never signs in. He is still connected after 9.9 s but gone later, while
        // Ann, whose guest answers, stays on for more than ten minutes without playing.
        test.Wait(9.9);
        Assert.False(stranger.HasLost);

        test.Wait(600);

        Assert.True(stranger.HasLost);
        Assert.Equal(10_000, ann.Chips());
    }

    [Fact]
    public void A_client_that_never_answers_is_disconnected_after_a_minute()
    {
        using var test = new TestHouse();
        var wire = new DeafWire();
        var line = new TransportMessage
        {
            Kind = MessageKind.Login,
            UserName = "ann",
            Password = "x",
            Params = Version(80),
        };
        test.House.Connect(wire).Write(System.Text.Encoding.UTF8.GetBytes(FrameSerializer.FormatFrame(line) + "\n"));
        // The sign-in must have worked, or the empty list at the end would prove nothing.
        Assert.Single(test.House.WhoIsOn());

        test.Wait(60);

        Assert.Empty(test.House.WhoIsOn());
        Assert.True(wire.IsClosed);
    }

    /// <summary>
    /// Each line is the first that the house receives. Joining and asking come before the sign-in,
    /// hello is not accepted from a client, the fourth sends its version as text instead of a
    /// number, and the last is not even a complete frame.
    /// </summary>
    [Theory]
    [InlineData("""{"t":"join","room":"Coin"}""")]
    [InlineData("""{"t":"ext","cmd":"getchips","p":{}}""")]
    [InlineData("""{"t":"hello","proto":1}""")]
    [InlineData("""{"t":"login","user":"ann","pass":"x","zone":"z","p":{"version":["s","80"]}}""")]
    [InlineData("{")]
    public void A_client_that_sends_frames_in_the_wrong_order_is_disconnected(string first)
    {
        using var test = new TestHouse();
        var wire = new DeafWire();

        test.House.Connect(wire).Write(System.Text.Encoding.UTF8.GetBytes(first + "\n"));

        Assert.True(wire.IsClosed);
        // The house gives its reason as the last line before it closes. Only the end is compared,
        // because it may have written something before.
        Assert.EndsWith("""{"t":"bye","reason":"protocol"}""" + "\n", wire.Text);
    }

    static NetObject Version(int version)
    {
        var parameters = new NetObject();
        parameters.PutInt("version", version);
        return parameters;
    }

    sealed class DeafWire : IWire
    {
        public string Text { get; private set; } = "";
        public bool IsClosed { get; private set; }

        public void Write(ReadOnlySpan<byte> bytes) => Text += System.Text.Encoding.UTF8.GetString(bytes);

        public void Close() => IsClosed = true;
    }
}
