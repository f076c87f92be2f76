using System.Numerics;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// What the player may do to his bets, and when.
public abstract partial class RegionTable
{
    /// What every chip on a region is a copy of.
    public Node? pfChipPlaced;
    public Vector3 ChipScale = Vector3.One;

    /// Each is named by the value of its chip.
    public List<Sprite> SpriteChips = [];

    /// A chip that doesn't fit is cut to what fits.
    public bool PlaceBetPartially;

    /// Taking a bet off takes no more than the chosen chip.
    public bool RemoveBetPartially;

    public bool MultipleChipsOnBetRegion = true;

    /// Of all bets together.
    public double MinBetLimit = 1, MaxBetLimit = 1000;

    public double totalBetPlaced => Bets.totalBetPlaced;

    /// The bets of the round before wait to be laid again; until then no other is.
    public bool IsRebet => Bets.HasPreviousBets;

    bool MayEdit => canAcceptBet && !IsGameInProgress && !IsLeaving && !TopUpWaits();

    bool IsAbleToPlaceOrder() => !IsLeaving && Passes(
        IsGameInProgress ? "Please wait"
        : isRefreshChips ? RegionTexts.AcceptTopUp
        : !canAcceptBet ? "No more play Please"
        : IsRebet ? Texts.RebetWaits
        : Chips.BetAmount == 0 ? Texts.NoChipChosen
        : null);

    bool IsBetValid(BetRegion region, ChipCheck chip) => Passes(Board.Objection(region) ?? Objection(chip));

    protected virtual string? Objection(ChipCheck chip) => chip.TooLittle ?? chip.TooMuch;

    public void PlaceBet(BetRegion region)
    {
        var chip = new ChipCheck(Chips.BetAmount, region.BetInfo, dBalance, totalBetPlaced, MaxBetLimit, PlaceBetPartially);
        if (!IsAbleToPlaceOrder() || !IsBetValid(region, chip))
            return;
        Play(region.Stake > 0 ? ClickSound : FeltSound);
        Bets.Add(region, chip.Amount);
    }

    public void RemoveBet(BetRegion region)
    {
        if (region.Stake > 0 && IsAbleToPlaceOrder())
            WithSound(() => Bets.Remove(region, RemoveBetPartially ? Math.Min(Chips.BetAmount, region.Stake) : region.Stake));
    }

    public void ClearBet()
    {
        if (IsAbleToPlaceOrder() && buttons.IsClearButtonEnabled())
            WithSound(Bets.ClearAllBetsOnTable);
    }

    public void DoubleBet()
    {
        if (!IsAbleToPlaceOrder() || !buttons.IsDoubleButtonEnabled())
            return;
        var objection = 2 * totalBetPlaced > MaxBetLimit ? Texts.DoubleExceedsTable
            : Bets.IsAnyBetReachedMaxLimit() ? "Some bets will reach max limit, while doubling."
            : totalBetPlaced > dBalance ? "Insufficient Balance!"
            : null;
        if (Passes(objection))
            WithSound(Bets.Double);
    }

    public void UndoBet()
    {
        if (MayEdit)
            WithSound(Bets.Undo);
    }

    public void RedoBet()
    {
        if (MayEdit)
            WithSound(Bets.Redo);
    }

    public void Rebet()
    {
        if (!IsRebet || !MayEdit)
            return;
        Display.ResetHandDetailsLabels();
        if (Passes(Bets.PrevBetsPlaced > dBalance ? "Insufficient Balance" : null))
            WithSound(Bets.Repeat);
        EndOffer();
    }

    /// A timed table makes no offer that the balance doesn't cover.
    bool CheckRebet()
    {
        if (IsTimerGame && Bets.PrevBetsPlaced > dBalance)
            ForgetRound();
        return IsRebet;
    }

    /// Takes away all that still tells of the round before.
    internal void ForgetRound()
    {
        Display.ResetHandDetailsLabels();
        Display.SetTotalBetLabel(totalBetPlaced > 0 ? totalBetPlaced : null);
        EndOffer();
    }

    void EndOffer()
    {
        Board.ResetResult();
        Bets.ClearPreviousBets();
        buttons.EnableRebetButton(false);
    }

    /// Chips that come click, and those that go home are collected.
    void WithSound(Action change)
    {
        var before = totalBetPlaced;
        change();
        if (totalBetPlaced != before)
            Play(totalBetPlaced > before ? ClickSound : CollectSound);
    }

    protected virtual void OnBetsChanged(double added)
    {
        ShowSteps();
        if (added == 0)
            return;
        Credit(-added);
        Display.SetTotalBetLabel(totalBetPlaced);
        Display.ClearOutcome();
        buttons.ShowActions(totalBetPlaced > 0);
    }

    void ShowSteps(bool mayBeShown = true)
    {
        buttons.EnableUndoButton(mayBeShown && Bets.CanUndo);
        buttons.EnableRedoButton(mayBeShown && Bets.CanRedo);
    }

    public virtual void EnableBetRegions(bool enabled)
    {
        foreach (var region in Regions.All)
            region.Node.Active = enabled;
    }
}
