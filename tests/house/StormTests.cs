/*
 * Floods one house with valid and damaged lines from a single client at a time and checks that
 * another player, Bob, notices nothing. The test draws each line from Sane, damages about a third
 * of them with Mutated and hands them to Storm, which dials anew whenever the house has cut it
 * off. Storm also judges each line before sending it, so that every line that breaks the protocol
 * must end the connection. Every thousand lines Bob plays a round, and at the end his chips, the
 * memory and the error log are compared.
 */
using System.Text;

namespace Salon.GameServer.Tests;

public class StormTests
{
    const int Lines = 200_000;

    /// <summary>
    /// Lines in valid form, but not all allowed at any moment: a join before the sign-in ends the
    /// connection, and Bingo is no room of this house.
    /// </summary>
    static readonly string[] Sane =
    [
        """{"t":"login","user":"eve","pass":"x","zone":"checkingserver","p":{"password":["s","x"],"uitype":["i",0],"version":["i",80]}}""",
        """{"t":"join","room":"Coin"}""",
        """{"t":"join","room":"CoinTimer"}""",
        """{"t":"join","room":"Bingo"}""",
        """{"t":"leave","room":"Coin"}""",
        """{"t":"ext","cmd":"getchips","p":{}}""",
        """{"t":"ext","cmd":"getrooms","p":{}}""",
        """{"t":"ext","cmd":"HTBT","p":{}}""",
        """{"t":"ext","cmd":"GET_TIME"}""",
        """{"t":"ext","cmd":"CHANGE_PWD","p":{"UN":["s","eve"],"UP":["s","x"],"NP1":["s","x"],"NP2":["s","x"]}}""",
        """{"t":"ext","cmd":"MD","p":{"MDOS":["a",[{"bettype":["i",1],"betpos":["s","heads"],"betamount":["d",10]},"""
            + """{"bettype":["i",1],"betpos":["s","tails"],"betamount":["d",9.5]}]]}}""",
        """{"t":"ext","cmd":"MD","p":{"MDOS":["a",[]]}}""",
        """{"t":"pong"}""",
        """{"t":"ping"}""",
    ];

