using Salon.Client.Session.Bundles;
using Salon.Client.WheelDouble;
using Salon.Engine;

namespace Salon.Client.Trials;

/// Queues an object of a bundle in the export folder, and never fetches it.
public sealed class MyNewScript : Component
{
    public List<LoadAssetFromBundle> assetsToLoad = [];
    public string baseURL = "", filePrefix = "file://";

    protected override void OnStart()
    {
        baseURL = filePrefix + Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory) + Preferences.GetString("cws_exportFolder");
        var loader = Node.Add<LoadAssetFromBundle>();
        loader.QueueBundleDownload("MY_ASSET_NAME", "MY_BUNDLE_NAME.json", 1);
        loader.baseURL = baseURL;
        assetsToLoad.Add(loader);
    }
}

public sealed class CursorDetection1 : Component
{
    public string m_sResult1 = "";
    public DCGameLogic? m_oGameLogicScript;
}

public sealed class CursorDetection2 : Component
{
    public string m_sResult2 = "";
    public DCGameLogic? m_oGameLogicScript;
}
