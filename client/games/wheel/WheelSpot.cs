using System.Globalization;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Wheel;

/// A field of the board that takes chips, by a click or by one of its keys. A right click or a long touch removes them.
public class WheelSpot : Component, IPointerClick, IPointerEnter, IPointerExit, IBetRegion
{
    public enum OtherType { NONE = -1, EVEN, ODD }

    const int Straight = 1;

    readonly LongPress longPress = new();

    public Spot Spot = null!;

    /// The numbers on which it wins.
    public int[] Covers = [];

    public Key KeyToDetect, KeyToDetect2;
    public OneWheelTable gameLogic = null!;
    public SpotLight? Light;

    /// Where its chip is placed.
    public Node ChipPlace = null!;

    public int BetTypeNumber => Spot.Type;

    public string BetPos => Spot.Position;

    public int BetPosNumber => int.Parse(BetPos, CultureInfo.InvariantCulture);

    public int minBetLimit => Spot.Min;

    public int maxBetLimit => Spot.Max;

    public bool IsStraight => Spot.Type == Straight;

    public bool IsEven => IsStraight && BetPosNumber % 2 == 0;

    public bool IsOdd => IsStraight && BetPosNumber % 2 == 1;

    public OtherType otherType =>
        IsStraight ? OtherType.NONE
        : Covers.All(number => number % 2 == 0) ? OtherType.EVEN
        : Covers.All(number => number % 2 == 1) ? OtherType.ODD
        : OtherType.NONE;

    protected bool IsLongTouch => longPress.IsHeld;

    /// Whether placing or removing a chip hides any message, not just a refusal.
    protected virtual bool HidesAlert => false;

    public double getTotalBetAmount() => gameLogic.getBetAmtOnPos(BetTypeNumber, BetPos);

    /// Called by the spot's button.
    public virtual void OnClick() => PlaceBet();

    public void PlaceBet()
    {
        if (gameLogic.RefusesAtSpot(isRemoval: false) || gameLogic.Refuses(gameLogic.betAmt == 0, gameLogic.Texts.NoChip))
            return;
        if (HidesAlert)
            gameLogic.HideAlertBox();
        gameLogic.Alerts.HideRefusal();
        if (IsLongTouch)
            gameLogic.RemoveBet(BetTypeNumber, BetPos);
        else
            gameLogic.AddNetBetObject(this);
    }

    public void OnRightClick()
    {
        if (!gameLogic.RefusesAtSpot(isRemoval: true))
            gameLogic.RemoveBet(BetTypeNumber, BetPos);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Right)
            OnRightClick();
    }

    public virtual void OnPointerEnter(PointerEvent pointer) => OnHover(true);

    public virtual void OnPointerExit(PointerEvent pointer) => OnHover(false);

    /// A group also lights its numbers.
    public void OnHover(bool flag)
    {
        OnMouseHover(flag);
        foreach (var number in Covers)
            gameLogic.betRegions[number].OnMouseHover(flag);
    }

    public void OnMouseHover(bool flag) => Light?.IsHovered = flag;

    protected override void OnFrame()
    {
        longPress.Watch();
        var isAsked = Input.WentDown(KeyToDetect) || Input.WentDown(KeyToDetect2);
        if (isAsked && Input.Touches.Count == 0 && gameLogic.TakesSpotKeys)
            PlaceBet();
    }
}
