using System.Diagnostics;
using System.Runtime;
using System.Text.Json.Nodes;
using Salon.Net;

namespace Salon.Bench;

/// Reads and writes one bet of three chips, as the tables send it, alternating with System.Text.Json's JsonNode.
static class FrameLine
{
    const int Rounds = 1_000;
    const int LinesARound = 200;
    static readonly TimeSpan Quiet = TimeSpan.FromSeconds(0.5);

    const string Line =
        """{"t":"ext","cmd":"MD","p":{"MDOS":["a",["""
        + """{"bettype":["i",1],"betpos":["s","17"],"betamount":["d",10],"maxbetlimit":["i",3000]},"""
        + """{"bettype":["i",4],"betpos":["s","25"],"betamount":["d",2.5],"maxbetlimit":["i",12000]},"""
        + """{"bettype":["i",8],"betpos":["s","2"],"betamount":["d",500],"maxbetlimit":["i",50000]}]]}}""";

    /// Returns our time divided by JsonNode's, so below 1 is faster: the median of many short rounds, since the machine may be busy.
    public static double Ratio()
    {
        WarmUp();
        return Enumerable.Range(0, Rounds).Select(_ => Round()).Order().ElementAt(Rounds / 2);
    }

    /// The runtime makes both sides four times as fast, but not at the same moment: until then, the ratio can be anything from 0.4 to 3.
    static void WarmUp()
    {
        long compiled;
        do
        {
            compiled = JitInfo.GetCompiledMethodCount();
            var start = Stopwatch.GetTimestamp();
            while (Stopwatch.GetElapsedTime(start) < Quiet)
                Round();
        }
        while (JitInfo.GetCompiledMethodCount() != compiled);
    }

    static double Round() =>
        Time(() => FrameSerializer.FormatFrame(FrameSerializer.ParseFrame(Line))) / Time(() => JsonNode.Parse(Line)!.ToJsonString());

    static TimeSpan Time(Func<string> readAndWrite)
    {
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < LinesARound; i++)
        {
            if (readAndWrite().Length != Line.Length)
                throw new InvalidOperationException("the line did not come back as it was");
        }
        return Stopwatch.GetElapsedTime(start);
    }
}
