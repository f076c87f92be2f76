/*
 * Takes an answer from arrival to the next choice of the player. HandleAnswer stores the balance
 * and the win, then picks a presentation by state: drawn numbers, a turned card, a take or a
 * refusal. The draw and the card run as routines, the others at once, but all end in Settle.
 * Settle decides whether a jackpot, a win or nothing is on offer, sets state and the balance to
 * match, and has ShowTotals write the labels.
 */
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Bingo;

namespace Salon.Client.Bingo;

/// Shows the house's answers step by step. Their balance takes effect at the last step.
public sealed partial class BingoGameLogic
{
    const double BlinkDelay = 1.1;
    const string winSound = "Table/purse";

    public DoubleUpCard Card = null!;
    public JackpotStars stars = null!;
    public TableSign winLabel = null!;
    public RollingNumber DoubleLable = null!;
    public AudioSource bingBell = null!;

    ResultPlaneAnimation plane = null!;
    CardsAtlas cards = null!;

    /// The numbers of the last hand; 0 if there are none.
    public IReadOnlyList<int> Drawn { get; private set; } = new int[BingoRules.Side];

    public int m_iResult1 => Drawn[0];
    public int m_iResult2 => Drawn[1];
    public int m_iResult3 => Drawn[2];
    public int m_iResult4 => Drawn[3];
    public int m_iResult5 => Drawn[4];

    /// "true" or "false".
    public string m_sBonus { get; private set; } = "";

    /// <summary>
    /// Includes the jackpot after a played hand or a refusal. Settle treats less than 1 as no win.
    /// </summary>
    public double winAmount { get; private set; }

    public int getJackpot() => stars.Lit;

    public void setJackpot(int lit) => stars.ShowSuite(lit);

    void HandleAnswer(BingoAnswer answer)
    {
        Answered();
        awaitsAnswer = false;
        isShowing = true;
        isgameover = answer.IsGameOver;
        arrivedBalance = answer.Balance;
        // When the game is over, state keeps its value, and the choices below follow that instead
        // of the answer's move.
        if (!isgameover)
            state = answer.Move;
        winAmount = answer.Win + (state == BingoMove.Play || answer.IsRefusal ? answer.JackpotWin : 0);
        if (answer.IsRefusal)
            ShowRefusal(answer);
        else if (state == BingoMove.Play)
            ShowResultsOne(answer);
        else if (state == BingoMove.DoubleUp)
            ShowCard(answer);
        else if (state == BingoMove.TakeJackpot)
            ShowJackpotTakeResult(answer);
        else
            ShowTakeResult(answer);
    }

    void ShowRefusal(BingoAnswer answer)
    {
        ShowTweenLabel("Invalid bet");
        Settle(answer);
    }

    void ShowResultsOne(BingoAnswer answer)
    {
        Drawn = answer.Numbers;
        m_sBonus = answer.IsBonus ? "true" : "false";
        bingBell.Clip = Resources.Load<AudioClip>("Table/drum");
        bingBell.Play();
        PlayAnimation();
        ShowResultOnTickets(answer);
    }

    void ShowResultOnTickets(BingoAnswer answer) => StartRoutine(ShowResultTicket(answer));

    public override void PlayAnimation() => plane.PlayButton();

    /// <summary>
    /// Marks the columns in turn, then shows the wins and settles; the winning lines start to blink
    /// only BlinkDelay seconds later.
    /// </summary>
    IEnumerator<Wait> ShowResultTicket(BingoAnswer answer)
    {
        var began = Time.Now;
        for (var column = 0; column < Drawn.Count; column++)
        {
            // Measured from the start, so delays don't add up: for a stop at 2 seconds with 1.9
            // gone, it waits 0.1.
            yield return Wait.Seconds(began + BingoPlan.StopsAfter(column) - Time.Now);
            m_gTicket.Mark(Drawn[column]);
            // A 0 gets a tap instead of a stamp's sound.
            Sound(Drawn[column] == 0 ? "Table/tap" : $"Table/stamp_{column + 1}");
        }
        ShowWinonTickets(answer);
        After(BlinkDelay, m_gTicket.WinOnTicket);
    }

