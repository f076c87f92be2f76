/*
 * Runs the sign-in's motion and sound. Play lifts the curtain, the first time together with the
 * badge's own intro, and ends in OnIntroDone; CompleteMotion jumps to the end of what is still
 * running. LeaveForLobby lowers the curtain and schedules the lobby's art, and ComeBack reverses
 * that. Drops and shakes start from the places where things stand, so a running motion must be
 * completed before a new one begins.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The sign-in's animation: the curtain lifts, the badge assembles itself, the card drops in, the curtain falls again.
/// It can be skipped at any time.
sealed class LoginIntro
{
    const double LiftTime = 0.45, CardAt = 0.2, KeyPopAt = 0.8, CurtainTime = 0.3;

    readonly Component skin;
    readonly MirelLoginCurtain curtain;
    readonly LoginScreen screen;
    Sequence? intro;
    Tween? shake;
    DelayedCall? prewarm;
    bool probing;

    public LoginIntro(Component skin, MirelLoginCurtain curtain, LoginScreen screen)
    {
        (this.skin, this.curtain, this.screen) = (skin, curtain, screen);
        screen.Badge.IntroDone += StartProbe;
    }

    public void Play()
    {
        // Read before the flag is set, or no run would count as the first.
        var isFirst = !MirelSession.LoginIntroPlayed;
        MirelSession.LoginIntroPlayed = true;
        screen.Marquee.Restart();
        MirelAudio.Music(0.5f);
        if (LoginScreen.LiteBadge || !MirelFx.CanTween)
        {
            curtain.Lift(LiftTime).Then(OnIntroDone);
            return;
        }
        if (isFirst)
        {
            screen.Badge.SetAboveCurtain(true);
            screen.Badge.PlayIntro();
            MirelAudio.Intro(0.6f);
        }
        intro = Fades.RealSequence(skin);
        intro.Insert(0, curtain.Image.FadeTo(0, LiftTime).Eased(Ease.InOutSine).Then(OnCurtainLifted));
        BringCard(intro, screen.Card);
        intro.Then(OnIntroDone);
    }

    public void CompleteMotion(bool badgeToo)
    {
        intro?.Kill(complete: true);
        shake?.Kill(complete: true);
        if (!badgeToo || !screen.Badge.IntroRunning)
            return;
        screen.Badge.Complete();
        MirelAudio.StopIntro();
    }

    /// Shows the screen without its intro, after an error in the intro.
    public void Drop()
    {
        CompleteMotion(badgeToo: true);
        curtain.Lift(0.2);
        screen.Badge.SetAboveCurtain(false);
    }

    public void LeaveForLobby()
    {
        MirelAudio.Bell(0.4f);
        MirelAudio.StopIntro();
        curtain.FadeTo(1, CurtainTime);
        curtain.Carry();
        // The curtain takes 0.3 s to close, so this starts 0.05 s later; until then ComeBack can
        // still cancel it.
        prewarm = skin.After(0.35, PrepareLobby);
    }

    /// The lobby didn't open after all.
    public void ComeBack()
    {
        prewarm?.Cancel();
        curtain.Lift(CurtainTime);
    }

    public void Shake()
    {
        // Puts the card at rest first, as a punch that began in mid-drop or mid-shake would take a
        // displaced position for the card's own.
        CompleteMotion(badgeToo: false);
        var card = screen.Card.Rect;
        shake = Tweens.Punch(skin, () => card.AnchoredPosition, place => card.AnchoredPosition = place, new(12, 0), 0.4).RealTime();
    }

    static void BringCard(Sequence sequence, LoginCard card)
    {
        FadeDrop(sequence, CardAt, card.Rect, 28, 0.6);
        // Read before the frame is made invisible, as this is the alpha to fade back to.
        var alpha = card.Frame.Color.A;
        card.Frame.Color = card.Frame.Color.WithAlpha(0);
        sequence.Insert(CardAt + 0.25, card.Frame.FadeTo(alpha, 0.4));
        Pop(sequence, CardAt + 0.25, card.Keystone.Node);
        Pop(sequence, KeyPopAt, card.keyWheel.Node);
        // The rows follow each other by 0.05 s: row 0 starts at 0.5 s, row 7 at 0.85 s, ending at
        // 1.17 s. A missing checkbox is skipped, but its step remains as a pause.
        foreach (var (i, row) in card.Rows.Index())
            foreach (var rect in row.OfType<NodeRect>())
                FadeDrop(sequence, CardAt + 0.3 + 0.05 * i, rect, -10, 0.32);
    }

    static void Pop(Sequence sequence, double at, Node ornament)
    {
        ornament.LocalScale = new(0, 0, 1);
        sequence.Insert(at, ornament.ScaleTo(1, 0.32).Eased(Ease.OutBack, 1.6f));
    }

    static void FadeDrop(Sequence sequence, double at, NodeRect rect, float dy, double seconds)
    {
        var group = rect.Node.GetOrAdd<FadeGroup>();
        // The current values are the goal, so the rect must be at rest here. The card's dy of 28
        // starts it above its place; a row's -10 starts it below, and it rises.
        var (alpha, place) = (group.Alpha, rect.AnchoredPosition);
        (group.Alpha, rect.AnchoredPosition) = (0, place + new Vector2(0, dy));
        sequence.Insert(at, group.FadeTo(alpha, seconds).Eased(Ease.OutCubic));
        sequence.Insert(at, rect.AnchoredTo(place, seconds).Eased(Ease.OutCubic));
    }

    void PrepareLobby() => skin.StartRoutine(MirelTheme.Guard(
        MirelArt.Prepare(lobby: true, MirelArt.ScreenScale, 50),
        error => Log.Warning("[Mirel] login: the lobby's art could not be prepared early: " + error.Message)));

    void OnCurtainLifted()
    {
        curtain.Rest();
        screen.Badge.SetAboveCurtain(false);
    }

    void OnIntroDone()
    {
        intro = null;
        screen.Card.Cta.Refresh();
        screen.Card.Checkbox?.Refresh();
        // While the badge is still assembling, its IntroDone event starts the probe instead.
        if (!screen.Badge.IntroRunning)
            StartProbe();
    }

    void StartProbe()
    {
        // Both the badge and OnIntroDone may call this, but the probe starts only once, and only
        // while the skin is running.
        if (probing || !skin.Running)
            return;
        probing = true;
        skin.StartRoutine(MirelLiteTier.Probe());
    }
}
