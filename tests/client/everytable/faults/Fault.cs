using System.Globalization;
using System.Text.Json.Nodes;

namespace Salon.Client.Tests.EveryTable;

/// One fault in one message from the house: "MR 2 winamount missing" is about the second MR of the round.
sealed record Fault(string Message, string Key, string Kind)
{
    public const string TopUp = "refreshChips";

    public const string Twice = "twice", Never = "never", Late = "behind the next";

    const string Missing = "missing", OtherType = "of another type";

    /// Any other value of these keys means a refusal.
    static readonly string[] codes = ["comment", "status"];

    /// Takes a key's value with its type, such as ["i",5], and returns the faulty one. Null if the fault makes no sense there.
    static readonly (string Kind, Func<string, JsonNode?, JsonNode?> Spoil)[] spoilings =
    [
        (OtherType, (type, _) => Tagged(type == "s" ? "i" : "s", type == "s" ? 7 : "x")),
        ("without a number", (type, value) => type == "s" && IsNumber(value) ? Tagged("s", "x") : null),
        ("negative", Negative),
        ("huge", (type, value) => type switch
        {
            "i" => Tagged(type, int.MaxValue),
            "d" => Tagged(type, 1e300),
            "s" when IsNumber(value) => Tagged(type, "1" + new string('0', 30)),
            "ia" => Tagged(type, new JsonArray(int.MaxValue)),
            "da" => Tagged(type, new JsonArray(1e300)),
            _ => null,
        }),
    ];

    /// Whether the client has no way to notice the fault: a refusal that was none, or a top-up that comes late.
    public bool MerelyLies => codes.Contains(Key) && Kind is not Missing and not OtherType || Message.StartsWith(TopUp) && Kind == Late;

    public override string ToString() => Key == "" ? $"{Message} {Kind}" : $"{Message} {Key} {Kind}";

    /// Returns every possible fault of a message.
    public static IEnumerable<Fault> Of(string message, JsonObject parameters) =>
    [
        .. from kind in (string[])[Twice, Never, Late] select new Fault(message, "", kind),
        .. from key in KeysOf(parameters, "")
           from kind in spoilings.Select(spoiling => spoiling.Kind).Prepend(Missing)
           let fault = new Fault(message, key, kind)
           where fault.Spoil(parameters.DeepClone().AsObject())
           select fault,
    ];

    /// Applies the fault to the message. Returns whether that was possible.
    public bool Spoil(JsonObject parameters)
    {
        var path = Key.Split('.');
        var holder = path[..^1].Aggregate<string, JsonNode>(parameters, (node, step) =>
            node is JsonArray list ? list[int.Parse(step, CultureInfo.InvariantCulture)]! : node[step]![1]!);
        if (Kind == Missing)
            return holder.AsObject().Remove(path[^1]);
        var tagged = holder[path[^1]]!.AsArray();
        if (spoilings.Single(spoiling => spoiling.Kind == Kind).Spoil((string)tagged[0]!, tagged[1]) is not { } spoiled)
            return false;
        holder[path[^1]] = spoiled;
        return true;
    }

    /// "decksdata.0.result" is a key of the first object in that list. Later objects only add keys that the earlier ones lack.
    static IEnumerable<string> KeysOf(JsonObject parameters, string before)
    {
        foreach (var (key, tagged) in parameters)
        {
            yield return before + key;
            var seen = new HashSet<string>();
            if (tagged![1] is JsonObject inner)
                foreach (var below in KeysOf(inner, $"{before}{key}."))
                    yield return below;
            else if ((string)tagged[0]! == "a")
                foreach (var (index, each) in tagged[1]!.AsArray().Index())
                    foreach (var below in KeysOf(each!.AsObject(), ""))
                        if (seen.Add(below))
                            yield return $"{before}{key}.{index}.{below}";
        }
    }

    static JsonArray? Negative(string type, JsonNode? value) => type switch
    {
        "i" when (int)value! >= 0 => Tagged(type, -Math.Max(1, (int)value!)),
        "d" when (double)value! >= 0 => Tagged(type, -Math.Max(1, (double)value!)),
        "s" when IsNumber(value) && !$"{value}".StartsWith('-') => Tagged(type, $"-{value}"),
        "ia" => Tagged(type, new JsonArray(-1)),
        "da" => Tagged(type, new JsonArray(-1.0)),
        _ => null,
    };

    static bool IsNumber(JsonNode? value) =>
        double.TryParse((string?)value, NumberStyles.Float, CultureInfo.InvariantCulture, out _);

    static JsonArray Tagged(string type, JsonNode value) => new(type, value);
}
