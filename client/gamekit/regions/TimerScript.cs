namespace Salon.Client.GameKit;

/// Two digits, and nothing once the time is up.
public sealed class TimerScript : RoundTimer
{
    public bool isTimeEnabledFlag;

    bool isGameJustStarted = true;

    protected override int RedZoneOffset => 5;

    protected override int YellowZoneOffset => 5;

    public void SetTimerEnabledFlag(bool enabled) => isTimeEnabledFlag = lblTimeLeft.Enabled = enabled;

    public override void UpdateClockTime(int timeElapsed)
    {
        if (!isTimeEnabledFlag)
            return;
        var left = GameTime - timeElapsed;
        lblTimeLeft.Text = left > 0 ? $"{left:00}" : "";
        lblTimeLeft.Color = ShowOnRing(timeElapsed);
        if (left <= 0 && isGameJustStarted)
            ((BetRegionGameLogicTimer)RegionTable.OfScene()!).CloseTheGame();
        isGameJustStarted = false;
    }
}
