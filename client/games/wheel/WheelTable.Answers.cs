using Salon.Net;

namespace Salon.Client.Wheel;

/// Reading the house's messages, and the balance that comes with them.
public abstract partial class WheelTable
{
    /// Reads "MR" and checks its keys, types and ranges. Returns null if the round failed.
    protected abstract WheelResult? Read(NetObject message);

    protected override void Handle(string command, NetObject message)
    {
        if (command == "MR")
            HandleResult(message);
        else if (command == "refreshChips")
            OnTopUp(message);
    }

    protected virtual void OnTopUp(NetObject message) =>
        HandleTopUp(message, isResultHere: Turning is { IsFromEarlierRound: false }, isResultDue: isWaitingForResponse && !IsTimed);

    /// Returns what the house's balance should be, by the table's own count.
    protected double KnownBalance()
    {
        OfferKeptTopUp();
        return Purse.Total + UnsentStake + TopUps.Amount;
    }

    /// Takes over a balance from the house, which doesn't know about bets that are still to be sent.
    protected void TakeBalance(double balance)
    {
        if (UnsentStake > balance)
            ClearAllBetOnTable(isInsufficientBalance: true);
        arrivedBalance = balance - UnsentStake;
        SettleBalance();
        arrivedBalance = balance;
    }
}
