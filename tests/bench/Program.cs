using Salon.Bench;
using Salon.Client;
using Salon.Client.Skins;
using Salon.Engine;

if (args is ["bare"])
{
    StartTime.OpenWindow();
    return;
}

Console.WriteLine("Each is a ratio measured in this run, so that it means the same on any machine.\n");
const string table = "ERouletteTimer";

var (start, bare) = StartTime.Measure();
Tell("start to sign-in, of a bare window's", $"{start / bare:F2} ×", $"{start:F0} ms; budget 1500; a bare window takes {bare:F0} now");
if (args is ["start"])
    return;

using var cost = new FrameCost();
Casino.RegisterPictures();
Tell("longest frame while the kit's art is baked", $"{Baking.LongestFrame(cost):F0} ms", "budget 20");
var opening = Opening.Of(table, cost);
Tell("opening a table", $"{opening.Milliseconds:F0} ms", $"budget 400; {opening.Own:F0} of the game's own thread, its longest frame {opening.LongestFrame:F0}, budget 50");

using (var evening = Evening.InLobby(scenes: () => SkinChoice.Wear(ModernUiBootstrap.Skin.Mirel)))
    Tell("garbage of a frame in the lobby", $"{cost.Garbage(evening)} B", "budget 0");

using (var evening = Evening.At(table))
{
    Tell("a table's frame, of a bare loop's", $"{cost.AgainstBareLoop(evening):F2} ×", "budget 1.5");
    Tell("garbage of a steady frame", $"{cost.Garbage(evening)} B", "budget 0");
}

using (var evening = Evening.At(table))
{
    const double minutes = 20;
    var before = ThreadTime.Milliseconds;
    evening.Seconds(minutes * 60);
    Tell("a table in tests, of real time", $"{minutes * 60_000 / (ThreadTime.Milliseconds - before):F0} ×", "budget 500");
}

Tell("a frame's line read and written, of JsonNode's", $"{FrameLine.Ratio():F2} ×", "budget 1");

static void Tell(string what, string value, string remark) => Console.WriteLine($"{what,-48}{value,10}   {remark}");
