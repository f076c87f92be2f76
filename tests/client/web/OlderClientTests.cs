/*
 * Plays the server for the older socket client: the test accepts the session's connection, reads
 * its requests with Handle and writes answers built by Frame. Both sides put an eight-byte header
 * before a text in base64 with a private alphabet, and the payload is a line of key=value fields.
 * The constructor connects and consumes the first request, CSID=null&CN=199. GiveSession then
 * supplies the session id that SignIn relies on. Requests must be read in the order they were
 * sent, because an unread one would be taken for the next.
 */
using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Salon.Client.GameKit;
using Salon.Client.Session.Older;
using Salon.Engine;

namespace Salon.Client.Tests.WebThings;

public sealed class OlderClientTests : IDisposable
{
    /// <summary>
    /// The standard alphabet backwards, so value 0 is written with the character that normally
    /// stands for 63.
    /// </summary>
    static readonly string alphabet = string.Concat(Base64.Standard.Reverse());

    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    readonly Base64 code = new(alphabet);
    readonly Evening host = new();
    readonly SocketSession session;
    readonly NetworkStream peer;

    public OlderClientTests()
    {
        listener.Start();
        foreach (var name in (string[])["MainMenu", "kivo36minitimer"])
            Scenes.Register(name, () => { });
        var form = Node.WithRect("Older");
        form.Add<Canvas>();
        session = form.Add<SocketSession>(older =>
        {
            (older.url, older.port) = ("127.0.0.1", ((IPEndPoint)listener.LocalEndpoint).Port);
            (older.alphabet, older.affiliate) = (alphabet, "abc");
            (older.userName, older.password) = (SalonField.Add(form, "Name", ""), SalonField.Add(form, "Secret", ""));
            older.errorLabel = Node.WithRect("Status", form).Add<Label>();
            older.loginbutton = Node.WithRect("Login", form);
        });
        // Blocks until the session has connected. No frames are played meanwhile.
        peer = listener.AcceptTcpClient().GetStream();
        Assert.Equal((0, "CSID=null&CN=199"), Handle());
        // From here on no heartbeat is sent in between, however long an answer takes.
        host.Frame = TimeSpan.FromTicks(10);
    }

    (int Sequence, string Payload) Handle()
    {
        host.Await(() => peer.DataAvailable);
        var header = new byte[8];
        peer.ReadExactly(header);
        var text = new byte[BinaryPrimitives.ReadInt32BigEndian(header.AsSpan(4))];
        peer.ReadExactly(text);
        return (BinaryPrimitives.ReadInt32BigEndian(header), Encoding.UTF8.GetString(code.Decode(Encoding.ASCII.GetString(text))));
    }

    byte[] Frame(string payload)
    {
        var text = Encoding.ASCII.GetBytes(code.Encode(payload));
        // Answers leave the first four bytes zero. Only the two low bytes of the length are
        // filled, which is enough for 65535 characters.
        return [0, 0, 0, 0, 0, 0, (byte)(text.Length >> 8), (byte)text.Length, .. text];
    }

    void GiveSession()
    {
        peer.Write(Frame("RNAME=199&CSID=s7"));
        // The login button appearing is the sign that the session id has arrived.
        host.Await(() => session.loginbutton.Active);
    }

    void SignIn(string password = "sesame")
    {
        GiveSession();
        (session.userName.Text, session.password.Text) = (" ann ", password);
        session.sendLoginRequest();
    }

