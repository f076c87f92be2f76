/*
 * Puts a black canvas over the screen and fades it with one tween at a time, which Run starts
 * after killing the previous one. What is seen is the product of two alphas: FadeTo moves the
 * group's, Lift the picture's, and Rest puts both back and switches the canvas off. After Carry,
 * the curtain survives the next full scene load, waits for the new scene's pictures, fades out and
 * destroys itself.
 */
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Covers everything in black while the sign-in opens, and on the way into the lobby. It never takes the pointer.
public sealed class MirelLoginCurtain : Component
{
    const double LongestBake = 4;

    Canvas canvas = null!;
    FadeGroup group = null!;
    Tween? fade;

    public Picture Image { get; private set; } = null!;

    public float Opacity => canvas.Enabled ? group.Alpha * Image.Color.A : 0;

    public static MirelLoginCurtain Create(Scene scene, int sortingOrder)
    {
        var canvas = MirelTheme.NewCanvas("QelMirelCurtain", sortingOrder, null);
        canvas.TakesPointer = false;
        canvas.Node.MoveToScene(scene);
        var image = MirelWidgets.Img("Black", canvas.Rect, null, Color.Black);
        image.Rect.Stretch();
        var group = canvas.Node.Add<FadeGroup>();
        return canvas.Node.Add<MirelLoginCurtain>(curtain => (curtain.canvas, curtain.Image, curtain.group) = (canvas, image, group));
    }

    public Tween FadeTo(float alpha, double time)
    {
        if (alpha <= 0)
            return Run(group.FadeTo(0, time).Then(Rest));
        // Folds both alphas into the group's, so the fade starts from what is visible. With the
        // group at 1 and the picture at 0.4, the group becomes 0.4 and the picture opaque. Opacity
        // must be read before the next two lines, which change its inputs.
        group.Alpha = Opacity;
        canvas.Enabled = true;
        Image.Color = Color.Black;
        return Run(group.FadeTo(alpha, time));
    }

    public Tween Lift(double time) => Run(Image.FadeTo(0, time).Then(Rest));

    public void Rest() => (canvas.Enabled, Image.Color, group.Alpha) = (false, Color.Black, 0);

    /// Keeps it across the next scene load, after which it lifts and removes itself.
    public void Carry()
    {
        Node.KeepAcrossScenes();
        // Removing the handler first keeps a second Carry from subscribing twice.
        Scenes.Loaded -= OnSceneLoaded;
        Scenes.Loaded += OnSceneLoaded;
    }

    protected override void OnDestroy() => Scenes.Loaded -= OnSceneLoaded;

    Tween Run(Tween next)
    {
        fade?.Kill();
        fade = next.Eased(Ease.InOutSine);
        // Without time or tweens it jumps to its end at once, so the target alpha is still
        // reached.
        if (next.Length <= 0 || !MirelFx.CanTween)
            next.Kill(complete: true);
        return next;
    }

    void OnSceneLoaded(Scene scene, bool additive)
    {
        if (additive)
            return;
        Scenes.Loaded -= OnSceneLoaded;
        StartRoutine(LiftAfterLayout());
    }

    IEnumerator<Wait> LiftAfterLayout()
    {
        yield return StartRoutine(MirelTheme.WaitForStableScreen());
        for (var frame = 0; frame < 3; frame++)
            yield return Wait.Frame;
        // Real time, counted from here. The loop waits at least one frame and gives up on busy art
        // after four seconds, so the screen can't stay black because of it.
        var limit = Time.RealNow + LongestBake;
        do
            yield return Wait.Frame;
        while (MirelArt.Busy && Time.RealNow < limit);
        yield return Wait.Frame;
        SkinLog.Progress("curtain: lifting", MirelArt.Busy ? " (art still busy)" : "");
        if (Opacity > 0.001f)
            yield return Wait.For(FadeTo(0, 0.3));
        Node.Destroy();
    }
}
