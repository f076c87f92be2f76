/*
 * Turns the classic sign-in panel into the Mirel card. The constructor builds the background, the
 * texts and the status slot, lays everything out, and only then adopts the classic fields, toggle
 * and button, which stay the real controls. LoginFlow calls Show for a new status and FitLine for
 * messages that may be too long. LoginIntro animates Rows, Frame, Keystone and keyWheel.
 */
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The classic credentials panel, restyled: the same fields, toggle and button with new texts.
sealed class LoginCard
{
    const float KeyR = 64, FrameAlpha = 0.55f;

    readonly ClassicLogin classic;
    readonly NodeRect card, cardRule;
    readonly Label title, subtitle, userCaption, passCaption, measure;

    public LoginCard(ClassicLogin classic, WidthClass width)
    {
        (this.classic, card) = (classic, classic.Card.Rect!);
        BuildChrome();
        title = MirelWidgets.Label("MirelTitle", card, "Welcome Back", MirelTheme.DisplayM, Color.White, Anchor.MiddleCenter);
        MirelFx.Gradient(title, MirelTheme.TextPrimary, MirelTheme.Gold100, 1);
        subtitle = MirelWidgets.Label(
            "MirelSubtitle", card, "Sign in to take your seat", MirelTheme.Body, MirelTheme.TextMuted, Anchor.MiddleCenter);
        cardRule = MirelWidgets.DecoRule(card, 180, 0, 7, 1, 1.5f);
        userCaption = Caption("MirelUserCaption", "Username");
        passCaption = Caption("MirelPassCaption", "Password");
        Slot = StatusSlots.Plain(card, new(404, 48));
        Slot.Growth = 16;
        measure = MirelWidgets.Label("MirelMeasure", Slot.Rect, "", MirelTheme.Body, Color.Clear, Anchor.MiddleCenter);
        // Disabled, as it only measures text for Fits. Without wrapping, its preferred width is
        // that of the whole text on one line.
        measure.Wraps = measure.Rich = measure.Enabled = false;
        // First, as the widgets choose their font size by their own size.
        LayoutCard(width);

        ClassicLook.RemoveLook(classic.userInput);
        ClassicLook.RemoveLook(classic.passInput);
        userField = MirelField.Adopt(classic.userInput, MirelIcon.Person, "Enter username", eyeToggle: false, userCaption);
        passField = MirelField.Adopt(classic.passInput, MirelIcon.Key, "Enter password", eyeToggle: true, passCaption);
        HideEyeForRememberedPassword();
        if (classic.Remember is { } remember)
            Checkbox = MirelCheckbox.Adopt(remember, ClassicLook.RemoveLook(remember), "Remember me");
        Cta = MirelButton.Adopt(classic.Submit, ClassicLook.RemoveLook(classic.Submit), MirelButtonKind.Foil, "SIGN IN");
        // The anchors span the button's width and meet at half its height, so the pad follows the
        // width but is 72 high, 4 more than the button's row.
        var pad = HitPad.Add(Cta.Rect, default).Rect;
        (pad.AnchorMin, pad.AnchorMax, pad.SizeDelta) = (new(0, 0.5f), new(1, 0.5f), new(0, 72));
    }

    public MirelField userField { get; }
    public MirelField passField { get; }
    public MirelCheckbox? Checkbox { get; }
    public MirelButton Cta { get; }
    public MirelStatusSlot Slot { get; }

    public NodeRect Rect => card;
    public Picture Frame { get; private set; } = null!;
    public NodeRect Keystone { get; private set; } = null!;
    public NodeRect keyWheel { get; private set; } = null!;

    /// From top to bottom. Those in one array appear together.
    public NodeRect?[][] Rows =>
    [
        [title.Rect], [subtitle.Rect], [cardRule], [userCaption.Rect, userField.Rect], [passCaption.Rect, passField.Rect],
        [Checkbox?.Rect], [Cta.Rect], [Slot.Rect],
    ];

    /// <summary>
    /// Places each row by the distance of its centre from the card's top edge. The username field,
    /// for example, has its centre at 200 and is 64 high, so it covers 168 to 232, below its
    /// caption, which ends at 162. If a height changes here, the rows below must move with it.
    /// </summary>
    public void LayoutCard(WidthClass widthClass)
    {
        var width = widthClass == WidthClass.Compact ? 384 : 404;
        Row(title.Rect, 58, width, 44);
        Row(subtitle.Rect, 99, width, 26);
        Row(cardRule, 128, 180, cardRule.Height);
        Row(userCaption.Rect, 153, width, 18);
        Row(classic.userInput.Rect, 200, width, 64);
        Row(passCaption.Rect, 257, width, 18);
        Row(classic.passInput.Rect, 304, width, 64);
        if (classic.Remember is { } remember)
            Row(remember.Rect, 372, width, 56);
        Row(classic.Submit.Rect, 442, width, 68);
        Row(Slot.Rect, 514, width, 48);
    }

