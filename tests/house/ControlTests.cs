/*
 * Checks the controls that make a house delay, repeat, drop or refuse something, first called on
 * the House and then typed as commands to a Desk. A control is set before the guest speaks, is
 * used up by the next matching answer or request, and leaves later ones alone. Heard returns the
 * names of the messages that came since it was last asked, joined by spaces, so one string checks
 * both what came and in which order.
 */
namespace Salon.GameServer.Tests;

public class ControlTests
{
    [Fact]
    public void The_next_answer_can_be_delayed_repeated_or_dropped()
    {
        using var test = new TestHouse();
        var ann = test.Guest("ann");
        // The name given here limits the delay to the chips answer, so the answer to getrooms
        // overtakes it. The held one comes once the test's time has moved on by three seconds.
        test.House.DelayNextAnswer("ann", TimeSpan.FromSeconds(3), "chips");
        ann.Say("getrooms");
        ann.Say("getchips");
        Assert.Equal("availRooms", ann.Heard());
        test.Wait(3);
        Assert.Equal("chips", ann.Heard());

        test.House.RepeatNextAnswer("ann");
        ann.Say("getchips");
        Assert.Equal("chips chips", ann.Heard());

        test.House.DropNextAnswer("ann");
        ann.Say("getchips");
        ann.Say("getrooms");
        Assert.Equal("availRooms", ann.Heard());
    }

    [Fact]
    public void The_house_can_be_told_to_refuse_the_next_request()
    {
        using var test = new TestHouse();
        test.House.RefuseNextSignIn(SignInCode.Banned);
        // This attempt uses up the refusal, which is not tied to a name, so the same guest can
        // sign in on the next line.
        Assert.Equal(4, test.Guest().SignIn("ann").ErrorCode);
        var ann = test.Guest("ann");

        test.House.RefuseNextJoin(9);
        ann.Say(new TransportMessage { Kind = MessageKind.JoinRoom, RoomName = CoinRooms.Untimed });
        Assert.Equal(9, ann.Take(message => message.Kind == MessageKind.RoomJoinError).ErrorCode);
        ann.Join(CoinRooms.Untimed);

        test.House.RefuseNextBet("ann");
        ann.Bet(("heads", 1));
        Assert.Equal("1", ann.Take("MR").GetUtfString("comment"));
        ann.Bet(("heads", 1));
        Assert.Equal("0", ann.Take("MR").GetUtfString("comment"));
    }

    [Fact]
    public void The_same_is_possible_at_the_console()
    {
        using var test = new TestHouse();
        var ann = test.Guest("ann", CoinRooms.Untimed);
        var output = new StringWriter();
        var desk = new Desk(test.House, output, () => output.Write("closing"));
        test.Wait(1);

        desk.Obey("topup ann 50.5");
        desk.Obey("next Coin heads");
        ann.Bet(("heads", 10));
        desk.Obey("who");
        desk.Obey("cut ann");
        // The top-up causes refreshChips, the bet MR and the cut ConnectionLost. The commands next
        // and who send the guest nothing.
        Assert.Equal("refreshChips MR ConnectionLost", ann.Heard());
        string[] mistakes =
            ["cut ann", "next Coin edge", "next Bingo 1", "topup ann -1", "topup ann 0.001", "topup ann 10000000000000", "topup bob x", ""];
        // Seven of these lines print one message each, and the empty one prints nothing. For
        // 'topup bob x' the desk complains about the number and not about the unknown name, so it
        // reads the amount first.
        foreach (var mistake in mistakes)
            desk.Obey(mistake);
        // Ann has been cut by now, so the expected answers also show that the range is checked
        // before the guest is looked up.
        foreach (var delay in (string[])["NaN", "-1", "1e9"])
            desk.Obey($"delay ann {delay}");
        // The ledger closes with the house. The desk has to report the failed command as a line
        // and still obey quit afterwards.
        test.House.Dispose();
        desk.Obey("topup ann 5");
        desk.Obey("quit");

        // The balance from who is 10,000 + 50.5 + 10 won on heads. The word closing is written
        // without a line end, so the split leaves no empty last entry.
        var lines = output.ToString().Split(Environment.NewLine);
        Assert.Equal(
        [
            "ann  Coin  10060.5",
            "Nobody called 'ann' is here.",
            "'edge' is no result of Coin.",
            "There is no room 'Bingo'.",
            "No account can take that.",
            "0.001 chips is no whole number of hundredths.",
            "No account can take that.",
            "That is not a number.",
            "An answer can be delayed by up to 3600 seconds.",
            "An answer can be delayed by up to 3600 seconds.",
            "An answer can be delayed by up to 3600 seconds.",
            "That failed: ExecuteReader can only be called when the connection is open.",
            "closing",
        ], lines);
    }
}
