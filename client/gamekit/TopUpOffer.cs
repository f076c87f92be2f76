using Salon.Engine;

namespace Salon.Client.GameKit;

/// Chips that the house has added to the balance. A button offers them, and they are added to the table's balance when the
/// player takes them.
public sealed class TopUpOffer
{
    readonly Node? button;

    public TopUpOffer(Node? button)
    {
        this.button = button;
        button?.Active = false;
    }

    public bool IsWaiting { get; private set; }

    public double Amount { get; private set; }

    /// Adds an amount to the offer. Amounts that arrive before the player takes them add up.
    public void Add(double amount)
    {
        Amount += amount;
        IsWaiting = true;
        button?.Active = true;
    }

    /// Ends the offer and returns its amount.
    public double Take()
    {
        var amount = Amount;
        Amount = 0;
        IsWaiting = false;
        button?.Active = false;
        return amount;
    }
}
