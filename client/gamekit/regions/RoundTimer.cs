using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.GameKit;

/// The clock on a timed table of regions: green, then yellow, then red.
public abstract class RoundTimer : Component
{
    public Label lblTimeLeft = null!;
    public Picture overlay = null!;

    /// What the player sees of both.
    public CountdownRing Ring = null!;

    int redzonetime, yellowzonetime;

    protected int GameTime { get; private set; }

    public bool IsTimerEnabled => overlay.Enabled;

    /// For how many seconds it is red, and for how many yellow before that.
    protected abstract int RedZoneOffset { get; }

    protected abstract int YellowZoneOffset { get; }

    public void SetTimerEnabled(bool enabled) => overlay.Enabled = lblTimeLeft.Enabled = enabled;

    public void SetZoneTime(int gametime)
    {
        GameTime = gametime;
        redzonetime = gametime - RedZoneOffset;
        yellowzonetime = redzonetime - YellowZoneOffset;
    }

    public abstract void UpdateClockTime(int timeElapsed);

    /// Answers the colour of that second.
    protected Color ShowOnRing(int second)
    {
        var (phase, color) = second < yellowzonetime ? (RoundPhase.Green, SignalColors.Green)
            : second < redzonetime ? (RoundPhase.Yellow, SignalColors.Yellow)
            : (RoundPhase.Red, SignalColors.Red);
        Ring.Show(GameTime - second, 1 - second / (float)GameTime, second >= 0 && second < GameTime ? phase : RoundPhase.Closed);
        return color;
    }
}

/// What a table's logic says by a colour. The player sees the house's own.
public static class SignalColors
{
    public static readonly Color Green = new(0, 1, 0), Yellow = new(1, 0.92156863f, 0.015686275f), Red = new(1, 0, 0);
}
