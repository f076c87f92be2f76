using Salon.Engine;
using Salon.Net;

namespace Salon.Client.GameKit;

/// The balance, and chips that the house adds to it. The balance that comes with a result contains every top-up that came
/// before it, so a top-up is offered to the player only while no result is on its way.
public abstract partial class TableLogic
{
    double keptTopUp;
    double? lastTopUpBalance;

    /// What came with the last result. It counts from the moment when the table shows the result.
    protected double arrivedBalance;

    public RollingNumber balanceLabel = null!;
    public Node? RefreshButton;

    /// Holds the scene's pictures.
    public Node? otherScript;

    protected Purse Purse { get; } = new();

    protected TopUpOffer TopUps { get; private set; } = null!;

    public double dBalance => Purse.Whole;

    /// The balance that the player sees.
    public double ShownBalance => Purse.Total;

    public double getDBalance() => dBalance;

    /// A top-up waits to be taken; until then no bet moves.
    public bool isRefreshChips => TopUps.IsWaiting;

    void StartBalance()
    {
        TopUps = new TopUpOffer(RefreshButton);
        After(0.01, GetBalance);
    }

    void GetBalance() => HoldBalance(networkManager.dRealChips);

    protected void HoldBalance(double balance)
    {
        Purse.Hold(balance);
        ShowBalance();
    }

    protected void Credit(double chips)
    {
        if (chips < 0)
            lastTopUpBalance = null;
        Purse.Whole += chips;
        ShowBalance();
    }

    /// For tables whose results tell no balance.
    protected void AddWin(double won)
    {
        if (won < 0)
            lastTopUpBalance = null;
        HoldBalance(Purse.Total + won);
    }

    /// The same, with all top-ups before.
    protected void SettleWin(double won)
    {
        AddWin(won + keptTopUp + TopUps.Take());
        keptTopUp = 0;
    }

    /// For bets that were laid some time ago and go out now. The next top-up is no repeat, whatever balance it names.
    protected void OnStakesSent() => lastTopUpBalance = null;

    void ShowBalance() => balanceLabel.Show(Purse.Total);

    public void RefreshChips() => HoldBalance(Purse.Total + TopUps.Take());

    /// A repeat names the same balance as the top-up before it, with no stake and no result between them.
    bool IsRepeatedTopUp(string command, NetObject told)
    {
        if (command is "CHTBT" or "TIME")
            return false;
        var before = lastTopUpBalance;
        lastTopUpBalance = command == "refreshChips" ? told.AmountOrNone("realchips") : null;
        return before is not null && before == lastTopUpBalance;
    }

    /// For the house's "refreshChips". isResultHere: it has told a result that the table has yet to show. isResultDue: it is
    /// about to tell one.
    protected void HearTopUp(NetObject told, bool isResultHere, bool isResultDue)
    {
        var amount = told.Amount("refreshAmount");
        if (isResultHere)
            arrivedBalance = told.AmountOrNone("realchips") ?? arrivedBalance + amount;
        else if (isResultDue)
            keptTopUp += amount;
        else
            TopUps.Add(amount);
    }

    /// The result that was due will not come.
    protected void OfferKeptTopUp()
    {
        if (keptTopUp > 0)
            TopUps.Add(keptTopUp);
        keptTopUp = 0;
    }

    /// Takes over the balance that came with the result, and with it all top-ups before.
    protected void SettleBalance()
    {
        keptTopUp = 0;
        TopUps.Take();
        HoldBalance(arrivedBalance);
    }
}
