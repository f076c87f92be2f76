/*
 * Adds a progress bar, a percentage and log lines to the steps of VersionedLoader, whose routine
 * calls the hooks overridden here. loadThis finds the two nodes and must come first, since Show
 * does nothing while they are null. After that loadingFlag decides who draws: while it is false
 * OnFrame follows the download, and otherwise the text last set stays.
 */
using Salon.Engine;

namespace Salon.Client.Session.Bundles;

/// Loads on request, with a progress bar, and logs the cache's figures.
public sealed class DownloadChecker : VersionedLoader
{
    public Node? lable;
    public Node? greenBar;

    protected override string ListTrouble => "Excception .............";

    public void loadThis()
    {
        Log.Info("In LoadThis with " + BundleURL);
        greenBar = Find.ByName("greenBar");
        lable = Find.ByName("percent");
        Show(0, "");
    }

    public override IEnumerator<Wait> DownloadAndCache()
    {
        // This method is no iterator, so the figures are logged at the call itself, while the base
        // routine runs only when it is stepped.
        Log.Info("Caching.maximumAvailableDiskSpace" + Caching.maximumAvailableDiskSpace);
        Log.Info("Caching.expirationDelay" + Caching.expirationDelay.TotalSeconds);
        Log.Info("Caching.spaceFree" + Caching.spaceFree);
        Log.Info("Caching.spaceOccupied" + Caching.spaceOccupied);
        for (var known = 1; known <= 5; known++)
            Log.Info($"IsVersionCached:{known}>{Caching.IsVersionCached(BundleURL, known)}");
        Log.Info("Caching Ready:" + true);
        return base.DownloadAndCache();
    }

    /// <summary>
    /// True here means that nothing is being fetched, so OnFrame leaves the bar alone until
    /// OnFetching clears the flag.
    /// </summary>
    protected override void OnCreate() => loadingFlag = true;

    protected override void OnFrame()
    {
        // The hook clears the flag before the base class assigns www, so www can still be null
        // here. After an error the bar stops where it was.
        if (!loadingFlag && www is { Error: null })
            ShowProgress(www.Progress);
    }

    protected override void OnListed(string? game, string? gameVersion)
    {
        Log.Info("Start <game> element.");
        foreach (var value in new[] { game, gameVersion }.OfType<string>())
            Log.Info("  Has attribute name: " + value);
    }

    protected override void OnMatched() => Log.Info("********************\nmatched: and its version is" + version);

    protected override void OnNoVersion()
    {
        Log.Info("Game Version not found..");
        Show(0, "Game Version not found at Server");
    }

    protected override void OnFetching()
    {
        Log.Info("Here Version::" + version);
        loadingFlag = false;
    }

    protected override void OnPlaced() => ShowProgress(1);

    /// <summary>
    /// A fraction of 0.256 gives "25.60 %", with a point in every culture.
    /// </summary>
    void ShowProgress(float fraction) => Show(fraction, FormattableString.Invariant($"{fraction * 100:0.00} %"));

    void Show(float fraction, string text)
    {
        greenBar?.Get<Picture>()?.FillAmount = fraction;
        lable?.Get<Label>()?.Text = text;
    }
}