    /// Status line, button and marks on the fields.
    public void Show(LoginStatusInfo info)
    {
        Slot.Show(info, instant: false);
        if (info.Cta == CtaMode.Success)
            Cta.SetSuccess(info.CtaLabel ?? "WELCOME");
        else if (info.Cta == CtaMode.Busy)
            Cta.SetBusy(info.CtaLabel ?? "CONNECTING");
        else
        {
            // Only Retry can bring its own label; in any other mode that ends up here, CtaLabel is
            // ignored.
            Cta.SetText(info.Cta == CtaMode.Retry ? info.CtaLabel ?? "SIGN IN" : "SIGN IN");
            Cta.SetIdle();
        }
        Mark(userField, FieldMark.Username, info.Fields);
        Mark(passField, FieldMark.Password, info.Fields);
        if (info.Tone is StatusTone.Error or StatusTone.Warn)
            passField.ResetEye();
    }

    /// If two sentences are too long for the status line, the one that fits.
    public string FitLine(string text)
    {
        // With "Wrong password. Try again." stop is 14: the first 15 characters are the first
        // sentence with its full stop, and the second starts at 16. If the first is too long, the
        // second is returned unmeasured. A text without such a break comes back whole, even if it
        // doesn't fit.
        var stop = text.IndexOf(". ", StringComparison.Ordinal);
        if (stop <= 0 || Fits(text))
            return text;
        return Fits(text[..(stop + 1)]) ? text[..(stop + 1)] : text[(stop + 2)..];
    }

    Label Caption(string name, string text) =>
        MirelWidgets.Label(name, card, text, MirelTheme.Label, MirelTheme.TextSecondary, Anchor.MiddleLeft);

    bool Fits(string text)
    {
        measure.Text = text;
        // Leaves 8 units spare: in a slot 404 wide a text may take up to 396, on a compact card
        // 376.
        return measure.PreferredWidth <= Slot.Rect.Width - 8;
    }

    /// <summary>
    /// Marks a field that the flags name or, with EmptyOnes, one that is blank. Nothing is cleared
    /// here; LoginFlow does that when the player edits a field.
    /// </summary>
    static void Mark(MirelField field, FieldMark own, FieldMark marks)
    {
        if (marks.HasFlag(own) || marks.HasFlag(FieldMark.EmptyOnes) && string.IsNullOrWhiteSpace(field.Input.Text))
            field.SetError(punch: true);
    }

    static void Row(NodeRect rect, float below, float width, float height) =>
        MirelWidgets.Place(rect, new(0.5f, 1), new(0.5f), new(0, -below), new(width, height));

    /// A remembered password can't be revealed: the eye appears once nothing is left of it.
    void HideEyeForRememberedPassword()
    {
        // Relies on passField having been adopted with its eye.
        var (eye, input) = (passField.Eye!.Node, classic.passInput);
        eye.Active = input.IsOwnText;
        input.Changed.Add(_ => eye.Active = input.IsOwnText);
    }

    void BuildChrome()
    {
        var chrome = MirelWidgets.Stretch(MirelWidgets.Rect("MirelChrome", card), 0);
        // The card's classic children are older than the chrome, which would otherwise be drawn
        // over them.
        chrome.Node.ToBack();
        MirelWidgets.Fill(chrome, 22, MirelTheme.Surface1, "Fill");
        MirelWidgets.Elevation(chrome, MirelTheme.E3);
        var sheen = MirelWidgets.Img("TopSheen", chrome, MirelArt.Fade, Color.White.WithAlpha(0.035f)).Rect;
        // The sheen fills the upper 45 percent of the card, and the negative scale below turns the
        // fade upside down.
        MirelWidgets.Stretch(sheen, 22, 0, 22, 0).AnchorMin = new(0, 0.55f);
        sheen.Node.LocalScale = new(1, -1, 1);
        Frame = MirelWidgets.DecoFrame(chrome, 10, FrameAlpha);
        MirelWidgets.Ring(chrome, 22, MirelTheme.Gold300.WithAlpha(0.25f), 1.5f, 0, "Ring");
        Keystone = MirelWidgets.Keystone(chrome, gem: true);
        keyWheel = MirelWidgets.KeystoneWheel(chrome, KeyR);
        MirelFrameGlint.Add(chrome, 10, 12, MirelTheme.Gold100.WithAlpha(0.8f));
    }
}
