using Salon.Net;

namespace Salon.GameServer;

/// Ends the visit of a client that doesn't sign in or no longer answers.
sealed class SilenceWatch
{
    const int PingsUnansweredAtMost = 3;
    static readonly TimeSpan SignInTime = TimeSpan.FromSeconds(10);
    static readonly TimeSpan BetweenPings = TimeSpan.FromSeconds(15);

    readonly House house;
    readonly Visit visit;
    IDisposable? alarm;
    volatile bool isPaused;
    int pingsUnanswered;

    public SilenceWatch(House house, Visit visit)
    {
        this.house = house;
        this.visit = visit;
        LookAfter(SignInTime);
    }

    public void Heard() => pingsUnanswered = 0;

    /// Expects no answers for now: nothing else is read from the client while its password is checked.
    public void Pause() => isPaused = true;

    public void Resume()
    {
        isPaused = false;
        Stop();
        LookAfter(SignInTime);
    }

    public void Stop() => alarm?.Dispose();

    void LookAfter(TimeSpan time) => alarm = house.Alarms.After(time, Look);

    void Look()
    {
        if (isPaused)
        {
            // This keeps the client from giving up on the link.
            visit.Ping();
            LookAfter(SignInTime);
        }
        else if (visit.Player is not { } player)
        {
            visit.End("no sign-in");
        }
        else if (pingsUnanswered++ == PingsUnansweredAtMost)
        {
            house.Log($"{player.Name} has fallen silent");
            visit.Close();
        }
        else
        {
            visit.Ping();
            player.Send("CHTBT", new NetObject());
            LookAfter(BetweenPings);
        }
    }
}
