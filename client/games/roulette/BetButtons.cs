using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// The buttons for the bets on the cloth: Clear and Double, which come and go together with the table's own button (Spin or
/// Bet OK), and Rebet. They make way for an open window.
public sealed class BetButtons(Node clear, Node doubling, Node rebet, Node? own)
{
    bool isPutAside;

    /// Raised when Clear and Double disappear.
    public event Action? Hidden;

    public bool IsClearOffered { get; private set => clear.Active = field = value; }

    public bool IsRebetOffered { get; set => rebet.Active = (field = value) && IsRebetReady; }

    /// Whether pressing Rebet would do anything. Until then, the button is hidden even if it is offered.
    public bool IsRebetReady { get; set => rebet.Active = (field = value) && IsRebetOffered; } = true;

    public void Show()
    {
        IsClearOffered = true;
        doubling.Active = true;
        doubling.Get<BlinkEffect>()?.StartBlinkEffect();
        doubling.Get<tweenButton>()?.StartTweening();
        own?.Active = true;
    }

    public void Hide()
    {
        HideAllButDouble();
        CalmDouble();
        doubling.Active = false;
        Hidden?.Invoke();
    }

    public void HideAllButDouble()
    {
        isPutAside = false;
        IsClearOffered = false;
        own?.Active = false;
    }

    /// Stops Double from attracting the player.
    public void CalmDouble()
    {
        doubling.Get<BlinkEffect>()?.StopBlinkEffect();
        doubling.Get<tweenButton>()?.StopTweening();
    }

    /// Called when a window opens.
    public void PutAside()
    {
        var wasOffered = IsClearOffered;
        Hide();
        isPutAside = wasOffered;
        IsRebetOffered = false;
    }

    /// Called when the window closes.
    public void BringBack(bool offersRebet)
    {
        if (offersRebet)
            IsRebetOffered = true;
        else if (isPutAside)
            Show();
        isPutAside = false;
    }
}
