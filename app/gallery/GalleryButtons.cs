using Salon.Client.Art;
using Salon.Engine;
using SkiaSharp;

namespace Salon.App;

/// The gallery's own buttons and words.
static class GalleryButtons
{
    const float Density = 1.5f;

    static readonly SKSize size = new(290, 40);
    static readonly Dictionary<ButtonState, (Sprite Sprite, Edges Margin)> plates = [];

    public static Button Add(Node parent, string text, float x, float y, Action clicked)
    {
        var node = Node.WithRect(text, parent);
        node.Rect!.At(x, y, size.Width, size.Height);
        var plate = Node.WithRect("Plate", node);
        var (idle, margin) = Plate(ButtonState.Idle);
        plate.Rect!.Stretch(-margin.Left, -margin.Bottom, -margin.Right, -margin.Top);
        var picture = plate.Add<Picture>(shown => shown.Sprite = idle);
        AddText(node, text, 14, Color.Hex(0xF1DFB6));
        node.Add<HitArea>();
        var button = node.Add<Button>(control =>
        {
            control.Target = picture;
            control.Transition = Transition.Sprite;
            (control.HoveredSprite, control.SelectedSprite) = (Plate(ButtonState.Hovered).Sprite, Plate(ButtonState.Hovered).Sprite);
            control.PressedSprite = Plate(ButtonState.Pressed).Sprite;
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
            label.TakesPointer = false;
        });
    }

    static (Sprite Sprite, Edges Margin) Plate(ButtonState state)
    {
        if (plates.TryGetValue(state, out var ready))
            return ready;
        var painting = ButtonPainter.Paint(size, state, Density);
        return plates[state] = (painting.ToSprite($"gallery {state}"), painting.Margin);
    }
}
