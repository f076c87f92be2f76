/*
 * Dresses an existing toggle with its own box, gem and caption, and offers a hint while it can't
 * be used. Adopt leads to SetUp, which hides the toggle's graphics, builds the new ones and
 * listens for changes. From then on Mark moves the gem, while Refresh handles dimming and the hint
 * button whenever OnLateFrame sees CanInteract change.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Restyles a toggle as a box with a gold gem. While it is disabled, a tap asks for a hint instead.
public sealed class MirelCheckbox : Component
{
    public const float BoxSize = 28;

    const float Corner = 4;

    Picture gem = null!;
    FadeGroup group = null!;
    /// <summary>
    /// Lies over the whole control and is active only while the toggle is disabled, when it takes
    /// the tap and raises HintRequested.
    /// </summary>
    Node catcher = null!;
    bool interactable;
    bool applied;
    Tween? pop;

    public event Action? HintRequested;

    public Toggle Toggle { get; private set; } = null!;
    public Label Caption { get; private set; } = null!;

    public static MirelCheckbox Adopt(Toggle toggle, Label? caption, string? text)
    {
        var checkbox = toggle.Node.GetOrAdd<MirelCheckbox>();
        checkbox.SetUp(toggle, caption, text);
        return checkbox;
    }

    public void Refresh()
    {
        if (Toggle is null)
            return;
        interactable = Toggle.CanInteract;
        group.Alpha = interactable ? 1 : 0.45f;
        catcher.Active = !interactable;
        // Only the first refresh sets the gem. After that its scale belongs to Mark, and writing
        // it here would disturb a running animation.
        if (!applied)
            gem.Node.LocalScale = GemScale(Toggle.On);
        applied = true;
    }

    protected override void OnLateFrame()
    {
        if (Toggle is not null && Toggle.CanInteract != interactable)
            Refresh();
    }

    /// <summary>
    /// Completed rather than stopped, so the gem isn't left half grown when the toggle is shown
    /// again.
    /// </summary>
    protected override void OnDisable() => pop?.Kill(complete: true);

    void SetUp(Toggle toggle, Label? caption, string? text)
    {
        Toggle = toggle;
        toggle.Transition = Transition.None;
        Clear(toggle.Mark);
        Clear(toggle.Target);
        // Detached as well as hidden, so the toggle no longer drives its old graphics.
        toggle.Mark = null;
        toggle.Target = null;
        MirelWidgets.TagChamfer(Node, Corner);
        HitPad.Cover(Rect, "HitPad").Node.ToBack();

        var box = MirelWidgets.Place(
            MirelWidgets.Rect("Box", Rect), new(0, 0.5f), new(0, 0.5f), Vector2.Zero, new(BoxSize, BoxSize));
        MirelWidgets.Fill(box, Corner, MirelTheme.SurfaceField, "Fill");
        MirelWidgets.Ring(box, Corner, MirelTheme.Gold300.WithAlpha(0.55f), 1.5f, 0, "Ring");
        gem = MirelWidgets.Diamond(box, 12, Color.White, foil: true);
        gem.Node.LocalScale = GemScale(toggle.On);
        SetUpCaption(caption, text);

        group = Node.GetOrAdd<FadeGroup>();
        // Made after the caption has been brought to the front, so it lies on top of everything
        // and gets the tap first.
        catcher = HitPad.Cover(Rect, "HintCatcher").Node;
        var hint = catcher.Add<Button>();
        hint.Transition = Transition.None;
        hint.Navigation.Automatic = false;
        hint.Clicked.Add(() => HintRequested?.Invoke());

        // Removing first keeps a repeated Adopt from calling Mark twice for each change.
        toggle.Changed.Remove(Mark);
        toggle.Changed.Add(Mark);
        Refresh();
    }

    void SetUpCaption(Label? caption, string? text)
    {
        Caption = caption
            ?? MirelWidgets.Label("Caption", Rect, "", MirelTheme.Body, MirelTheme.TextSecondary, Anchor.MiddleLeft);
        MirelWidgets.Restyle(Caption, MirelTheme.Body, MirelTheme.TextSecondary, Anchor.MiddleLeft);
        if (text is not null)
            Caption.Text = text;
        Caption.TakesPointer = false;
        // 40 on the left clears the 28 wide box and leaves a gap of 12.
        MirelWidgets.Stretch(Caption.Rect, 40, 0, 0, 0);
        Caption.Node.ToFront();
    }

    void Mark(bool on)
    {
        // Stopped where it is, so a quick second tap turns the gem round from its present size.
        pop?.Kill();
        if (MirelFx.CanTween)
            pop = gem.Node.ScaleTo(GemScale(on), on ? 0.18 : 0.12).Eased(on ? Ease.OutBack : Ease.InQuad).RealTime();
        else
            gem.Node.LocalScale = GemScale(on);
    }

    static Vector3 GemScale(bool on) => on ? Vector3.One : new Vector3(0, 0, 1);

    static void Clear(Graphic? graphic)
    {
        if (graphic is not null)
            graphic.Enabled = false;
    }
}
