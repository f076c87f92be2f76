/*
 * Finds the asset folder on the first use of Root and keeps the result, even a failure, for as
 * long as the process runs. Package builds paths below it.
 */
namespace Salon.Engine.Text;

/// The folder with the installed fonts and icons: SALON_ASSETS, or the nearest "assets" in a folder above the program.
public static class AssetFolder
{
    static readonly Lazy<string> root = new(Find);

    public static string Root => root.Value;

    public static string Package(string name) => Path.Combine(Root, "node_modules", name.Replace('/', Path.DirectorySeparatorChar));

    static string Find()
    {
        // A path from the variable wins over the search and is returned without looking for
        // node_modules in it.
        if (Environment.GetEnvironmentVariable("SALON_ASSETS") is { Length: > 0 } given)
            return given;

        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var assets = Path.Combine(folder.FullName, "assets");
            // Checking for node_modules skips an "assets" folder that has no installed packages.
            if (Directory.Exists(Path.Combine(assets, "node_modules")))
                return assets;
        }
        throw new DirectoryNotFoundException(
            "There is no folder \"assets\" with installed fonts and icons above the program. "
            + "Run \"npm ci\" in it, or set SALON_ASSETS to its path.");
    }
}
