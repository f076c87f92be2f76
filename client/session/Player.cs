namespace Salon.Client.Session;

/// The signed-in player. The card tables keep their balance here.
public sealed class Player
{
    double balance;

    /// Passes the value given to the call, not the resulting balance.
    public event Action<double>? BalanceChanged;

    public string PlayerName { get; set; } = "";

    public void SetPlayerName(string name) => PlayerName = name;

    public double GetBalance() => balance;

    public void SetBalance(double _balance)
    {
        balance = _balance;
        BalanceChanged?.Invoke(_balance);
    }

    public void SetBalance(double _balance, bool bAdd)
    {
        balance += bAdd ? _balance : -_balance;
        BalanceChanged?.Invoke(_balance);
    }
}
