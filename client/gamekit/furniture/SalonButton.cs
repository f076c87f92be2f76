/*
 * Assembles a clickable node whose look is drawn by a child: ButtonFace animates the plate and the
 * inks, while SalonButton supplies the paintings and lays out word and icon. Add only wires the
 * parts together. The button's size is read later, in OnCreate and Plate, which is why the caller
 * can still position the button once Add has returned.
 */
using Salon.Client.Art;
using Salon.Engine;
using Salon.Engine.Audio;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// Gold: the button that the player will most likely want. Stacked: the word is below the icon. Tab: hangs below a rail.
/// Small: only an icon.
public enum ButtonStyle { Plate, Gold, Stacked, Tab, Small }

/// A button in the game's own style, with the same lettering and sound everywhere.
public sealed class SalonButton : Component
{
    const float ClickVolume = 0.35f;

    ButtonStyle style;
    Label text = null!;
    Picture? icon;

    /// Adds a button. Position it right away, since it is painted in the size that it has when the scene opens.
    public static Button Add(Node parent, string name, string word, string? icon = null, ButtonStyle style = ButtonStyle.Plate)
    {
        var node = Node.WithRect(name, parent);
        node.Add<HitArea>();
        // The engine's own transition is off, because ButtonFace shows the states itself.
        var button = node.Add<Button>(button => button.Transition = Transition.None);
        node.Add<SalonButton>(salon =>
        {
            salon.style = style;
            salon.AddMarks(ButtonFace.Add(node, button, salon.Plate), word.ToUpperInvariant(), icon);
        });
        node.Add<FocusRing>(ring => ring.Control = button);
        return button;
    }

    public static Picture IconOf(Button button) => button.Node.Get<SalonButton>()!.icon!;

    void AddMarks(ButtonFace face, string word, string? iconName)
    {
        face.IsGold = style == ButtonStyle.Gold;
        text = face.Node.AddWords(
            "Text", style == ButtonStyle.Stacked ? Words.Small : Words.Button, face.IsGold ? Words.GoldInk : Words.ButtonInk, word);
        text.Wraps = false;
        face.AddMark(text);
        if (iconName is null)
            return;
        icon = face.Node.AddPainted("Icon", Icon(iconName, style));
        // The ink has to be set before AddMark, which records the current colour as the one to
        // return to.
        icon.Color = face.IsGold ? Words.GoldInk : Words.IconInk;
        face.AddMark(icon);
    }

    public static Sprite Icon(string icon, ButtonStyle style) => Icon(icon, IconSize(style));

    /// <summary>
    /// The name carries no style, so icons of equal name and size share one sprite, even with
    /// HouseButton, which builds the same names. Both must therefore paint the same thing for a
    /// name.
    /// </summary>
    internal static Sprite Icon(string icon, float size) =>
        Painted.Get($"icon {icon} {size}", density => IconPainter.Paint(icon, size, density));

    static float IconSize(ButtonStyle style) => style switch
    {
        ButtonStyle.Stacked or ButtonStyle.Tab => 19,
        ButtonStyle.Small => 18,
        _ => 22,
    };

    protected override void OnCreate()
    {
        Node.Get<Button>()!.Clicked.Add(Click);
        PlaceMarks();
    }

    Sprite Plate(ButtonState state)
    {
        var size = Rect.PaintedSize();
        // A disabled gold button falls through to the plain plate; ButtonFace matches this by
        // giving its marks the ordinary ink.
        return Painted.Get($"{style} {size.Width} × {size.Height} {state}", density => style switch
        {
            ButtonStyle.Gold when state != ButtonState.Disabled => ButtonPainter.PaintGold(size, state, density),
            ButtonStyle.Stacked => ButtonPainter.PaintStacked(size, state, density),
            ButtonStyle.Tab => TabPainter.Paint(size, state, density),
            ButtonStyle.Small => ButtonPainter.Paint(size, state, density, cut: 6),
            _ => ButtonPainter.Paint(size, state, density),
        });
    }

    /// Places the word: below the icon if they are stacked, otherwise beside it.
    void PlaceMarks()
    {
        text.Rect.Stretch();
        if (icon is null)
            return;
        var size = IconSize(style);
        icon.Rect.SizeDelta = new(size, size);
        if (style == ButtonStyle.Stacked)
        {
            icon.Rect.AnchoredPosition = new(0, Rect.Height / 2 - 15.5f);
            // Leaves the word a strip 22 high at the bottom, whatever the height: a button 60 high
            // gives -38.
            text.Rect.OffsetMax = new(0, 22 - Rect.Height);
            return;
        }
        if (style == ButtonStyle.Tab)
        {
            // Measured from the left edge, the icon's centre is at 26 and the word starts at 48;
            // on a tab 120 wide, the icon's offset is -34.
            icon.Rect.AnchoredPosition = new(26 - Rect.Width / 2, 0);
            text.Rect.Stretch(left: 48);
            text.Anchor = Anchor.MiddleLeft;
            return;
        }
        var width = text.PreferredWidth;
        var gap = width > 0 ? 8 : 0;
        // Half of word and gap goes to the left of the icon's centre, so that the pair is centred:
        // a word of 40 with its gap of 8 gives -24.
        icon.Rect.AnchoredPosition = new(-(width + gap) / 2, 0);
        text.Rect.Stretch(left: size + gap);
    }

    public static void Click() => Sound("ModernUI/Audio/mirel_click");

    public static void Sound(string path, float volume = ClickVolume)
    {
        if (Resources.Load<AudioClip>(path) is { } clip)
            Speakers.Mixer.Play(clip, volume);
    }
}
