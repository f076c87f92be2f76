namespace Salon.Client.GameKit;

public sealed class TimerScript : RoundTimer
{
    bool isGameJustStarted = true;

    protected override int RedZoneOffset => 5;

    protected override int YellowZoneOffset => 5;

    /// A table that opens with no time left closes again.
    public override void UpdateClockTime(int timeElapsed)
    {
        base.UpdateClockTime(timeElapsed);
        if (isGameJustStarted && timeElapsed >= GameTime)
            ((BetRegionGameLogicTimer)RegionTable.OfScene()!).CloseTheGame();
        isGameJustStarted = false;
    }
}
