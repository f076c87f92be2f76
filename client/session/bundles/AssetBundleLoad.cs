using Salon.Engine;

namespace Salon.Client.Session.Bundles;

/// Starts loading at once, and shows a loading sign meanwhile.
public sealed class AssetBundleLoad : VersionedLoader
{
    public Node? Loading;
    public Label? lable;

    protected override void OnStart() => StartRoutine(DownloadAndCache());

    protected override void OnPlaced()
    {
        Loading?.Active = false;
        lable?.Enabled = false;
    }
}
