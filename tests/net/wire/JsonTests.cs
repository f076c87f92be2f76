/*
 * Pins down what Json.Parse accepts, what Json.Serialize writes and the exact wording of the
 * errors. Most tests go through both directions, so parsing supplies the values for writing.
 * Refusals are WireFormatExceptions whose message is compared whole, including the position where
 * there is one.
 */
namespace Salon.Net.Tests;

public class JsonTests
{
    /// <summary>
    /// Of a repeated key the last value stays. Whole numbers lose their fraction and keep plain
    /// digits below 1e15: 999999999999999 stays as it is, 1e15 becomes 1E+15. 9007199254740993 is
    /// 2^53 + 1, which no double holds, so it comes back ending in 992. 1e-400 is too small for a
    /// double and becomes 0.
    /// </summary>
    [Theory]
    [InlineData(""" {"a":1,"a":2,"b":3} """, """{"a":2,"b":3}""")]
    [InlineData("[ ]", "[]")]
    [InlineData("{\r\n\t}", "{}")]
    [InlineData("[true,false,null,\"x\"]", "[true,false,null,\"x\"]")]
    [InlineData("[-0,5.0,-3,0.5,1e2,2.5E-1]", "[0,5,-3,0.5,100,0.25]")]
    [InlineData("[0.1,123456789.125,1e-400,5e-324]", "[0.1,123456789.125,0,5E-324]")]
    [InlineData("[9007199254740993,999999999999999,1e15]", "[9.007199254740992E+15,999999999999999,1E+15]")]
    [InlineData("[-1234567890123456.5,-1e16,1e300]", "[-1.2345678901234565E+15,-1E+16,1E+300]")]
    [InlineData("\"\\u00e9\\u00E9\\/\\b\\f\\n\\r\\t\\\\\\\"\"", "\"éé/\\b\\f\\n\\r\\t\\\\\\\"\"")]
    [InlineData("\"\\u0001 \\u001f\"", "\"\\u0001 \\u001f\"")]
    [InlineData("\"é\u007f€😀\"", "\"é\u007f€😀\"")]
    public void Json_is_written_in_its_shortest_form(string text, string expected)
    {
        Assert.Equal(expected, Json.Serialize(Json.Parse(text)));
    }

    /// <summary>
    /// Positions count from 0 in the source text, not in the decoded string: in "\n followed by a
    /// tab, the tab is at 3, because the escape takes two characters. A bad number or escape is
    /// reported where it starts, so [-x] gives 1. Text that stops too early has no position. 1e400
    /// is refused, though the equally extreme 1e-400 is read as 0.
    /// </summary>
    [Theory]
    [InlineData(null, "null text")]
    [InlineData("", "unexpected end of JSON")]
    [InlineData("  ", "unexpected end of JSON")]
    [InlineData("[1,]", "unexpected ']' at 3")]
    [InlineData("[1;2]", "expected ',' or ']' at 2")]
    [InlineData("[1", "unexpected end of JSON")]
    [InlineData("{1:2}", "expected key at 1")]
    [InlineData("{\"a\":1,}", "expected key at 7")]
    [InlineData("{\"a\" 1}", "expected ':' at 5")]
    [InlineData("{\"a\":1]", "expected ',' or '}' at 6")]
    [InlineData("{\"a\"", "unexpected end of JSON")]
    [InlineData("1 2", "trailing characters at 2")]
    [InlineData("012", "trailing characters at 1")]
    [InlineData("TRUE", "unexpected 'T' at 0")]
    [InlineData("nul", "bad literal at 0")]
    [InlineData("[truE]", "bad literal at 1")]
    [InlineData("+1", "unexpected '+' at 0")]
    [InlineData("-", "bad number at 0")]
    [InlineData("[-x]", "bad number at 1")]
    [InlineData("1e400", "bad number at 0")]
    [InlineData("1.", "bad fraction at 0")]
    [InlineData("[1.e3]", "bad fraction at 1")]
    [InlineData("1e", "bad exponent at 0")]
    [InlineData("1e+", "bad exponent at 0")]
    [InlineData("\"\\u00g9\"", "bad \\u escape at 1")]
    [InlineData("\"\\u00e\0\"", "bad \\u escape at 1")]
    [InlineData("\"a\\u12", "bad \\u escape at 2")]
    [InlineData("\"\\x\"", "bad escape '\\x' at 1")]
    [InlineData("\"a\tb\"", "control character in string at 2")]
    [InlineData("\"\\n\tb\"", "control character in string at 3")]
    [InlineData("\"abc", "unexpected end of JSON")]
    [InlineData("\"abc\\", "unexpected end of JSON")]
    [InlineData("\u00a01", "unexpected '\u00a0' at 0")]
    public void Invalid_json_is_refused_with_the_position_of_the_error(string? text, string message)
    {
        Assert.Equal(message, Assert.Throws<WireFormatException>(() => Json.Parse(text)).Message);
    }

    [Fact]
    public void At_most_64_levels_are_read()
    {
        static string Nested(int levels) => new string('[', levels) + new string(']', levels);

        Json.Parse(Nested(64));
        // Two neighbours, each reaching level 64 inside the outer array. Together they open 127
        // brackets, so this fails if the depth isn't lowered again when an array closes.
        Json.Parse($"[{Nested(63)},{Nested(63)}]");
        var error = Assert.Throws<WireFormatException>(() => Json.Parse(Nested(65)));

        Assert.Equal("JSON nested deeper than 64", error.Message);
    }

    [Fact]
    public void A_written_number_reads_back_as_the_same_double()
    {
        var random = new Random(1);
        for (var i = 0; i < 20_000; i++)
        {
            // Random bits reach all magnitudes, including the tiniest. An exponent of all ones
            // gives NaN or an infinity, which JSON can't express, hence the check for finite
            // numbers below.
            var number = BitConverter.Int64BitsToDouble(random.NextInt64(long.MinValue, long.MaxValue));
            var money = Math.Round(random.NextDouble() * 1e6, 2);

            Assert.Equal(money, Json.Parse(Json.Serialize(money)));
            if (double.IsFinite(number))
                Assert.Equal(number, Json.Parse(Json.Serialize(number)));
            // Moves amounts across 1e15, where the written form changes to an exponent: 9,999.99
            // stays below it, 10,000.01 gets above.
            var large = money * 1e11;
            Assert.Equal(large, Json.Parse(Json.Serialize(large)));
        }
    }

    [Fact]
    public void Sequences_and_integers_of_any_type_are_written()
    {
        // 1L << 62 must keep all its digits; written as a double it would get an exponent. The
        // lazy sequence has no count or index, so it can only be written by enumerating it.
        var value = new JsonObject
        {
            { "int", -5 },
            { "long", 1L << 62 },
            { "lazy", Enumerable.Range(1, 3).Where(number => number != 2) },
        };

        Assert.Equal("""{"int":-5,"long":4611686018427387904,"lazy":[1,3]}""", Json.Serialize(value));
    }

    /// <summary>
    /// The first two are doubles without a JSON form. The decimal is refused for its type, not for
    /// its value of 1.5.
    /// </summary>
    public static TheoryData<object, string> Unwritable => new()
    {
        { double.NaN, "non-finite number" },
        { double.NegativeInfinity, "non-finite number" },
        { 1.5m, "cannot serialize Decimal" },
    };

    [Theory]
    [MemberData(nameof(Unwritable))]
    public void Types_without_a_json_form_are_refused(object value, string message)
    {
        Assert.Equal(message, Assert.Throws<WireFormatException>(() => Json.Serialize(value)).Message);
    }
}
