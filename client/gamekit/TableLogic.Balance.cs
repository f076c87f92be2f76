using Salon.Engine;
using Salon.Net;

namespace Salon.Client.GameKit;

/// The balance, and chips that the house adds to it. The balance in a result includes every earlier top-up, so a top-up is
/// offered to the player only while no result is on its way.
public abstract partial class TableLogic
{
    double keptTopUp;
    double? toldBalance;

    /// The balance that came with the last result. It takes effect when the table shows the result.
    protected double arrivedBalance;

    public RollingNumber balanceLabel = null!;
    public Node? RefreshButton;

    /// The node with the scene's pictures.
    public Node? otherScript;

    protected Purse Purse { get; } = new();

    protected TopUpOffer TopUps { get; private set; } = null!;

    public double dBalance => Purse.Whole;

    /// The balance that the player sees.
    public double ShownBalance => Purse.Total;

    public double getDBalance() => dBalance;

    /// True while a top-up waits to be taken; until then no bet can be changed.
    public bool isRefreshChips => TopUps.IsWaiting;

    /// Takes over the session's balance when the table starts listening, so that a top-up counts once whenever it comes.
    void StartBalance()
    {
        TopUps = new TopUpOffer(RefreshButton);
        HoldBalance(networkManager.dRealChips);
        toldBalance = networkManager.dRealChips;
    }

    protected void HoldBalance(double balance)
    {
        Purse.Hold(balance);
        ShowBalance();
    }

    protected void Credit(double chips)
    {
        if (chips < 0)
            toldBalance = null;
        Purse.Whole += chips;
        ShowBalance();
    }

    /// Adds a win to the balance, for tables whose results don't include the balance.
    protected void AddWin(double won) => HoldBalance(Purse.Total + won);

    /// Adds a win to the balance, along with all earlier top-ups.
    protected void SettleWin(double won)
    {
        AddWin(won + keptTopUp + TopUps.Take());
        keptTopUp = 0;
    }

    /// For bets that were placed earlier and are sent now. The next top-up is not a repeat, whatever its balance.
    protected void OnStakesSent() => toldBalance = null;

    void ShowBalance() => balanceLabel.Show(Purse.Total);

    public virtual void RefreshChips()
    {
        if (isRefreshChips)
            Alerts.HideRefusal();
        HoldBalance(Purse.Total + TopUps.Take());
    }

    /// Returns whether a top-up is in the balance already: the previous top-up, the room's state or a taken win came with the same
    /// balance, with no stake and no result in between.
    bool IsRepeatedTopUp(string command, NetObject message)
    {
        if (command is "CHTBT" or "TIME")
            return false;
        var before = toldBalance;
        toldBalance = command is "refreshChips" or HeldWin.Answer ? message.AmountOrNone("realchips") : null;
        return command == "refreshChips" && before is not null && before == toldBalance;
    }

    /// Handles the house's "refreshChips". isResultHere: a result has arrived that the table has yet to show. isResultDue:
    /// a result is about to arrive.
    protected void HandleTopUp(NetObject message, bool isResultHere, bool isResultDue)
    {
        var amount = message.Amount("refreshAmount");
        if (isResultHere)
            arrivedBalance = message.AmountOrNone("realchips") ?? arrivedBalance + amount;
        else if (isResultDue)
            keptTopUp += amount;
        else
            TopUps.Add(amount);
    }

    /// Adds a top-up to the balance at once, for tables that count it themselves and have no button for top-ups. Returns the
    /// amount.
    protected double AddTopUp(NetObject message)
    {
        var amount = message.Amount("refreshAmount");
        AddWin(amount);
        Alerts.ShowWin("Balance Added");
        return amount;
    }

    /// Called when the expected result will not come.
    protected void OfferKeptTopUp()
    {
        if (keptTopUp > 0)
            TopUps.Add(keptTopUp);
        keptTopUp = 0;
    }

    /// Applies the balance that came with the result, which includes all earlier top-ups.
    protected void SettleBalance()
    {
        keptTopUp = 0;
        TopUps.Take();
        HoldBalance(arrivedBalance);
    }
}
