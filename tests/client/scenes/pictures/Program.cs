using Salon.Engine;
using Salon.Tables.Pictures;

// Plays the casino's scenes to their telling moments and saves what the player sees then: FOLDER [HEIGHT] [WORD...]
// Only moments whose room or name holds one of the words are taken.
Log.Written += line =>
{
    if (line.Level != LogLevel.Info)
        Console.Error.WriteLine(line.Text);
};
var folder = args[0];
var height = args.Length > 1 ? int.Parse(args[1]) : 720;
var words = args.Skip(2).ToArray();
foreach (var moment in Moment.All)
{
    if (words.Length == 0 || words.Any(word => $"{moment.Room} {moment.Name}".Contains(word, StringComparison.OrdinalIgnoreCase)))
        moment.Save(folder, height);
}
