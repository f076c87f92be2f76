/*
 * Turns the traffic between client and house into text that can be compared with a stored
 * transcript. The constructor hooks Write into both directions, and from then on a frame is
 * parsed, written down through Keys and Value, and passed on. WireMarks tells which keys get a "+"
 * and which values are replaced by "*". When isBare is set, the same pass takes the marked keys
 * out of what the client gets, while the transcript still shows them. WatchBetting adds lines of
 * its own when betting opens or closes.
 */
using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Salon.Client.Tests.EveryTable;

/// Records what client and house send, one line per message. ">" marks the client's messages, "<" the house's;
/// in a timed room, the line starts with the second of the round.
sealed partial class WireTranscript
{
    static readonly string[] heartbeats = ["HTBT", "CHTBT"];

    readonly StringBuilder text = new();
    readonly Evening evening;
    readonly Habits habits;
    readonly WireMarks marks;
    readonly bool isBare;
    bool hasStarted, betsAreOpen;

    /// Starts recording. isBare: keys that only our house sends don't reach the client.
    public WireTranscript(Evening evening, Habits habits, WireMarks marks, bool isBare)
    {
        (this.evening, this.habits, this.marks, this.isBare) = (evening, habits, marks, isBare);
        evening.House.Hears += frame => Write('>', frame);
        evening.House.Relay = frame => Write('<', frame);
        evening.BeforeFrame += WatchBetting;
    }

    public string Text => text.ToString();

    /// <summary>
    /// Returns what goes on to the receiver: the frame itself or, in bare mode, a house message
    /// without the marked keys.
    /// </summary>
    string Write(char side, string frame)
    {
        var message = JsonNode.Parse(frame)!.AsObject();
        var kind = (string)message["t"]!;
        if (kind is "ping" or "pong" || heartbeats.Contains((string?)message["cmd"]))
            return frame;
        if (kind == "join" && text.Length > 0)
            text.Append('\n');
        // Must match the head that WireMarks reads back, such as "< MR" for a command or "> join"
        // for another kind.
        var head = $"{side} {(kind == "ext" ? message["cmd"] : kind)}";
        AddLine(message["p"] is JsonObject said ? head + Keys(head, said) : $"{head} {message["room"]}");
        if (!isBare || side == '>' || kind != "ext")
            return frame;
        StripOwn(head, message["p"]!);
        return message.ToJsonString();
    }

    void AddLine(string line)
    {
        // Rounded down to half a second, so 12.74 becomes 12.5, and padded to four characters to
        // line up the rest.
        if (evening.House.IntoRound(habits.Room) is { } time)
            text.Append(CultureInfo.InvariantCulture, $"{Math.Floor(time.TotalSeconds * 2) / 2,-4} ");
        text.Append(line).Append('\n');
    }

    string Keys(string head, JsonObject parameters) => string.Concat(parameters.Select(pair =>
    {
        // WireMarks keeps a key such as "name " with its quotes, so it must be asked with them.
        var key = Word().IsMatch(pair.Key) ? pair.Key : $"\"{pair.Key}\"";
        return $" {(marks.IsOwn(head, key) ? "+" : "")}{key}={Value(head, pair.Value!.AsArray(), marks.IsRandom(head, key))}";
    }));

    /// <summary>
    /// tagged holds a type and a value: ["i",5] becomes "int 5". Lists ignore isRandom; keys inside
    /// objects are looked up under the same head.
    /// </summary>
    string Value(string head, JsonArray tagged, bool isRandom)
    {
        var value = tagged[1];
        return (string)tagged[0]! switch
        {
            "b" => $"bool {(isRandom ? "*" : value)}",
            "i" => $"int {(isRandom ? "*" : value)}",
            "d" => $"double {(isRandom ? "*" : Double(value!))}",
            "s" => value is null ? "null" : $"\"{(isRandom ? "*" : value)}\"",
            "ia" => $"ints [{string.Join(' ', value!.AsArray())}]",
            "da" => $"doubles [{string.Join(' ', value!.AsArray().Select(each => Double(each!)))}]",
            "sa" => $"strings [{string.Join(' ', value!.AsArray().Select(each => $"\"{each}\""))}]",
            "a" => List([.. value!.AsArray().Select(each => Object(each!))]),
            "o" => Object(value!),
            var other => throw new InvalidDataException(other),
        };

        string List(string[] objects) =>
            $"[{(objects.Length > 1 ? WireMarks.NextObject : "")}{string.Join(WireMarks.NextObject, objects)}]";

        string Object(JsonNode value) => $"{{{Keys(head, value.AsObject()).Trim()}}}";
    }

    static string Double(JsonNode value) => ((double)value).ToString("0.0###########", CultureInfo.InvariantCulture);

    void StripOwn(string head, JsonNode node)
    {
        if (node is JsonArray list)
        {
            foreach (var each in list.OfType<JsonNode>())
                StripOwn(head, each);
        }
        else if (node is JsonObject parameters)
        {
            // Removing a key while walking through the object itself would throw, so a copy is
            // walked.
            foreach (var (key, value) in parameters.ToList())
            {
                if (marks.IsOwn(head, Word().IsMatch(key) ? key : $"\"{key}\""))
                    parameters.Remove(key);
                else
                    StripOwn(head, value!);
            }
        }
    }

    /// A table is started by its first frame, and can't be asked before that.
    void WatchBetting()
    {
        if (Evening.Scene != habits.Room || habits.TakesBets is not { } takesBets)
        {
            hasStarted = betsAreOpen = false;
            return;
        }
        // hasStarted is still false in the first frame, so takesBets is first called in the
        // second.
        if (hasStarted && takesBets() != betsAreOpen)
        {
            betsAreOpen = !betsAreOpen;
            AddLine(betsAreOpen ? "  bets are taken" : "  no more bets");
        }
        hasStarted = true;
    }

    [GeneratedRegex(@"^\w+$")]
    private static partial Regex Word();
}
