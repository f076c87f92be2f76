using static Salon.Rules.CardsWar.WarRules;

namespace Salon.Client.CardsWar;

/// Placing chips. Whatever is placed, the balance keeps the play amount once more, so that a war can always be paid.
public sealed partial class CasinoWarController
{
    bool HoldsBets => Model.canPlaceBet && Model.isNormalBetPlaced;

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
            Refuse("PlaceBet", "Place bet first before tie Bet", 1);
        else if (Pays(Model.GetSelectedTieChips(), isfromTieBet: true))
            Model.SetSelectedTieChips();
    }

    public void DoubleBtnPressed()
    {
        if (HoldsBets && Pays(Model.selectedChipAmt, isFromDouble: true))
            Model.SetSelectedDoubleChips();
    }

    public void ClearPressed()
    {
        if (!HoldsBets)
            return;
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
            RefuseForTheWarStake();
        onRebet?.Invoke(lacksWarStake);
    }

    /// Whether so much more may lie on its spot. Tells the player why not.
    public bool CheckBetValidness(int chip, bool isfromTieBet, bool isFromDouble)
    {
        var play = Model.selectedChipAmt + (isfromTieBet ? 0 : chip);
        var tie = Model.selectedTieAmt + (isfromTieBet ? chip : 0);
        var left = Model.dbalance - chip;
        if (left < 0 && !isFromDouble)
            return Refuse("Insufficient Balance!", "You dont have Enough Balance", 2);
        if (play + tie > Model.MaxBetInt || tie > MaxTieBet)
            return Refuse("Max Bet!", LimitText(tie, isFromDouble), 1.5);
        return left >= play || RefuseForTheWarStake();
    }

    void AddNetBetObject()
    {
        if (Model.selectedChips == 0)
            Refuse("SelectChips", "Select a chip first!", 1);
        else if (Pays(Model.GetSelectedChips()))
            Model.SetSelectedChips();
    }

    bool Pays(int amount, bool isfromTieBet = false, bool isFromDouble = false)
    {
        if (!CheckBetValidness(amount, isfromTieBet, isFromDouble))
            return false;
        Model.dbalance -= amount;
        return true;
    }

    string LimitText(int tie, bool isFromDouble) =>
        isFromDouble ? "You will reached max bet value on next Double"
        : tie > MaxTieBet ? "Max Tie Bet Value is 1000"
        : Model.selectedChipAmt == MaxBet ? "You have reached max bet value"
        : "You will reach max bet value";

    bool RefuseForTheWarStake() =>
        Refuse("Insufficient Funds!", "You need to Have twice the Play Amount incase you get cards to go for war!", 2);

    bool Refuse(string title, string message, double seconds)
    {
        app.view.ShowRefusal(title, message, seconds);
        return false;
    }
}
