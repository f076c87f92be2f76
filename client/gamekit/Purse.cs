namespace Salon.Client.GameKit;

/// A player's balance at a table. Only whole chips can be staked; the fraction is kept separately.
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
