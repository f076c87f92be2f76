using Salon.Client;
using Salon.Client.Skins;
using Salon.Engine;

namespace Salon.Bench;

/// Shows each of the lobby's pages for the first time, while workers paint their posters.
static class PosterPainting
{
    const int FramesAPage = 150;

    static readonly TimeSpan frameTime = TimeSpan.FromSeconds(1 / 60.0);

    /// Returns the processor time of the game's thread in its longest frame.
    public static double LongestFrame(FrameCost window)
    {
        using var evening = new Evening(scenes: () => SkinChoice.Apply(ModernUiBootstrap.Skin.Mirel));
        evening.Seconds(1);
        Workers.Inline = false;
        evening.SignIn();
        Casino.Prepare();
        // The frame that builds the lobby is hidden by the curtain; the posters are painted by workers.
        while (!TestHost.Sees("Nav_DRAW"))
            window.ShowIfNew(evening);
        var longest = Watch();
        foreach (var page in (string[])["Nav_DRAW", "Nav_OTHERS"])
        {
            TestHost.Shown(page).Get<Button>()!.Press();
            longest = Math.Max(longest, Watch());
        }
        return longest;

        double Watch() => Enumerable.Range(0, FramesAPage).Max(_ =>
        {
            var (began, before) = (TimeProvider.System.GetTimestamp(), ThreadTime.Milliseconds);
            if (window.ShowIfNew(evening))
                window.Swap();
            var own = ThreadTime.Milliseconds - before;
            if (frameTime - TimeProvider.System.GetElapsedTime(began) is { Ticks: > 0 } left)
                Thread.Sleep(left);
            return own;
        });
    }
}
