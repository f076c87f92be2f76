/*
 * Gives an existing text field its frame, icon, glow and underline, and keeps them in step with
 * focus, hover and error. SetUp builds the parts and connects the events; afterwards each change
 * of state sets a flag and runs Refresh, which works out all the colours anew. Focus is polled in
 * OnLateFrame. Edits arrive through Edited, which clears the error and then raises UserEdited, and
 * the eye button switches Input.Kind between password and plain text.
 */
using System.Numerics;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Restyles a text field: it glows while focused, turns red on an error, and can show its password.
public sealed class MirelField : Component
{
    const float Corner = 8;

    Picture fill = null!;
    Picture ring = null!;
    Picture halo = null!;
    Picture? icon;
    FieldEye? eye;
    NodeRect underline = null!;
    bool focused;
    bool hover;
    /// <summary>
    /// Remembers that the field began as a password, since Input.Kind changes when the eye is used.
    /// </summary>
    bool password;
    /// <summary>
    /// False until the first refresh and again after a disable; while false, the underline jumps to
    /// its width instead of growing.
    /// </summary>
    bool applied;
    Tween? shake;
    Tween? grow;

    /// After each edit by the player, never after one by code.
    public event Action<MirelField>? UserEdited;

    public TextField Input { get; private set; } = null!;
    public Label? Caption { get; private set; }

    /// The button that shows and hides the password.
    public Button? Eye => eye?.Button;
    public bool HasError { get; private set; }

    /// <summary>
    /// Also true for a field that never held a password, which is why ResetEye checks the password
    /// flag too.
    /// </summary>
    public bool Revealed => Input is { Kind: not TextKind.Password };

    public static MirelField Adopt(TextField input, MirelIcon icon, string? placeholder, bool eyeToggle, Label? caption)
    {
        var field = input.Node.GetOrAdd<MirelField>();
        field.SetUp(input, icon, placeholder, eyeToggle, caption);
        return field;
    }

    /// forceFocused: shows the focused look without focus.
    public void Refresh(bool forceFocused)
    {
        // OnEnable can get here before SetUp has assigned Input and the pictures.
        if (Input is null)
            return;
        bool wasFocused = focused;
        focused = forceFocused || Input.Editing;
        var gold = MirelTheme.Gold300;
        // Error outranks focus, and focus outranks hover.
        ring.Color = HasError ? MirelTheme.Error.WithAlpha(0.9f) : gold.WithAlpha(focused ? 1 : hover ? 0.45f : 0.28f);
        fill.Color = focused ? MirelTheme.FieldFocus : MirelTheme.SurfaceField;
        halo.Color = gold.WithAlpha(focused && !HasError ? 0.12f : 0);
        icon?.Color = HasError ? MirelTheme.Error : gold.WithAlpha(focused ? 1 : 0.6f);
        Caption?.Color = HasError ? MirelTheme.ErrorText : focused ? gold : MirelTheme.TextSecondary;
        // Only a change of focus moves the underline; a refresh for hover or an error must not
        // restart it.
        if (!applied || focused != wasFocused)
            Grow(focused ? 1 : 0, focused ? 0.22f : 0.15f);
        applied = true;
    }

    public void SetError(bool punch)
    {
        HasError = true;
        Refresh(false);
        if (!punch || !MirelFx.CanTween)
            return;
        // Completing the old shake puts the field back in its place first. Otherwise the new one
        // would start from a shifted position and the field would end up displaced.
        shake?.Kill(complete: true);
        shake = Tweens.Punch(
            this, () => Rect.AnchoredPosition, place => Rect.AnchoredPosition = place, new Vector2(8, 0), 0.32).RealTime();
    }

    public void ClearError()
    {
        if (!HasError)
            return;
        HasError = false;
        Refresh(false);
    }

    public void ToggleEye()
    {
        Input.Kind = Revealed ? TextKind.Password : TextKind.Standard;
        // Revealed is read again after the change of Kind, so the icon fits the new state.
        eye?.Show(Revealed);
    }

    /// Hides the password again.
    public void ResetEye()
    {
        if (password && Revealed)
            ToggleEye();
    }

    protected override void OnLateFrame()
    {
        if (Input is not null && Input.Editing != focused)
            Refresh(false);
    }

    protected override void OnEnable() => Refresh(false);

