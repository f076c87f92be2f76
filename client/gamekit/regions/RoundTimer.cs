using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.GameKit;

/// The clock of a timed table of regions: green, then yellow, then red, and dark while the result is shown.
public abstract class RoundTimer : Component
{
    public CountdownRing Ring = null!;

    int redzonetime, yellowzonetime;

    protected int GameTime { get; private set; }

    /// The seconds for which the clock is red. YellowZoneOffset: the seconds for which it is yellow before that.
    protected abstract int RedZoneOffset { get; }

    protected abstract int YellowZoneOffset { get; }

    public void SetZoneTime(int gametime)
    {
        GameTime = gametime;
        redzonetime = gametime - RedZoneOffset;
        yellowzonetime = redzonetime - YellowZoneOffset;
    }

    public virtual void UpdateClockTime(int timeElapsed)
    {
        var phase = timeElapsed < 0 || timeElapsed >= GameTime ? RoundPhase.Closed
            : timeElapsed < yellowzonetime ? RoundPhase.Green
            : timeElapsed < redzonetime ? RoundPhase.Yellow
            : RoundPhase.Red;
        Ring.Show(GameTime - timeElapsed, 1 - timeElapsed / (float)GameTime, phase);
    }
}