    [Fact]
    public void The_older_client_works_however_the_answers_are_split_into_packets()
    {
        SignIn();
        Assert.Equal((0, "CSID=s7&CN=2&UN=ann&UP=sesame&UT=&AFF=abc&VER=18"), Handle());
        // Without this the system could merge the single bytes into larger packets, and the split
        // would not be tested.
        peer.Socket.NoDelay = true;
        foreach (var single in Frame("CR=1&URW=250.5"))
            peer.WriteByte(single);
        Assert.Equal((1, "CSID=s7&CN=4&MASK=0"), Handle());
        var tables = "RNAME=4&T1=id=12,name=Kivo36MiniTimer&T2=id=3,name=triplewheel&" + new string('x', 9000);
        // The opposite case: two answers in one write, the second over 9000 characters long, so it
        // may need several reads.
        peer.Write([.. Frame("RNAME=0"), .. Frame(tables)]);
        host.Await(() => Evening.Scene == "MainMenu");

        session.sendGameJoinRequest("triplewheel");
        // Only this join may reach the server: the next request carries TID=12, the id listed for
        // kivo36minitimer, and not the 3 of triplewheel.
        session.sendGameJoinRequest("kivo36minitimer");
        Assert.Equal((2, "CSID=s7&CN=6&TID=12&VER=18"), Handle());
        peer.Write(Frame("RNAME=6&GS=a,timer=15,b"));
        Assert.Equal("CSID=s7&CN=7&MV=10&MAMT=250.5&MPOS=0&TID=12&MD=null", Handle().Payload);
        host.Await(() => Evening.Scene == "kivo36minitimer");
        Assert.Equal(25, session.getTimeValue);

        // Spaces and capitals in the table name must not hinder finding id 12.
        session.sendRequest(7, " Kivo36MiniTimer ", "17`10");
        Assert.Equal("CSID=s7&CN=7&MV=50&MAMT=0.0&MPOS=0&MTEAM=0&GRID=-1&TID=12&MD=17`10", Handle().Payload);
        session.leaveTable("kivo36minitimer");
        Assert.Equal("CSID=s7&CN=7&MV=9&TID=12&MAMT=0&MPOS=0&MD=null", Handle().Payload);
        peer.Write(Frame("RNAME=20&URW=99"));
        host.Await(() => session.DRealChips == 99);
        // Game time has hardly moved since the constructor; five seconds at once bring the CN=3
        // request.
        host.Stall(5);
        Assert.Equal("CSID=s7&CN=3", Handle().Payload);
        // The password was sent, but must not appear in the log.
        Assert.DoesNotContain(Log.Recent, line => line.Text.Contains("sesame"));
    }

    [Theory]
    [InlineData("CR=35&X=1", "Affiliate mismatch")]
    [InlineData("CR=23", "Already login")]
    [InlineData("CR=17", "Login Failed")]
    public void A_refusal_is_explained_to_the_player(string response, string words)
    {
        SignIn();
        // Takes the login request off the stream before the refusal is written.
        Handle();
        peer.Write(Frame(response));
        host.Await(() => session.errorLabel.Text == words);
    }

    [Fact]
    public void A_new_password_is_sent_with_the_old_one()
    {
        GiveSession();
        session.sendChangePasswordRequest("ann", "sesame", "poppy", "puppy");

        Assert.Equal((0, "CSID=s7&UN=ann&UP=sesame&NP1=poppy&NP2=puppy&CN=53"), Handle());
    }

    /// <summary>
    /// An &amp; or = inside a value would start a field of its own, such as a second CN. Both
    /// requests are dropped, and the logout arrives as number 0, so they have not used up a number
    /// either.
    /// </summary>
    [Fact]
    public void A_value_that_would_inject_further_fields_is_not_sent()
    {
        SignIn("x&CN=53");
        session.sendChangePasswordRequest("ann", "old", "a=b", "a=b");
        session.sendLogoutRequest();

        Assert.Equal((0, "CSID=s7&CN=15"), Handle());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_21_requests_it_quits_unless_the_last_one_was_answered(bool isAnswered)
    {
        // The constructor read the first request; 100 seconds bring 20 more, one in five seconds,
        // which makes 21.
        host.Stall(20 * 5);
        for (var more = 0; more < 20; more++)
            Assert.Equal("CSID=null&CN=199", Handle().Payload);
        if (isAnswered)
            GiveSession();

        host.Stall(6);

        Assert.Equal(!isAnswered, Game.QuitAsked);
    }

    [Fact]
    public void A_packet_with_a_huge_length_ends_the_connection()
    {
        // The length reads as 2147483647. The session must give up rather than wait for that much.
        peer.Write([0, 0, 0, 0, 127, 255, 255, 255]);
        host.Await(() => RealWaiting.Errors.Length > 0);
        // Reading zero bytes means that the other side has closed.
        Assert.Equal(0, peer.Read(new byte[1]));
    }

    /// <summary>
    /// One "a" gives the values 24 and 16, which are Y and Q in the standard alphabet and n and v
    /// in the reversed one, hence "nv==". The 72 letters fill 24 groups of four without padding,
    /// and the text then ends in a line break.
    /// </summary>
    [Theory]
    [InlineData(1, "nv==")]
    [InlineData(2, "np7=")]
    [InlineData(72, "np6e\n")]
    public void The_encoding_is_base64_with_its_own_alphabet(int letters, string end)
    {
        var encoded = code.Encode(new string('a', letters));

        Assert.EndsWith(end, encoded);
        // The characters from the question mark on must add nothing to the decoded text.
        Assert.Equal(new string('a', letters), Encoding.UTF8.GetString(code.Decode(encoded + "?AAAA")));
    }

    public void Dispose()
    {
        host.Dispose();
        peer.Dispose();
        listener.Dispose();
    }
}
