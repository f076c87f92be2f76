using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Digits;

/// The chip or plaque on a cell, with its amount. Created with the cell's first stake.
sealed class CellStake
{
    const float FallScale = 0.3f;

    /// A trace is a dark chip with pale figures.
    static readonly Color traceTint = new(0.2f, 0.19f, 0.2f, 0.85f), traceInk = Palette.Gold300.ToColor();

    readonly CellLook look;
    readonly Picture chip;
    readonly Label amount;
    Color ink;

    /// middle: the centre of the cell.
    public CellStake(CellLayers layers, CellLook look, Vector2 middle)
    {
        this.look = look;
        chip = layers.Stakes.AddPainted("Stake", look.StakeOf(2));
        chip.Rect.FitTo(look.StakeOf(2));
        amount = layers.Amounts.AddWords("Amount", PlaquePainter.StyleOf(""), Color.White);
        amount.Wraps = false;
        amount.Rect.SizeDelta = new(PlaquePainter.Size.Width, PlaquePainter.Size.Height);
        amount.Rect.AnchoredPosition = chip.Rect.AnchoredPosition = middle + look.StakePlace;
        Pose(strength: 0, landed: 0, faded: 0);
    }

    public void Write(double stake)
    {
        var value = DigitTable.getChipName(stake);
        var style = look.AmountStyle(amount.Text = AmountText.Of(stake));
        chip.Sprite = look.StakeOf(value);
        amount.Font = Resources.Load<Font>(style.Font);
        amount.Tracking = style.Tracking;
        ink = ChipLook.Of(value).Ink.ToColor();
    }

    /// All from 0 to 1: how visible the chip is, how far it has fallen, and how far it has faded to a trace.
    public void Pose(float strength, float landed, float faded)
    {
        var scale = 1 + FallScale * (1 - Ease.OutCubic.At(landed));
        chip.Node.LocalScale = amount.Node.LocalScale = new(scale, scale, 1);
        chip.DrawnTint = Color.Lerp(Color.White, traceTint, faded);
        chip.DrawnAlpha *= strength;
        amount.DrawnTint = Color.Lerp(ink, traceInk, faded).WithAlpha(strength);
        chip.Node.Active = amount.Node.Active = strength > 0;
    }
}
