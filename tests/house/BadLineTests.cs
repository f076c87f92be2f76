namespace Salon.GameServer.Tests;

public class BadLineTests
{
    const string Room = CoinRooms.Untimed;

    [Theory]
    [InlineData(Trouble.Slow, false)]
    [InlineData(Trouble.ByteByByte, false)]
    [InlineData(Trouble.CutInMidLine, true)]
    [InlineData(Trouble.StallsFor46Seconds, true)]
    public void A_bad_connection_ends_once_and_the_next_one_finds_the_right_balance(Trouble trouble, bool isFatal)
    {
        using var test = new TestHouse(new UntimedRoom(Room, new TailsGame()));
        var left = 10_000.0;
        for (var soundBytes = 0; soundBytes < 2_000; soundBytes += 37)
        {
            var link = new MemoryTransport(
                client => MemoryLine.Join(
                    client, wire => BadLine.Connect(test.House, test.Clock, wire, trouble, soundBytes)),
                test.Clock);
            var (sent, heard) = PlayTwoMinutes(test, link);
            Assert.Equal(isFatal, heard.Any(IsLast));
            if (!isFatal)
                test.House.SignOut("ann", "enough");
            test.Wait(60);
            heard.AddRange(Read(link));

            Assert.Single(heard, IsLast);
            Assert.True(IsLast(heard[^1]));
            var chips = test.Guest("ann").Chips();
            Assert.InRange(left - chips, heard.Count(message => message.Cmd == "MR"), sent);
            left = chips;
        }
        Assert.True(left < 10_000);
    }

    /// Bets one chip on heads every second, from the moment that the room answers.
    static (int Sent, List<TransportMessage> Heard) PlayTwoMinutes(TestHouse test, MemoryTransport link)
    {
        var guest = new Guest(link);
        var heard = new List<TransportMessage>();
        var sent = 0;
        link.Open();
        for (var second = 0; second < 120; second++)
        {
            var news = Read(link);
            heard.AddRange(news);
            if (news.Exists(message => message.Kind == MessageKind.ConnectResult && message.Success))
                guest.SayWhoIAm("ann");
            if (news.Exists(message => message.Kind == MessageKind.LoginOk))
                guest.Say(new TransportMessage { Kind = MessageKind.JoinRoom, RoomName = Room });
            if (heard.Exists(message => message.Cmd == "LR"))
            {
                guest.Bet(("heads", 1));
                sent++;
            }
            test.Wait(1);
        }
        heard.AddRange(Read(link));
        return (sent, heard);
    }

    static List<TransportMessage> Read(MemoryTransport link) => new Guest(link).Read();

    static bool IsLast(TransportMessage message) =>
        message.Kind == MessageKind.ConnectionLost || message is { Kind: MessageKind.ConnectResult, Success: false };
}
