using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Digits;

/// A place that takes chips, by a click or a key: a number, or a row or a column of ten. A right click or a long touch
/// removes them.
public abstract class DigitSpot : Component, IPointerClick, IPointerEnter, IPointerExit
{
    bool isPointedAt;

    public DigitTable gameLogic = null!;
    public HoverFrame? highlightOnHover;

    /// A chip is placed on each of these numbers.
    public DigitCell[] Cells = [];

    public Key KeyToDetect, KeyToDetect2;

    /// If true, no tooltip shows the stake.
    public bool isHoverDisable;

    /// The total stake on its cells.
    public double Stake
    {
        get
        {
            double stake = 0;
            foreach (var cell in Cells)
                stake += cell.Stake;
            return stake;
        }
    }

    public string betPos => Name;

    /// The position of the tip with the stake, relative to the spot's centre; y points up.
    public abstract Vector2 TipPlace { get; }

    protected abstract int Kind { get; }

    /// Called by the spot's button.
    public void OnClick() => PlaceBet();

    public void PlaceBet()
    {
        if (gameLogic.RefusesAtSpot())
            return;
        if (gameLogic.Press.IsHeld)
        {
            RemoveBet();
            return;
        }
        gameLogic.HideRefusal();
        foreach (var cell in Cells)
            gameLogic.AddNetBetObject(Kind, cell.Spot);
    }

    /// A layout aid: shows the spot's name on its cell, if it has only one.
    public void ChangeLabel()
    {
        if (Cells is [var cell])
            cell.Number.Text = Name;
    }

    public void OnRightClick()
    {
        if (!gameLogic.RefusesAtSpot())
            RemoveBet();
    }

    protected virtual void RemoveBet() => gameLogic.RemoveBet(Kind, [.. Cells.Select(cell => cell.Spot)]);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Right)
            OnRightClick();
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        isPointedAt = true;
        if (!isHoverDisable)
            gameLogic.showToolTip(this);
    }

    public void OnPointerExit(PointerEvent pointer)
    {
        isPointedAt = false;
        gameLogic.hideToolTip();
    }

    protected override void OnFrame()
    {
        highlightOnHover?.Show(isPointedAt && gameLogic.TakesBets && !gameLogic.bIsRebetNSpinOn);
        if (KeyToDetect == Key.None || gameLogic.IsWindowOpened || Input.Touches.Count > 0)
            return;
        if (Input.WentDown(KeyToDetect) || Input.WentDown(KeyToDetect2))
            PlaceBet();
    }
}