    void ShowWinonTickets(BingoAnswer answer)
    {
        m_gTicket.ShowWins(answer);
        bingBell.Stop();
        // The history needs the bets before Settle, which may remove them.
        history.AddHand(answer, m_gTicket.getAllTableBets(), totalBet, winAmount);
        SoundWin(winAmount, totalBet);
        Settle(answer, totalBet);
    }

    void ShowCard(BingoAnswer answer) => StartRoutine(ShowCardAnim(answer));

    IEnumerator<Wait> ShowCardAnim(BingoAnswer answer)
    {
        Sound("Table/turn");
        // The result stays untold until the card has turned.
        yield return Card.Turn(cards.GetSpriteOfName(answer.CardName));
        history.AddDoubleUp(answer, btype == BingoRules.Big ? "Big" : "Small", devtemp, winAmount);
        SoundWin(winAmount, devtemp);
        if (winAmount < 1)
            m_gTicket.ClearWins();
        Settle(answer, devtemp);
    }

    void ShowTakeResult(BingoAnswer answer)
    {
        // Nothing is left to take, so ShowTaken records the whole of takeTemp.
        winAmount = 0;
        ShowTaken(answer, "Taken");
    }

    /// Shows that the jackpot has been taken. A win may still be waiting.
    void ShowJackpotTakeResult(BingoAnswer answer) => ShowTaken(answer, "Jackpot");

    /// <summary>
    /// Records what was taken as takeTemp less the win that still waits. With takeTemp 150 and a
    /// win of 50 left after a jackpot, that is 100.
    /// </summary>
    void ShowTaken(BingoAnswer answer, string action)
    {
        history.AddTake(answer, action, Math.Round(takeTemp - winAmount, 2));
        m_gTicket.ClearWins();
        Sound(winSound);
        Settle(answer);
    }

    /// Offers the player a waiting win, or opens the tickets again. staked: null if the move had no stake.
    void Settle(BingoAnswer answer, double? staked = null)
    {
        // After a double-up any jackpot above 0 counts; otherwise it must be at least 1 and come
        // from a played hand or a refusal. A jackpot goes before a win, so only one is offered at
        // a time.
        var isJackpot = state switch
        {
            BingoMove.DoubleUp => answer.JackpotWin > 0,
            _ => answer.JackpotWin >= 1 && (state == BingoMove.Play || answer.IsRefusal),
        };
        var isWin = !isJackpot && winAmount >= 1;
        // With nothing on offer, the next move is a new hand. A win from a played hand moves on to
        // Choosing, while one after a double-up leaves state as it is.
        if (!isJackpot && !isWin)
            state = BingoMove.Play;
        else if (isWin && state == BingoMove.Play)
            state = Choosing;
        isgameover = !isJackpot && !isWin;
        isShowing = false;
        Offer = isJackpot ? BingoOffer.Jackpot : isWin ? BingoOffer.Win : BingoOffer.None;
        leaveButton.Interactable = isgameover;
        // Must come before the comparison below, which decides by the settled balance whether the
        // kept bets can still be afforded. If not, they are removed without a refund.
        SettleBalance();
        if (isgameover && totalBet > ShownBalance)
            BalanceLess();
        else
            ShowBets();
        ShowTotals(answer, staked);
    }

    void ShowTotals(BingoAnswer answer, double? staked)
    {
        setJackpot(answer.Stars);
        DoubleLable.Show(answer.Pot);
        handidtext.Text = answer.IsRefusal ? "" : answer.Hand;
        // A win that doesn't exceed its stake, such as 8 on 10, reads "TO TAKE", as does one
        // without a stake, since a comparison with null is false.
        if (Offer == BingoOffer.Jackpot)
            winLabel.ShowWin(answer.JackpotWin, "JACKPOT");
        else if (Offer == BingoOffer.Win)
            winLabel.ShowWin(winAmount, winAmount > staked ? OutcomeWords.Won : "TO TAKE");
        else if (staked is not null)
            winLabel.ShowOutcome(winAmount, staked);
        else
            winLabel.Clear();
    }
}
