using Salon.Engine;

namespace Salon.Client.GameKit;

/// The countdown of a round: runs from a given second to its limit and reports its zones, or waits for the next round.
public sealed class TimerControllerModule : Component
{
    /// timeValue: the zone applies when that many seconds or fewer are left.
    public sealed record ZoneData(string name, float timeValue);

    const double AskAgainAfter = 3;

    /// Ordered from the largest threshold to the smallest.
    public List<ZoneData> zones = [];

    GameStopwatch sinceStart = new();
    Routine? display;
    float startedAt;

    public float timerLimit { get; private set; }

    /// Seconds into the round while the countdown runs, else 0; -1 before the first start.
    public float timeValue { get; private set; } = -1;

    public bool waitFlag { get; private set; }

    public bool runTimer { get; private set; }

    public IGameManager? gameManager { get; private set; }

    public int SecondsLeft => runTimer ? (int)(timerLimit - timeValue) : 0;

    /// Includes the fraction, and continues beyond the limit. Null while waiting for the next round.
    public double? SecondOfRound => gameManager is null || waitFlag ? null : startedAt + sinceStart.Elapsed.TotalSeconds;

    public static TimerControllerModule AddTo(Node parent)
    {
        var node = new Node("TimerController", parent);
        node.Add<TimerGameModule>();
        return node.Add<TimerControllerModule>();
    }

    /// Counts from the second timerValue; if waitFlag is true, waits for that many seconds and then has the game fetch the
    /// second.
    public void StartTimer(float timerValue, bool waitFlag, float timerLimit, IGameManager manager)
    {
        StopRoutine(display);
        gameManager = manager;
        this.timerLimit = timerLimit;
        Begin(timerValue, waitFlag);
        display = StartRoutine(AsyncTimerCountDown(timerValue, manager));
    }

    /// Sets a running countdown to that second.
    public void UpdateTimer(int timeValueFromNM)
    {
        if (!runTimer)
            return;
        Begin(timeValueFromNM, false);
        Report(gameManager!);
    }

    /// Does nothing: the house keeps the time, so the clock can't be paused.
    public void PauseStopWatch()
    {
    }

    public static bool CompareTheValuesInTheRange(float value1, float value2) => value1 == value2 || value1 + 0.02f == value2;

    protected override void OnDisable()
    {
        StopRoutine(display);
        runTimer = waitFlag = false;
    }

    protected override void OnQuit() => runTimer = false;

    void Begin(float second, bool waits)
    {
        waitFlag = waits;
        startedAt = second;
        sinceStart = GameStopwatch.StartNew();
        runTimer = !waits && second <= timerLimit;
        timeValue = runTimer ? second : 0;
    }

    IEnumerator<Wait> AsyncTimerCountDown(float value, IGameManager manager)
    {
        if (waitFlag)
        {
            manager.bUpdateTheTimer = false;
            for (double askAt = value; !manager.bUpdateTheTimer;)
            {
                yield return Wait.Frame;
                if (sinceStart.Elapsed.TotalSeconds < askAt || manager.bUpdateTheTimer)
                    continue;
                askAt = sinceStart.Elapsed.TotalSeconds + AskAgainAfter;
                manager.GetTime();
            }
            Begin(manager.SetTime(), false);
            Report(manager);
            manager.Reset();
        }
        else
        {
            Report(manager);
        }
        while (runTimer)
        {
            yield return Wait.Frame;
            RunTimerTick(manager);
        }
    }

    /// After a stall the last second is still reported, so no zone is skipped.
    void RunTimerTick(IGameManager manager)
    {
        var reached = startedAt + (int)sinceStart.Elapsed.TotalSeconds;
        if (Math.Min(reached, timerLimit) != timeValue)
        {
            timeValue = Math.Min(reached, timerLimit);
            Report(manager);
        }
        if (reached <= timerLimit)
            return;
        runTimer = false;
        timeValue = 0;
    }

    void Report(IGameManager manager)
    {
        if (!runTimer)
            return;
        var left = timerLimit - timeValue;
        foreach (var zone in zones)
            manager.SetUpZoneRelatedProcess(left <= zone.timeValue ? zone.name : "NormalZone", left);
    }
}
