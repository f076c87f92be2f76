/*
 * Lays a second scene over a gallery page and controls the page's time. Show loads the page first
 * and then adds the bar to it. OnFrame turns keys into static flags, which Elapse reads to decide
 * whether the page gets the real time, one frame or nothing.
 */
using Salon.Engine;

namespace Salon.App;

/// A bar on top of an open page: goes back or to the next page, pauses, and steps frame by frame.
sealed class GalleryBar : Component
{
    const string SceneName = "Gallery bar";

    static readonly TimeSpan frame = TimeSpan.FromSeconds(1 / 60.0);

    static GalleryPage? open;
    static bool held, stepAsked;

    public static void Register() => Scenes.Register(SceneName, Build, onStage: false);

    public static void Show(GalleryPage page)
    {
        open = page;
        // A page opened from a paused one starts running.
        held = false;
        Scenes.Load(Pages.SceneOf(page));
        Scenes.Load(SceneName, additive: true);
    }

    /// Returns how much of the elapsed time the page gets.
    public static TimeSpan Elapse(TimeSpan passed)
    {
        if (!held)
            return passed;
        // The request is cleared as it is read, so one press of F6 gives one step of 1/60 s and
        // then zero again.
        var steps = stepAsked;
        stepAsked = false;
        return steps ? frame : TimeSpan.Zero;
    }

    static void Build()
    {
        var canvas = Pages.Canvas();
        canvas.Get<Canvas>()!.SortingOrder = int.MaxValue;
        canvas.Add<GalleryBar>();
        var hint = Node.WithRect("Hint", canvas);
        hint.Rect!.At(440, 684, 400, 28);
        hint.Add<Picture>(picture => picture.Color = Color.Black.WithAlpha(0.75f)).TakesPointer = false;
        GalleryButtons.AddText(hint, "Esc  list     F2 F3  browse     F5  pause     F6  step", 13, Color.Hex(0xF1DFB6));
        var fade = hint.Add<FadeGroup>();
        Tweens.To(fade, () => fade.Alpha, alpha => fade.Alpha = alpha, 0, 0.4).After(2.5).RealTime();
    }

    protected override void OnFrame()
    {
        if (Input.WentDown(Key.Escape))
        {
            held = false;
            Scenes.Load(GalleryScene.SceneName);
        }
        if (Input.WentDown(Key.F2))
            ShowNeighbor(-1);
        if (Input.WentDown(Key.F3))
            ShowNeighbor(1);
        if (Input.WentDown(Key.F5))
            held = !held;
        // Stepping also pauses, so F6 works on a running page.
        if (Input.WentDown(Key.F6))
            held = stepAsked = true;
    }

    static void ShowNeighbor(int by)
    {
        var count = Pages.All.Count;
        // Adding count keeps the dividend from going negative: of 10 pages, going back from index
        // 0 gives (0 - 1 + 10) % 10 = 9, the last.
        Show(Pages.All[(Pages.All.IndexOf(open!) + by + count) % count]);
    }
}
