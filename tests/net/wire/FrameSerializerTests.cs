/*
 * Pins down the wire format: one JSON object per line, whose t names the message and whose
 * parameters are [type, value] pairs. Good frames pass through ParseFrame and FormatFrame and must
 * come back as the same text, while bad lines and unsendable messages must raise
 * WireFormatException with an exact message. The last tests measure the limits on line length and
 * nesting.
 */
namespace Salon.Net.Tests;

public class FrameSerializerTests
{
    /// <summary>
    /// Whole strings are compared, so each line needs the spacing and field order that FormatFrame
    /// writes. The id 2147483647 is the largest int32; one more is refused below.
    /// </summary>
    internal static readonly string[] Samples =
    [
        """{"t":"login","user":"ann","pass":"p\"w","zone":"checkingserver","p":{"version":["i",80]}}""",
        """{"t":"loginOk","user":"ann"}""",
        """{"t":"loginErr","code":-3,"msg":"no"}""",
        """{"t":"join","room":"ERoulette"}""",
        """{"t":"joinOk","room":"ERoulette","id":2147483647}""",
        """{"t":"joinErr","room":"ERoulette","code":32767,"msg":""}""",
        """{"t":"leave","room":"ERoulette"}""",
        """{"t":"bye","reason":"closing"}""",
        """{"t":"ext","cmd":"GET_TIME","p":{}}""",
        """{"t":"ext","cmd":"MD","p":{"MDOS":["a",[{"bettype":["i",1],"betpos":["s","17"],"betamount":["d",10]}]]}}""",
        """{"t":"ext","cmd":"x","p":{"b":["b",true],"i":["i",7],"d":["d",7],"s":["s",null],"ia":["ia",[1,-2]]"""
            + ""","da":["da",[1,2.5]],"sa":["sa",["a","b"]],"a":["a",[]],"o":["o",{"in":["o",{}]}]}}""",
    ];

    public static TheoryData<string> Frames => new(Samples);

    [Theory]
    [MemberData(nameof(Frames))]
    public void Reading_and_writing_a_frame_gives_the_same_line(string line)
    {
        Assert.Equal(line, FrameSerializer.FormatFrame(FrameSerializer.ParseFrame(line)));
    }

    [Fact]
    public void Values_keep_their_types()
    {
        // Both values are written as a bare 7, so only the tags i and d keep them apart on the way
        // back. The last check compares dumps, that is, the contents and not the references.
        var parameters = new NetObject();
        parameters.PutInt("i", 7);
        parameters.PutDouble("d", 7);

        var line = FrameSerializer.FormatFrame(new() { Kind = MessageKind.Extension, Cmd = "c", Params = parameters });
        var back = FrameSerializer.ParseFrame(line)!.Params!;

        Assert.Equal("""{"t":"ext","cmd":"c","p":{"i":["i",7],"d":["d",7]}}""", line);
        Assert.Equal(7, back.GetInt("i"));
        Assert.Equal(7.0, back.GetDouble("d"));
        Assert.Equal(parameters.GetDump(), FrameSerializer.DecodeParams(FrameSerializer.EncodeParams(parameters)).GetDump());
    }

    [Fact]
    public void Absent_fields_are_written_as_empty()
    {
        // A login writes all its fields, with empty text or an empty object for null. An extension
        // without parameters leaves p out instead, unlike one with an empty NetObject, which
        // writes {}.
        Assert.Equal(
            """{"t":"login","user":"","pass":"","zone":"","p":{}}""",
            FrameSerializer.FormatFrame(new() { Kind = MessageKind.Login }));
        Assert.Equal(
            """{"t":"ext","cmd":"GET_TIME"}""",
            FrameSerializer.FormatFrame(new() { Kind = MessageKind.Extension, Cmd = "GET_TIME" }));
    }

    /// <summary>
    /// A hello is read as a ConnectResult, so another protocol number gives a normal message with
    /// Success false, not an exception. A hello without proto is refused as a bad frame.
    /// </summary>
    [Theory]
    [InlineData("""{"t":"hello","proto":1}""", true, null)]
    [InlineData("""{"t":"hello","proto":2}""", false, "proto")]
    public void Hello_says_whether_both_use_the_same_protocol(string line, bool success, string? reason)
    {
        var hello = FrameSerializer.ParseFrame(line)!;

        Assert.Equal(MessageKind.ConnectResult, hello.Kind);
        Assert.Equal(success, hello.Success);
        Assert.Equal(reason, hello.Reason);
    }

