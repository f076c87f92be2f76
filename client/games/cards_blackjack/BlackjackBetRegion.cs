using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.CardsBlackjack;

public readonly record struct SBetInfo(int betPos, string betName);

/// A spot. A click selects it for the next chips; a right click or a long press takes its last chip back.
public sealed class BlackjackBetRegion : Component, IPointerClick
{
    readonly LongPress press = new();

    public int BetPos;
    public BJGameLogic gameLogic = null!;
    public Node highlight = null!;

    public SBetInfo betInfo => new(BetPos, Name);

    public bool IsEnabled
    {
        get => Node.Get<Button>()!.Interactable;
        set => Node.Get<Button>()!.Interactable = value;
    }

    public void OnClicked()
    {
        if (press.IsHeld)
            gameLogic.RemoveLastBet(this);
        else
            gameLogic.SelectBetRegion(BetPos);
    }

    public void OnRightClicked() => gameLogic.RemoveLastBet(this);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Right)
            OnRightClicked();
    }

    protected override void OnFrame() => press.Watch();
}
