/*
 * Shows a panel over a dimming scrim and runs its opening and closing. Activating the node drives
 * it: OnEnable calls Opening, which lists the modal as the top one and animates it in, and Close
 * animates it out and then deactivates the node, so that OnDisable can tidy up and raise Closed.
 * Created modals start inactive and are shown by Open, while for adopted ones the owner switches
 * the node. Open modals share one static list, ordered by when they opened.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// A dialog over a dimmed screen. Created ones open and close themselves; adopted ones follow their owner.
public sealed class MirelModal : Component
{
    static readonly List<MirelModal> open = [];

    Picture? scrim;
    FadeGroup panelGroup = null!;
    bool adopted;
    /// <summary>
    /// True from Close until the node is hidden. It blocks a second close and tells OnDisable that
    /// the hiding was asked for.
    /// </summary>
    bool closing;
    Sequence? seq;

    /// <summary>
    /// Empties the shared list when Statics resets, so Top can't return a modal from before.
    /// </summary>
    static MirelModal() => Statics.OnReset(open.Clear);

    /// Raised when it has been hidden, by Close or, for an adopted one, by anything else.
    public event Action? Closed;

    /// The dialog opened last.
    public static MirelModal? Top => open.Count > 0 ? open[^1] : null;

    public NodeRect Panel { get; private set; } = null!;
    public NodeRect Body { get; private set; } = null!;
    public Label? Title { get; private set; }

    /// Replaces what happens when the player tries to close it.
    public Action? CloseRequest { get; set; }

    public bool IsOpen => Running && !closing;

    public static MirelModal Create(NodeRect canvasRoot, Vector2 size, string? title)
    {
        var rect = MirelWidgets.Stretch(MirelWidgets.Rect("Modal", canvasRoot), 0);
        // Inactive before the component is added, so OnEnable waits for Open, when scrim and panel
        // group exist.
        rect.Node.Active = false;
        var modal = rect.Node.Add<MirelModal>();
        modal.scrim = modal.NewScrim(rect);
        MirelWidgets.Stretch(modal.scrim.Rect, 0);
        modal.Panel = MirelWidgets.Centre(MirelWidgets.Rect("Panel", rect), Vector2.Zero, size);
        modal.Finish(title);
        return modal;
    }

    public static MirelModal Adopt(NodeRect dialog, Vector2 size, string? title)
    {
        // A dialog adopted before is returned as it is; the new size and title are not applied.
        if (dialog.Node.Get<MirelModal>() is { } known)
            return known;
        var modal = dialog.Node.Add<MirelModal>();
        modal.adopted = true;
        modal.Panel = dialog;
        dialog.SizeDelta = size;
        if (dialog.Node.Get<Picture>() is { } own)
            own.Enabled = false;
        modal.Finish(title);
        // Assigned after the rest: on an active dialog OnEnable has already run and skipped
        // Opening because scrim was null, so it is called below instead.
        modal.scrim = modal.NewScrim(dialog);
        // The scrim is a child of the dialog here, so it can't stretch to the screen and gets a
        // size far beyond the panel.
        MirelWidgets.Centre(modal.scrim.Rect, Vector2.Zero, new(8000, 8000));
        modal.scrim.Node.ToBack();
        if (modal.Running)
            modal.Opening();
        return modal;
    }

    /// Shadow, plate, frame and crest behind a panel's content.
    public static void Chrome(NodeRect panel)
    {
        var plate = MirelWidgets.Fill(panel, 22, MirelTheme.Surface1, "Fill");
        // Catches clicks on the panel, which would otherwise reach the scrim and close the dialog.
        plate.TakesPointer = true;
        // The fixed indexes 0 to 3 put these parts beneath content an adopted panel already has.
        plate.Node.Index = 0;
        MirelWidgets.Ring(panel, 22, MirelTheme.Gold300.WithAlpha(0.25f), 1.5f, 0, "Ring").Node.Index = 1;
        MirelWidgets.DecoFrame(panel, 10, 0.55f).Node.Index = 2;
        MirelWidgets.Keystone(panel, gem: true).Node.Index = 3;
        MirelWidgets.Elevation(panel, MirelTheme.E3);
    }

    public void Open()
    {
        // An adopted dialog is shown by its owner, so this does nothing for it.
        if (!adopted)
            Node.Active = true;
    }

    public void RequestClose()
    {
        if (closing)
            return;
        // The callback takes over completely: the dialog stays open unless it calls Close.
        if (CloseRequest is { } decide)
            decide();
        else
            Close();
    }

    public void Close()
    {
        if (!IsOpen)
            return;
        closing = true;
        // The opening may still be running and would write the same values. The closing starts
        // from wherever it had got to.
        seq?.Kill();
        if (!MirelFx.CanTween || scrim is null)
        {
            // Runs OnDisable, which resets closing and raises Closed, just as at the end of the
            // animation.
            Node.Active = false;
            return;
        }
        Animate(0, 0.18, 0, 0.18, 0.96f, Ease.InQuad);
        seq!.Then(() => Node.Active = false);
    }

    /// Opens at once, without its animation.
    public void ShowInstant()
    {
        // This may start the opening animation through OnEnable, so the sequence is killed after
        // it and the final values are set by hand. Called from Opening, the node is already active
        // and nothing repeats.
        Node.Active = true;
        closing = false;
        seq?.Kill();
        if (scrim is not null)
            scrim.Color = MirelTheme.Scrim;
        panelGroup.Alpha = 1;
        Panel.Node.LocalScale = Vector3.One;
    }

    protected override void OnEnable()
    {
        if (scrim is not null)
            Opening();
    }

    protected override void OnDisable()
    {
        seq?.Kill();
        open.Remove(this);
        if (Panel is null)
            return;
        Panel.Node.LocalScale = Vector3.One;
        // A created modal that is hidden without Close, for instance along with its parent, raises
        // no Closed; an adopted one always does.
        if (!closing && !adopted)
            return;
        closing = false;
        Closed?.Invoke();
    }

    void Opening()
    {
        closing = false;
        // Removed first, so it is listed once and moves to the end, where Top looks.
        open.Remove(this);
        open.Add(this);
        seq?.Kill();
        if (!MirelFx.CanTween)
        {
            ShowInstant();
            return;
        }
        scrim!.Color = MirelTheme.Scrim.WithAlpha(0);
        panelGroup.Alpha = 0;
        Panel.Node.LocalScale = new Vector3(0.94f, 0.94f, 1);
        Animate(MirelTheme.Scrim.A, 0.22, 1, 0.26, 1, Ease.OutCubic);
    }

    /// <summary>
    /// Fades scrim and panel side by side in real time, each from its present value. It replaces
    /// seq without stopping the old one, so callers kill that first.
    /// </summary>
    void Animate(float scrimAlpha, double scrimTime, float panelAlpha, double panelTime, float scale, Ease ease)
    {
        var veil = scrim!;
        seq = new Sequence(this);
        seq.RealTime();
        seq.Append(Tweens.To(veil, () => veil.Color, now => veil.Color = now, MirelTheme.Scrim.WithAlpha(scrimAlpha), scrimTime));
        seq.Join(Tweens.To(panelGroup, () => panelGroup.Alpha, now => panelGroup.Alpha = now, panelAlpha, panelTime));
        seq.Join(Panel.Node.ScaleTo(new Vector3(scale, scale, 1), panelTime).Eased(ease));
    }

    Picture NewScrim(NodeRect parent)
    {
        var veil = MirelWidgets.Img("Scrim", parent, null, MirelTheme.Scrim);
        veil.TakesPointer = true;
        var button = veil.Node.Add<Button>();
        button.Transition = Transition.None;
        button.Navigation.Automatic = false;
        button.Clicked.Add(RequestClose);
        return veil;
    }

    void Finish(string? title)
    {
        // Needs Panel to be set and sized, as the title's width is taken from it.
        Chrome(Panel);
        panelGroup = Panel.Node.GetOrAdd<FadeGroup>();
        if (title is not null)
        {
            Title = MirelWidgets.Label("Title", Panel, title, MirelTheme.TitleL, MirelTheme.Gold100, Anchor.MiddleCenter);
            MirelWidgets.Place(Title.Rect, new(0.5f, 1), new(0.5f, 1), new(0, -40), new(Panel.Width - 64, 40));
        }
        // The title fills 40 to 80 from the top, so the body starts at 96, or at 48 without a
        // title.
        Body = MirelWidgets.Stretch(MirelWidgets.Rect("Body", Panel), 40, 32, 40, title is null ? 48 : 96);
    }
}
