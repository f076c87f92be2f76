using System.Globalization;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;
using Salon.Rules.CardsAndarBahar;

namespace Salon.Client.CardsAndarBahar;

/// The chips of the andar bahar table: this round's, and the last round's, which the player may place again.
public abstract class CoreGameManager : CardTable
{
    public const string SelectAChip = "Please Select a Chip Before Placing Bet!";
    const string ClickOnRebet = "Please click on Rebet", NoRebet = "Insufficient Balance to Play on Rebet Amount ";

    protected readonly Stakes<BetPos> allBets = new();
    readonly List<betInfo> PreviousallBets = [];

    public UiManager ui = null!;
    /// The two sides, Andar first.
    public AndharBaharBetRegion[] ActiveChips = [];
    /// While it is visible, it keeps clicks from the spots.
    public Node RaycastBlocker = null!;
    public Node RulesWindow = null!, HistoryWindow = null!;
    public Node air = null!;

    public double minBet = AndarBaharRules.MinBet, maxTotalBetLimit = AndarBaharRules.MaxTotalBet;
    public bool canBet;
    /// The player sat down when a round was already over, and is waiting for the next.
    public bool keepAlerting;

    public event OnClear? onClear;

    protected TableWindows Windows { get; } = new();

    /// The value of the chosen chip; 0 if there is none.
    public double BetAmt { get; private set; }

    public double totalBet => allBets.Total;

    public double prevBetTotal => PreviousallBets.Sum(bet => bet.betPlaced);

    public bool IsRebetOffered => PreviousallBets.Count > 0;

    public bool IsWindowOpened => Windows.IsOpen;

    public void AddChip(Node chip) => BetAmt = double.Parse(chip.Name.Split('-')[0]);

    public static List<double> FindChips(double amt) => AndarBaharRules.Chips.Split(amt);

    public void ShowAlert(string msg, AlertKind type = AlertKind.Notice) => ui.ShowAlertBox(msg, type);

    /// Doesn't cover the reason for a refused bet.
    public void TellThatBetsAreClosed(string words)
    {
        if (!Alerts.ShowsRefusal)
            ShowAlert(words);
    }

    public void AddNetBetObject(AndharBaharBetRegion betRegion)
    {
        if (!CheckValidness(BetAmt))
            return;
        ui.CloseAlertBox();
        Sound(allBets[betRegion.BetPos] > 0 ? ChipSound : "Table/chip_felt");
        Place(betRegion, BetAmt);
    }

    public bool CheckValidness(double amount)
    {
        if (amount > dBalance)
            ShowTweenLabel("Insufficient Balance To Place Bet");
        else if (totalBet + amount > maxTotalBetLimit)
            ShowTweenLabel("Max Bet Limit Reached!");
        else
            return true;
        return false;
    }

    /// Called by the Clear button. The player also has to choose a chip again.
    public void ClearAllBets()
    {
        if (!canBet)
            return;
        Credit(totalBet);
        Sound(CollectSound);
        TakeChipsOff(_ => true);
        allBets.Clear();
        BetAmt = 0;
        onClear?.Invoke();
        ShowAlert(SelectAChip);
    }

    public void Rebet()
    {
        if (!canBet || !ui.GetActiveStatus())
            return;
        if (prevBetTotal > dBalance)
        {
            ShowTweenLabel(NoRebet);
        }
        else
        {
            ui.CloseAlertBox();
            Sound(ChipSound);
            foreach (var (side, amount) in PreviousallBets)
                Place(ActiveChips[(int)side], amount);
        }
        ClearPreviousBetInfo();
    }

    /// Called when the player clicks the covered spots.
    public void RemindOfRebet()
    {
        if (ui.GetActiveStatus())
            ShowTweenLabel(ClickOnRebet);
    }

    public void TurnHistoyWindowOn(bool flag) => TurnOn(HistoryWindow, flag);

    public void TurnRulesWindowOn(bool flag) => TurnOn(RulesWindow, flag);

    protected override void SetAlertTypes(TableAlert alerts)
    {
        base.SetAlertTypes(alerts);
        alerts.WhileUp(NewAlert.Replaces);
    }

    /// goesHome: returns whether a side's chips fly to the balance; otherwise they sink.
    protected void TakeChipsOff(Func<BetPos, bool> goesHome)
    {
        foreach (var spot in ActiveChips)
            spot.pile.Leave(air, goesHome(spot.BetPos));
        ui.SetPlayAmout(null);
        ui.EnableDisableBtn(false, Buttons.Clear);
    }

    /// Offers the bets of the finished round for the next one. Returns whether there were any.
    protected bool OfferRebet()
    {
        ClearPreviousBetInfo();
        foreach (var (side, amount) in allBets)
            PreviousallBets.Add(new(side, amount));
        allBets.Clear();
        if (prevBetTotal == 0)
            return false;
        var isAffordable = dBalance >= prevBetTotal;
        if (!isAffordable)
            PreviousallBets.Clear();
        ui.EnableDisableBtn(isAffordable, Buttons.Rebet);
        RaycastBlocker.Active = isAffordable;
        ShowAlert(isAffordable ? ClickOnRebet : NoRebet);
        return true;
    }

    protected void ClearPreviousBetInfo()
    {
        PreviousallBets.Clear();
        ui.EnableDisableBtn(false, Buttons.Rebet);
        RaycastBlocker.Active = !canBet;
    }

    void TurnOn(Node window, bool flag)
    {
        if (flag)
            Windows.Open(window);
        else
            Windows.Close(window);
    }

    void Place(AndharBaharBetRegion spot, double amount)
    {
        Credit(-amount);
        spot.SetBetAmt(allBets.Add(spot.BetPos, amount));
        ui.EnableDisableBtn(true, Buttons.Clear);
    }

    /// A bet on one side.
    readonly record struct betInfo(BetPos betpos, double betPlaced);
}
