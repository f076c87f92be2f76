/*
 * Goes through Scenes.All, paints each scene that the arguments select and writes it as a PNG
 * under the scene's name, printing how long the painting took. The output folder is also handed to
 * the scenes, which may read pictures from it.
 */
using System.Globalization;
using Salon.Art.Gallery;

// Writes every painter's picture into a folder: gallery FOLDER [DENSITY] [NAME...]
if (args.Length == 0)
{
    Console.Error.WriteLine("Name the folder for the pictures, then perhaps a density (1) and parts of the names you want.");
    return 1;
}

var folder = Directory.CreateDirectory(args[0]).FullName;
var density = args.Length > 1 ? float.Parse(args[1], CultureInfo.InvariantCulture) : 1;
var wanted = args.Skip(2).ToArray();

foreach (var (name, paint) in Scenes.All)
{
    // Parts match anywhere in a name, so "cards" picks both cards and cards-large; without parts,
    // all scenes are painted.
    if (wanted.Length > 0 && !wanted.Any(name.Contains))
        continue;
    var started = TimeProvider.System.GetTimestamp();
    var png = paint(density, folder);
    var elapsed = TimeProvider.System.GetElapsedTime(started);
    File.WriteAllBytes(Path.Combine(folder, name + ".png"), png);
    Console.WriteLine($"{name} {elapsed.TotalMilliseconds:F0} ms");
}
return 0;
