using System.Net.Sockets;

namespace Salon.GameServer.Tests;

/// Many at once, over real sockets.
public sealed class CrowdTests : IDisposable
{
    const int Players = 1_000;

    readonly string folder = Directory.CreateTempSubdirectory("house").FullName;
    readonly PasswordQueue queue = new(TimeProvider.System);
    readonly House house;
    Door door = null!;

    public CrowdTests() => house = new(CoinRooms.All(), new() { Passwords = new Passwords(rounds: 100), PasswordQueue = queue });

    HouseAddress Open(Door opened)
    {
        var certificate = Certificate.LoadOrMake(new HouseFolder(folder), TimeProvider.System);
        (door = opened).Open(house, certificate);
        return new("127.0.0.1", door.Port, NetworkTransport.ComputeDigest(certificate));
    }

    [Fact]
    public void A_thousand_sign_in_and_play_and_the_next_one_is_told_no()
    {
        var address = Open(new(port: 0));
        var guests = new List<Guest>();
        // In small groups, since a link has ten seconds to sign in, also on a busy machine.
        while (guests.Count < Players)
        {
            foreach (var guest in Guest.AllOver(address, 20))
            {
                guest.SayWhoIAm($"guest{guests.Count}");
                guests.Add(guest);
            }
        }

        foreach (var guest in guests)
        {
            guest.Take(message => message.Kind == MessageKind.LoginOk);
            guest.Say(new TransportMessage { Kind = MessageKind.JoinRoom, RoomName = CoinRooms.Untimed });
            guest.Bet(("heads", 10), ("tails", 10));
        }

        Assert.All(guests, guest => Assert.Equal("10000", guest.Take("MR").GetUtfString("realchips")));
        Assert.Equal((short)SignInCode.AskAdministrator, Guest.AllOver(address, 1)[0].SignIn("late").ErrorCode);
        guests.ForEach(guest => guest.Hang());
    }

    [Fact]
    public void Links_that_never_sign_in_shut_nobody_out()
    {
        var address = Open(new(port: 0) { MostStrangers = 20 });
        var ann = Guest.Over(address, "ann");
        var idle = Enumerable.Range(0, 250).Select(_ => new TcpClient(address.Host, address.Port)).ToList();

        Assert.Equal(10_000, Guest.Over(address, "bob").Chips());
        Assert.Equal(10_000, ann.Chips());
        idle.ForEach(link => link.Dispose());
    }

    [Fact]
    public async Task Guesses_at_one_name_wait_a_second_each_and_other_names_do_not()
    {
        var clock = new ManualClock();
        using var slow = new PasswordQueue(clock);
        var guesses = Enumerable.Range(0, 8).Select(_ => slow.Try("ann", () => false)).ToArray();
        await Task.WhenAll([.. guesses[..5], slow.Try("bob", () => true)]);
        Assert.DoesNotContain(guesses[5..], guess => guess.IsCompleted);

        clock.Advance(TimeSpan.FromSeconds(2));

        await guesses[6];
        Assert.False(guesses[7].IsCompleted);
    }

    public void Dispose()
    {
        house.Dispose();
        door?.Dispose();
        queue.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
