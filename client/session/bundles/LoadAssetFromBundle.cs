/*
 * Gets one named object out of a bundle, either from a bundle the registry already knows or by a
 * download. The order is QueueBundleDownload, DownloadAsset, a wait until IsDownloadDone, then
 * InstantiateAsset as often as needed. Both ways end in Take, which sets the bundle and the object
 * that IsDownloadDone tests.
 */
using Salon.Engine;

namespace Salon.Client.Session.Bundles;

/// Fetches one object on request and hands out copies, which the registry counts.
public sealed class LoadAssetFromBundle : Component
{
    public string baseURL = "";

    int version;
    AssetBundle? thisAssetBundle;
    AssetBundleManager assetManager = null!;

    public string AssetName { get; private set; } = "";
    public string AssetBundleName { get; private set; } = "";
    public bool HasDownloadStarted { get; private set; }
    public BundleObject? GetDownloadedAsset { get; private set; }

    /// False again once the registry has freed the bundle.
    public bool IsDownloadDone => GetDownloadedAsset is not null && thisAssetBundle is { IsLoaded: true };

    /// <summary>
    /// Only notes what to fetch. An object taken earlier stays until DownloadAsset clears it.
    /// </summary>
    public void QueueBundleDownload(string asset, string bundleName, int version)
    {
        AssetName = asset;
        AssetBundleName = bundleName;
        this.version = version;
        HasDownloadStarted = false;
    }

    public void DownloadAsset()
    {
        assetManager = AssetBundleManager.Instance;
        HasDownloadStarted = true;
        GetDownloadedAsset = null;
        // A known bundle is taken at once, so IsDownloadDone can be true as soon as this method
        // returns.
        if (assetManager.GetAssetBundle(AssetBundleName) is { } known)
            Take(known.ThisAssetBundle);
        else
            StartRoutine(Fetch());
    }

    /// Adds the copy as a child of this node.
    public Node? InstantiateAsset()
    {
        if (!IsDownloadDone)
        {
            Log.Error("Asset is not downloaded!");
            return null;
        }
        var copy = thisAssetBundle!.Place(GetDownloadedAsset!, Node);
        // A fetched bundle is reported to the registry here, with its copy, and not when the
        // download ends.
        assetManager.AddBundle(AssetBundleName, thisAssetBundle, copy);
        return copy;
    }

    IEnumerator<Wait> Fetch()
    {
        Log.Info(baseURL + AssetBundleName);
        using var fetch = new BundleFetch(baseURL + AssetBundleName, version);
        yield return fetch.Done;
        // After a failure HasDownloadStarted stays true and the object stays null, so
        // IsDownloadDone alone tells success.
        if (fetch.Bundle is null)
            Log.Error("AssetBundle - WWW download:" + fetch.Error);
        else
            Take(fetch.Bundle);
    }

    void Take(AssetBundle bundle)
    {
        thisAssetBundle = bundle;
        GetDownloadedAsset = bundle.LoadAsset(AssetName);
    }
}
