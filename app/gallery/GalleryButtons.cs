/*
 * Builds the plain buttons and text labels that the gallery's list and bar share. Add places a
 * node of fixed size, gives it a painted plate and a label, and swaps the plate as the button's
 * state changes.
 */
using Salon.Client.Art;
using Salon.Engine;
using SkiaSharp;

namespace Salon.App;

/// The gallery's own buttons and labels.
static class GalleryButtons
{
    static readonly SKSize size = new(290, 40);

    public static Button Add(Node parent, string text, float x, float y, Action clicked)
    {
        var node = Node.WithRect(text, parent);
        node.Rect!.At(x, y, size.Width, size.Height);
        node.Add<Picture>(plate => plate.Sprite = Plate(ButtonState.Idle));
        AddText(node, text, 14, Color.Hex(0xF1DFB6));
        var button = node.Add<Button>(control =>
        {
            // Hovered and selected share a plate, so selecting a button looks the same as pointing
            // at it.
            control.Transition = Transition.Sprite;
            (control.HoveredSprite, control.SelectedSprite) = (Plate(ButtonState.Hovered), Plate(ButtonState.Hovered));
            control.PressedSprite = Plate(ButtonState.Pressed);
        });
        button.Clicked.Wire(clicked);
        return button;
    }

    public static Label AddText(Node parent, string text, float size, Color color, string font = "Montserrat-SemiBold")
    {
        var node = Node.WithRect("Text", parent);
        node.Rect!.Stretch(10, 0, 10);
        return node.Add<Label>(label =>
        {
            (label.Text, label.Size, label.Color, label.Wraps) = (text, size, color, false);
            label.Font = Resources.Load<Font>(font);
            // The label lies over the button's plate and must leave the pointer to it.
            label.TakesPointer = false;
        });
    }

    /// <summary>
    /// The state alone is enough for the key because the plates all have one size.
    /// </summary>
    static Sprite Plate(ButtonState state) =>
        Painted.Get($"gallery {state}", density => ButtonPainter.Paint(size, state, density));
}
