/*
 * Downloads bundles of scene objects from a LoopbackSite and checks what is shown, cached,
 * reported and released. The constructor puts a good bundle and a version list on the site and
 * points the cache at a temporary folder, so a test starts with nothing cached. Tests then replace
 * a file on the site or damage the cached one, run a loader, and compare its state with the number
 * of requests the site has recorded. Waiting goes through Await, because the transfers run in real
 * time.
 */
using Salon.Client.Session.Bundles;
using Salon.Client.Tests.Session;
using Salon.Engine;

namespace Salon.Client.Tests.WebThings;

public sealed class BundleTests : IDisposable
{
    const string Dot = "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8DwHwAFBQIAX8jx0gAAAABJRU5ErkJggg==";

    const string Bundle = $$"""
        {"format":"salon-bundle-1","pictures":{"dot":"{{Dot}}"},"objects":[
          {"name":"FullScene","x":0,"y":0,"width":9,"height":9,"picture":"dot",
           "children":[{"name":"Word","x":0,"y":0,"width":90,"height":30,"text":"Hello"}]}]}
        """;

    /// <summary>
    /// The wanted entry is nested, differs in case from "FullScene" and follows another game with a
    /// higher version, so a loader that takes the first version or compares exactly would fail.
    /// </summary>
    const string List = """<list><game name="Other" version="9"/><more><game name="FULLSCENE" version="3"/></more></list>""";

    readonly TemporaryFolder cache = new();
    readonly TestHost host;
    readonly LoopbackSite site;

    public BundleTests()
    {
        // The scene must be registered before the host opens it by name.
        Scenes.Register("Bundles", () => { });
        host = new("Bundles");
        site = new();
        Caching.Folder = cache.Path;
        site.Put("bundle", Bundle);
        site.Put("list", List);
    }

    /// <summary>
    /// Creates a fresh loader on the same cache, like another visit. It returns on success or on a
    /// logged error, so callers have to check which it was; an error already in the log ends the
    /// wait at once.
    /// </summary>
    AssetBundleLoad Load()
    {
        var loader = Node.WithRect("Loader").Add<AssetBundleLoad>();
        loader.AssetName = "FullScene";
        loader.BundleURL = site.AddressOf("bundle");
        loader.xmlFileNamePath = site.AddressOf("list");
        loader.Loading = new Node("Loading");
        host.Await(() => loader.loadingFlag || RealWaiting.Errors.Length > 0);
        return loader;
    }

    /// <summary>
    /// Counts downloads of the bundle itself; a load served from the cache leaves it unchanged.
    /// </summary>
    int Fetches => site.Asked.Count(name => name == "bundle");

    [Fact]
    public void The_export_rig_only_queues_its_object_from_the_export_folder()
    {
        var export = Directory.CreateDirectory(Path.Combine(cache.Path, "export")).FullName;
        File.WriteAllText(Path.Combine(export, "MY_BUNDLE_NAME.json"), Bundle.Replace("FullScene", "MY_ASSET_NAME"));
        // The preference holds a path relative to the program's folder, with a slash at both ends.
        Preferences.Set("cws_exportFolder", $"/{Path.GetRelativePath(AppContext.BaseDirectory, export)}/");
        var rig = Node.WithRect("Rig").Add<Salon.Client.Trials.MyNewScript>();
        // A second of frames gives an unwanted download the chance to start before the next check.
        host.Seconds(1);
        var loader = Assert.Single(rig.assetsToLoad);
        Assert.False(loader.HasDownloadStarted);

        loader.DownloadAsset();
        host.Await(() => loader.IsDownloadDone || RealWaiting.Errors.Length > 0);
        Assert.Equal("MY_ASSET_NAME", loader.InstantiateAsset()?.Name);
    }

