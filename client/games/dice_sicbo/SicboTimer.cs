using Salon.Client.GameKit;

namespace Salon.Client.DiceSicBo;

/// Stays at "00" while the result is shown.
public sealed class SicboTimer : RoundTimer
{
    protected override int RedZoneOffset => 10;

    protected override int YellowZoneOffset => 25;

    public override void UpdateClockTime(int timeElapsed)
    {
        if (!IsTimerEnabled)
            return;
        lblTimeLeft.Text = $"{Math.Max(0, GameTime - timeElapsed):00}";
        overlay.FillAmount = 1 - timeElapsed / (float)GameTime;
        overlay.Color = ShowOnRing(timeElapsed);
    }
}
