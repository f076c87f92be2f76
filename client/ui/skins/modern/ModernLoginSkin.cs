/*
 * Gives the classic sign-in a new look by moving and recolouring its own controls, so their
 * handlers and the session's references to them remain valid. All the work happens once, in
 * OnStart: it finds the session and its root canvas, adds a backdrop behind that canvas, and
 * passes each known child to its own Restyle method. A child that isn't there is skipped without
 * affecting the others. ModernFocus comes last and highlights whichever control has the keyboard.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Restyles the classic sign-in in place, once. The classic objects still do all the work.
public sealed class ModernLoginSkin : Component
{
    const float FieldW = 360;

    protected override void OnStart()
    {
        // The user name field leads to the canvas, so without a session, that field or a canvas
        // above it nothing is changed at all.
        if (Find.ByType<NetworkManager>() is not { userName: not null } session
            || session.userName.Node.GetInParents<Canvas>()?.Root is not { } classic)
            return;
        var root = classic.AtLeast(ModernTheme.MinWidth).Node;
        BuildBackdrop(classic);
        ClassicLook.Hide(root, "Background", "Name");
        if (root.Child("userinfobg")?.Rect is { } card)
            RestyleCard(card, session);
        if (root.Child("logout") is { } logout)
            RestyleExit(logout);
        if (root.Child("updating") is { } popup)
            RestyleUpdate(popup);
        if (root.Child("textbg") is { } notices)
            RestyleNotices(notices);
        if (root.Child("age18+") is { } age)
            RestyleAge(age);
        if (root.Child("Version_Text")?.Get<Label>() is { } version)
            ModernTheme.Style(version, ModernTheme.Body, 14, ModernTheme.Muted, version.Anchor);
        Node.Add<ModernFocus>();
    }

    void BuildBackdrop(Canvas classic)
    {
        // One step behind the classic canvas, so the backdrop and the brand can't cover the
        // controls.
        var canvas = ModernTheme.NewCanvas("QelModernLoginBackdrop", 0).Beside(classic, -1);
        canvas.Node.SetParent(Node, keepPlace: false);
        ModernTheme.Backdrop(canvas.Rect);
        var brand = ModernTheme.Span(ModernTheme.Rect("Brand", canvas.Rect), new(0.04f, 0.2f), new(0.5f, 0.8f));
        Row(ModernTheme.WordMark(brand, 64), 0, 560, 90);
        Row(ModernTheme.Panel("Rule", brand, ModernTheme.Gold, 2).Rect, 58, 120, 3);
        Row(Centred("Subtitle", brand, "EUROPEAN ROULETTE", ModernTheme.Heading, 26, ModernTheme.TextColor), 92, 560, 40);
        Row(Centred("Tagline", brand, "Points for amusement only", ModernTheme.Body, 18, ModernTheme.Muted), 126, 560, 30);

        // Offsets count downwards from one point, 62% up the brand area, so the lines keep their
        // distances whatever the window's height.
        static void Row(NodeRect rect, float below, float width, float height) =>
            ModernTheme.Place(rect, new(0.5f, 0.62f), new(0, -below), new(width, height));
    }

    static void RestyleCard(NodeRect card, NetworkManager session)
    {
        ModernTheme.Place(card, new(0.74f, 0.5f), default, new(440, 500));
        ModernTheme.Skin(card.Node.GetOrAdd<Picture>(), ModernTheme.Card.WithAlpha(0.94f), 24);
        ModernTheme.AddStroke(card.Node, Color.White, 0.1f);
        ModernTheme.AddShadow(card.Node, 0.5f, 10);
        // Has to run before the title and the hint are added, so that it can't hide them.
        ClassicLook.HideCardWords(card.Node);
        PlaceBelow(Centred("QelTitle", card, "Welcome back", ModernTheme.Heading, 34, ModernTheme.TextColor), 56, 44);
        PlaceBelow(Centred("QelHint", card, "Sign in to your player account", ModernTheme.Body, 17, ModernTheme.Muted), 92, 26);
        RestyleField(session.userName, 158, "Username");
        RestyleField(session.password, 230, "Password");
        if (session.rememberMeToggle is { } remember)
            RestyleToggle(remember);
        if (card.Node.Child("Submit")?.Get<Button>() is { } submit)
        {
            PlaceBelow(submit.Rect, 356, 58);
            ModernTheme.GoldButton(submit, ClassicLook.RemoveLook(submit), "SIGN IN");
        }
        // The session's error and the farewell text share one place under the button. OfType drops
        // whichever is missing.
        foreach (var message in ((Label?[])[session.errorLabel, card.Node.Child("farewell")?.Get<Label>()]).OfType<Label>())
        {
            // PlaceBelow measures from the parent's top, so a message that lives elsewhere must
            // first move into the card.
            message.Node.SetParent(card.Node, keepPlace: false);
            PlaceBelow(ModernTheme.Style(message, ModernTheme.Body, 16, ModernTheme.GoldLight, Anchor.MiddleCenter).Rect, 430, 72);
        }
    }

    static NodeRect Centred(string name, NodeRect parent, string text, Font? font, float size, Color colour) =>
        ModernTheme.Label(name, parent, text, font, size, colour, Anchor.MiddleCenter).Rect;

    /// <summary>
    /// The distances fit together as centres: the title covers 34 to 78, the hint 79 to 105, the
    /// user name 130 to 186 and the password 202 to 258. Check the neighbours when changing a
    /// height.
    /// </summary>
    static void PlaceBelow(NodeRect rect, float below, float height) =>
        ModernTheme.Place(rect, new(0.5f, 1), new(0, -below), new(FieldW, height));

    static void RestyleField(TextField? field, float below, string placeholder)
    {
        if (field is null)
            return;
        PlaceBelow(field.Rect, below, 56);
        ClassicLook.RemoveLook(field);
        // The target is the graphic whose node ModernFocus outlines, so it must be the new picture
        // and not one that was removed with the old look.
        field.Target = ModernTheme.Skin(field.Node.GetOrAdd<Picture>(), ModernTheme.Field, 14);
        ModernTheme.Tint(field, ModernTheme.Field);
        ModernTheme.AddStroke(field.Node, ModernTheme.Gold, 0.35f);
        (field.CaretColor, field.SelectionColor) = (ModernTheme.Gold, ModernTheme.Gold.WithAlpha(0.35f));
        if (field.TextLabel is { } typed)
            SetIn(typed, 22, ModernTheme.TextColor);
        // The placeholder can be some other kind of graphic, which is then left alone.
        if (field.Placeholder is Label hint)
            SetIn(hint, 20, ModernTheme.Muted).Text = placeholder;

        static Label SetIn(Label label, float size, Color colour)
        {
            // The text keeps 20 from the sides, so it doesn't touch the rounded corners.
            ModernTheme.Style(label, ModernTheme.Body, size, colour, Anchor.MiddleLeft).Rect.Stretch(20, 6, 20, 6);
            label.Rich = label.Wraps = false;
            return label;
        }
    }

    static void RestyleToggle(Toggle toggle)
    {
        PlaceBelow(toggle.Rect, 290, 30);
        // The box below ends at 2 + 26 = 28, so a caption starting at 40 leaves a gap of 12.
        if (ClassicLook.RemoveLook(toggle) is { } caption)
            ModernTheme.Style(caption, ModernTheme.Body, 18, ModernTheme.TextColor, Anchor.MiddleLeft).Rect.Stretch(left: 40);
        var box = ModernTheme.Panel("Box", toggle.Rect, ModernTheme.Field, 7);
        ModernTheme.Pin(box.Rect, new(0, 0.5f), new(2, 0), new(26));
        ModernTheme.AddStroke(box.Node, ModernTheme.Gold, 0.6f);
        toggle.Target = box;
        // Goes before the change to Disabled, which takes the toggle's colours as they are then
        // and replaces one of them.
        ModernTheme.Tint(toggle, ModernTheme.Field);
        // Its outline is a gold copy behind it, which would show through.
        toggle.Colors = toggle.Colors with { Disabled = toggle.Colors.Disabled.WithAlpha(1) };
        // The toggle switches its Mark on and off, so the new check mark has to be assigned and
        // not merely drawn in the box.
        toggle.Mark = ModernTheme.Panel("Checkmark", box.Rect, ModernTheme.Gold, 4);
        toggle.Mark.Rect.SizeDelta = new(14);
    }

    static void RestyleExit(Node logout)
    {
        ModernTheme.Place(logout.Rect!, Vector2.One, new(-70, -48), new(110, 48));
        // Only the area's picture goes. The node stays on, because the exit button is its child.
        logout.Get<Picture>()?.Enabled = false;
        if (logout.Child("exit")?.Get<Button>() is not { } exit)
            return;
        ModernTheme.Place(exit.Rect, new(0.5f), default, new(110, 44));
        if (ClassicLook.RemoveLook(exit) is { } label)
        {
            ModernTheme.Stretch(ModernTheme.Style(label, ModernTheme.BodyBold, 17, ModernTheme.TextColor, Anchor.MiddleCenter).Rect, 0);
            label.Text = "EXIT";
        }
        ModernTheme.Pressable(ModernTheme.Skin(exit.Node.GetOrAdd<Picture>(), ModernTheme.CardRaised, 12));
        ModernTheme.AddStroke(exit.Node, Color.White, 0.14f);
    }

    static void RestyleUpdate(Node popup)
    {
        popup.Rect!.SizeDelta = new(440, 240);
        ModernTheme.Skin(popup.GetOrAdd<Picture>(), ModernTheme.Card, 22);
        ModernTheme.AddStroke(popup, ModernTheme.Gold, 0.45f);
        // Includes hidden objects, as the popup may be closed at this time and its labels would
        // otherwise keep the old look.
        foreach (var label in popup.GetAllInChildren<Label>(hidden: true))
            ModernTheme.Style(label, ModernTheme.Body, 20, ModernTheme.TextColor, Anchor.MiddleCenter);
        // Follows the labels because that loop also reaches the captions inside the buttons, and
        // the button's own style should win.
        foreach (var button in popup.GetAllInChildren<Button>(hidden: true))
            ModernTheme.GoldButton(button, ClassicLook.RemoveLook(button), null);
    }

    static void RestyleAge(Node age)
    {
        ModernTheme.Pin(age.Rect!, Vector2.Zero, new(32, 24), new(300, 52));
        // Sets just the font, so each label keeps its size and colour.
        foreach (var label in age.GetAllInChildren<Label>())
            label.Font = label.Name == "18+" ? ModernTheme.Heading : ModernTheme.Body;
    }

    static void RestyleNotices(Node panel)
    {
        // Stands above the age note in the same corner: that one ends at 24 + 52 = 76 and this
        // starts at 88, which leaves 12 between them.
        ModernTheme.Pin(panel.Rect!, Vector2.Zero, new(32, 88), new(440, 116));
        var label = panel.GetInChildren<Label>(hidden: true);
        ModernTheme.Skin(panel.GetOrAdd<Picture>(), Color.White.WithAlpha(0.04f), 14).Enabled = label?.Text != "";
        if (label is not null)
            ModernTheme.Style(label, ModernTheme.Body, 14, ModernTheme.Muted, Anchor.MiddleLeft).Rect.Stretch(16, 8, 16, 8);
    }
}
