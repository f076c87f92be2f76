using System.Reflection;
using Salon.Engine;

namespace Salon.App;

/// All gallery pages of the program, as scenes named "Group / Name".
static class Pages
{
    public static List<GalleryPage> All { get; } = [.. Find()];

    public static string SceneOf(GalleryPage page) => $"{page.Group} / {page.Name}";

    public static void Register()
    {
        foreach (var page in All)
            Scenes.Register(SceneOf(page), () => Build(page), page.OnStage);
    }

    static IEnumerable<GalleryPage> Find() => Directory.GetFiles(AppContext.BaseDirectory, "Salon.*.dll")
        .SelectMany(file => Assembly.LoadFrom(file).GetTypes())
        .Where(type => type.IsSubclassOf(typeof(GalleryPage)) && !type.IsAbstract)
        .Select(type => (GalleryPage)Activator.CreateInstance(type)!)
        .OrderBy(SceneOf);

    static void Build(GalleryPage page)
    {
        var canvas = Node.WithRect("Canvas");
        canvas.Add<CanvasScaler>();
        canvas.Add<Canvas>();
        var background = Node.WithRect("Background", canvas);
        background.Rect!.Stretch();
        background.Add<Picture>(picture => picture.Color = page.Background);
        page.Build(canvas);
    }
}
