using Salon.Bench;
using Salon.Engine;

if (args is ["bare"])
{
    StartTime.OpenWindow();
    return;
}

Console.WriteLine("Each is a ratio measured in this run, so that it means the same on any machine.\n");
const string table = "ERouletteTimer";

var (start, milliseconds) = StartTime.Measure();
Tell("start to sign-in, of a bare window's", $"{start:F2} ×", $"{milliseconds:F0} ms here; budget 1500, a window within 500");

using var cost = new FrameCost();
var (opening, longest) = Opening.Of(table, cost);
Tell("opening a table", $"{opening:F0} ms", $"budget 400; longest frame {longest:F0}, budget 50");

using (var evening = Evening.At(table))
{
    Tell("a table's frame, of a bare loop's", $"{cost.AgainstBareLoop(evening):F2} ×", "budget 1.5");
    Tell("garbage of a steady frame", $"{cost.Garbage(evening):F0} B", "budget 0");
}

using (var evening = Evening.At(table))
{
    const double minutes = 20;
    var clock = System.Diagnostics.Stopwatch.StartNew();
    evening.Seconds(minutes * 60);
    Tell("a table in tests, of real time", $"{minutes * 60 / clock.Elapsed.TotalSeconds:F0} ×", "budget 500");
}

Tell("a frame's line read and written, of JsonNode's", $"{FrameLine.Ratio():F2} ×", "budget 1");

static void Tell(string what, string value, string remark) => Console.WriteLine($"{what,-48}{value,10}   {remark}");
