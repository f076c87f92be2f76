using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Digits;

/// A place that takes chips, by a click or by one of its keys: a number, or a row or a column of ten. A right click or a long
/// touch takes them back.
public abstract class DigitSpot : Component, IPointerClick, IPointerEnter, IPointerExit
{
    bool isPointedAt;

    public DigitTable gameLogic = null!;
    public HoverFrame? highlightOnHover;

    /// The numbers on which it lays a chip each.
    public DigitCell[] Cells = [];

    public Key KeyToDetect, KeyToDetect2;

    /// No tooltip tells what lies on it.
    public bool isHoverDisable;

    /// What lies on all of them.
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

    /// Where the tip tells its stake: from its middle, y upwards.
    public abstract Vector2 TipPlace { get; }

    protected abstract int Kind { get; }

    /// The spot's button.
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
        foreach (var cell in Cells)
            gameLogic.AddNetBetObject(Kind, cell.Spot);
    }

    /// A spot of one number shows its own name there.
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

    protected virtual void RemoveBet() => gameLogic.RemoveBet(Kind, Cells.Select(cell => cell.Spot));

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
