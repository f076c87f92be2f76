using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Session;

/// Joins a timed table again after the machine was asleep. The house responds with the current state of the round.
public sealed class ResumeSync : Component
{
    public const double MinAwaySeconds = 2.0;

    bool paused;
    DateTimeOffset pausedAtUtc;
    DateTimeOffset lastFrameAt;

    /// A start-up hook.
    public static void Install()
    {
        var node = new Node("QelResumeSync");
        node.KeepAcrossScenes();
        node.Add<ResumeSync>();
    }

    protected override void OnFrame() => lastFrameAt = Time.Clock.GetUtcNow();

    protected override void OnPause(bool paused)
    {
        var wasPaused = this.paused;
        this.paused = paused;
        // The pause is only reported on waking up. It began after the last frame.
        if (paused)
            pausedAtUtc = lastFrameAt;
        else if (wasPaused)
            Resumed((Time.Clock.GetUtcNow() - pausedAtUtc).TotalSeconds);
    }

    /// Returns whether a table is joined again.
    public static bool Resumed(double awaySeconds)
    {
        var table = Scenes.Active.Name;
        if (awaySeconds < MinAwaySeconds || !table.EndsWith("Timer", StringComparison.Ordinal))
            return false;
        if (Find.ByTag("NetworkManager") is not { } session)
            return false;
        Log.Info($"ResumeSync: back after {awaySeconds:0} s, joining {table} again");
        session.Get<NetworkManager>()?.LastJoinRoom();
        Find.ByType<TableLogic>()?.WaitToReopen();
        return true;
    }
}