    [Fact]
    public void Whatever_a_client_sends_no_other_player_is_affected()
    {
        var errors = new List<string>();
        var clock = new ManualClock();
        // Fixed seeds for the storm and the house make a failure repeatable.
        var chance = new Random(1);
        using var house = new House(CoinRooms.All(), new()
        {
            Clock = clock,
            Chance = new Random(2),
            Passwords = new Passwords(rounds: 1),
            Log = line => errors.AddRange(line.StartsWith("ERROR") ? [line] : []),
        });
        var bob = Guest.At(house, clock, "bob", CoinRooms.Untimed);
        var storm = new Storm(house);
        var memory = 0L;
        for (var i = 0; i < Lines; i++)
        {
            storm.Send(chance.Next(3) == 0 ? Mutated(chance) : Sane[chance.Next(Sane.Length)]);
            if (i % 1_000 != 0)
                continue;
            clock.Advance(TimeSpan.FromSeconds(1));
            // One chip on each side returns 2 whatever is drawn, so Bob's balance must stay the
            // same through all 200 rounds.
            bob.Bet(("heads", 1), ("tails", 1));
            Assert.Equal("2", bob.Take("MR").GetUtfString("winamount"));
            // Reads off whatever else Bob was told, so that it does not pile up and count as
            // memory of the house.
            bob.Heard();
            if (i == Lines / 4)
                memory = GC.GetTotalMemory(forceFullCollection: true);
        }

        Assert.Equal(10_000, bob.Chips());
        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true) - memory, long.MinValue, 200_000);
        Assert.Empty(errors);
        // Guards the test itself: if nearly all lines were cut off at once or ignored, the other
        // checks would pass without meaning much.
        Assert.True(storm.Ends > 1_000 && storm.Answers > 10_000, $"{storm.Ends} ends, {storm.Answers} answers");
    }

    static string Mutated(Random chance)
    {
        var line = new StringBuilder(Sane[chance.Next(Sane.Length)]);
        // One to three changes. A removal can empty the line, and then there is no place left to
        // change.
        for (var change = chance.Next(1, 4); change > 0 && line.Length > 0; change--)
        {
            var place = chance.Next(line.Length);
            switch (chance.Next(5))
            {
                case 0:
                    line[place] = (char)chance.Next(1, 0x250);
                    break;
                case 1:
                    // The upper bound is exclusive, so anything from one character to the whole
                    // rest can go: at place 8 of 10, one or two.
                    line.Remove(place, chance.Next(1, line.Length - place + 1));
                    break;
                case 2:
                    // Repeats the beginning: "abcd" at place 2 becomes "ababcd".
                    line.Insert(place, line.ToString(0, place));
                    break;
                case 3:
                    // Inserts a tail of these 13 characters, from all of them down to the last
                    // one.
                    line.Insert(place, "-1e9,\"[{0null"[chance.Next(13)..]);
                    break;
                case 4:
                    // Neither replacement is shorter than "10", so the line still has at least
                    // place characters for the second Replace, which turns integers into doubles
                    // in that first part only.
                    line.Replace("10", chance.Next(2) == 0 ? "1e300" : "-7").Replace("\"i\"", "\"d\"", 0, place);
                    break;
            }
        }
        // A line break would end the frame early and make two lines of one, and the judgement in
        // MustEnd holds for a single line.
        return line.Replace('\n', ' ').ToString();
    }

    /// One client after another, each until the house cuts it off.
    sealed class Storm(House house) : IWire
    {
        readonly StringBuilder heard = new();
        IWire? toHouse;
        bool isSignedIn;
        bool hasAsked;

        public int Ends { get; private set; }
        public int Answers { get; private set; }

        public void Send(string line)
        {
            // Close sets this to null, so the line after a cut goes to a new connection. Clearing
            // comes after dialling, so that a greeting is not counted as an answer.
            toHouse ??= Dial();
            heard.Clear();
            // Judged before sending, because it depends on whether the client was signed in before
            // this line, and the answer can change that.
            var mustEnd = MustEnd(line);
            toHouse.Write(Encoding.UTF8.GetBytes(line + '\n'));

            var answers = heard.ToString().Split('\n', StringSplitOptions.RemoveEmptyEntries)
                .Select(answer => (Line: answer, Frame: FrameSerializer.ParseFrame(answer))).ToList();
            Answers += answers.Count;
            isSignedIn |= answers.Exists(answer => answer.Frame?.Kind == MessageKind.LoginOk);
            // The house answers and closes within the Write above, so the outcome is known here.
            var hasEnded = toHouse == null;
            Assert.True(hasEnded || !mustEnd, $"still there after {line}");
            // Holds in both directions: no cut without the reason "protocol", and no such reason
            // without a cut.
            Assert.Equal(hasEnded, answers.Exists(answer => answer.Frame is { Kind: MessageKind.ConnectionLost, Reason: "protocol" }));
        }

        void IWire.Write(ReadOnlySpan<byte> bytes) => heard.Append(Encoding.UTF8.GetString(bytes));

        void IWire.Close()
        {
            toHouse = null;
            Ends++;
        }

        IWire Dial()
        {
            isSignedIn = hasAsked = false;
            return house.Connect(this);
        }

        bool MustEnd(string line)
        {
            try
            {
                var message = FrameSerializer.ParseFrame(line);
                var isFirstLogin = message?.Kind == MessageKind.Login && !hasAsked;
                // Even a failed first login counts as asked, so a second one must end the
                // connection.
                hasAsked |= isFirstLogin;
                // True means that the house must cut the line off; false only that it need not.
                // The three kinds form one pattern, so the sign-in is required for all of them. A
                // frame that parses to null demands nothing.
                return message != null && !isFirstLogin && !(isSignedIn
                    && message.Kind is MessageKind.JoinRoom or MessageKind.LeaveRoom or MessageKind.Extension);
            }
            catch (WireFormatException)
            {
                return true;
            }
        }
    }
}
