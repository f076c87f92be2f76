using System.Globalization;
using Salon.Engine;
using Salon.Rules.Bingo;

namespace Salon.Client.Bingo;

/// Bets on the tickets, which are named "table1" to "table6". After a hand the bets stay, but they aren't paid until the
/// player changes one or plays the next hand.
public sealed partial class BingoGameLogic
{
    const int initialBet = BingoRules.FirstBet, minbet = 1;
    const string Insufficient = "Insufficient Balance", LimitReached = "Max Bet Limit Reached!";

    public BingoTickets m_gTicket = null!;

    /// If true, a tap clears its ticket.
    public bool m_bRemoveBet;

    /// The bets are left from the last hand and not paid for the next.
    bool bisnewBet;

    /// A unit has just been taken off, so the tap that comes with it is ignored.
    bool test;

    public override double totalBet => m_gTicket.TotalBet;

    double Unpaid => bisnewBet ? totalBet : 0;

    public void BetOnTableOne() => BetOn(m_gTicket[0]);
    public void BetOnTableTwo() => BetOn(m_gTicket[1]);
    public void BetOnTableThree() => BetOn(m_gTicket[2]);
    public void BetOnTableFour() => BetOn(m_gTicket[3]);
    public void BetOnTableFive() => BetOn(m_gTicket[4]);
    public void BetOnTableSix() => BetOn(m_gTicket[5]);

    void BetOn(BingoTicket ticket, double? inputBet = null)
    {
        if (!IsOpen || MustTakeTopUp())
            return;
        if (m_bRemoveBet)
        {
            ClearBetField(ticket.Id);
            return;
        }
        var isSwallowed = test;
        test = false;
        if (isSwallowed)
            return;
        var step = inputBet ?? (ticket.Bet < initialBet ? initialBet : minbet);
        var refusal =
            step > 0 && ShownBalance < 1 ? Insufficient
            : inputBet is null && totalBet >= maxTotalBetLimit ? LimitReached
            : step > 0 && ticket.Bet < initialBet && ShownBalance < initialBet ? $"{Insufficient}, Min Bet {initialBet}"
            : step > ShownBalance - Unpaid ? Insufficient
            : null;
        if (refusal is not null)
        {
            ShowTweenLabel(refusal);
            return;
        }
        ChangeBet(ticket, step);
        handidtext.Text = "";
    }

    /// Called when the player has finished typing in a ticket's field: an amount to add, or to take off if it is negative.
    public void makeInputBetOne(string name)
    {
        if (!IsOpen || m_gTicket.Named(name) is not { } ticket)
            return;
        var text = ticket.Input.Text.Trim();
        var isAmount = text is not ("" or "-");
        if (isAmount && MustTakeTopUp())
            return;
        ticket.Input.Text = "";
        if (!isAmount)
            return;
        var inputBet = int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var typed) ? typed : 0;
        if ((inputBet > 0 ? validateBets(inputBet, ticket) : validateRemoveBet(inputBet, ticket)) is { } refusal)
            ShowTweenLabel(refusal);
        else
            BetOn(ticket, inputBet);
    }

    /// Also places the typed amounts that had to wait for it.
    public override void RefreshChips()
    {
        base.RefreshChips();
        foreach (var ticket in m_gTicket)
            makeInputBetOne(ticket.Id);
    }

    /// Returns the first objection to the amount.
    string? validateBets(double inputBet, BingoTicket ticket) =>
        ticket.Bet < initialBet && inputBet < initialBet ? $"Min Bet {initialBet}"
        : totalBet + inputBet > maxTotalBetLimit ? $"Max Bet Limit {maxTotalBetLimit}"
        : inputBet > ShownBalance ? Insufficient
        : null;

    string? validateRemoveBet(double value, BingoTicket ticket) =>
        ticket.Bet + value < 0 ? "Invalid Bet "
        : value == 0 ? "Please make a bet"
        : null;

    /// Called by "−1" and by a right click. Unlike after ClearOneBet, the next tap on the ticket counts.
    public void TakeOneOff(string name)
    {
        ClearOneBet(name);
        test = false;
    }

    public void ClearOneBet(string tname)
    {
        if (!IsOpen)
            return;
        if (m_gTicket.Named(tname) is { Bet: > 0 } ticket && Unpaid - minbet <= ShownBalance)
            ChangeBet(ticket, -minbet);
        test = true;
    }

    public void ClearBetField(string f_name)
    {
        if (!IsOpen || m_gTicket.Named(f_name) is not { } ticket)
            return;
        ChangeBet(ticket, -ticket.Bet);
        ticket.ClearBet();
    }

    public void ClearAllBets()
    {
        if (!IsOpen || MustTakeTopUp())
            return;
        Alerts.HideRefusal();
        Credit(totalBet - Unpaid);
        bisnewBet = false;
        BalanceLess();
        totalBetLabel.Show(null);
        handidtext.Text = "";
        Card.ShowBack();
        m_gTicket.ClearWins();
        m_gTicket.StopShowResultTicket();
        winLabel.Clear();
        Sound("ModernUI/Audio/mirel_collect");
    }

    /// Removes the bets without returning their chips.
    void BalanceLess()
    {
        m_gTicket.ClearBets();
        ShowBets();
        totalBetLabel.Show(null);
    }

    void ChangeBet(BingoTicket ticket, double step)
    {
        Alerts.HideRefusal();
        PayKeptBets();
        Sound(ticket.Bet == 0 ? "Table/chip_felt" : "Table/chip");
        ticket.Bet += step;
        Credit(-step);
        winLabel.Clear();
        ShowBets();
    }

    void PayKeptBets()
    {
        Credit(-Unpaid);
        bisnewBet = false;
    }

    void ShowBets()
    {
        totalBetLabel.Show(totalBet);
        startButton.Active = clearButton.Active = IsOpen && totalBet > 0;
        m_gTicket.TakeBets(IsOpen);
    }
}
