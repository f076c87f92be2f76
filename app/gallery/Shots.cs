/*
 * Renders gallery pages to PNG files without the gallery's own list or bar. Each chosen page gets
 * a new host for each size, which is advanced through the page's moments and saved at each.
 */
using System.Globalization;
using Salon.Engine;
using Salon.Platform;

namespace Salon.App;

/// Saves pictures of gallery pages, in both of the sizes in which screens are reviewed.
static class Shots
{
    static readonly (int Width, int Height)[] sizes = [(1280, 720), (1920, 1080)];

    public static int Take(string folder, IReadOnlyList<string> names)
    {
        Pages.Register();
        // Without names it takes all pages; otherwise one matching name is enough.
        var pages = Pages.All.FindAll(
            page => names.Count == 0 || names.Any(name => Pages.SceneOf(page).Contains(name, StringComparison.OrdinalIgnoreCase)));
        foreach (var page in pages)
            foreach (var (width, height) in sizes)
                Take(page, width, height, folder);
        return 0;
    }

    static void Take(GalleryPage page, int width, int height, string folder)
    {
        using var host = new PictureHost(width, height);
        host.Open(Pages.SceneOf(page));
        foreach (var moment in page.Moments)
        {
            // Advances by the remainder only, so the moments must ascend: from 0, moments 0.5 and
            // 2 take steps of 0.5 and 1.5.
            host.Seconds(moment - Time.Now);
            // Several moments need a suffix to keep their files apart, such as -1.25; the
            // invariant culture keeps the point from becoming a comma.
            var at = page.Moments.Length == 1 ? "" : "-" + moment.ToString("0.###", CultureInfo.InvariantCulture);
            var file = Path.Combine(folder, $"{page.Group}-{page.Name}{at}-{height}.png");
            host.Save(file);
            Console.WriteLine(file);
        }
    }
}