    protected override void OnDisable()
    {
        // The shake is completed to bring the field back to its place. The underline needs no such
        // care, as the refresh in OnEnable sets its width outright.
        shake?.Kill(complete: true);
        grow?.Kill();
        applied = false;
    }

    void SetUp(TextField input, MirelIcon iconKind, string? placeholder, bool eyeToggle, Label? caption)
    {
        Input = input;
        Caption = caption;
        password = input.Kind == TextKind.Password;
        input.Transition = Transition.None;
        MirelWidgets.TagChamfer(Node, Corner);

        // Reuses the picture the field already draws with, then any on its node, and adds one only
        // if there is neither.
        fill = input.Target as Picture ?? Node.Get<Picture>() ?? Node.Add<Picture>();
        MirelWidgets.SetSprite(fill, MirelArt.Chamfer(Corner));
        fill.Enabled = true;
        fill.TakesPointer = true;
        halo = MirelWidgets.Halo(Rect, 14, Color.Clear, behind: false);
        ring = MirelWidgets.Ring(Rect, Corner, Color.Clear, 1.5f, 0, "Ring");
        underline = NewUnderline();
        if (iconKind != MirelIcon.None)
        {
            icon = MirelWidgets.Icon(Rect, iconKind, 24, Color.White);
            MirelWidgets.Place(icon.Rect, new(0, 0.5f), new(0.5f, 0.5f), new(30, 0), new(24, 24));
        }
        // The icon is centred at 30 and 24 wide, so it ends at 42, and text from 56 leaves 14. The
        // eye covers 4 to 60 from the right edge, so 64 keeps the text clear of it.
        SetUpText(placeholder, icon is null ? 18 : 56, eyeToggle ? 64 : 18);
        if (eyeToggle)
            eye = new(Rect, ToggleEye);

        var relay = HoverRelay.Add(Node);
        // Listeners are removed before they are added, so a repeated Adopt doesn't double them.
        relay.Changed -= Hovered;
        relay.Changed += Hovered;
        input.Changed.Remove(Edited);
        input.Changed.Add(Edited);
        Refresh(false);
    }

    NodeRect NewUnderline()
    {
        var rule = MirelWidgets.Img("Underline", Rect, MirelArt.FoilRule, Color.White).Rect;
        rule.AnchorMin = Vector2.Zero;
        rule.AnchorMax = new Vector2(1, 0);
        rule.Pivot = new Vector2(0.5f, 0);
        rule.OffsetMin = new Vector2(8, 1);
        rule.OffsetMax = new Vector2(-8, 3);
        rule.Node.LocalScale = new Vector3(0, 1, 1);
        return rule;
    }

    void SetUpText(string? placeholder, float left, float right)
    {
        if (Input.Placeholder is Label hint)
        {
            MirelTheme.Style(hint, MirelTheme.Placeholder, MirelTheme.TextMuted);
            if (placeholder is not null)
                hint.Text = placeholder;
            SetIn(hint, left, right);
        }
        if (Input.TextLabel is { } text)
        {
            MirelTheme.Style(text, MirelTheme.InputText, MirelTheme.TextPrimary);
            // What the player types is shown letter for letter, even if it looks like markup.
            text.Rich = false;
            SetIn(text, left, right);
        }
        Input.CaretColor = MirelTheme.Gold300;
        Input.CaretWidth = 2;
        Input.CaretBlinksPerSecond = 0.85f;
        Input.SelectionColor = MirelTheme.Gold300.WithAlpha(0.3f);
    }

    static void SetIn(Label label, float left, float right)
    {
        label.Anchor = Anchor.MiddleLeft;
        MirelWidgets.Stretch(label.Rect, left, 4, right, 4);
        // The frame parts were added after the field's own labels and would otherwise cover them.
        label.Node.ToFront();
    }

    void Grow(float to, float seconds)
    {
        grow?.Kill();
        var wide = new Vector3(to, 1, 1);
        if (applied && MirelFx.CanTween)
            grow = underline.Node.ScaleTo(wide, seconds).Eased(Ease.OutCubic).RealTime();
        else
            underline.Node.LocalScale = wide;
    }

    void Hovered(bool on)
    {
        hover = on;
        Refresh(false);
    }

    void Edited(string text)
    {
        // Changed also fires when code sets the text. Without focus the change isn't taken as the
        // player's, so error and listeners are left alone.
        if (!Input.Editing)
            return;
        // Cleared before the event, so that an error set by a listener stays.
        ClearError();
        UserEdited?.Invoke(this);
    }
}
