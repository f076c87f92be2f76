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

    RouletteTable gameLogic = null!;
    int betPos;
    bool m_bPressed;
    bool m_bRemoveBet;
    float m_fTimer;

    protected virtual string RebetWaits => "Please Click on Replay button";

    /// Lays the chosen chip here, or takes the bet away after a long touch.
    public void OnClick()
    {
        Selection.Current = null;
        if (!gameLogic.MayChangeBets())
            return;
        gameLogic.DropOldBets();
        if (!HasMeans())
            return;
        if (m_bRemoveBet)
        {
            gameLogic.RemoveBet(betType, betPos);
            return;
        }
        if (gameLogic.BIsTableMaxBetLimit())
            return;
        gameLogic.HideRefusal();
        gameLogic.AddNetBetObject(betType, betPos, Node.Position, minBetLimit, maxBetLimit);
    }

    /// Takes the bet away, if the bets on the cloth are this round's.
    public void RCRemoveBet()
    {
        if (!gameLogic.MayChangeBets())
            return;
        if (gameLogic.bIsRebetNSpinOn)
            gameLogic.ShowTweenLabel(RebetWaits);
        else if (HasMeans())
            gameLogic.RemoveBet(betType, betPos);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Right)
            RCRemoveBet();
    }

    public void OnPointerEnter(PointerEvent pointer) => gameLogic.PointAt(betType, betPos, Node.Position);

    public void OnPointerExit(PointerEvent pointer) => gameLogic.PointAway();

    protected override void OnCreate()
    {
        gameLogic = Find.ByTag("GameController")!.Get<RouletteTable>()!;
        betPos = int.Parse(Name, CultureInfo.InvariantCulture);
        if (Node.Get<Button>() is { } button)
        {
            button.Transition = Transition.None;
            button.Clicked.Add(OnClick);
        }
        if (Node.Get<Picture>() is { } picture)
            picture.HitThreshold = 1;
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
