using System.Collections.Immutable;
using System.Globalization;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// A place on the cloth that takes chips. Its node is named by the position's number.
public abstract class RouletteSpot : Component, IPointerEnter, IPointerExit, IPointerClick
{
    readonly LongPress touch = new();

    public BetType betType;
    public int minBetLimit;
    public int maxBetLimit;

    protected RouletteTable gameLogic = null!;

    public int betPos { get; private set; }

    public virtual ImmutableArray<int> Numbers => gameLogic.getnos(betType, betPos);

    /// The stake on this spot.
    public virtual double Staked => gameLogic.getBetAmtOnPos(betType, betPos);

    /// Whether a touch has lasted long enough to remove a bet.
    protected bool m_bRemoveBet => touch.IsHeld;

    public virtual void OnClick()
    {
        Selection.Current = null;
        PlaceBet();
    }

    /// Places the chosen chip here, or removes the bet after a long touch.
    protected void PlaceBet()
    {
        if (!gameLogic.MayChangeBets() || gameLogic.WantsRebetFirst() || !HasChip())
            return;
        gameLogic.HideRefusal();
        if (m_bRemoveBet)
            gameLogic.RemoveBet(betType, betPos);
        else if (!gameLogic.WasRefused(PlaceChip))
            gameLogic.Alerts.HideRefusal();
    }

    public virtual void PlaceChip() => gameLogic.AddNetBetObject(betType, betPos, Node.Position, minBetLimit, maxBetLimit);

    /// Removes the bet if the bets on the cloth belong to this round.
    public void RCRemoveBet()
    {
        if (!gameLogic.MayRemoveBets())
            return;
        if (gameLogic.rebetButton.Shown)
            gameLogic.ShowTweenLabel(gameLogic.Texts.RemovalBeforeRebet);
        else if (!gameLogic.bIsRebetNSpinOn && HasChip())
            gameLogic.RemoveBet(betType, betPos);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Right)
            RCRemoveBet();
    }

    public virtual void OnPointerEnter(PointerEvent pointer) => gameLogic.PointAt(this);

    public virtual void OnPointerExit(PointerEvent pointer) => gameLogic.PointAway();

    protected override void OnCreate()
    {
        gameLogic = Find.ByTag("GameController")!.Get<RouletteTable>()!;
        betPos = int.Parse(Name, CultureInfo.InvariantCulture);
        Node.Get<Button>()?.Clicked.Add(OnClick);
        DisableButtonTransitions();
    }

    void DisableButtonTransitions()
    {
        Node.Get<Button>()?.Transition = Transition.None;
        Node.Get<Picture>()?.HitThreshold = 1;
    }

    protected override void OnFrame() => touch.Watch();

    /// Stops the spot from receiving the pointer after a second.
    public IEnumerator<Wait> TurnOffCollider()
    {
        yield return Wait.Seconds(1);
        Node.Get<Picture>()?.TakesPointer = false;
    }

    /// A layout aid: shows the position on spots that have a label.
    public void ChangeLabel() => Node.GetInChildren<Label>(hidden: true)?.Text = Name;

    bool HasChip()
    {
        if (gameLogic.BetAmt() > 0)
            return true;
        gameLogic.ShowTweenLabel("Please select a Chip before placing bets!");
        return false;
    }
}
