/*
 * Builds a styled button from stacked pictures and switches it between idle, busy and success.
 * Create makes a new node and passes it to Adopt, which also takes existing buttons; both end in
 * SetUp, which adds the layers and connects the hover events. SetBusy, SetSuccess and SetIdle each
 * set both state flags, swap the text and call Refresh, which redraws everything from the flags.
 * Changes made directly on Button are picked up by polling in OnLateFrame.
 */
using System.Numerics;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// A button in the kit's look: idle, busy with a spinner, or successful with a check mark.
public sealed partial class MirelButton : Component
{
    Picture? halo;
    Picture face = null!;
    Picture wash = null!;
    Picture ring = null!;
    Picture? check;
    Picture? spinnerImage;
    MirelSheen? sheen;
    Shadow? emboss;
    FadeGroup group = null!;
    ButtonTip? tip;
    MirelPress? press;
    /// <summary>
    /// What SetIdle brings back. Label.Text can't serve for this, as it holds the busy or success
    /// text in the meantime.
    /// </summary>
    string idleText = "";
    /// <summary>
    /// The full letter spacing of the label's style, from which FitLabel tightens. Stays 0 without
    /// a label.
    /// </summary>
    float tracking;
    bool hover;
    bool busy;
    bool success;
    bool interactable;

    /// Colour changes are animated from the second refresh on.
    bool applied;
    Tween? haloTween;

    public MirelButtonKind Kind { get; private set; }

    /// Add click listeners here.
    public Button Button { get; private set; } = null!;
    public Label? Label { get; private set; }
    public Picture? IconImage { get; private set; }
    public float Chamfer { get; private set; }

    /// Ring and icon of a hovered icon button.
    public Color HoverAccent { get; set; } = MirelTheme.Gold300;
    public Color IconAccent { get; set; } = MirelTheme.Gold300;

    public bool IsBusy => busy || success;

    /// <summary>
    /// Uses the assigned size while the rect has no height yet, because SetUp already picks the
    /// chamfer and text style by height.
    /// </summary>
    public float Height => Rect.Height > 0 ? Rect.Height : Rect.SizeDelta.Y;

    public static MirelButton Create(
        NodeRect parent, MirelButtonKind kind, string? text, Vector2 size, MirelIcon icon = MirelIcon.None)
    {
        var rect = MirelWidgets.Rect(kind + "Button", parent);
        // Must come before Adopt, which reads Height.
        rect.SizeDelta = size;
        return Adopt(rect.Node.Add<Button>(), null, kind, text, icon);
    }

    /// Restyles a button that is already in a scene. Its click listeners stay.
    public static MirelButton Adopt(
        Button button, Label? label, MirelButtonKind kind, string? text, MirelIcon icon = MirelIcon.None)
    {
        var dressed = button.Node.GetOrAdd<MirelButton>();
        dressed.SetUp(button, label, kind, text, icon);
        return dressed;
    }

    public void SetText(string? text)
    {
        // While busy or successful the text is only stored, and appears with the next SetIdle.
        idleText = text ?? "";
        if (!IsBusy)
            ShowText(idleText);
    }

    public void SetBusy(string? text)
    {
        // Changes the look only; whether Button can be clicked stays with the caller. A null text
        // blanks the label, and the spinner is made on first use and then kept.
        busy = true;
        success = false;
        spinnerImage ??= MirelSpinner.Create(Rect, 22, Color.White).Node.Get<Picture>();
        ShowText(text);
        Refresh();
    }

    public void SetSuccess(string? text)
    {
        busy = false;
        success = true;
        check ??= MirelWidgets.Icon(Rect, MirelIcon.Check, 24, Color.White);
        ShowText(text);
        Refresh();
    }

    public void SetIdle()
    {
        busy = success = false;
        ShowText(idleText);
        Refresh();
    }

    public void SetTooltip(string? text)
    {
        tip ??= new(Rect);
        tip.SetText(text?.ToUpperInvariant() ?? "");
        // Apply shows the tip according to hover, so a tip set under the pointer is handled at
        // once.
        Refresh();
    }

    /// Shows the hovered look without a pointer.
    public void SimulateHover(bool on)
    {
        // Also the listener for the real pointer, see SetUp. Both share one flag, and the later
        // call wins.
        hover = on;
        Refresh();
    }

