/*
 * Starts a download as soon as the component starts, logs its progress once per frame, and places
 * the object found in the bundle. baseURL must therefore be set before OnStart.
 */
using Salon.Engine;

namespace Salon.Client.Session.Bundles;

/// Adds the "FullScene" of one bundle as a child of this node.
public sealed class LoadBundlesScene : Component
{
    public string baseURL = "";
    public BundleFetch? www;

    public IEnumerator<Wait> Load()
    {
        // The field shares the local's object, so that OnDestroy can dispose of a download whose
        // routine hasn't ended.
        using var fetch = www = new BundleFetch(baseURL, 1);
        while (!fetch.IsDone())
        {
            Log.Info(NumberText.Of(fetch.Progress));
            yield return Wait.Frame;
        }
        Log.Info("Finish");
        if (fetch.Bundle is null)
            Log.Error("WWW download had an error:" + fetch.Error);
        else if (fetch.Bundle.LoadAsset("FullScene") is { } template)
            fetch.Bundle.Place(template, Node);
    }

    protected override void OnStart() => StartRoutine(Load());

    protected override void OnDestroy() => www?.Dispose();
}
