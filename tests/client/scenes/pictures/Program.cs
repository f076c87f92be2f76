using Salon.Engine;
using Salon.Tables.Pictures;

// Plays the casino's scenes to their telling moments and saves what the player sees: FOLDER HEIGHT [WORD...]
// A word is a family, a room, or a part of a picture's name.
Log.Written += line =>
{
    if (line.Level != LogLevel.Info)
        Console.Error.WriteLine(line.Text);
};
var folder = args[0];
var height = int.Parse(args[1]);
var words = args[2..];
var rooms = AllHabits.Named(words).Select(table => table.Room).ToList();
var parts = words.Where(word => !AllHabits.Named([word]).Any()).ToList();
var failures = 0;
Shot[] withoutHabits = [.. SessionShots.All, .. SkinShots.All, .. CrashShots.All, .. ThreeCardShots.All];
foreach (var shot in withoutHabits.Concat(AllHabits.All.SelectMany(Shot.At)))
{
    var name = $"{shot.Scene}-{shot.Moment.Name}";
    if (words.Length > 0 && !rooms.Contains(shot.Scene) && !parts.Any(part => name.Contains(part, StringComparison.OrdinalIgnoreCase)))
        continue;
    try
    {
        shot.Save(folder, height);
    }
    catch (Exception error)
    {
        failures++;
        Console.Error.WriteLine($"{name}: {error}");
    }
}
return failures == 0 ? 0 : 1;
