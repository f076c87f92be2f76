/*
 * Plays the deal of a round as a timed routine, shows its result and clears the table.
 * DistributeCard starts DistributeCardsRoutine, which has DealPair fly the cards in, calls
 * ShowOutcome, and then either offers war on an open tie or ends in UpdateViewForGameOver. Cards
 * keeps the first pair on the table during a war and is emptied when the table is cleared.
 */
using System.Numerics;
using Salon.Client.Cards;
using Salon.Engine;
using Salon.Rules.Cards;
using Salon.Rules.CardsWar;
using static Salon.Client.CardsWar.WarPrint;

namespace Salon.Client.CardsWar;

/// The deal and its outcome.
public sealed partial class CasinoWarView
{
    const double FlightSeconds = 0.5, Beat = 0.75;

    static readonly Vector2 playerDeck = new(PlayerX, CardY), dealerDeck = new(DealerX, CardY), warShift = new(22, 14);

    /// Above the upper edge of the stage.
    static readonly Vector2 cardOrigin = new(640, -110);

    public CardPack pack = null!;
    public Node cardsParent = null!, WarAnim = null!;

    public List<CardFlight> Cards { get; } = [];

    public bool IsDealing { get; private set; }

    void DistributeCard(PlayingCard playerCard, PlayingCard dealerCard) => StartRoutine(DistributeCardsRoutine(playerCard, dealerCard));

    IEnumerator<Wait> DistributeCardsRoutine(PlayingCard playerCard, PlayingCard dealerCard)
    {
        // The controller resets these as soon as the first wait begins.
        var hasFolded = Model.folded;
        var staked = Model.totalBet;
        var returned = Model.GetTotalWinAmt();
        IsDealing = true;
        EnableSpots(false);
        handLabel.Text = Model.handID;
        if (Model.isAllowedToGoWar)
        {
            // ProcessWarSequence has made the emblem visible. The pause equals the 0.75 seconds of
            // its clash, so the swords are at rest when it is switched off.
            yield return Wait.Seconds(Beat);
            WarAnim.Active = false;
            yield return Wait.Seconds(0.25);
        }
        // A fold brings no new cards and goes straight to the outcome.
        if (!hasFolded)
            yield return StartRoutine(DealPair(playerCard, dealerCard));
        yield return Wait.Seconds(Beat);
        ShowOutcome(staked, returned);
        yield return Wait.Seconds(Model.isGameOn ? Beat : 2 * Beat);
        if (!Model.isGameOn)
            HideALertBox();
        yield return Wait.Frame;
        IsDealing = false;
        if (Model.isGameOn)
            OffersWar = true;
        else
            UpdateViewForGameOver(Model.winAmountInOneHand > 0);
    }

    IEnumerator<Wait> DealPair(PlayingCard playerCard, PlayingCard dealerCard)
    {
        // A second pair lies 22 to the right of and 14 below the first, which stays partly
        // visible. The count is read before the loop, because Cards grows inside it.
        var shift = Cards.Count > 0 ? warShift : default;
        foreach (var (face, deck) in new[] { (playerCard, playerDeck), (dealerCard, dealerDeck) })
        {
            var card = CardFlight.Add(cardsParent, pack, cardOrigin, deck == playerDeck ? 40 : -40);
            card.DealTo(deck + shift, face, FlightSeconds);
            yield return Wait.Seconds(FlightSeconds);
            Cards.Add(card);
        }
        var lead = WarRules.Compare(playerCard, dealerCard);
        // Player before dealer is the order of the loop, so ^2 is the player's new card and ^1 the
        // dealer's, also when four cards lie there after a war. Equal cards light up neither.
        if (lead != 0)
            Cards[lead > 0 ? ^2 : ^1].LightUp();
    }

    void ShowOutcome(double staked, double returned)
    {
        var tieWin = Model.tieWinAmountInOneHand;
        var win = Model.winAmountInOneHand;
        // ShowAlertBox gives way to an open alert, so the old one has to close first.
        HideALertBox();
        if (tieWin > 0)
        {
            app.ShowBalance();
            // The tie chips go home now, as the round may still go on with a choice of war or
            // fold.
            Model.TieRegion.Leave(chipsParent, goesHome: true);
            app.Alerts.ShowWin("You won on tie bet " + NumberText.Of(tieWin), 1.5, "You Won!");
        }
        else if (win > 0)
            ShowWin(win, returned > win ? staked - Model.selectedTieAmt : staked);
        else if (Model.isGameOn)
            ShowAlertBox("Its a Tie", "Choose War or Fold", 0, autoClose: false);
        else
            ShowAlertBox("You Lose", "Play Again", 1.5);

        // While the round is open, the sign can tell the tie bet's result only; the main bet is
        // still undecided.
        if (!Model.isGameOn)
            app.ShowOutcome(winLabel, win > 0 ? returned : 0, staked, "DEALER WINS");
        else if (tieWin > 0)
            app.ShowOutcome(winLabel, tieWin, Model.selectedTieAmt, "");
    }

    /// staked: without a tie bet that has won, as its win was shown before.
    void ShowWin(double win, double staked)
    {
        // Getting back no more than was staked, such as 100 for 100, is not announced as a win.
        if (win > staked)
            app.Alerts.ShowWin("You won amount of " + NumberText.Of(win), 1.5, "You Won");
    }

    void UpdateViewForGameOver(bool hasReturn)
    {
        app.ShowBalance();
        ClearChipsAndCardsFromTable(hasReturn);
        playLabel.Show(null);
        handLabel.Text = "";
        ShowAlertBox("Rebet!", "Please Click on Rebet Button", 1.5);
        OffersRebet = true;
        // Lifts the lock that ProcessAfteDealSequence put on the windows and the menu.
        menuButtonAction(true);
    }

    void ClearChipsAndCardsFromTable(bool hasReturn)
    {
        app.PlaySound(hasReturn ? "ModernUI/Audio/mirel_collect" : "Table/wipe");
        // Chips still on the tie spot at this point have lost, as a winning tie bet left in
        // ShowOutcome.
        foreach (var pile in Piles)
            pile.Leave(chipsParent, goesHome: hasReturn && pile != Model.TieRegion);
        foreach (var card in Cards)
        {
            card.TurnDown();
            card.LeaveTo(cardOrigin, FlightSeconds);
        }
        // Emptied at once, while the cards still fly, so that the next deal counts 0 and is not
        // shifted.
        Cards.Clear();
    }
}