    protected override void OnLateFrame()
    {
        // Nothing here is told when CanInteract changes, so it is compared with the value of the
        // last refresh.
        if (Button is not null && Button.CanInteract != interactable)
            Refresh();
    }

    protected override void OnDisable()
    {
        haloTween?.Kill();
        hover = false;
    }

    void ShowText(string? text)
    {
        if (Label is not null)
            Label.Text = text ?? "";
    }

    void SetUp(Button button, Label? label, MirelButtonKind kind, string? text, MirelIcon icon)
    {
        Button = button;
        Kind = kind;
        bool foil = kind == MirelButtonKind.Foil;
        // The engine's own tinting is switched off, as Apply alone decides the colours.
        button.Transition = Transition.None;
        button.Target = null;
        if (Node.Get<Picture>() is { } own)
            own.Enabled = false;
        // Icon buttons get 10, others 8 up to a height of 52 and 12 above: a height of 50 gives 8,
        // 56 gives 12.
        Chamfer = kind == MirelButtonKind.Icon ? 10 : Height <= 52 ? 8 : 12;
        // MirelFocusRing reads this tag to choose matching corners for its frame.
        MirelWidgets.TagChamfer(Node, Chamfer);

        if (foil)
        {
            // Not hollow, as that would leave dark seams at the corners. The face covers its middle.
            halo = MirelWidgets.Halo(Rect, 18, MirelTheme.Gold300.WithAlpha(0), behind: false);
            halo.Sprite = MirelArt.SoftShadow;
        }
        // Layers are drawn in the order they are made, so the face has to follow the halo and come
        // before wash, ring, icon and label.
        face = MirelWidgets.Fill(Rect, Chamfer, Color.White, "Face");
        face.TakesPointer = true;
        wash = MirelWidgets.Fill(Rect, Chamfer, Color.Clear, "Wash");
        ring = MirelWidgets.Ring(Rect, Chamfer, Color.Clear, 1.5f, 0, "Ring");
        if (foil)
            sheen = MirelSheen.Add(Rect, Chamfer, 0.32f);
        if (icon != MirelIcon.None)
            IconImage = MirelWidgets.Icon(Rect, icon, kind == MirelButtonKind.Icon ? 24 : 22, Color.White);
        if (kind != MirelButtonKind.Icon)
            SetUpLabel(label, text);

        group = Node.GetOrAdd<FadeGroup>();
        press = MirelPress.Add(Node, button, 0.97f);
        // Removed before it is added, so adopting the same button again doesn't connect it twice.
        press.Hover -= SimulateHover;
        press.Hover += SimulateHover;
        // Comes last, because Apply writes to face, wash, ring and group without null checks.
        Refresh();
    }

    void SetUpLabel(Label? label, string? text)
    {
        var style = LabelStyle();
        if (label is null)
            Label = MirelWidgets.Label("Label", Rect, text, style, Color.White, Anchor.MiddleCenter);
        else
        {
            Label = MirelWidgets.Restyle(label, style, Color.White, Anchor.MiddleCenter);
            // A null text keeps what the adopted label already says; a given one is put into the
            // style's letter case.
            if (text is not null)
                label.Text = style.Case(text)!;
            label.TakesPointer = false;
            // An adopted label is older than the layers just made and would lie beneath them.
            label.Node.ToFront();
        }
        // Read back from the label, so it is the text as shown: cased, or kept from the scene.
        idleText = Label.Text;
        tracking = style.Tracking;
        if (Kind == MirelButtonKind.Foil)
            emboss = MirelFx.DropShadow(Label, MirelTheme.CtaEmboss, new Vector2(0, -1));
    }

    /// <summary>
    /// The limits differ by kind: at a height of 49 a foil button gets BtnS, but the other kinds
    /// get BtnM.
    /// </summary>
    MirelTextStyle LabelStyle()
    {
        if (Kind != MirelButtonKind.Foil)
            return Height <= 48 ? MirelTheme.BtnS : MirelTheme.BtnM;
        return Height >= 64 ? MirelTheme.BtnL : Height >= 50 ? MirelTheme.BtnM : MirelTheme.BtnS;
    }
}
