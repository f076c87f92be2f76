/*
 * Turns the events of the model and the controller into chips, buttons, signs and alerts. OnStart
 * subscribes the handlers, so the scene must have filled the public fields, the model and the
 * controller before it runs. From then on, chosen chips go through ShowPile, and deal, war, fold,
 * refusal, clear and rebet each have a handler. OffersWar and OffersRebet hold the two choices
 * that can be open, and setting them also switches the buttons that belong to them.
 */
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;
using Salon.Rules.CardsWar;

namespace Salon.Client.CardsWar;

/// <summary>
/// Deal to Double must keep the order of the array in EnableDisableButtons, which finds a button's
/// value by counting up from Deal.
/// </summary>
public enum CasinoWarButtons { None, Deal, War, Fold, Rebet, Clear, Double, all }

/// Chips, buttons and messages.
public sealed partial class CasinoWarView : CasinoWarElement
{
    const string warClip = "Table/war";

    public RollingNumber playLabel = null!;
    public TableSign winLabel = null!;
    public Label handLabel = null!;
    public Button TieRegionBtn = null!, BetRegionBtn = null!;
    /// Cover the spots from the end of a round until the rebet.
    public Node BetRaycaster = null!, TieRaycaster = null!;
    public Node dealButton = null!, rebetButton = null!, warButton = null!, clearButton = null!, foldButton = null!, doubleButton = null!;
    /// The layer on which chips are drawn while they leave.
    public Node chipsParent = null!;

    CasinoWarPlayerModel Model => app.playerModel;

    ChipPile[] Piles => [Model.BetRegion, Model.TieRegion, Model.WarRegion];

    /// <summary>
    /// The setter shows or hides War and Fold together, and the sign's prompt reads the getter, so
    /// buttons and prompt agree.
    /// </summary>
    bool OffersWar
    {
        get;
        set => EnableDisableButtons(field = value, CasinoWarButtons.War, CasinoWarButtons.Fold);
    }

    /// From the end of a round until the player presses Rebet, no chips can be placed.
    bool OffersRebet
    {
        get;
        set
        {
            // Beside the button, the covers over both spots follow the value. A click on a cover
            // reaches BetRayCastClicked, which asks for the rebet.
            EnableDisableButtons(field = value, CasinoWarButtons.Rebet);
            BetRaycaster.Active = TieRaycaster.Active = value;
        }
    }

    protected override void OnStart()
    {
        Model.onselectedChipSub += UpdateSelectedChips;
        Model.onTieselectedChipSub += UpdateSelectedTieChips;
        app.controller.distributionForCards += DistributeCard;
        app.controller.onDealPressed += ProcessAfteDealSequence;
        app.controller.onWarOrFoldPressed += ProcessWarSequence;
        app.controller.onClearPressed += ClearAll;
        app.controller.onRebet += RedisplayChips;
        app.controller.onRefused += ShowChoiceAgain;
        app.controller.onMenuBtnPressed += OpenButtonTabsInMenu;
        // The first case that holds decides. An open tie comes before the test for locked bets,
        // which would leave the sign without a prompt.
        winLabel.Asks = () =>
            OffersWar ? "WAR OR FOLD"
            : !Model.canPlaceBet || IsDealing ? null
            : OffersRebet ? "PRESS REBET"
            : TableSign.PlaceBets;
        EnableDisableButtons(false, CasinoWarButtons.all);
        // The button is hidden already, but the setter also takes the covers off the spots.
        OffersRebet = false;
        WarAnim.Active = MenuButton.Node.Active = historyPanel.Active = rulesPanel.Active = false;
    }

    /// <summary>
    /// Chips are drawn for whole tens: 57 is split as 50, and less than 10 gives no chips. ShowPile
    /// passes the exact amount along with them.
    /// </summary>
    public static List<double> FindDesiredChips(int amount) => amount < 10 ? [] : WarRules.Chips.Split(amount - amount % 10);

    public void EnableDisableButtons(bool show, params ReadOnlySpan<CasinoWarButtons> which)
    {
        Node[] buttons = [dealButton, warButton, foldButton, rebetButton, clearButton, doubleButton];
        for (var i = 0; i < buttons.Length; i++)
        {
            // With i = 3, Deal + 3 is Rebet, which belongs to rebetButton.
            if (which.Contains(CasinoWarButtons.Deal + i) || which.Contains(CasinoWarButtons.all))
                buttons[i].Active = show;
        }
    }

    /// Shows an alert, unless another one is open. Returns whether it is shown.
    public bool ShowAlertBox(string title, string message, double seconds, bool autoClose = true) =>
        autoClose ? app.Alerts.Show(message, AlertKind.Notice, seconds, title) : app.Alerts.Show(message, AlertKind.Waiting, null, title);

