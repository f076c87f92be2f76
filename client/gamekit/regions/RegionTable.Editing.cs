using Step = (Salon.Client.GameKit.BetRegion Region, double Amount)[];

namespace Salon.Client.GameKit;

/// Clear, double, rebet, undo and redo. Whatever the player does to his bets is one step: amounts added, or below 0, taken off.
public abstract partial class RegionTable
{
    readonly Stack<Step> undoList = [], redoList = [];
    Step dictPrevBets = [];

    /// The bets of the round before wait to be laid again; until then no other is.
    public bool IsRebet { get; private set; }

    public double PrevBetsPlaced => dictPrevBets.Sum(bet => bet.Amount);

    bool MayEdit => canAcceptBet && !IsGameInProgress && !IsLeaving && Passes(IsRefreshChips ? RegionTexts.AcceptTopUp : null);

    public void ClearBet()
    {
        if (IsAbleToPlaceOrder() && IsClearButtonEnabled())
            ClearAllBetsOnTable();
    }

    void ClearAllBetsOnTable() => Do(Reversed(Stakes()));

    public void DoubleBet()
    {
        if (!IsAbleToPlaceOrder() || !IsDoubleButtonEnabled())
            return;
        var objection = 2 * totalBetPlaced > MaxBetLimit ? Texts.DoubleExceedsTable
            : IsAnyBetReachedMaxLimit() ? "Some bets will reach max limit, while doubling."
            : totalBetPlaced > dBalance ? "Insufficient Balance!"
            : null;
        if (!Passes(objection))
            return;
        Do(Stakes());
        Play(ClickSound);
    }

    bool IsAnyBetReachedMaxLimit() => placed.Exists(region => region.BetInfo.maxRegionLimit < 2 * region.Stake);

    public void Rebet()
    {
        if (!IsRebet || !MayEdit)
            return;
        var bets = dictPrevBets;
        var isCovered = PrevBetsPlaced <= dBalance;
        ClearPreviousBets();
        if (!Passes(isCovered ? null : "Insufficient Balance"))
            return;
        Do(bets);
        Play(ClickSound);
    }

    /// A timed table makes no offer that the balance doesn't cover.
    bool CheckRebet()
    {
        if (IsRebet && IsTimerGame && PrevBetsPlaced > dBalance)
            ClearPreviousBets();
        return IsRebet;
    }

    /// Ends the offer, and with it all that still tells of the round before.
    internal void ClearPreviousBets()
    {
        Board.ResetResult();
        if (!IsRebet)
            return;
        ResetHandDetailsLabels();
        dictPrevBets = [];
        IsRebet = false;
        StopBlinkRebet();
    }

    public void UndoBet()
    {
        if (!MayEdit || !undoList.TryPop(out var step))
            return;
        redoList.Push(step);
        Apply(Reversed(step));
    }

    public void RedoBet()
    {
        if (!MayEdit || !redoList.TryPop(out var step))
            return;
        undoList.Push(step);
        Apply(step);
    }

    /// A round is over: its bets leave the table, and are kept for Rebet.
    void ResetBets()
    {
        if (totalBetPlaced > 0)
        {
            IsRebet = true;
            dictPrevBets = Stakes();
            ClearAllBetsOnTable();
        }
        undoList.Clear();
        redoList.Clear();
        ShowSteps();
    }

    void Do(Step step)
    {
        undoList.Push(step);
        redoList.Clear();
        Apply(step);
    }

    void Apply(Step step)
    {
        foreach (var (region, amount) in step)
        {
            if (amount > 0)
                AddBet_Private(region, amount);
            else
                RemoveBet_Private(region, -amount);
        }
        ShowSteps();
    }

    void ShowSteps(bool mayBeShown = true)
    {
        EnableUndoButton(mayBeShown && undoList.Count > 0);
        EnableRedoButton(mayBeShown && redoList.Count > 0);
    }

    Step Stakes() => [.. placed.Select(region => (region, region.Stake))];

    static Step Reversed(Step step) => [.. step.Select(change => (change.Region, -change.Amount))];
}
