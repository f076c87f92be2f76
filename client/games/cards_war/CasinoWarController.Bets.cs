/*
 * Takes the player's chips before the deal. A new bet goes through TryPay, which checks it with
 * ObjectionTo and takes the amount off the balance; the caller then adds it to the model. Clearing
 * gives the whole sum back, and Rebet places the amounts kept from the last round without going
 * through TryPay. These moves need Model.canPlaceBet, which is false from the deal until the round
 * ends or the deal is refused.
 */
using static Salon.Rules.CardsWar.WarRules;

namespace Salon.Client.CardsWar;

/// Placing chips. The remaining balance must cover the play amount once more, to pay for a war.
public sealed partial class CasinoWarController
{
    static readonly Refusal noWarStake =
        new("Insufficient Funds!", "You need to Have twice the Play Amount incase you get cards to go for war!", 2);

    public bool CanDouble => ObjectionTo(Model.selectedChipAmt, isTieBet: false, isDouble: true) is null;

    bool HasBets => Model.canPlaceBet && Model.isNormalBetPlaced;

    public void SelectChips(int value) => Model.selectedChips = value;

    public void PlaceChips()
    {
        if (Model.canPlaceBet)
            AddNetBetObject();
    }

    public void PlaceTieBet()
    {
        if (!Model.canPlaceBet)
            return;
        if (!Model.isNormalBetPlaced)
            Refuse(new("PlaceBet", "Place bet first before tie Bet", 1));
        else if (TryPay(Model.GetSelectedTieChips(), isfromTieBet: true))
            Model.SetSelectedTieChips();
    }

    public void DoubleBtnPressed()
    {
        if (HasBets && TryPay(Model.selectedChipAmt, isFromDouble: true))
            Model.SetSelectedDoubleChips();
    }

    public void ClearPressed()
    {
        if (!HasBets)
            return;
        // totalBet has to be paid back before DropBets sets it to zero.
        Model.dbalance += Model.totalBet;
        Model.DropBets();
        onClearPressed?.Invoke();
    }

    public void Rebet()
    {
        if (!Model.canPlaceBet || Model.isNormalBetPlaced)
            return;
        app.view.HideALertBox();
        Model.isAllowedToRebet = Model.dbalance >= Model.totalBet + Model.selectedChipAmt;
        // Worked out before DropBets clears the amounts. With play 100 and tie 50, a rebet needs
        // 250; a balance from 150 up to that lacks only the war stake, and below 150 the bets are
        // dropped without this refusal.
        var lacksWarStake = !Model.isAllowedToRebet && Model.dbalance >= Model.totalBet;
        if (Model.isAllowedToRebet)
        {
            Model.dbalance -= Model.totalBet;
            Model.isNormalBetPlaced = true;
            Model.isTieBetPlaced = Model.selectedTieAmt > 0;
        }
        else
        {
            Model.DropBets();
        }
        if (lacksWarStake)
            Refuse(noWarStake);
        onRebet?.Invoke(lacksWarStake);
    }

    /// Returns whether the chip may be added to its bet. If not, the player is told why.
    public bool CheckBetValidness(int chip, bool isfromTieBet, bool isFromDouble)
    {
        if (ObjectionTo(chip, isfromTieBet, isFromDouble) is not { } objection)
            return true;
        Refuse(objection);
        return false;
    }

    Refusal? ObjectionTo(int chip, bool isTieBet, bool isDouble)
    {
        var play = Model.selectedChipAmt + (isTieBet ? 0 : chip);
        var tie = Model.selectedTieAmt + (isTieBet ? chip : 0);
        var left = Model.dbalance - chip;
        // A double that the balance can't cover goes on to the checks below, and gets the limit or
        // the war refusal instead.
        if (left < 0 && !isDouble)
            return new("Insufficient Balance!", "You dont have Enough Balance", 2);
        if (play + tie > Model.MaxBetInt || tie > MaxTieBet)
            return new("Max Bet!", LimitText(tie, isDouble), 1.5);
        // What is left has to match the whole play bet. With a balance of 250 and play at 100, a
        // chip of 50 passes (200 against 150), but a chip of 100 doesn't (150 against 200).
        return left < play ? noWarStake : null;
    }

    void AddNetBetObject()
    {
        if (Model.selectedChips == 0)
            Refuse(new("SelectChips", "Select a chip first!", 1));
        else if (TryPay(Model.GetSelectedChips()))
            Model.SetSelectedChips();
    }

    bool TryPay(int amount, bool isfromTieBet = false, bool isFromDouble = false)
    {
        if (!CheckBetValidness(amount, isfromTieBet, isFromDouble))
            return false;
        app.Alerts.HideRefusal();
        Model.dbalance -= amount;
        return true;
    }

    /// <summary>
    /// The tie argument already includes the chip being placed, while selectedChipAmt doesn't.
    /// </summary>
    string LimitText(int tie, bool isFromDouble) =>
        isFromDouble ? "You will reached max bet value on next Double"
        : tie > MaxTieBet ? "Max Tie Bet Value is 1000"
        : Model.selectedChipAmt == MaxBet ? "You have reached max bet value"
        : "You will reach max bet value";

    void Refuse(Refusal why) => app.view.ShowRefusal(why.Title, why.Message, why.Seconds);

    /// An alert that explains a refused bet. Seconds is how long it is shown.
    sealed record Refusal(string Title, string Message, double Seconds);
}
