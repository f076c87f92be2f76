/*
 * Pairs a bundle with the nodes made from it, so that AssetBundleManager can tell when none is
 * left. Call ClearEmptyObjects before IsListEmpty, which also counts nodes that have been
 * destroyed meanwhile.
 */
using Salon.Engine;

namespace Salon.Client.Session.Bundles;

/// A bundle, and the objects created from it.
public sealed class AssetBundleContainer(string bundleName, AssetBundle thisAssetBundle)
{
    public string BundleName => bundleName;

    public AssetBundle ThisAssetBundle => thisAssetBundle;

    public List<Node> ObjectList { get; } = [];

    public bool IsListEmpty() => ObjectList.Count == 0;

    public void ClearEmptyObjects() => ObjectList.RemoveAll(node => !node.Alive);

    public void Unload()
    {
        Log.Info($"Objects that holds a reference to {bundleName}: {ObjectList.Count}");
        Log.Info("Unloading AssetBundle(true):" + bundleName);
        thisAssetBundle.Unload(withPictures: true);
    }
}
