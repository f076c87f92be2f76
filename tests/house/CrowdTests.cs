/*
 * Puts a house behind a real door on the local machine and loads it with a thousand players, with
 * idle connections and with password guessers. Each test calls Open once with a door set up for
 * its case, and gets the address that guests connect to. Open also stores the door in a field,
 * where the tests count its guests and Dispose finds it.
 */
using System.Net.Sockets;

namespace Salon.GameServer.Tests;

/// Many players at once, over real sockets.
public sealed class CrowdTests : IDisposable
{
    const int Players = 1_000;

    readonly string folder = Directory.CreateTempSubdirectory("house").FullName;
    readonly PasswordQueue queue = new(TimeProvider.System);
    readonly House house;
    /// <summary>
    /// Stays null until a test calls Open, hence the null check in Dispose.
    /// </summary>
    Door door = null!;

    public CrowdTests() => house = new(CoinRooms.All(), new() { Passwords = new Passwords(rounds: 100), PasswordQueue = queue });

    /// <summary>
    /// Port 0 lets the system pick a free port, so the real number can be read only after the door
    /// is open. The digest tells guests which certificate to expect.
    /// </summary>
    HouseAddress Open(Door opened)
    {
        var certificate = Certificate.LoadOrMake(new HouseFolder(folder), TimeProvider.System);
        (door = opened).Open(house, certificate);
        return new("127.0.0.1", door.Port, NetworkTransport.ComputeDigest(certificate));
    }

    [Fact]
    public void A_thousand_players_can_sign_in_and_play_and_the_next_one_is_refused()
    {
        var address = Open(new(port: 0));
        var guests = new List<Guest>();
        // In small groups, since each link has only ten seconds to sign in, even on a busy machine.
        while (guests.Count < Players)
        {
            foreach (var guest in Guest.AllOver(address, 20))
            {
                // The count grows after every sign-in, so the names run from guest0 to guest999
                // without a repeat. The answers are left waiting until all are connected, and the
                // next loop takes them.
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

        // One side wins 10 and the other loses 10, so whichever way the coin falls the balance
        // stays at 10,000.
        Assert.All(guests, guest => Assert.Equal("10000", guest.Take("MR").GetUtfString("realchips")));
        // Neither the house nor the door is given a limit here, so Players has to equal the
        // default one for this guest to be the first refused.
        Assert.Equal((short)SignInCode.AskAdministrator, Guest.AllOver(address, 1)[0].SignIn("late").ErrorCode);
        guests.ForEach(guest => guest.HangUp());
    }

    [Fact]
    public void Connections_that_never_sign_in_keep_no_player_out()
    {
        var address = Open(new(port: 0) { MaxStrangers = 20 });
        var ann = Guest.Over(address, "ann");
        // These links open a plain socket and send nothing, not even a TLS greeting. They are 250
        // against the 20 strangers allowed, yet bob must still get in.
        var idle = Enumerable.Range(0, 250).Select(_ => new TcpClient(address.Host, address.Port)).ToList();

        Assert.Equal(10_000, Guest.Over(address, "bob").Chips());
        Assert.Equal(10_000, ann.Chips());
        idle.ForEach(link => link.Dispose());
    }

    [Fact]
    public void Password_guessers_who_hang_up_leave_no_connection_and_delay_nobody()
    {
        var address = Open(new(port: 0));
        Guest.Over(address, "ann").HangUp();
        for (var i = 0; i < 3; i++)
        {
            var guessers = Guest.AllOver(address, 20);
            // Sixty wrong guesses in all, whose senders hang up without reading an answer. Ann
            // signed in beforehand, so her name already has another password.
            guessers.ForEach(guesser => guesser.SayWhoIAm("ann", "guess"));
            guessers.ForEach(guesser => guesser.HangUp());
        }

        Assert.True(SpinWait.SpinUntil(() => door.Guests == 0, 10_000));
        Assert.Equal(10_000, Guest.Over(address, "ann").Chips());
    }

    public void Dispose()
    {
        house.Dispose();
        door?.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
