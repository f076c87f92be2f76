using System.Globalization;
using Salon.Engine;
using Salon.Rules.Bingo;

namespace Salon.Client.Bingo;

/// Bets on the tickets, which are named "table1" to "table6". They stay after a hand, unpaid until the first change or the
/// next hand.
public sealed partial class BingoGameLogic
{
    const int initialBet = BingoRules.FirstBet, minbet = 1;
    const string Insufficient = "Insufficient Balance", LimitReached = "Max Bet Limit Reached!";

    public BingoTickets m_gTicket = null!;

    /// A tap clears its ticket.
    public bool m_bRemoveBet;

    /// The bets are those of the last hand, and not paid for the next.
    bool bisnewBet;

    /// A unit was just taken off: the tap that comes with it does nothing.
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
        if (!IsOpen || IsHeldUp())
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
        Change(ticket, step);
        handidtext.Text = "";
    }

    /// The player has finished writing in a ticket's field: an amount to add, or with a minus to take off.
    public void makeInputBetOne(string name)
    {
        if (!IsOpen || m_gTicket.Named(name) is not { } ticket)
            return;
        var text = ticket.Input.Text.Trim();
        ticket.Input.Text = "";
        if (text is "" or "-")
            return;
        var inputBet = int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var typed) ? typed : 0;
        if ((inputBet > 0 ? validateBets(inputBet, ticket) : validateRemoveBet(inputBet, ticket)) is { } refusal)
            ShowTweenLabel(refusal);
        else
            BetOn(ticket, inputBet);
    }

    /// Of several things that are wrong, the first here is told. A waiting top-up is told only if the amount would do.
    string? validateBets(double inputBet, BingoTicket ticket) =>
        ticket.Bet < initialBet && inputBet < initialBet ? $"Min Bet {initialBet}"
        : totalBet + inputBet > maxTotalBetLimit ? $"Max Bet Limit {maxTotalBetLimit}"
        : inputBet > ShownBalance ? Insufficient
        : null;

    string? validateRemoveBet(double value, BingoTicket ticket) =>
        ticket.Bet + value < 0 ? "Invalid Bet "
        : value == 0 ? "Please make a bet"
        : null;

    /// "−1" and the right button. Such a press is a tap on the ticket as well, which is spent here.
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
            Change(ticket, -minbet);
        test = true;
    }

    public void ClearBetField(string f_name)
    {
        if (!IsOpen || m_gTicket.Named(f_name) is not { } ticket)
            return;
        Change(ticket, -ticket.Bet);
        ticket.ClearBet();
    }

    public void ClearAllBets()
    {
        if (!IsOpen || IsHeldUp())
            return;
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

    /// Drops the bets and gives nothing back.
    void BalanceLess()
    {
        m_gTicket.ClearBets();
        ShowBets();
        totalBetLabel.Show(null);
    }

    void Change(BingoTicket ticket, double step)
    {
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
