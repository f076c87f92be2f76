namespace Salon.Client.GameKit;

/// A player's balance at a table. Only whole chips are staked; the rest of a balance lies beside them.
public sealed class Purse
{
    public double Whole { get; set; }

    public double Fraction { get; private set; }

    public double Total => Whole + Fraction;

    public void Hold(double balance)
    {
        balance = Math.Round(balance, 2);
        Whole = Math.Truncate(balance);
        Fraction = balance - Whole;
    }
}
