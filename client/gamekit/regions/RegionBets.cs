using Step = (Salon.Client.GameKit.BetRegion Region, double Amount)[];

namespace Salon.Client.GameKit;

/// The bets on a table of regions. Each thing that the player does to them is one step, which can be undone. Nothing is checked here.
/// changed: called after each step with the change of the total.
public sealed class RegionBets(Action<double> changed)
{
    readonly List<BetRegion> placed = [];
    readonly Stack<Step> undoList = [], redoList = [];
    Step dictPrevBets = [];

    /// In the order of their first chips.
    public IReadOnlyList<BetRegion> betsPlaced => placed;

    public double totalBetPlaced { get; private set; }

    /// The total of the previous round's bets while they are offered again.
    public double PrevBetsPlaced => dictPrevBets.Sum(bet => bet.Amount);

    public bool HasPreviousBets => dictPrevBets.Length > 0;

    public bool CanUndo => undoList.Count > 0;

    public bool CanRedo => redoList.Count > 0;

    /// Returns whether a bet would exceed its region's maximum if it were doubled.
    public bool IsAnyBetReachedMaxLimit() => placed.Exists(region => region.BetInfo.maxRegionLimit < 2 * region.Stake);

    public void Add(BetRegion region, double amount) => Do([(region, amount)]);

    public void Remove(BetRegion region, double amount) => Add(region, -amount);

    public void Double() => Do(Stakes());

    public void ClearAllBetsOnTable() => Do(Reversed(Stakes()));

    public void Repeat() => Do(dictPrevBets);

    public void ClearPreviousBets() => dictPrevBets = [];

    public void Undo()
    {
        if (!undoList.TryPop(out var step))
            return;
        redoList.Push(step);
        changed(Apply(Reversed(step)));
    }

    public void Redo()
    {
        if (!redoList.TryPop(out var step))
            return;
        undoList.Push(step);
        changed(Apply(step));
    }

    /// Called when a round is over. Its bets leave the table, and are remembered as the previous ones.
    public void ResetBets()
    {
        if (totalBetPlaced > 0)
        {
            dictPrevBets = Stakes();
            Apply(Reversed(dictPrevBets));
        }
        ForgetSteps();
    }

    /// Leaves nothing to undo or redo.
    public void ForgetSteps()
    {
        undoList.Clear();
        redoList.Clear();
    }

    void Do(Step step)
    {
        if (step.Length == 0)
            return;
        undoList.Push(step);
        redoList.Clear();
        changed(Apply(step));
    }

    double Apply(Step step)
    {
        var before = totalBetPlaced;
        foreach (var (region, amount) in step)
        {
            if (amount > 0)
                AddBet_Private(region, amount);
            else
                RemoveBet_Private(region, -amount);
        }
        return totalBetPlaced - before;
    }

    void AddBet_Private(BetRegion region, double amount)
    {
        totalBetPlaced += amount;
        if (!placed.Contains(region))
            placed.Add(region);
        region.OnBetAdded(amount);
    }

    void RemoveBet_Private(BetRegion region, double amount)
    {
        totalBetPlaced -= amount;
        region.OnBetRemoved(amount);
        if (region.Stake <= 0)
            placed.Remove(region);
    }

    Step Stakes() => [.. placed.Select(region => (region, region.Stake))];

    static Step Reversed(Step step) => [.. step.Select(change => (change.Region, -change.Amount))];
}
