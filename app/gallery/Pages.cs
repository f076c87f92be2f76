/*
 * Finds the gallery pages by reflection and registers each as a scene that builds the page on a
 * fresh canvas. The list is made once, so the gallery, the bar and the screenshots share the same
 * page objects and their order.
 */
using System.Reflection;
using Salon.Client;
using Salon.Client.Art.Sounds;
using Salon.Engine;

namespace Salon.App;

/// All gallery pages of the program, as scenes named "Group / Name".
static class Pages
{
    public static List<GalleryPage> All { get; } = [.. Find()];

    public static string SceneOf(GalleryPage page) => $"{page.Group} / {page.Name}";

    public static void Register()
    {
        Casino.RegisterPictures();
        SoundMakers.Register();
        foreach (var page in All)
            Scenes.Register(SceneOf(page), () => Build(page), page.OnStage);
    }

    /// <summary>
    /// Looks through the Salon libraries beside the program. A page class needs a public
    /// constructor without parameters, or creating it throws and the list can't be made.
    /// </summary>
    static IEnumerable<GalleryPage> Find() => Directory
        .GetFiles(AppContext.BaseDirectory, "Salon*.dll", new EnumerationOptions { MatchCasing = MatchCasing.CaseInsensitive })
        .SelectMany(file => Assembly.LoadFrom(file).GetTypes())
        .Where(type => type.IsSubclassOf(typeof(GalleryPage)) && !type.IsAbstract)
        .Select(type => (GalleryPage)Activator.CreateInstance(type)!)
        .OrderBy(SceneOf);

    /// <summary>
    /// Without a background the canvas stays bare, which lets the bar lie over a page.
    /// </summary>
    public static Node Canvas(Color? background = null)
    {
        var canvas = Node.WithRect("Canvas");
        canvas.Add<CanvasScaler>();
        canvas.Add<Canvas>();
        if (background is not { } color)
            return canvas;
        var behind = Node.WithRect("Background", canvas);
        behind.Rect!.Stretch();
        behind.Add<Picture>(picture => picture.Color = color);
        return canvas;
    }

    static void Build(GalleryPage page) => page.Build(Canvas(page.Background));
}
