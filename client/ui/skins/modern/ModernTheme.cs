/*
 * Wraps MirelWidgets in helpers that create, place and colour the skins' parts. Panels and buttons
 * go through Skin, texts through Style, and clickable parts through Pressable, which needs the
 * picture coloured first because it passes that colour on to Tint. The placing helpers return a
 * rect, so calls can be nested.
 */
using System.Numerics;
using Salon.Client.GameKit;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Builds the parts of the Modern skins.
public static partial class ModernTheme
{
    /// Minimum width of its screens, in canvas units.
    public const float MinWidth = 1208;

    public static NodeRect Rect(string name, NodeRect parent) => MirelWidgets.Rect(name, parent);

    public static NodeRect Stretch(NodeRect rect, float inset) => MirelWidgets.Stretch(rect, inset);

    /// <summary>
    /// pos leads from the anchor to the rect's centre. Scale and rotation are reset, so a caller
    /// that wants a tilt must set it after this call.
    /// </summary>
    public static NodeRect Place(NodeRect rect, Vector2 anchor, Vector2 pos, Vector2 size)
    {
        (rect.Node.LocalScale, rect.Node.LocalRotation) = (Vector3.One, Quaternion.Identity);
        return MirelWidgets.Place(rect, anchor, new(0.5f), pos, size);
    }

    /// The pivot is the same corner or side as the anchor.
    public static NodeRect Pin(NodeRect rect, Vector2 anchor, Vector2 pos, Vector2 size) =>
        MirelWidgets.Place(rect, anchor, anchor, pos, size);

    /// Between two anchors; the insets are left, bottom, right, top.
    public static NodeRect Span(NodeRect rect, Vector2 from, Vector2 to, Vector4 insets = default)
    {
        (rect.AnchorMin, rect.AnchorMax) = (from, to);
        (rect.OffsetMin, rect.OffsetMax) = (new(insets.X, insets.Y), new(-insets.Z, -insets.W));
        return rect;
    }

    public static Canvas NewCanvas(string name, int sortingOrder) => MirelTheme.NewCanvas(name, sortingOrder, null).AtLeast(MinWidth);

    public static Picture Panel(string name, NodeRect parent, Color colour, int radius) =>
        Skin(Rect(name, parent).Node.Add<Picture>(), colour, radius);

    /// A picture that ignores the pointer.
    public static Picture Image(string name, NodeRect parent, Sprite? sprite, Color colour) =>
        MirelWidgets.Img(name, parent, sprite, colour);

    /// <summary>
    /// Radius 0 takes the sprite away and leaves a plain rectangle. Rounded sprites are shared and
    /// white, so the colour is set on the picture.
    /// </summary>
    public static Picture Skin(Picture image, Color colour, int radius)
    {
        MirelWidgets.SetSprite(image, radius > 0 ? Rounded(radius) : null);
        image.Color = colour;
        return image;
    }

    public static Label Label(string name, NodeRect parent, string text, Font? font, float size, Color colour, Anchor alignment)
    {
        // Fills the parent until the caller moves it. It ignores the pointer so that it doesn't
        // catch clicks meant for the button beneath.
        var label = Style(Stretch(Rect(name, parent), 0).Node.Add<Label>(), font, size, colour, alignment);
        (label.Text, label.TakesPointer) = (text, false);
        return label;
    }

    /// <summary>
    /// Overwrites wrapping and rich text too, so callers that want them off must set that
    /// afterwards.
    /// </summary>
    public static Label Style(Label label, Font? font, float size, Color colour, Anchor alignment)
    {
        (label.Font, label.Size, label.Color, label.Anchor, label.Tracking) = (font, size, colour, alignment, 0);
        (label.Wraps, label.Cuts, label.BestFit, label.Rich) = (true, false, false, true);
        return label;
    }

    /// <summary>
    /// The target must be set already: without one the colour is dropped. The first state colour is
    /// plain white and the real colour sits on the target, so the same states serve buttons of
    /// different colours.
    /// </summary>
    public static void Tint(Control selectable, Color normal)
    {
        selectable.Transition = Transition.Color;
        selectable.Colors =
            new(Color.White, new(1.12f, 1.12f, 1.12f), new(0.8f, 0.8f, 0.8f), Color.White, new(0.6f, 0.6f, 0.6f, 0.6f), 1, 0.08f);
        selectable.Target?.Color = normal;
    }

    /// Turns a panel into a button that is tinted by its state.
    public static Button Pressable(Picture panel)
    {
        var button = panel.Node.GetOrAdd<Button>();
        button.Target = panel;
        Tint(button, panel.Color);
        // Every call adds the click handler, also on a button that existed before.
        button.Clicked.Add(SalonButton.Click);
        return button;
    }

    /// <summary>
    /// Without a label only the background changes; with a null text the label keeps its words, as
    /// the password panel's buttons do.
    /// </summary>
    public static void GoldButton(Button button, Label? label, string? text)
    {
        Pressable(Skin(button.Node.GetOrAdd<Picture>(), Gold, 14));
        AddStroke(button.Node, GoldLight, 0.55f);
        if (label is null)
            return;
        Stretch(Style(label, Heading, 24, Ink, Anchor.MiddleCenter).Rect, 0);
        label.Text = text ?? label.Text;
    }

    public static Button GhostButton(string name, NodeRect parent, string text, Vector2 size)
    {
        var panel = Panel(name, parent, CardRaised, 12);
        panel.Rect.SizeDelta = size;
        AddStroke(panel.Node, Color.White, 0.12f);
        Label("Text", panel.Rect, text, BodyBold, 16, TextColor, Anchor.MiddleCenter);
        return Pressable(panel);
    }

    /// <summary>
    /// A second call on the same node changes its outline instead of adding another. alpha replaces
    /// the colour's own.
    /// </summary>
    public static void AddStroke(Node node, Color colour, float alpha)
    {
        var outline = node.GetOrAdd<Outline>();
        (outline.Color, outline.Distance, outline.UsesGraphicAlpha) = (colour.WithAlpha(alpha), new(1, -1), true);
    }

    public static void AddShadow(Node node, float alpha, float distance) =>
        node.Add<Shadow>(shadow => (shadow.Color, shadow.Distance) = (Color.Black.WithAlpha(alpha), new(0, -distance)));

    public static void Backdrop(NodeRect parent)
    {
        var backdrop = Stretch(Image("Backdrop", parent, Gradient, Color.White).Rect, 0);
        Place(Image("GlowGold", backdrop, Glow, Gold.WithAlpha(0.16f)).Rect, new(0.2f, 0.75f), default, new(900));
        Place(Image("GlowBlue", backdrop, Glow, new(0.3f, 0.42f, 1, 0.14f)).Rect, new(0.9f, 0.1f), default, new(1000));
    }

    public static NodeRect WordMark(NodeRect parent, float size, Anchor alignment = Anchor.MiddleCenter)
    {
        var mark = Rect("WordMark", parent);
        var title = Label("Title", mark, "SALON <color=#F7D88C>BELMORA</color> RUSK", Heading, size, Gold, alignment);
        // Keeps the words on one line when the mark's rect is narrow. The colour tag works because
        // Style switches rich text on.
        title.Wraps = false;
        AddShadow(title.Node, 0.6f, 3);
        return mark;
    }
}
