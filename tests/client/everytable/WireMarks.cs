using System.Text.RegularExpressions;

namespace Salon.Client.Tests.EveryTable;

/// The marks on a transcript's keys: "+" before a key that only our house sends, and "*" in place of a random value.
/// Both apply to that key wherever the same side sends the same command.
sealed partial class WireMarks
{
    /// If a list has several objects, each is on a line of its own.
    public const string NextObject = "\n        ";

    readonly HashSet<(string Head, string Key)> own = [], random = [];

    public WireMarks(string transcript)
    {
        foreach (Match line in Lines().Matches(transcript.Replace(NextObject, " ")))
            foreach (Match pair in Pairs().Matches(line.Groups["keys"].Value))
            {
                var mark = (line.Groups["head"].Value, pair.Groups["key"].Value);
                if (pair.Groups["plus"].Success)
                    own.Add(mark);
                if (pair.Groups["value"].Value.Trim('"') == "*")
                    random.Add(mark);
            }
    }

    public bool AreThereOwn => own.Count > 0;

    /// head: the sender and the command, such as "< MR".
    public bool IsOwn(string head, string key) => own.Contains((head, key));

    public bool IsRandom(string head, string key) => random.Contains((head, key));

    [GeneratedRegex("""^[\d. ]*(?<head>[<>] \S+)(?<keys>.*)$""", RegexOptions.Multiline)]
    private static partial Regex Lines();

    [GeneratedRegex("""(?<plus>\+)?(?<key>\w+|"\w+ +")=(?:(?:int|double|bool) )?(?<value>"[^"]*"|[^\s\]}]*)""")]
    private static partial Regex Pairs();
}
