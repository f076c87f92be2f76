using Raylib_cs;
using Salon.Client;
using Salon.Engine;

namespace Salon.Bench;

/// From the click in the lobby to the table on the screen, for the first time in a run.
static class Opening
{
    public static (double Milliseconds, double LongestFrame) Of(string room, FrameCost window)
    {
        using var evening = Evening.InLobby();
        Workers.Inline = false;
        Casino.Prepare();
        Thread.Sleep(1000);
        while (!window.Show(evening))
        {
        }
        var began = Stamp();
        var longest = 0.0;
        evening.Session.JoinGameRoom(room);
        for (var shown = false; !shown || Evening.Scene != room;)
        {
            var frame = Stamp();
            shown = window.Show(evening);
            Raylib.SwapScreenBuffer();
            longest = Math.Max(longest, Since(frame));
        }
        return (Since(began), longest);
    }

    static long Stamp() => TimeProvider.System.GetTimestamp();
    static double Since(long stamp) => TimeProvider.System.GetElapsedTime(stamp).TotalMilliseconds;
}
