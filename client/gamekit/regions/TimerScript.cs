namespace Salon.Client.GameKit;

public sealed class TimerScript : RoundTimer
{
    bool isGameJustStarted = true;

    protected override int RedZoneOffset => 5;

    protected override int YellowZoneOffset => 5;

    /// If no time is left when the table opens, it closes again.
    public override void UpdateClockTime(int timeElapsed)
    {
        base.UpdateClockTime(timeElapsed);
        if (isGameJustStarted && timeElapsed >= GameTime)
            ((BetRegionGameLogicTimer)RegionTable.OfScene()!).CloseTheGame();
        isGameJustStarted = false;
    }
}
