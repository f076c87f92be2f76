/*
 * Maps names to containers, and unloads a bundle once its nodes are gone. AddBundle registers each
 * created node; a repeated check drops the dead ones and hands containers left empty to
 * DestroyAssetBundle, through which every removal goes.
 */
using Salon.Engine;

namespace Salon.Client.Session.Bundles;

/// Keeps a bundle loaded while any object created from it exists.
public sealed class AssetBundleManager : Component
{
    const double BetweenChecks = 5;

    static AssetBundleManager? instance;

    readonly Dictionary<string, AssetBundleContainer> assetBundles = [];

    static AssetBundleManager() => Statics.OnReset(() => instance = null);

    public static AssetBundleManager Instance
    {
        get
        {
            // A destroyed manager counts as none, so the next access creates another, with an
            // empty dictionary.
            if (instance.IfAlive() is { } known)
                return known;
            Log.Info("Creating an AssetBundle manager instance");
            var node = new Node("AssetBundleManager");
            node.KeepAcrossScenes();
            return instance = node.Add<AssetBundleManager>();
        }
    }

    public void AddBundle(string bundleName, AssetBundle bundle, Node made)
    {
        // If the name is already present, its first container stays: the node joins that list, and
        // the bundle passed in is not stored.
        assetBundles.TryAdd(bundleName, new(bundleName, bundle));
        assetBundles[bundleName].ObjectList.Add(made);
    }

    public AssetBundleContainer? GetAssetBundle(string bundleName) => assetBundles.GetValueOrDefault(bundleName);

    public void DestroyAssetBundle(string bundleName)
    {
        if (!assetBundles.Remove(bundleName, out var container))
            return;
        container.ClearEmptyObjects();
        container.ObjectList.ForEach(node => node.Destroy());
        container.ObjectList.Clear();
        container.Unload();
    }

    public void DestroyAllBundles() => assetBundles.Keys.ToList().ForEach(DestroyAssetBundle);

    public void CheckForUnusedBundles()
    {
        // Loops over a copy, because DestroyAssetBundle removes entries from the dictionary
        // meanwhile.
        foreach (var container in assetBundles.Values.ToList())
        {
            container.ClearEmptyObjects();
            if (container.IsListEmpty())
                DestroyAssetBundle(container.BundleName);
        }
    }

    protected override void OnStart()
    {
        // A manager that wasn't created through Instance takes its place if no other is alive.
        if (instance.IfAlive() is null)
        {
            instance = this;
            Node.KeepAcrossScenes();
        }
        Every(BetweenChecks, BetweenChecks, CheckForUnusedBundles);
    }
}
