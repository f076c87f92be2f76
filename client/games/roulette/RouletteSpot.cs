using System.Collections.Immutable;
using System.Globalization;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// A place on the cloth that takes chips. Its node bears the position's number.
public abstract class RouletteSpot : Component, IPointerEnter, IPointerExit, IPointerClick
{
    const float HoldToRemove = 0.5f;

    public BetType betType;
    public int minBetLimit;
    public int maxBetLimit;

    protected RouletteTable gameLogic = null!;

    bool m_bPressed;
    bool m_bRemoveBet;
    float m_fTimer;

    public int betPos { get; private set; }

    public virtual ImmutableArray<int> Numbers => gameLogic.getnos(betType, betPos);

    /// What lies here.
    public virtual double Staked => gameLogic.getBetAmtOnPos(betType, betPos);

    /// A finger has rested long enough to take a bet away.
    protected bool IsHeldToRemove => m_bRemoveBet;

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
        if (gameLogic.BIsTableMaxBetLimit())
            return;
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

    /// Every spot times the same first touch, so the click that ends a long one finds it so wherever it falls.
    protected override void OnFrame()
    {
        if (Input.Touches.Count == 0)
            return;
        switch (Input.Touches[0].Phase)
        {
            case TouchPhase.Began or TouchPhase.Ended or TouchPhase.Cancelled:
                m_bPressed = Input.Touches[0].Phase == TouchPhase.Began;
                m_bRemoveBet = false;
                m_fTimer = 0;
                break;
            default:
                m_fTimer += m_bPressed ? Time.Delta : 0;
                m_bRemoveBet |= m_fTimer >= HoldToRemove;
                break;
        }
    }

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
