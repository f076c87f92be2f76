using Salon.Engine;
using Salon.Net;

namespace Salon.Client.GameKit;

/// The house's answer when a held win is taken. The balance includes the win; the rest describes the hand that won it.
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

    /// Called when the table starts, once it knows its session: a win from an earlier visit is offered at once.
    public HeldWin(TableLogic table, Node button, Node blocker, Action unanswered)
    {
        this.table = table;
        this.button = button;
        this.blocker = blocker;
        this.unanswered = unanswered;
        IsFromEarlierVisit = IsWaiting = table.networkManager.winTaken == "1";
        Show(IsWaiting);
    }

    /// True while the win is not in the balance yet: it is on offer, or has been asked for.
    public bool IsWaiting { get; private set; }

    /// Whether the button is visible.
    public bool IsOffered { get; private set; }

    /// True if the table has not seen the round that brought this win. Stays true until Handle is called.
    public bool IsFromEarlierVisit { get; private set; }

    /// The amount of the waiting win, if the table has heard of all of it.
    public double? Amount { get; private set; }

    /// Raised when IsOffered changes.
    public event Action? Changed;

    /// won: what the hand has won. It is added to a win that waits already.
    public void Offer(double won)
    {
        Amount = IsWaiting ? Amount + won : won;
        IsWaiting = true;
        Show(true);
    }

    /// Returns what the sign asks the player to do. It names the amount, unless the sign already shows a win.
    public string Invitation(TableSign sign) =>
        Amount is { } amount && sign.Won is null ? $"TAKE YOUR {AmountText.Of(amount)}" : "TAKE YOUR WIN";

    /// Asks the house for the win. The button disappears without waiting for the answer, but comes back if there is none.
    public void Ask()
    {
        if (!IsOffered || table.IsLeaving)
            return;
        table.netServer.Send(new ExtensionRequest("REQ_TAKE", new NetObject(), table.netServer.LastJoinedRoom));
        offerAgain = table.After(OfferedAgainAfter, () => Show(true));
        giveUp ??= table.After(LongestAnswer, unanswered);
        Show(false);
    }

    /// Handles the house's "TAKE". Returns null if the win wasn't asked for: the balance in a repeated message may be out
    /// of date.
    public TakenWin? Handle(NetObject message)
    {
        if (giveUp is null)
            return null;
        var taken = new TakenWin(
            message.Amount("realchips"),
            message.Amount("winamt"),
            message.GetUtfString("betssent") == "1",
            message.AmountOrNone("betamt") ?? 0,
            message.ContainsKey("bonus") ? message.GetInt("bonus") : 0,
            message.GetUtfString("lastresult") ?? "",
            message.GetInt("handid"));
        offerAgain?.Cancel();
        giveUp.Cancel();
        giveUp = null;
        Amount = null;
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
