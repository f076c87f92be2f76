using Salon.Engine;

namespace Salon.Client.Session.Bundles;

/// Looks up a game's version in a list, fetches that bundle, and adds its object as a child of this node.
public abstract class VersionedLoader : Component
{
    public string BundleURL = "";

    /// The name of the game in the list and of the object in the bundle. Empty for the bundle's main object.
    public string AssetName = "";

    public string xmlFileNamePath = "";
    public int version;
    public BundleFetch? www;
    public bool loadingFlag;

    /// Blocks until the list is there, unlike DownloadAndCache.
    public bool getGameVersion() => TakeVersion(Download.FromWebOrFile(xmlFileNamePath).Finish());

    public virtual IEnumerator<Wait> DownloadAndCache()
    {
        using var list = Download.FromWebOrFile(xmlFileNamePath);
        yield return list.Done;
        if (!TakeVersion(list))
        {
            OnNoVersion();
            yield break;
        }
        OnFetching();
        using var fetch = www = new BundleFetch(BundleURL, version);
        yield return fetch.Done;
        if (fetch.Bundle is not { } bundle)
        {
            Log.Error("WWW download had an error:" + fetch.Error);
            yield break;
        }
        if (bundle.LoadAsset(AssetName) is { } template)
        {
            bundle.Place(template, Node);
            loadingFlag = true;
            OnPlaced();
        }
        bundle.Unload(withPictures: false);
    }

    protected virtual string ListTrouble => "The version list cannot be read: ";

    protected virtual void OnListed(string? game, string? gameVersion) { }
    protected virtual void OnMatched() { }
    protected virtual void OnNoVersion() { }

    protected virtual void OnFetching() { }

    protected abstract void OnPlaced();

    protected override void OnDestroy() => www?.Dispose();

    bool TakeVersion(Download list)
    {
        var found = VersionList.Find(list, "game", AssetName, out var trouble, OnListed);
        if (trouble is not null)
            Log.Error(ListTrouble + trouble);
        if (found is null)
            return false;
        version = found.Value;
        OnMatched();
        return true;
    }
}
