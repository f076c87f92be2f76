/*
 * Fades one black layer, with an optional title and spinner on it. Drop and Announce both go
 * through FadeCurtain, which keeps the current tween so that a new fade replaces it. The layer
 * starts out opaque and blocks the pointer until a fade to 0 is asked for.
 */
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Covers the lobby in black while it is built or its art is baked again, and with a table's name while the player joins it.
sealed class LobbyCurtain
{
    readonly FadeGroup curtain;
    readonly Label curtainTitle;
    MirelSpinner? curtainSpinner;
    Tween? curtainTween;

    public LobbyCurtain(Canvas canvas)
    {
        var black = MirelWidgets.Img("Curtain", canvas.Rect, null, Color.Black);
        black.Rect.Stretch();
        black.TakesPointer = true;
        curtain = black.Node.Add<FadeGroup>();
        curtainTitle = MirelWidgets.Label("Table", black.Rect, "", MirelTheme.TitleL, MirelTheme.Gold100, Anchor.MiddleCenter);
        MirelWidgets.Centre(curtainTitle.Rect, new(0, 28), new(1200, 44));
        curtainTitle.Node.Active = false;
    }

    public void FadeCurtain(float alpha, double seconds)
    {
        curtainTween?.Kill();
        curtain.Node.Active = true;
        // Clicks pass through as soon as a fade to 0 starts, not when it ends.
        curtain.TakesPointer = alpha > 0;
        curtainTween = curtain.FadeTo(alpha, seconds);
        if (alpha <= 0)
            curtainTween.Then(Hide);
    }

    public void Drop()
    {
        FadeCurtain(1, 0);
        // Completing the fade of zero length makes the screen black within this call, before the
        // caller starts to bake.
        curtainTween!.Kill(complete: true);
    }

    public void Announce(string table)
    {
        curtainTitle.Text = MirelTheme.TitleL.Case(table)!;
        curtainSpinner ??= MirelSpinner.Create(curtain.Rect, 32, MirelTheme.Gold300);
        MirelWidgets.Centre(curtainSpinner.Rect, new(0, -28), new(32));
        curtainTitle.Node.Active = curtainSpinner.Node.Active = true;
        FadeCurtain(0.85f, 0.3);
    }

    void Hide()
    {
        // The title goes off together with the layer, so a later Drop shows plain black and not
        // the last table's name.
        curtainTitle.Node.Active = curtain.Node.Active = false;
        curtainSpinner?.Node.Active = false;
    }
}
