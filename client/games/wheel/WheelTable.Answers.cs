using System.Globalization;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Wheel;

/// Reading the house's messages, and the balance that comes with them.
public abstract partial class WheelTable
{
    /// Reads "MR" and checks its keys, types and ranges. Returns null if the round failed.
    protected abstract WheelResult? Read(NetObject message);

    protected override void Hear(string command, NetObject message)
    {
        if (command == "MR")
            HearResult(message);
        else if (command == "refreshChips")
            OnTopUp(message);
    }

    protected virtual void OnTopUp(NetObject message) =>
        HearTopUp(message, isResultHere: Turning is { IsFromEarlierRound: false }, isResultDue: isWaitingForResponse && !IsTimed);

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

    /// Returns null if the key is missing or its value isn't text.
    protected static string? TextOf(NetObject message, string key)
    {
        try
        {
            return message.GetUtfString(key)?.Trim();
        }
        catch (InvalidCastException)
        {
            return null;
        }
    }

    protected static int? WholeOf(NetObject message, string key) =>
        int.TryParse(TextOf(message, key), CultureInfo.InvariantCulture, out var whole) ? whole : null;

    protected static double? AmountOf(NetObject message, string key) => Money.TryRead(TextOf(message, key), out var amount) ? amount : null;
}
