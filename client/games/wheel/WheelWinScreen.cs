using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Wheel;

/// Shows a win on a panel.
public class WheelWinScreen : Component
{
    public const string PlayFlag = "Play";

    double won, staked;

    public WinPanel Panel = null!;

    /// Whether the plate shows separately what the game and the bonus have brought.
    public bool HasShares;

    /// bonus is the multiplier, such as "2X".
    public virtual void SetWinAmount(double won, double staked, string bonus)
    {
        (this.won, this.staked) = (won, staked);
        Panel.Tell(OutcomeWords.Of(won, staked), won, bonus);
    }

    /// result is shown next to the stake if HasShares is false.
    public virtual void TellOnPlate(double bonusWin, string result)
    {
        if (HasShares)
            Panel.TellOnPlate(AmountText.Of(won - bonusWin), AmountText.Of(bonusWin));
        else
            Panel.TellOnPlate(result.ToUpperInvariant(), AmountText.Of(staked));
    }

    public virtual void Play(bool on) => Node.Get<Animator>()?.SetFlag(PlayFlag, on);
}
