using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.DiceColor;

/// The spot of a colour. A right click or a long press removes its bet.
public sealed class DiceColorAllBets : Component, IPointerClick, IPointerEnter, IPointerExit
{
    const string NoChipChosen = "Please select a Chip before placing bets!";

    public enum BetType { STRAIGHT }

    readonly LongPress press = new();
    DiceColorLogic gameLogic = null!;

    public BetType betType;
    public int maxBetLimit;
    public string betPos = "";

    public bool IsPointedAt { get; private set; }

    public void OnClick()
    {
        Selection.Current = null;
        if (!gameLogic.networkManager.gamePlayState || gameLogic.IsLeaving)
            return;
        if (gameLogic.betAmt == 0)
            gameLogic.ShowTweenLabel(NoChipChosen);
        else if (press.IsHeld)
            RCRemoveBet();
        else if (!gameLogic.bIsDiceRotating)
            gameLogic.AddNetBetObject(this);
    }

    public void RCRemoveBet()
    {
        if (gameLogic.bIsDiceRotating)
            gameLogic.ShowTweenLabel("Please wait");
        else if (gameLogic.betAmt == 0)
            gameLogic.ShowTweenLabel(NoChipChosen);
        else
            gameLogic.RemoveBet(this);
    }

    public void ChangeLabel() => Node.GetInChildren<Label>()?.Text = Name;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Right)
            RCRemoveBet();
    }

    public void OnPointerEnter(PointerEvent pointer) => IsPointedAt = true;

    public void OnPointerExit(PointerEvent pointer) => IsPointedAt = false;

    protected override void OnCreate()
    {
        gameLogic = Find.ByTag("GameController")!.Get<DiceColorLogic>()!;
        Node.Get<Button>()!.Clicked.Add(OnClick);
    }

    protected override void OnFrame() => press.Watch();
}