    [Fact]
    public void The_older_message_for_a_joined_room_is_understood()
    {
        // The extra field more is skipped, not refused.
        var joined = FrameSerializer.ParseFrame("""{"t":"joined","room":"SicBo","id":4,"more":[]}""")!;

        Assert.Equal(MessageKind.RoomJoined, joined.Kind);
        Assert.Equal("SicBo", joined.RoomName);
        Assert.Equal(4, joined.RoomId);
    }

    /// <summary>
    /// IsControl knows the exact text alone, so it misses the ping with a space, but ParseFrame
    /// still reads that line and returns null. Callers must therefore expect null from a valid
    /// line.
    /// </summary>
    [Theory]
    [InlineData("""{"t":"ping"}""", "ping")]
    [InlineData("""{"t":"pong"}""", "pong")]
    [InlineData("""{"t": "ping"}""", null)]
    public void Control_lines_contain_no_record(string line, string? which)
    {
        Assert.Equal(which is not null, FrameSerializer.IsControl(line, out var found));
        Assert.Equal(which, found);
        Assert.Null(FrameSerializer.ParseFrame(line));
    }

    /// <summary>
    /// Code 70000 fits an int32 but is still out of range, whereas id 2147483648 is one more than
    /// an int32 holds. Bad objects inside a or o are reported under p, not under their own key. In
    /// the last row the pair is never closed: counted from 0, index 37 is the brace that stands
    /// where a comma or bracket is due.
    /// </summary>
    [Theory]
    [InlineData(null, "null line")]
    [InlineData("[]", "root is not an object")]
    [InlineData("{}", "missing 't'")]
    [InlineData("""{"t":null}""", "'t' is not a string")]
    [InlineData("""{"t":"zap"}""", "unknown type 'zap'")]
    [InlineData("""{"t":"hello"}""", "missing 'proto'")]
    [InlineData("""{"t":"joinErr","room":"r","code":70000,"msg":""}""", "'code' is out of range")]
    [InlineData("""{"t":"joinErr","room":"r","code":3.5,"msg":""}""", "'code' is not an int32")]
    [InlineData("""{"t":"joinErr","room":"r","code":"3","msg":""}""", "'code' is not a number")]
    [InlineData("""{"t":"joinOk","room":"r","id":2147483648}""", "'id' is not an int32")]
    [InlineData("""{"t":"ext","cmd":"c","p":null}""", "'p' is not an object")]
    [InlineData("""{"t":"ext","cmd":"c","p":{"x":7}}""", "value of 'x' is not [type, value]")]
    [InlineData("""{"t":"ext","cmd":"c","p":{"x":[1,2]}}""", "value of 'x' is not [type, value]")]
    [InlineData("""{"t":"ext","cmd":"c","p":{"x":["i"]}}""", "value of 'x' is not [type, value]")]
    [InlineData("""{"t":"ext","cmd":"c","p":{"x":["q",1]}}""", "unknown type tag 'q' for 'x'")]
    [InlineData("""{"t":"ext","cmd":"c","p":{"x":["b",1]}}""", "'x' is not a Boolean")]
    [InlineData("""{"t":"ext","cmd":"c","p":{"x":["d",null]}}""", "'x' is not a Double")]
    [InlineData("""{"t":"ext","cmd":"c","p":{"x":["i",2.5]}}""", "'x' is not an int32")]
    [InlineData("""{"t":"ext","cmd":"c","p":{"x":["s",1]}}""", "'x' is not a string")]
    [InlineData("""{"t":"ext","cmd":"c","p":{"x":["ia",{}]}}""", "'x' is not an array")]
    [InlineData("""{"t":"ext","cmd":"c","p":{"x":["ia",[null]]}}""", "'x' is not a number")]
    [InlineData("""{"t":"ext","cmd":"c","p":{"x":["sa",["a",null]]}}""", "'x' is not a String")]
    [InlineData("""{"t":"ext","cmd":"c","p":{"x":["a",[null]]}}""", "'p' is not an object")]
    [InlineData("""{"t":"ext","cmd":"c","p":{"x":["o",[]]}}""", "'p' is not an object")]
    [InlineData("""{"t":"ext","cmd":"c","p":{"x":["o",{}}}""", "expected ',' or ']' at 37")]
    public void Bad_frames_are_refused_with_the_reason(string? line, string message)
    {
        Assert.Equal(message, Assert.Throws<WireFormatException>(() => FrameSerializer.ParseFrame(line)).Message);
    }

