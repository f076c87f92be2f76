/*
 * Builds a button out of cooperating components: Add puts a Button, a HouseButton and a FocusRing
 * on one node, and a ButtonFace on a child. ButtonFace receives Plate as a callback and calls it
 * on creation and when the state it shows changes. OnCreate places the word and the icon, since
 * that needs the button's size. Paintings come from the cache in Painted, so equal buttons share
 * them.
 */
using Salon.Client.Art;
using Salon.Engine;
using Salon.Engine.Audio;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// Gold: the button that the player will most likely want. Key: has its word below the icon. Tab: hangs below a rail.
/// Small: only an icon.
public enum ButtonMake { Plate, Gold, Key, Tab, Small }

/// A button of the house, with the same lettering and sound everywhere.
public sealed class HouseButton : Component
{
    const float ClickVolume = 0.35f;

    ButtonMake make;
    Label text = null!;
    Picture? icon;

    /// Adds a button. Position it right away, since it is painted in the size that it has when the scene opens.
    public static Button Add(Node parent, string name, string word, string? icon = null, ButtonMake make = ButtonMake.Plate)
    {
        var node = Node.WithRect(name, parent);
        node.Add<HitArea>();
        var button = node.Add<Button>(button => button.Transition = Transition.None);
        node.Add<HouseButton>(house =>
        {
            // The make comes first, because AddMarks reads it for the inks, the lettering and the
            // icon's size.
            house.make = make;
            house.AddMarks(ButtonFace.Add(node, button, house.Plate), word.ToUpperInvariant(), icon);
        });
        node.Add<FocusRing>(ring => ring.Control = button);
        return button;
    }

    /// <summary>
    /// Only for a button that Add made with an icon; for one without, the result is null despite
    /// its type.
    /// </summary>
    public static Picture IconOf(Button button) => button.Node.Get<HouseButton>()!.icon!;

    void AddMarks(ButtonFace face, string word, string? iconName)
    {
        face.IsGold = make == ButtonMake.Gold;
        text = face.Node.AddWords(
            "Text", make == ButtonMake.Key ? Words.Key : Words.Button, face.IsGold ? Words.GoldInk : Words.ButtonInk, word);
        text.Wraps = false;
        face.AddMark(text);
        if (iconName is null)
            return;
        icon = face.Node.AddPainted("Icon", Icon(iconName, make));
        icon.Color = face.IsGold ? Words.GoldInk : Words.IconInk;
        face.AddMark(icon);
    }

    public static Sprite Icon(string icon, ButtonMake make) => Icon(icon, IconSize(make));

    internal static Sprite Icon(string icon, float size) =>
        Painted.Get($"icon {icon} {size}", density => IconPainter.Paint(icon, size, density));

    static float IconSize(ButtonMake make) => make switch
    {
        ButtonMake.Key or ButtonMake.Tab => 19,
        ButtonMake.Small => 18,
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
        // The name must hold all that the painting depends on except the density. Painted keeps
        // the callback to repaint at another density, and the callback reads make again, so make
        // mustn't change after Add.
        return Painted.Get($"{make} {size.Width} × {size.Height} {state}", density => make switch
        {
            ButtonMake.Gold when state != ButtonState.Disabled => ButtonPainter.PaintGold(size, state, density),
            ButtonMake.Key => ButtonPainter.PaintKey(size, state, density),
            ButtonMake.Tab => TabPainter.Paint(size, state, density),
            ButtonMake.Small => ButtonPainter.Paint(size, state, density, cut: 6),
            _ => ButtonPainter.Paint(size, state, density),
        });
    }

    /// Places the word: below the icon on keys, beside it on other buttons.
    void PlaceMarks()
    {
        text.Rect.Stretch();
        if (icon is null)
            return;
        var size = IconSize(make);
        icon.Rect.SizeDelta = new(size, size);
        if (make == ButtonMake.Key)
        {
            // The icon's centre is 15.5 below the top edge, and the word keeps the lowest 22
            // units: on a key 56 high, the two offsets are 12.5 and -34.
            icon.Rect.AnchoredPosition = new(0, Rect.Height / 2 - 15.5f);
            text.Rect.OffsetMax = new(0, 22 - Rect.Height);
            return;
        }
        if (make == ButtonMake.Tab)
        {
            icon.Rect.AnchoredPosition = new(26 - Rect.Width / 2, 0);
            text.Rect.Stretch(left: 48);
            text.Anchor = Anchor.MiddleLeft;
            return;
        }
        // Centres icon and word as a pair: with an icon of 22 and a word of 60, the icon moves to
        // -34 and the word's area starts at 30. Without a word the gap is 0 and the icon stays in
        // the middle.
        var width = text.PreferredWidth;
        var gap = width > 0 ? 8 : 0;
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
