/*
 * Runs a house behind an encrypted door on the local machine and checks what depends on real
 * connections: playing, disconnecting, refusing unencrypted clients and storing the certificate.
 * The constructor opens the door for every test, and address carries the port and certificate
 * digest that guests need. Most guests come through Guest.Over, while Secure gives a bare
 * encrypted stream for a client that breaks the usual manners. Connections end on other threads,
 * so the tests wait for the guest count to fall instead of reading it once.
 */
using System.Net.Security;
using System.Net.Sockets;
using System.Text;

namespace Salon.GameServer.Tests;

public sealed class DoorTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("house").FullName;
    readonly House house = new(CoinRooms.All(), new() { Passwords = new Passwords(rounds: 1) });
    readonly Door door = new(port: 0);
    readonly HouseAddress address;

    public DoorTests()
    {
        var certificate = Certificate.LoadOrMake(new HouseFolder(folder), TimeProvider.System);
        door.Open(house, certificate);
        address = new("127.0.0.1", door.Port, NetworkTransport.ComputeDigest(certificate));
    }

    [Fact]
    public void A_game_over_a_socket_works_as_in_memory()
    {
        var ann = Guest.Over(address, "ann");
        ann.Join(CoinRooms.Untimed);
        house.NextResult(CoinRooms.Untimed, "heads");

        ann.Bet(("heads", 100));

        Assert.Equal("10100", ann.Take("MR").GetUtfString("realchips"));
        house.SignOut("ann", "closing time");
        Assert.Equal("closing time", ann.Take(message => message.Kind == MessageKind.ConnectionLost).Reason);
        Assert.True(SpinWait.SpinUntil(() => door.Guests == 0, 5_000));
    }

    /// <summary>
    /// On the manual clock ann comes at 59 seconds and leaves at 69, and a stranger is connected
    /// from 128 to 133. The house is still needed at 134 but not at 135, so a visitor who never
    /// signs in does not start another full minute.
    /// </summary>
    [Fact]
    public void A_house_is_needed_for_a_minute_after_the_last_player_and_while_somebody_may_be_signing_in()
    {
        var clock = new ManualClock();
        // This house and door hide the fields of the same names, because the test needs a house on
        // a manual clock.
        using var house = new House(CoinRooms.All(), new() { Clock = clock, Passwords = new Passwords(rounds: 1) });
        using var door = new Door(port: 0);
        door.Open(house, Certificate.LoadOrMake(new HouseFolder(folder), TimeProvider.System));
        // Both doors load their certificate from the same folder, so the digest stays right and
        // only the port differs.
        var address = this.address with { Port = door.Port };

        Assert.True(IsNeededAfter(59));
        var ann = Guest.Over(address, "ann");
        Assert.True(IsNeededAfter(10));
        Leave(ann);
        Assert.True(IsNeededAfter(59));
        var stranger = Guest.AllOver(address, 1)[0];
        Assert.True(IsNeededAfter(5));
        Leave(stranger);
        Assert.True(IsNeededAfter(1));
        Assert.False(IsNeededAfter(1));

        bool IsNeededAfter(double seconds)
        {
            clock.Advance(TimeSpan.FromSeconds(seconds));
            return !HouseProgram.IsNoLongerNeeded(house, door);
        }

        void Leave(Guest guest)
        {
            guest.HangUp();
            // The clock may move only after the door has noticed the hang-up. Otherwise the time
            // of leaving would be taken too late.
            Assert.True(SpinWait.SpinUntil(() => door.Guests == 0, 5_000));
        }
    }

    [Fact]
    public async Task A_client_that_never_reads_its_answers_is_disconnected_and_delays_nobody()
    {
        var ann = Guest.Over(address, "ann");
        using var deaf = await Secure();
        // Signs in by hand as one line of JSON, since a Guest would read the answers.
        await deaf.WriteAsync(Encoding.UTF8.GetBytes(
            """{"t":"login","user":"eve","pass":"x","zone":"z","p":{"version":["i",80]}}""" + "\n"));
        var questions = Encoding.UTF8.GetBytes(
            string.Concat(Enumerable.Repeat("""{"t":"ext","cmd":"getchips"}""" + "\n", 1_000)));

        await Assert.ThrowsAnyAsync<IOException>(async () =>
        {
            // The loop has no other end than the exception from a write, which comes when the
            // house closes the link. Until then the unread answers pile up.
            while (true)
                await deaf.WriteAsync(questions);
        });

        // Eve is gone and ann is the one who remains.
        Assert.True(SpinWait.SpinUntil(() => house.WhoIsOn().Count == 1, 5_000));
        Assert.Equal(10_000, ann.Chips());
    }

    [Fact]
    public void A_client_without_encryption_is_rejected()
    {
        using var plain = new TcpClient("127.0.0.1", door.Port);
        plain.ReceiveTimeout = 5_000;
        plain.GetStream().Write("GET / HTTP/1.1\r\n\r\n"u8);

        // The door may answer with a short TLS alert or just close, which reads as 0 bytes. If it
        // did neither, the read would throw after five seconds.
        Assert.True(plain.GetStream().Read(new byte[100]) < 100);
        Assert.Equal(10_000, Guest.Over(address, "ann").Chips());
    }

    [Fact]
    public void Only_the_user_can_read_the_key()
    {
        var owner = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        // Unix file modes can't be read on Windows.
        if (OperatingSystem.IsWindows())
            return;
        Assert.Equal(owner, File.GetUnixFileMode(new HouseFolder(folder).Key));
        Assert.Equal(address.CertSha256, File.ReadAllText(new HouseFolder(folder).Digest));
        // Loading again has to return the stored certificate. A newly made one would have another
        // digest, and guests who know the old one would no longer accept the house.
        Assert.Equal(
            address.CertSha256,
            NetworkTransport.ComputeDigest(Certificate.LoadOrMake(new HouseFolder(folder), TimeProvider.System)));
    }

    public void Dispose()
    {
        house.Dispose();
        door.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// Disposing the returned stream closes the network stream and its socket too, because the
    /// second argument tells it not to leave the inner stream open. So the caller needs to dispose
    /// nothing else.
    /// </summary>
    async Task<SslStream> Secure()
    {
        var client = new TcpClient("127.0.0.1", door.Port);
        var stream = new SslStream(client.GetStream(), false, (_, _, _, _) => true);
        await stream.AuthenticateAsClientAsync("127.0.0.1");
        return stream;
    }
}
