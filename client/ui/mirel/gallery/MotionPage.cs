/*
 * Builds a page on which buttons, fields and ornaments start moving at or near one instant, Begun,
 * and offers ten moments one sixtieth of a second apart just after it. Build places all the
 * controls straight away; a change that must wait is handed to At, which runs it as a timed
 * routine on the page's canvas. That shared starting point is what makes the frames comparable, so
 * a new cue should be timed relative to Begun.
 */
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Everything that moves, in ten consecutive frames, to show whether something jumps.
public sealed class MotionPage : KitPage
{
    const double Begun = 3.5;

    /// <summary>
    /// The frames count from 1, so the first moment is 3.5 + 1/60, about 3.517, and the last 3.5 +
    /// 10/60, about 3.667. Begun itself is not among them.
    /// </summary>
    public override double[] Moments => [.. Enumerable.Range(1, 10).Select(frame => Begun + frame / 60.0)];

    protected override void Build(NodeRect page)
    {
        AddButtons(page);
        AddControls(page);
        AddOrnaments(page);
        MirelGoldDust.Create(page, 16, MirelTheme.Gold300);
        MirelBeam.Add(page, 0.04f);
    }

    static void AddButtons(NodeRect page)
    {
        // Play is called during the build with 3.2, not through At. A foil button must have a
        // MirelSheen among its children, or this line throws.
        AddButton("sheen", 60, MirelButtonKind.Foil).Node.GetInChildren<MirelSheen>()!.Play((float)Begun - 0.3f);
        var hovered = AddButton("hover", 360, MirelButtonKind.Foil);
        At(page, Begun, () => hovered.SimulateHover(true));
        var pressed = AddButton("press", 660, MirelButtonKind.Secondary);
        // Calls the handler directly, without real input. No OnPointerUp follows, so the button
        // stays pressed through the remaining frames.
        At(page, Begun, () => pressed.Node.Get<MirelPress>()!.OnPointerDown(new PointerEvent()));
        AddButton("spinner", 960, MirelButtonKind.Foil).SetBusy("WAIT");

        MirelButton AddButton(string caption, float x, MirelButtonKind kind) =>
            MirelButton.Create(Cell(page, caption, x, 80, 240, 68), kind, "SIGN IN", Size(240, 68));
    }

    static void AddControls(NodeRect page)
    {
        // The field is created now; only BeginEdit waits, since a method group evaluates its
        // target at once.
        At(page, Begun, FieldPage.Field(page, "focus", 60, 220, "marguerite").Input.BeginEdit);
        var wrong = FieldPage.Field(page, "error", 460, 220, "margarite");
        At(page, Begun, () => wrong.SetError(punch: true));
        var checkbox = FieldPage.Checkbox(page, "check", 860, 230, on: false);
        At(page, Begun, () => checkbox.Toggle.On = true);
        var status = MirelStatusSlot.Create(Cell(page, "status", 640, 400, 404, 48), Size(404, 48));
        // Set instantly, so that the change to the error message at Begun is the only transition
        // in the frames.
        status.ShowProgress(2, false, "Checking your name", instant: true);
        At(page, Begun, () => status.ShowMessage(StatusTone.Error, MirelIcon.None, "Wrong password", null, instant: false));
    }

    static void AddOrnaments(NodeRect page)
    {
        MirelWidgets.KeystoneWheel(Panel(page, "half wheel", 60), 64);
        Panel(page, "glint", 360);
        var place = Cell(page, "foil title", 60, 600, 340, 50);
        var title = MirelWidgets.Label("Foil", place, "Belmora", MirelTheme.DisplayM, Color.White, Anchor.MiddleCenter);
        MirelWidgets.Stretch(title.Rect, 0);
        // Sweeps from 3.2, so the movement is already under way in the first frame.
        At(page, Begun - 0.3, MirelFx.Foil(title, 1).Sweep);
        var ticker = MirelWidgets.Marquee(
            Cell(page, "ticker", 460, 610, 740, 30), [new("NEW", "Three roulettes have opened."), new("", "Play with a clear head.")]);
        MirelWidgets.Stretch(ticker.Rect, 0);
    }

    static NodeRect Panel(NodeRect page, string caption, float x)
    {
        var panel = Cell(page, caption, x, 400, 240, 130);
        MirelWidgets.Fill(panel, 12, MirelTheme.Surface1, "Fill");
        MirelWidgets.Ring(panel, 12, MirelTheme.LineGold, 1.5f, 0, "Ring");
        MirelWidgets.DecoFrame(panel, 10, 0.55f);
        MirelFrameGlint.Add(panel, 10, 12, MirelTheme.Gold100);
        return panel;
    }

    /// <summary>
    /// The page's own node must carry the Canvas, as it isn't looked for further up.
    /// </summary>
    static void At(NodeRect page, double time, Action act) => page.Node.Get<Canvas>()!.StartRoutine(Cue(time, act));

    /// <summary>
    /// Each cue is a routine of its own, so its time counts from its own start and not from the cue
    /// before it.
    /// </summary>
    static IEnumerator<Wait> Cue(double time, Action act)
    {
        yield return Wait.Seconds(time);
        act();
    }
}