    [Fact]
    public void A_version_is_downloaded_again_only_if_its_file_is_damaged_or_the_list_names_a_newer_one()
    {
        var loader = Load();
        Assert.Equal((3, false, "Hello"), (loader.version, loader.Loading!.Active, TestHost.Text("Word")));
        Load();
        // Still one request, so the second load came from the cache.
        Assert.Equal(1, Fetches);

        var file = Assert.Single(Directory.GetFiles(cache.Path));
        // Cutting off five bytes damages the cached copy while its version stays 3, so only a
        // check of the content can notice it.
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..^5]);
        Assert.True(Load().loadingFlag);
        Assert.Equal(2, Fetches);

        // The digit 3 occurs in the list only as the version of FULLSCENE, which becomes 4 and
        // outdates the cached copy.
        site.Put("list", List.Replace("3", "4"));
        Load();
        Assert.Equal(3, Fetches);
    }

    /// <summary>
    /// The first three cases spoil the list; the entity would yield a valid 3 if it were expanded.
    /// The others spoil the bundle: ten bytes short, no JSON, a null object, and a picture that
    /// cannot be read.
    /// </summary>
    [Theory]
    [InlineData("list", "no XML", 0)]
    [InlineData("list", """<game name="FullScene" version="three"/>""", 0)]
    [InlineData("list", """<!DOCTYPE a [<!ENTITY v "3">]><game name="FullScene" version="&v;"/>""", 0)]
    [InlineData("bundle", Bundle, 10)]
    [InlineData("bundle", "<html>", 0)]
    [InlineData("bundle", """{"format":"salon-bundle-1","objects":[null]}""", 0)]
    [InlineData("bundle", """{"format":"salon-bundle-1","objects":[],"pictures":{"dot":"AAAA"}}""", 0)]
    public void An_unreadable_bundle_is_reported_in_one_line_and_neither_shown_nor_cached(string name, string content, int missing)
    {
        site.Put(name, content, missing);

        var loader = Load();

        Assert.Single(RealWaiting.Errors);
        // The loading sign stays, nothing is added under the loader, and the cache remains empty,
        // so a later visit cannot pick up the bad bundle.
        Assert.Equal((true, 0, 0L), (loader.Loading!.Active, loader.Node.Children.Count, Caching.spaceOccupied));
    }

    [Fact]
    public void A_bundle_stays_loaded_while_one_of_its_copies_exists()
    {
        // AddressOf("") ends in a slash, so the bundle's name can follow it.
        var loader = Node.WithRect("Loader").Add<LoadAssetFromBundle>(loader => loader.baseURL = site.AddressOf(""));
        loader.QueueBundleDownload("FullScene", "bundle", 1);
        Assert.Null(loader.InstantiateAsset());
        loader.DownloadAsset();
        host.Await(() => loader.IsDownloadDone);
        var (first, second) = (loader.InstantiateAsset()!, loader.InstantiateAsset()!);
        var texture = first.Get<Picture>()!.Sprite!.Texture;

        first.Destroy();
        // Both waits are equally long: what frees the texture after the second copy is gone must
        // not do so while that copy still exists.
        host.Seconds(6);
        Assert.True(texture.Alive);
        second.Destroy();
        host.Seconds(6);

        Assert.False(texture.Alive);
        Assert.Null(AssetBundleManager.Instance.GetAssetBundle("bundle"));
    }

    [Theory]
    [InlineData("bundle", 0)]
    [InlineData("missing", 1)]
    public void A_whole_scene_is_loaded_or_its_absence_is_logged(string name, int errors)
    {
        // Here baseURL is the full address of the bundle, not a folder.
        Node.WithRect("Loader").Add<LoadBundlesScene>().baseURL = site.AddressOf(name);

        host.Await(() => TestHost.Sees("FullScene") || RealWaiting.Errors.Length > 0);

        Assert.Equal(errors, RealWaiting.Errors.Length);
    }

    public void Dispose()
    {
        // The host goes first, since its loaders use the site and the folder.
        host.Dispose();
        site.Dispose();
        cache.Dispose();
    }
}
