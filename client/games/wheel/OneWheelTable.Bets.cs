/*
 * Keeps the player's stakes in step with his balance: placing, removing and doubling each pair a
 * change in SpotBets with a Credit of the opposite sign. SpotBets moves no money, so a new way of
 * changing bets has to do both. Placing and doubling first ask RefusesChange, then check the
 * balance and the limits. Lay swaps the chip on the spot and refreshes the total.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Wheel;

/// What the player does with his bets.
public abstract partial class OneWheelTable
{
    readonly SpotBets bets = new();

    /// <summary>
    /// Copied for each chip that is laid. It must carry a PlacedChip, or UpdatePlacedChip fails.
    /// </summary>
    public Node chipPlacedPrefab = null!;

    public IReadOnlyList<betInfo> allBetsInfo => bets.All;

    public override double totalBet => bets.Total;

    public override NetArray allBets => bets.ToSend();

    public virtual bool TakesSpotKeys => !IsWindowOpened && !isAutoSpinOn && !HoldsWin;

    public double getBetAmtOnPos(int bettype, string betPos) => bets.On(bettype, betPos);

    /// Returns whether the spot can't take or give back a chip now, and tells the player why.
    public virtual bool RefusesAtSpot(bool isRemoval) =>
        RefusesChange(Texts.WaitAtSpot, isRemoval ? Texts.RepeatAtRemoval : Texts.RepeatAtSpot);

    public virtual void AddNetBetObject(WheelSpot betRegion)
    {
        if (RefusesChange(Texts.WaitAtSpot, Texts.RepeatAtPlacing) || !checkValidness(betRegion) || ExceedsLimit(betRegion))
            return;
        // The first chip on an empty table clears what the last result left on show.
        if (totalBet == 0)
            EndResult();
        var lay = betRegion.getTotalBetAmount();
        Credit(-betAmt);
        Lay(betRegion, lay + betAmt);
        Sound(lay > 0 ? "Table/chip" : "Table/chip_felt");
    }

    /// Sets the spot's bet to that amount. No money moves.
    protected void Lay(WheelSpot spot, double amount)
    {
        bets.Set(spot, amount, UpdatePlacedChip(spot, amount));
        ShowTotal();
    }

    Node UpdatePlacedChip(WheelSpot spot, double amount)
    {
        // Takes the last face not above the amount, so the faces must ascend: with 2, 5 and 10, a
        // stake of 7 gets the 5. A stake below them all gets the first.
        var face = ChipFaces.LastOrDefault(value => value <= amount, ChipFaces[0]);
        var text = ChipLook.Short((int)amount);
        var chip = chipPlacedPrefab.Copy(spot.ChipPlace);
        chip.LocalPosition = default;
        var look = ChipLook.Of(face) with { Text = text };
        chip.Get<PlacedChip>()!.Face = Painted.Get($"lying chip {face} of {text}", density => ChipPainter.PaintPlaced(look, density));
        chip.Active = true;
        return chip;
    }

    public void RemoveBet(int _betType, string _betPos)
    {
        // Remove returns 0 for a spot without a bet, and then nothing is credited.
        if (!bIsnewBet || bets.Remove(_betType, _betPos) is not (> 0 and var stake))
            return;
        Alerts.HideRefusal();
        Credit(stake);
        HasDoubled &= totalBet > 0;
        ShowTotal();
        Sound("ModernUI/Audio/mirel_collect");
    }

    public override void DoubleBet()
    {
        if (RefusesChange(Texts.WaitAtButton, Texts.RepeatAtDouble)
            || (WhyNotDouble is { } why && Refuses(true, why))
            || totalBet == 0)
            return;
        Alerts.HideRefusal();
        // Paid before the loop, because each Lay raises totalBet.
        Credit(-totalBet);
        // Lay replaces entries of the list, so the loop runs over a copy.
        foreach (var bet in bets.All.ToArray())
            Lay(bet.Spot, 2 * bet.betPlaced);
        HasDoubled = true;
        Sound("Table/chip");
    }

    /// Places a chip on every odd or every even number; 0 counts as even.
    public virtual void OddEvenBet(bool odd)
    {
        var spots = Array.FindAll(betRegions, spot => spot.IsOdd == odd);
        var needed = spots.Length * betAmt;
        // Balance and table limit are tested for the whole group: 5 spots at 10 need 50.
        // AddNetBetObject then tests each spot again.
        if (RefusesChange(Texts.WaitAtButton, Texts.RepeatAtDouble)
            || Refuses(betAmt == 0, Texts.NoChip)
            || Refuses(dBalance < needed, Texts.TooLittleForOddEven)
            || Refuses(maxTotalBetLimit < needed + totalBet, "Odd/Even Bet Can't be done, due to Max Bet Limit ")
            || Refuses(isAnyOddEvenBetReachedMaxBet(spots), OverSpotLimit))
            return;
        Alerts.HideRefusal();
        foreach (var spot in spots)
            AddNetBetObject(spot);
    }

    protected override void DropBets() => bets.Clear();

    protected override void ShowChips(bool shown) => bets.ShowChips(shown);
}
