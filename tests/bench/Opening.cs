using Raylib_cs;
using Salon.Client;
using Salon.Engine;

namespace Salon.Bench;

/// From the click in the lobby to the table on the screen, for the first time in a run. Own and LongestFrame are processor
/// time of the game's thread, in milliseconds like the rest.
readonly record struct Opening(double Milliseconds, double Own, double LongestFrame)
{
    const int FramesInLobby = 120;

    public static Opening Of(string room, FrameCost window)
    {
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

        bool Show()
        {
            var shown = window.Show(evening);
            Raylib.SwapScreenBuffer();
            return shown;
        }
    }
}
