using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using Salon.Rules.WheelRiches;

namespace Salon.Client.WheelRiches;

/// The bets at the wheel of riches, and the limit and payouts that the house sends.
public abstract class WheelOfRichesGameManager : OneWheelTable
{
    const double ShownStake = 10;

    static readonly WheelTexts texts = new() { RepeatOffer = "Please click on Rebet", Disconnected = null };
    static readonly WheelPace pace = new() { Win = 3, AfterWin = 0 };

    /// In the order of the labels. The house also sends payouts for spots that this board doesn't have.
    static readonly string[] payoutKeys = ["straight", "redblack", "evenodd", "evenodd"];

    double tableMax = 1_000_000;

    public Label[] payoutLabels = [];

    /// The lines in the rules: first the bets of the labels, last the table as a whole.
    public RuleLine[] ruleLines = [];
    public RowList ruleRows = null!;

    public override Board Board => RichesBoard.Board;

    public override int[] chipsAmount { get; } = [2, 5, 10, 25, 50, 100, 500];

    public override double maxTotalBetLimit => tableMax;

    public override WheelTexts Texts => texts;

    protected override WheelPace Pace => pace;

    public void AddChip2() => AddChip(2, 1);

    public void AddChip5() => AddChip(5, 2);

    public void AddChip10() => AddChip(10, 3);

    public void AddChip25() => AddChip(25, 4);

    public void AddChip50() => AddChip(50, 5);

    public void AddChip100() => AddChip(100, 6);

    public void AddChip500() => AddChip(500, 7);

    /// When a chip is added to a bet, the old stake counts twice against the table's limit.
    public override void AddNetBetObject(WheelSpot betRegion)
    {
        var lies = betRegion.getTotalBetAmount();
        var isOver = lies > 0 && totalBet + lies + betAmt > maxTotalBetLimit && checkValidness(betRegion);
        if (!Refuses(isOver, "Will Reach Total Max Bet Limit With This Chip, So Try With Another Chip!"))
            base.AddNetBetObject(betRegion);
    }

    /// Doubling must stay below the table's limit.
    public override void DoubleBet()
    {
        var isAtLimit = CanArrangeBets && !isRefreshChips && dBalance >= totalBet && 2 * totalBet == maxTotalBetLimit;
        if (!Refuses(isAtLimit, "Double Bet Can't be done, due to Max Bet Limit "))
            base.DoubleBet();
    }

    /// values are what a stake of 1 wins, not counting the stake itself.
    public void UpdatePayoutWithLabels(IEnumerable<double> values)
    {
        foreach (var (i, value) in values.Index())
        {
            payoutLabels[i].Text = $"{value * ShownStake:F2}";
            ruleLines[i] = ruleLines[i] with { Pays = WheelRulesText.Times(value + 1) };
        }
        FillRules();
    }

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var (command, message) in networkManager.roomTerms)
            Handle(command, (NetObject)message);
    }

    protected override void Handle(string command, NetObject message)
    {
        if (command == "PAYOUT")
            TakePayouts([.. payoutKeys.Select(key => message.AmountOf(key))]);
        else if (command == "betdetails")
            TakeLimit(message.AmountOf("maxbet"));
        else
            base.Handle(command, message);
    }

    void TakePayouts(double?[] values)
    {
        if (!values.Contains(null))
            UpdatePayoutWithLabels(values.OfType<double>());
    }

    void TakeLimit(double? limit)
    {
        if (limit is null)
            return;
        tableMax = limit.Value;
        ruleLines[^1] = ruleLines[^1] with { Limits = WheelRulesText.Limits(minBetAmount, tableMax) };
        FillRules();
    }

    void FillRules() => ruleRows.Fill(ruleLines.Select(line => line.Cells));

    /// Enter also presses a Spin button that is dark, which then says why.
    protected override void ReadKeys()
    {
        if (PlayKey.WentDown)
            SendBetInfo();
        else
            base.ReadKeys();
    }
}
