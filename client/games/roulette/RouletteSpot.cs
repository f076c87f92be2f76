using System.Collections.Immutable;
using System.Globalization;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// A place on the cloth that takes chips. Its node bears the position's number.
public abstract class RouletteSpot : Component, IPointerEnter, IPointerExit, IPointerClick
{
    readonly LongPress touch = new();

    public BetType betType;
    public int minBetLimit;
    public int maxBetLimit;

    protected RouletteTable gameLogic = null!;

    public int betPos { get; private set; }

    public virtual ImmutableArray<int> Numbers => gameLogic.getnos(betType, betPos);

    /// What lies here.
    public virtual double Staked => gameLogic.getBetAmtOnPos(betType, betPos);

    /// A finger has rested long enough to take a bet away.
    protected bool m_bRemoveBet => touch.IsHeld;

    public virtual void OnClick()
    {
        Selection.Current = null;
        PlaceBet();
    }

    /// Lays the chosen chip here, or takes the bet away after a long touch.
    protected void PlaceBet()
    {
        if (!gameLogic.MayChangeBets() || !gameLogic.DropOldBets() || !HasMeans())
            return;
        if (m_bRemoveBet)
        {
            gameLogic.RemoveBet(betType, betPos);
            return;
        }
        gameLogic.HideRefusal();
        LayChip();
    }

    public virtual void LayChip() => gameLogic.AddNetBetObject(betType, betPos, Node.Position, minBetLimit, maxBetLimit);

    /// Takes the bet away, if the bets on the cloth are this round's.
    public void RCRemoveBet()
    {
        if (!gameLogic.MayRemoveBets())
            return;
        if (gameLogic.bIsRebetNSpinOn)
            gameLogic.ShowTweenLabel(gameLogic.Texts.RemovalBeforeRebet);
        else if (HasMeans())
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

    /// A second later the spot takes the pointer no more.
    public IEnumerator<Wait> TurnOffCollider()
    {
        yield return Wait.Seconds(1);
        Node.Get<Picture>()?.TakesPointer = false;
    }

    /// For laying out a cloth: a spot that has a label shows its position.
    public void ChangeLabel() => Node.GetInChildren<Label>(hidden: true)?.Text = Name;

    bool HasMeans()
    {
        if (gameLogic.dBalance <= 0)
            gameLogic.ShowTweenLabel("Insufficient Balance To Place Bet ");
        if (gameLogic.BetAmt() > 0)
            return true;
        gameLogic.ShowTweenLabel("Please select a Chip before placing bets!");
        return false;
    }
}
