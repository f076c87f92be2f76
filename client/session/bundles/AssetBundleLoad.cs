using Salon.Engine;

namespace Salon.Client.Session.Bundles;

/// Loads as soon as it starts, behind a sign that says so.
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
