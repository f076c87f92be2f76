using Salon.Client.Art;
using Salon.Engine;
using Salon.Engine.Audio;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// Gold: what the player will most likely want. Key: its word stands below the icon. Tab: hangs from under a rail.
/// Small: no more than an icon.
public enum ButtonMake { Plate, Gold, Key, Tab, Small }

/// How a button of the house looks and sounds in each state. Its word is the label "Text", its icon the picture "Icon".
public sealed class HouseButton : Component
{
    const float ClickVolume = 0.35f;

    public ButtonMake Make;

    [NotCopied] ControlState? shown;

    /// Adds a button; place it as soon as it is there, since it is painted in the size that it has when the scene opens.
    public static Button Add(Node parent, string name, string word, string? icon = null, ButtonMake make = ButtonMake.Plate)
    {
        var node = Node.WithRect(name, parent);
        node.Add<Picture>();
        var button = node.Add<Button>();
        node.Add<HouseButton>(look => look.Make = make);
        node.Add<FocusRing>();
        if (icon is not null)
            node.AddPainted("Icon", Icon(icon, make));
        node.AddWords("Text", make == ButtonMake.Key ? Words.Key : Words.Button, Words.ButtonInk, word.ToUpperInvariant()).Wraps = false;
        return button;
    }

    public static Sprite Icon(string icon, ButtonMake make)
    {
        var size = IconSize(make);
        return Painted.Get($"icon {icon} {size}", density => IconPainter.Paint(icon, size, density));
    }

    static float IconSize(ButtonMake make) => make switch
    {
        ButtonMake.Key or ButtonMake.Tab => 19,
        ButtonMake.Small => 18,
        _ => 22,
    };

    protected override void OnCreate()
    {
        var button = Node.Get<Button>()!;
        Node.Get<Picture>()!.Wear(Plate(ButtonState.Idle));
        button.Transition = Transition.Sprite;
        button.HoveredSprite = button.SelectedSprite = Plate(ButtonState.Hovered);
        button.PressedSprite = Plate(ButtonState.Pressed);
        button.DisabledSprite = Plate(ButtonState.Disabled);
        button.Clicked.Add(Click);
        PlaceWords();
    }

    protected override void OnFrame()
    {
        var state = Node.Get<Button>()!.State;
        if (state == shown)
            return;
        shown = state;
        Tint("Text", Ink(state, Words.ButtonInk));
        Tint("Icon", Ink(state, Words.IconInk));
    }

    Color Ink(ControlState state, Color atRest) => state switch
    {
        ControlState.Disabled => atRest.WithAlpha(0.45f),
        _ when Make == ButtonMake.Gold => Palette.TextOnGold.ToColor(),
        ControlState.Hovered or ControlState.Selected => Palette.Gold50.ToColor(),
        ControlState.Pressed => Palette.Gold300.ToColor(),
        _ => atRest,
    };

    void Tint(string part, Color ink)
    {
        if (Node.Child(part)?.Get<Graphic>() is { } graphic)
            graphic.Color = ink;
    }

    Sprite Plate(ButtonState state)
    {
        var size = new SKSize(MathF.Round(Rect.Width), MathF.Round(Rect.Height));
        return Painted.Get($"{Make} {size.Width} × {size.Height} {state}", density => Make switch
        {
            ButtonMake.Gold when state != ButtonState.Disabled => ButtonPainter.PaintGold(size, state, density),
            ButtonMake.Key => ButtonPainter.PaintKey(size, state, density),
            ButtonMake.Tab => TabPainter.Paint(size, state, density),
            ButtonMake.Small => ButtonPainter.Paint(size, state, density, cut: 6),
            _ => ButtonPainter.Paint(size, state, density),
        });
    }

    /// Keys have their word below the icon, other buttons beside it.
    void PlaceWords()
    {
        var text = Node.Child("Text")!;
        var icon = Node.Child("Icon");
        text.Rect!.Stretch();
        if (icon is null)
            return;
        var size = IconSize(Make);
        icon.Rect!.SizeDelta = new(size, size);
        if (Make == ButtonMake.Key)
        {
            icon.Rect.AnchoredPosition = new(0, Rect.Height / 2 - 15.5f);
            text.Rect.OffsetMax = new(0, 22 - Rect.Height);
            return;
        }
        if (Make == ButtonMake.Tab)
        {
            icon.Rect.AnchoredPosition = new(26 - Rect.Width / 2, 0);
            text.Rect.Stretch(left: 48);
            text.Get<Label>()!.Anchor = Anchor.MiddleLeft;
            return;
        }
        var width = text.Get<Label>()!.PreferredWidth;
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