    /// <summary>
    /// Building these messages succeeds; the refusal comes only when they are formatted. A kind
    /// outside the enum, such as 42, appears in the complaint as its number.
    /// </summary>
    public static TheoryData<TransportMessage?, string> Unsendable => new()
    {
        { null, "null message" },
        { new() { Kind = MessageKind.ConnectResult }, "ConnectResult is not a wire message" },
        { new() { Kind = (MessageKind)42 }, "42 is not a wire message" },
        { Extension(p => p.PutDouble("x", double.NaN)), "non-finite number" },
        { Extension(p => p.PutIntArray("x", null)), "null value for 'x'" },
        { Extension(p => p.PutNetArray("x", ArrayOfNull())), "params must be a NetObject" },
    };

    /// <summary>
    /// The rows hold live objects that xUnit may be unable to serialise, so it is told not to list
    /// them during discovery.
    /// </summary>
    [Theory]
    [MemberData(nameof(Unsendable), DisableDiscoveryEnumeration = true)]
    public void Values_that_cannot_be_sent_are_refused(TransportMessage? message, string complaint)
    {
        Assert.Equal(complaint, Assert.Throws<WireFormatException>(() => FrameSerializer.FormatFrame(message)).Message);
    }

    [Fact]
    public void A_null_in_a_string_array_is_written_although_no_reader_accepts_it()
    {
        // The writer lets this null through, while the same line is among the refused frames
        // above, so a round trip would fail.
        var message = Extension(p => p.PutUtfStringArray("x", ["a", null]));

        Assert.Equal("""{"t":"ext","cmd":"c","p":{"x":["sa",["a",null]]}}""", FrameSerializer.FormatFrame(message));
    }

    [Fact]
    public void Lines_in_both_directions_have_at_most_65536_bytes()
    {
        // The frame around the name takes 22 bytes and é takes two, so 65536 gives 32757 letters:
        // 65514 + 22. The next possible size is 65538. In chars the line is only about half as
        // long, which shows that bytes are counted.
        static TransportMessage Join(int bytes) =>
            new() { Kind = MessageKind.JoinRoom, RoomName = new string('é', (bytes - 22) / 2) };

        var longest = FrameSerializer.FormatFrame(Join(65_536));
        var written = Assert.Throws<WireFormatException>(() => FrameSerializer.FormatFrame(Join(65_538)));
        var read = Assert.Throws<WireFormatException>(() => FrameSerializer.ParseFrame(longest + " "));

        Assert.NotNull(FrameSerializer.ParseFrame(longest));
        Assert.Equal("line exceeds 65536 bytes", written.Message);
        Assert.Equal("line exceeds 65536 bytes", read.Message);
    }

    [Fact]
    public void Parameters_can_be_nested_31_levels_deep()
    {
        // Each level adds an array and an object. With the root and p, 31 levels make 2 + 2 * 31 =
        // 64 levels of JSON, the most allowed, and 32 make 66. FormatFrame writes the deeper line
        // without complaint; only reading it fails.
        static TransportMessage Nested(int levels) => Extension(p =>
        {
            for (var i = 0; i < levels; i++)
            {
                var child = new NetObject();
                p.PutNetObject("o", child);
                p = child;
            }
        });

        FrameSerializer.ParseFrame(FrameSerializer.FormatFrame(Nested(31)));
        var tooDeep = FrameSerializer.FormatFrame(Nested(32));

        var error = Assert.Throws<WireFormatException>(() => FrameSerializer.ParseFrame(tooDeep));
        Assert.Equal("JSON nested deeper than 64", error.Message);
    }

    static NetArray ArrayOfNull()
    {
        var array = new NetArray();
        array.AddNetObject(null);
        return array;
    }

    static TransportMessage Extension(Action<NetObject> fill)
    {
        var parameters = new NetObject();
        fill(parameters);
        return new() { Kind = MessageKind.Extension, Cmd = "c", Params = parameters };
    }
}
