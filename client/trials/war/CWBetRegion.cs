/*
 * Turns the input on one betting spot into calls to the scene's CasinoWarLogic, which keeps the
 * bets. A plain click selects the spot by BetPos, while a click during a long press, or a right
 * click, takes back its last chip. The press is watched on each frame, so that OnClicked can tell
 * the two apart.
 */
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Trials;

/// A tap selects the spot; a right click or a long press takes its last chip back.
public sealed class CWBetRegion : Component
{
    public int BetPos;

    [NotCopied] readonly LongPress press = new();
    CasinoWarLogic gameLogic = null!;

    public (int betPos, string betName) BetInfo => (BetPos, Name);
    public bool m_bRemoveBet => press.IsHeld;
    public Picture? Highlight => Node.GetInChildren<Picture>();

    public bool IsEnabled
    {
        get;
        // Needs a Button on the same node; the value is stored and passed on in one step, so the
        // two agree.
        set => Node.Get<Button>()!.Interactable = field = value;
    }

    public void OnClicked()
    {
        if (m_bRemoveBet)
        {
            gameLogic.RemoveLastBet(this);
            return;
        }
        Log.Info($"pos is : {BetPos}");
        gameLogic.SelectBetRegion(BetPos);
    }

    public void OnRightClicked()
    {
        Log.Info($"On right clicked {BetPos}this is {Name}");
        gameLogic.RemoveLastBet(this);
    }

    protected override void OnCreate() => gameLogic = CasinoWarLogic.OfScene;
    protected override void OnStart() => IsEnabled = true;
    protected override void OnFrame() => press.Watch();
}