    public void ShowRefusal(string title, string message, double seconds)
    {
        // The error sound is tied to the result of Refuse, so a refusal that is not taken up stays
        // silent.
        if (app.Alerts.Refuse(message, seconds: seconds, heading: title))
            app.PlaySound("ModernUI/Audio/mirel_error");
    }

    public void HideALertBox() => app.hideAlertBox();

    public void BetRayCastClicked() => ShowRefusal("Alert", "Please Click on Rebet Button!", 1.2);

    void UpdateSelectedChips(int amount, ChipPile anchor)
    {
        ShowPile(amount, anchor);
        ShowBettingButtons(true);
    }

    /// <summary>
    /// Unlike a bet on the play spot, a tie bet does not bring up Deal, Double and Clear.
    /// </summary>
    void UpdateSelectedTieChips(int amount, ChipPile anchor) => ShowPile(amount, anchor);

    void UpdateSelectedChipsForWar(int amount, ChipPile anchor) => ShowPile(amount, anchor);

    void ShowPile(int amount, ChipPile pile)
    {
        // The sound must be chosen before Show changes the pile: chips on chips sound different
        // from chips on bare felt. An amount of 0 makes no sound.
        if (amount > 0)
            app.PlaySound(pile.Values.Count > 0 ? "Table/chip" : "Table/chip_felt");
        pile.Show(FindDesiredChips(amount), amount);
        ShowAmounts();
    }

    void ShowAmounts()
    {
        app.ShowBalance();
        playLabel.Show(Model.totalBet);
    }

    void ShowBettingButtons(bool show) =>
        EnableDisableButtons(show, CasinoWarButtons.Deal, CasinoWarButtons.Double, CasinoWarButtons.Clear);

    void EnableSpots(bool enable) => BetRegionBtn.Interactable = TieRegionBtn.Interactable = enable;

    /// <summary>
    /// Takes away what the player could still press before the cards come. UpdateViewForGameOver
    /// gives the menu back after the round, ShowChoiceAgain after a refused deal.
    /// </summary>
    void ProcessAfteDealSequence()
    {
        HideALertBox();
        ShowBettingButtons(false);
        menuButtonAction(false);
        ClearAllTween();
    }

    void ProcessWarSequence()
    {
        // Hides War and Fold together, so the choice cannot be made twice.
        OffersWar = false;
        winLabel.Clear();
        if (Model.isAllowedToGoWar)
        {
            app.PlaySound(warClip);
            WarAnim.Active = true;
            // The war bet equals the play bet, so the same amount is drawn on the war spot.
            UpdateSelectedChipsForWar(Model.selectedChipAmt, Model.WarRegion);
        }
        ClearAllTween();
    }

    void ShowChoiceAgain()
    {
        WarAnim.Active = false;
        Model.WarRegion.Leave(chipsParent, goesHome: true);
        ShowAmounts();
        // isGameOn tells which bet was refused. If the round is on, it was the war bet: War and
        // Fold return and the menu stays locked. Otherwise it was the deal, and the betting
        // buttons and the menu return.
        OffersWar = Model.isGameOn;
        ShowBettingButtons(!Model.isGameOn);
        menuButtonAction(!Model.isGameOn);
        ShowRefusal("Alert", "The bet was not accepted", CardTable.AlertSeconds);
    }

    void ClearAll()
    {
        // After Leave, a running deal must not show its outcome, because the model has already dropped the round.
        StopRoutine(nameof(DistributeCardsRoutine));
        // Looks at the play spot before the piles leave, so that clearing an empty spot is silent.
        if (Model.BetRegion.Values.Count > 0)
            app.PlaySound("ModernUI/Audio/mirel_collect");
        foreach (var pile in Piles)
            pile.Leave(chipsParent, goesHome: true);
        ShowBettingButtons(false);
        ShowAmounts();
        EnableSpots(true);
    }

    /// <summary>
    /// The offer ends and the spots open even if the old bets cannot be placed again, so the player
    /// can choose other chips. warInsufficiency suppresses the message about the balance.
    /// </summary>
    void RedisplayChips(bool warInsufficiency)
    {
        OffersRebet = false;
        EnableSpots(true);
        winLabel.Clear();
        if (Model.isAllowedToRebet)
        {
            UpdateSelectedChips(Model.selectedChipAmt, Model.BetRegion);
            UpdateSelectedTieChips(Model.selectedTieAmt, Model.TieRegion);
        }
        else if (!warInsufficiency)
        {
            ShowRefusal("Insufficient Balance!", "You dont have balance to rebet previous total chips, Please Update chips!", 2.5);
        }
    }
}
