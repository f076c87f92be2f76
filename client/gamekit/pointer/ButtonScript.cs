/*
 * Lights up the numbers that an outside bet covers and sets up the bet's own button. OnStart turns
 * off the source picture, makes the button's colours transparent and finds the node with the
 * lights by its name. Highlight goes through the direct children of that node and calls HoverEnter
 * or HoverExit on each light that Covers matches. Before OnStart, or when no such node is found,
 * it does nothing.
 */
using Salon.Engine;

namespace Salon.Client.GameKit.Pointers;

/// An outside bet's button: it shows no state, and the pointer hits it only where its picture is opaque.
public sealed class ButtonScript : Component, IPointerClick
{
    public enum ButtonType { NONE, EVEN, RED, BLACK, ODD }

    public ButtonType btnType;
    public Picture? sourceImage;
    public Color normalColor, hoverColor, pressedColor;
    public HoverImageScript? nTypeScript;

    Node? straightBet;

    /// <summary>
    /// Also false when the node has no Button.
    /// </summary>
    public bool IsInteracrable() => Node.Get<Button>() is { Interactable: true };

    /// <summary>
    /// Drops the selection, so that the bet doesn't stay selected after a click.
    /// </summary>
    public void OnPointerClick(PointerEvent pointer) => Selection.Current = null;

    /// Notifies the lights of the numbers that a bet covers.
    public void Highlight(ButtonType type, bool isOver)
    {
        foreach (var child in straightBet?.Children ?? [])
        {
            if (child.Get<HoverImageScript>() is not { } light || !Covers(type, light.numType))
                continue;
            if (isOver)
                light.HoverEnter();
            else
                light.HoverExit();
        }
    }

    protected override void OnStart()
    {
        if (sourceImage is not null)
        {
            sourceImage.TurnOff();
            normalColor = sourceImage.Color;
        }
        if (Node.Get<Picture>() is { } own)
            (own.Enabled, own.TakesPointer, own.HitThreshold) = (true, true, 1);
        if (Node.Get<Button>() is { } button)
        {
            var unseen = Color.White.WithAlpha(0);
            (button.Enabled, button.Interactable, button.Transition) = (true, true, Transition.None);
            button.Colors = button.Colors with { Normal = unseen, Hovered = unseen, Pressed = unseen, Selected = unseen };
        }
        straightBet = Find.ByName("1-Straight-Bets_sprite");
    }

    /// <summary>
    /// A number has a parity and a colour, so its light answers to two types: ODD_RED to ODD and to
    /// RED. NONE matches no light, and a number type not listed here matches no bet.
    /// </summary>
    static bool Covers(ButtonType type, HoverImageScript.NumType number) => number switch
    {
        HoverImageScript.NumType.EVEN_BLACK => type is ButtonType.EVEN or ButtonType.BLACK,
        HoverImageScript.NumType.EVEN_RED => type is ButtonType.EVEN or ButtonType.RED,
        HoverImageScript.NumType.ODD_BLACK => type is ButtonType.ODD or ButtonType.BLACK,
        HoverImageScript.NumType.ODD_RED => type is ButtonType.ODD or ButtonType.RED,
        _ => false,
    };
}
