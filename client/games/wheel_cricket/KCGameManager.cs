using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using Salon.Rules.WheelCricket;

namespace Salon.Client.WheelCricket;

/// What the plain and the timed cricket wheel share: the players of a team, bets sent as one text, and a "bonus" that is
/// the multiplier itself.
public abstract class KCGameManager : SignWheelTable
{
    /// A multiplier that isn't on any plate is still played.
    static readonly ResultFormat
        timed = new() { NumberKey = "result", TellsMultiplier = true, DistrustsGarbledNumbers = true },
        plain = timed with { NeedsHand = true };

    public MultiplierSlots multipliers = null!;
    public TeamSelector TeamSelector = null!;
    public Animator centreBallAnimator = null!;

    public override Board Board => CricketBoard.Board;

    /// The player of the last result.
    public string? KC_Result => (Turning ?? Shown)?.Number.ToString();

    protected override int[] ChipFaces { get; } = [2, 5, 10, 50, 100, 500];

    protected override ResultFormat Format => IsTimed ? timed : plain;

    public override string getResultName(int no) => TeamSelector.GiveTeamPlayerName()[no];

    public override string BonusText(int bonus) => $"{bonus}X";

    public override void SendBetDetails(bool bEmpty)
    {
        var bets = bEmpty ? [] : allBetsInfo;
        var move = new NetObject();
        move.PutUtfString("md", BetsText.Write([.. bets.Select(bet => (bet.bettype, bet.betpos, bet.betPlaced))]));
        move.PutDouble("betamt", bets.Sum(bet => bet.betPlaced));
        Send("R1", move);
    }

    protected override void SettleBonus(string text)
    {
        multipliers.Settle();
        centreBallAnimator.Play("Idle");
    }

    protected override void OnStart()
    {
        base.OnStart();
        bonusStrings = [.. multipliers.SetObjectValues().Select(BonusText)];
    }

    protected override void Turn(WheelResult result)
    {
        multipliers.Flicker(result.Bonus);
        centreBallAnimator.Play("CentreBallAnimation");
        base.Turn(result);
    }

    /// Every round has a multiplier; the rays are only for those above 1.
    protected override void Settle(WheelResult result)
    {
        base.Settle(result);
        BonusLightAnimation?.Active = result.Bonus > 1;
    }

    protected override Tablet StripTablet(int number, int bonus) => CricketTablets.InStrip(number, bonus);
}
