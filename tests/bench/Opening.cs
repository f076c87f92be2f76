using Salon.Client;
using Salon.Engine;

namespace Salon.Bench;

/// The time from the click in the lobby to the table on the screen, for the first time in a run. Own and LongestFrame are the
/// processor time of the game's thread, in milliseconds like the rest.
readonly record struct Opening(double Milliseconds, double Own, double LongestFrame)
{
    const int FramesInLobby = 120;

    static readonly TimeSpan frameTime = TimeSpan.FromSeconds(1 / 60.0);

    public static Opening Measure(string room)
    {
        using var window = new FrameCost();
        Casino.RegisterPictures();
        using var evening = Evening.InLobby();
        Workers.Inline = false;
        Casino.Prepare();
        Thread.Sleep(1000);
        for (var frame = 0; frame < FramesInLobby; frame++)
            Show();

        var (began, before, longest) = (TimeProvider.System.GetTimestamp(), ThreadTime.Milliseconds, 0.0);
        evening.Session.JoinGameRoom(room);
        for (var shown = false; !shown || Evening.Scene != room;)
        {
            var frame = ThreadTime.Milliseconds;
            shown = Show();
            longest = Math.Max(longest, ThreadTime.Milliseconds - frame);
        }
        return new(TimeProvider.System.GetElapsedTime(began).TotalMilliseconds, ThreadTime.Milliseconds - before, longest);

        // Frames come at the pace of the game's own window.
        bool Show()
        {
            var start = TimeProvider.System.GetTimestamp();
            var shown = window.ShowIfNew(evening);
            if (shown)
                window.Swap();
            else if (frameTime - TimeProvider.System.GetElapsedTime(start) is { Ticks: > 0 } left)
                Thread.Sleep(left);
            return shown;
        }
    }
}
