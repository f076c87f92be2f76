using Salon.Client.Digits;
using Salon.Client.Wheel;
using Salon.Rules;
using Salon.Rules.WheelTriple;

namespace Salon.Client.WheelTriple;

/// The triple wheel that the player spins.
public sealed class TripleWheelGameLogic : TWGameManager
{
    public override string loadLevelLabel => "TripleWheel";

    public override Board Board => TripleRules.Board;

    protected override WheelPace Pace => Auto is { IsOn: true } ? DigitPace.Lingering : DigitPace.Brisk;

    /// The rings turn even if the house has not accepted the bets, so the player is told that this round doesn't count.
    protected override void Turn(WheelResult result)
    {
        base.Turn(result);
        Refuses(!result.HasHand && result.Win == 0, DigitTexts.ServerProblem);
    }

    /// Rebet is only offered if the balance covers it.
    protected override void ActivateRebet()
    {
        if (!checkNclearRebet())
            ShowAlert("Please Place the Bet!");
    }
}
