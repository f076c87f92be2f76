/*
 * Shows the loading of a bundle from end to end without a server. Build creates a temporary
 * folder, puts the cache and a sample bundle with its version list there, and gives the paths to a
 * DownloadChecker, which starts after a short delay. Tidying deletes the folder when it is
 * destroyed itself.
 */
using System.Text.Json;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Session.Bundles;

/// Creates a bundle and its version list in its own folder, and loads them as if from a server.
public sealed class BundlesPage : GalleryPage
{
    public override Color Background => Felts.Onyx.ToColor();

    public override void Build(Node canvas)
    {
        var folder = Directory.CreateTempSubdirectory("salon-bundle").FullName;
        canvas.Add<Tidying>().Folder = folder;
        // The folder is new, so the cache starts empty and the first load has to read
        // posters.json.
        Caching.Folder = Path.Combine(folder, "cache");
        WriteSample(folder);

        canvas.AddGoldText("Title", Words.Title, "FROM A BUNDLE").Rect.At(0, 90, 1280, 40);
        canvas.AddWords("percent", Words.Message, Words.ValueInk).Rect.At(440, 560, 400, 30);
        var bar = Node.WithRect("greenBar", canvas);
        bar.Rect!.At(440, 596, 400, 6);
        bar.Add<Picture>(picture => (picture.Color, picture.Style) = (Palette.Live.ToColor(), PictureStyle.Filled));

        var stage = Node.WithRect("Loaded", canvas);
        stage.Rect!.Stretch();
        var loader = stage.Add<DownloadChecker>();
        // The same name stands in versions.xml and on the bundle's top object; change all three
        // together.
        loader.AssetName = "Posters";
        loader.BundleURL = Path.Combine(folder, "posters.json");
        loader.xmlFileNamePath = Path.Combine(folder, "versions.xml");
        loader.After(0.1, () =>
        {
            loader.loadThis();
            loader.StartRoutine(loader.DownloadAndCache());
        });
    }

    static void WriteSample(string folder)
    {
        var poster = PosterPainter.Paint(RoulettePosters.Classic, 1.5f);
        var png = Path.Combine(folder, "poster.png");
        PngFile.Save(png, poster.Width, poster.Height, poster.Pixels);
        // The posters begin at 0, 290 and 580, with gaps of 40. The last ends at 580 + 250 = 830,
        // the width of the parent, which at x = 225 is centred in 1280.
        var posters = Enumerable.Range(0, 3).Select(i => new BundleObject("Poster", 290 * i, 0, 250, 200)
        {
            Picture = "poster",
            Children = [new("Caption", 0, 212, 250, 30) { Text = $"Object {i + 1}" }],
        });
        // The format must equal the one that AssetBundle.Read expects, and the key "poster" must
        // match the templates' Picture. The serializer writes the PNG's bytes as Base64.
        var bundle = new
        {
            format = "salon-bundle-1",
            pictures = new { poster = File.ReadAllBytes(png) },
            objects = new[] { new BundleObject("Posters", 225, 220, 830, 250) { Children = [.. posters] } },
        };
        File.WriteAllText(Path.Combine(folder, "posters.json"), JsonSerializer.Serialize(bundle, JsonSerializerOptions.Web));
        File.WriteAllText(Path.Combine(folder, "versions.xml"), """<games><game name="Posters" version="1"/></games>""");
    }

    sealed class Tidying : Component
    {
        public string Folder = "";

        /// <summary>
        /// Recursive, since the folder still holds the sample files.
        /// </summary>
        protected override void OnDestroy() => Directory.Delete(Folder, recursive: true);
    }
}
