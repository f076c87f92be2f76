using Salon.Client.Digits;
using Salon.Client.Wheel;
using Salon.Rules;
using Salon.Rules.WheelTriple;

namespace Salon.Client.WheelTriple;

/// The triple wheel that the player spins.
public sealed class TripleWheelGameLogic : TWGameManager
{
    bool offersRebet;

    public override string loadLevelLabel => "TripleWheel";

    public override Board Board => TripleRules.Board;

    /// Old bets that cost more than the balance are not offered.
    protected override bool OffersOldBets => offersRebet;

    protected override WheelPace Pace => Auto is { IsOn: true } ? DigitPace.Lingering : DigitPace.Brisk;

    /// If the round ends without a result, its bets are offered.
    protected override void SendStakes()
    {
        offersRebet = true;
        base.SendStakes();
    }

    /// The rings turn even if the house has not accepted the bets, so the player is told that this round doesn't count.
    protected override void Turn(WheelResult result)
    {
        base.Turn(result);
        Refuses(!result.HasHand && result.Win == 0, DigitTexts.ServerProblem);
    }

    protected override void Settle(WheelResult result)
    {
        base.Settle(result);
        offersRebet = Auto.IsOn || totalBet <= dBalance;
        if (!Auto.IsOn && totalBet > dBalance)
            ShowAlert("Please Place the Bet!");
    }
}
