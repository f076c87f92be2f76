using Salon.Engine;
using Salon.Net;

namespace Salon.Client.GameKit;

/// What the house answers when a held win is taken. The balance contains the win; the rest tells of the hand that won it.
public sealed record TakenWin(double Balance, double Win, bool AreBetsSent, double Stake, int Bonus, string Result, int Hand);

/// A win that the house keeps until the player takes it: the Take Win button over a blocked table, and its two messages.
public sealed class HeldWin
{
    public const string Answer = "TAKE";

    const double OfferedAgainAfter = 5, LongestAnswer = 30;

    readonly TableLogic table;
    readonly Node button;
    readonly Node blocker;
    readonly Action unanswered;
    DelayedCall? offerAgain;
    DelayedCall? giveUp;

    /// For the table's start, once it knows its session: a win of an earlier visit is offered at once.
    public HeldWin(TableLogic table, Node button, Node blocker, Action unanswered)
    {
        this.table = table;
        this.button = button;
        this.blocker = blocker;
        this.unanswered = unanswered;
        IsFromEarlierVisit = IsWaiting = table.networkManager.winTaken == "1";
        Show(IsWaiting);
    }

    /// The win is not in the balance yet: it is offered, or asked for.
    public bool IsWaiting { get; private set; }

    /// The button is up.
    public bool IsOffered { get; private set; }

    /// The table has not seen the round that brought this win. Holds until Hear.
    public bool IsFromEarlierVisit { get; private set; }

    /// IsOffered has changed.
    public event Action? Changed;

    public void Offer()
    {
        IsWaiting = true;
        Show(true);
    }

    /// The button does not wait for the answer, but comes back if there is none.
    public void Ask()
    {
        if (!IsOffered || table.IsLeaving)
            return;
        table.netServer.Send(new ExtensionRequest("REQ_TAKE", new NetObject(), table.netServer.LastJoinedRoom));
        offerAgain = table.After(OfferedAgainAfter, Offer);
        giveUp ??= table.After(LongestAnswer, unanswered);
        Show(false);
    }

    /// For the house's "TAKE". Answers nothing if none was asked for: the balance of a repeat may be out of date.
    public TakenWin? Hear(NetObject told)
    {
        if (giveUp is null)
            return null;
        var taken = new TakenWin(
            told.Amount("realchips"),
            told.Amount("winamt"),
            told.GetUtfString("betssent") == "1",
            told.AmountOrNone("betamt") ?? 0,
            told.ContainsKey("bonus") ? told.GetInt("bonus") : 0,
            told.GetUtfString("lastresult") ?? "",
            told.GetInt("handid"));
        offerAgain?.Cancel();
        giveUp.Cancel();
        giveUp = null;
        IsWaiting = IsFromEarlierVisit = false;
        Show(false);
        return taken;
    }

    void Show(bool offered)
    {
        IsOffered = button.Active = blocker.Active = offered;
        Changed?.Invoke();
    }
}
