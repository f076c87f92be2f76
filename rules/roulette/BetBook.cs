/*
 * Keeps the bets of a roulette cloth, with their running total and the shares that the stakes put
 * on the numbers. Staking, removing, doubling and clearing each change the list, the total and the
 * shares together, so that the three agree. No limit is enforced here: RouletteCloth.Accept checks
 * them around its call of Stake.
 */
using System.Collections.Immutable;

namespace Salon.Rules;

/// The bet on one spot.
public sealed class SpotBet(BetType kind, int position, ImmutableArray<int> numbers, int maximum)
{
    public BetType Kind => kind;
    public int Position => position;
    public ImmutableArray<int> Numbers => numbers;
    public int Maximum => maximum;
    public double Amount { get; internal set; }
}

/// The bets on a roulette cloth, one for each spot, in the order in which the spots were first bet on.
public sealed class BetBook(double straightMax)
{
    readonly List<SpotBet> bets = [];

    public IReadOnlyList<SpotBet> Bets => bets;

    public double Total { get; private set; }

    public StraightShares Shares { get; } = new(straightMax);

    public int IndexOf(BetType kind, int position) =>
        bets.FindIndex(bet => bet.Kind == kind && bet.Position == position);

    public double AmountOn(BetType kind, int position)
    {
        var index = IndexOf(kind, position);
        return index < 0 ? 0 : bets[index].Amount;
    }

    /// Adds an amount to the bet on a spot.
    public SpotBet Stake(BetType kind, int position, ImmutableArray<int> numbers, int maximum, double amount)
    {
        // A spot that already has a bet keeps its first numbers and maximum, and only its amount
        // grows.
        var index = IndexOf(kind, position);
        var bet = index < 0 ? new SpotBet(kind, position, numbers, maximum) : bets[index];
        if (index < 0)
            bets.Add(bet);
        Raise(bet, amount);
        Shares.updateBetamounts(numbers, amount);
        return bet;
    }

    public void RemoveAt(int index)
    {
        var bet = bets[index];
        bets.RemoveAt(index);
        // Resetting after the last bet leaves Total at exactly 0, without a rounding residue from
        // the subtraction.
        if (bets.Count == 0)
        {
            Clear();
            return;
        }
        Total -= bet.Amount;
        Shares.clearBetamountsArray(bet.Numbers, bet.Amount);
    }

    public void Double()
    {
        foreach (var bet in bets)
            Raise(bet, bet.Amount);
        Shares.doubleStriaghtBets();
    }

    public void Clear()
    {
        bets.Clear();
        Total = 0;
        Shares.initmaxbets();
    }

    /// <summary>
    /// Tells whether doubling would take a bet past its maximum: if that is 1000, a bet of 500 can
    /// still double, but 501 can't.
    /// </summary>
    public bool isAnyBetReachedMaxBet() => bets.Any(bet => bet.Amount * 2 > bet.Maximum);

    void Raise(SpotBet bet, double amount)
    {
        bet.Amount += amount;
        Total += amount;
    }
}
