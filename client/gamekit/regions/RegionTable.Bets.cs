using System.Numerics;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// What the player can do with his bets, and when.
public abstract partial class RegionTable
{
    /// The template of the chips on regions.
    public Node? pfChipPlaced;
    public Vector3 ChipScale = Vector3.One;

    /// The name of each is the value of its chip.
    public List<Sprite> SpriteChips = [];

    /// If true, a chip that doesn't fit is reduced to the amount that does.
    public bool PlaceBetPartially;

    /// If true, removing a bet removes at most the value of the chosen chip.
    public bool RemoveBetPartially;

    public bool MultipleChipsOnBetRegion = true;

    /// The limits for all bets together.
    public double MinBetLimit = 1, MaxBetLimit = 1000;

    public double totalBetPlaced => Bets.totalBetPlaced;

    /// True while the previous round's bets are offered again. Until the player presses Rebet, he can't place any others.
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

    /// Returns whether to offer the previous bets. A timed table drops them if the balance doesn't cover them.
    bool CheckRebet()
    {
        if (IsTimerGame && Bets.PrevBetsPlaced > dBalance)
            ForgetRound();
        return IsRebet;
    }

    /// Clears everything that shows the previous round, and its offer.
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

    /// Plays the sound of placed chips if the total has grown, and that of collected chips if it has shrunk.
    void WithSound(Action change)
    {
        var before = totalBetPlaced;
        change();
        if (totalBetPlaced != before)
            Play(totalBetPlaced > before ? ClickSound : CollectSound);
    }

    void OnBetsChanged(double added)
    {
        ShowSteps();
        if (added == 0)
            return;
        HideAlertBox();
        Credit(-added);
        Display.SetTotalBetLabel(totalBetPlaced);
        Display.ClearOutcome();
        buttons.ShowActions(totalBetPlaced > 0);
        if (added > 0)
            Board.ResetResult();
    }

    void ShowSteps()
    {
        var isOpen = canAcceptBet && !IsGameInProgress;
        buttons.EnableUndoButton(isOpen && Bets.CanUndo);
        buttons.EnableRedoButton(isOpen && Bets.CanRedo);
    }

    public virtual void EnableBetRegions(bool enabled)
    {
        foreach (var region in Regions.All)
            region.Node.Active = enabled;
    }
}
