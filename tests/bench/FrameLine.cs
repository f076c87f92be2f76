using System.Diagnostics;
using System.Text.Json.Nodes;
using Salon.Net;

namespace Salon.Bench;

/// Reads and writes one bet of three chips, as the tables send it, in turns with System.Text.Json's JsonNode.
static class FrameLine
{
    const int Rounds = 1_000;
    const int LinesARound = 200;

    const string Line =
        """{"t":"ext","cmd":"MD","p":{"MDOS":["a",["""
        + """{"bettype":["i",1],"betpos":["s","17"],"betamount":["d",10],"maxbetlimit":["i",3000]},"""
        + """{"bettype":["i",4],"betpos":["s","25"],"betamount":["d",2.5],"maxbetlimit":["i",12000]},"""
        + """{"bettype":["i",8],"betpos":["s","2"],"betamount":["d",500],"maxbetlimit":["i",50000]}]]}}""";

    /// Ours as a share of JsonNode's time, below 1 being faster: the middle of many short rounds, so that
    /// neither the compiler's first attempts nor a busy machine decide.
    public static double Ratio()
    {
        var shares = new List<double>();
        for (var round = 0; round < Rounds; round++)
        {
            var ours = Time(() => FrameSerializer.FormatFrame(FrameSerializer.ParseFrame(Line)));
            var theirs = Time(() => JsonNode.Parse(Line)!.ToJsonString());
            shares.Add(ours / theirs);
        }
        return shares.Order().ElementAt(Rounds / 2);
    }

    static TimeSpan Time(Func<string> readAndWrite)
    {
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < LinesARound; i++)
        {
            if (readAndWrite().Length != Line.Length)
            {
                throw new InvalidOperationException("the line did not come back as it was");
            }
        }
        return Stopwatch.GetElapsedTime(start);
    }
}
