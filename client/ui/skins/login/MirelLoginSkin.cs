/*
 * Runs the sign-in skin from first frame to teardown. OnStart launches two routines: Open binds
 * the classic widgets, prepares the art, calls Build and then Reveal, while BuildWatchdog gives up
 * after a time limit. Both report trouble to Fallback, which restores the classic graphics and
 * acts only once. The flags built and failed link them: OnFrame does nothing until built is set,
 * and Open stops as soon as failed is.
 */
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The sign-in in the Mirel look. It covers the classic screen, whose session still does all the work. If it can't be
/// built, the classic screen comes back.
public sealed class MirelLoginSkin : Component
{
    const double BuildLimit = 15;
    const int CurtainOrder = 32000;

    MirelLoginCurtain curtain = null!;
    ClassicLogin classic = null!;
    /// <summary>
    /// What HideOriginals switched off, kept so that Fallback can switch it on again.
    /// </summary>
    readonly List<Graphic> hiddenGraphics = [];
    LoginScreen? screen;
    LoginIntro? intro;
    LoginFlow? flow;
    bool built, failed, fieldFocusedLastFrame;

    public WidthClass? Width => screen?.Width;
    public LoginState State => flow?.cur.State ?? LoginState.Idle;

    protected override void OnCreate()
    {
        curtain = MirelLoginCurtain.Create(Node.Scene, CurtainOrder);
        MirelAudio.EnsureListener(Node);
        if (!Workers.Inline)
            MirelResources.PaintAhead();
    }

    protected override void OnStart()
    {
        MirelTheme.CheckResources();
        StartRoutine(BuildWatchdog());
        StartRoutine(Open());
    }

    IEnumerator<Wait> Open()
    {
        yield return StartRoutine(MirelTheme.WaitForStableScreen());
        if (ClassicLogin.Bind(ClassicLogin.FindManager(Node.Scene)) is not { } bound)
        {
            Log.Warning("[Mirel] login: NetworkManager widgets not found, the original login stays");
            Fallback(null);
            yield break;
        }
        classic = bound;
        var budget = MirelSession.LoginIntroPlayed ? 50 : 8;
        yield return StartRoutine(MirelTheme.Guard(MirelArt.Prepare(lobby: false, MirelArt.ScreenScale, budget), Fallback));
        // The failed flag may already be set here, by the guarded art preparation or by the
        // watchdog while this routine was waiting.
        if (!failed && SkinLog.Try(Build) is { } error)
            Fallback(error);
        if (failed)
            yield break;
        // The badge's clock must not run while the screen is still waiting for its pictures.
        do
            yield return Wait.Frame;
        while (!Workers.Inline && !screen!.Badge.IsPainted);
        // By now the skin is built, so an error here doesn't bring back the classic screen. It is
        // logged and the intro is dropped.
        if (SkinLog.Try(Reveal) is { } trouble)
        {
            SkinLog.Error(trouble);
            intro!.Drop();
        }
        var notice = State == LoginState.SessionLost ? ", session-lost notice" : "";
        Log.Info($"[Mirel] login skin on {Screen.Width}x{Screen.Height} ({Width}), from {MirelSession.LastScene ?? "start"}{notice}");
    }

    IEnumerator<Wait> BuildWatchdog()
    {
        var giveUp = Time.ClockSeconds + BuildLimit;
        while (!built && !failed && Time.ClockSeconds < giveUp)
            yield return Wait.Frame;
        // Also reached after a failure, where Fallback returns at once because failed is already
        // set.
        if (!built)
            Fallback(new TimeoutException("[Mirel] login not built after 15 s"));
    }

    void Build()
    {
        // Must precede the new screen: the list then holds only classic graphics, and Fallback can
        // restore them even if the LoginScreen constructor throws.
        HideOriginals();
        screen = new(Node, classic);
        intro = new(this, curtain, screen);
        flow = new(classic, screen, intro);
        screen.Moving += () => intro.CompleteMotion(badgeToo: false);
        // The card has time limits of its own.
        classic.Card.Get<SignInLimit>()?.Enabled = false;
        // Set last, so that OnFrame never sees a half-built screen and an exception above leaves
        // it false.
        built = true;
    }

    void HideOriginals()
    {
        hiddenGraphics.AddRange(ClassicLook.Hide(classic.Root, "Background", "Name", "UpdateScrim"));
        hiddenGraphics.AddRange(ClassicLook.Hide(classic.Root, "Version_Text", "textbg", "textbg/Text"));
        hiddenGraphics.AddRange(ClassicLook.Hide(classic.Root, "age18+", "age18+/18+", "age18+/red_Label", "age18+/white_Label"));
        hiddenGraphics.AddRange([.. ClassicLook.HideCardWords(classic.Card), .. ClassicLook.Hide(classic.Card, "farewell")]);
        // Takes only the card's enabled graphics, as Fallback turns on everything in the list and
        // would otherwise show some that were off.
        hiddenGraphics.AddRange([.. classic.Card.GetAll<Graphic>().Where(graphic => graphic.Enabled), classic.ErrorLabel]);
        hiddenGraphics.ForEach(graphic => graphic.Enabled = false);
    }

    void Reveal()
    {
        // The window may have changed while the pictures were being painted, so the layout is
        // renewed before anything is shown.
        screen!.Relayout();
        MirelAudio.RestoreListenerVolume();
        if (State != LoginState.Entering)
            intro!.Play();
    }

    void Fallback(Exception? error)
    {
        if (failed)
            return;
        (built, failed) = (false, true);
        // A null error means that the classic widgets weren't found. Open has already logged that,
        // so the warning is skipped.
        SkinLog.Error(error);
        if (error is not null)
            Log.Warning("[Mirel] login skin failed to build; the original login is back");
        hiddenGraphics.ForEach(graphic => graphic.Enabled = true);
        // Found by name, because screen is still null if its constructor threw after making this
        // layer.
        Node.Child(LoginScreen.OverlayName)?.Destroy();
        intro?.CompleteMotion(badgeToo: true);
        curtain.FadeTo(0, 0.2);
        Enabled = false;
    }

    protected override void OnFrame()
    {
        if (!built)
            return;
        // Handled before ModalOpen is set, so a dialog opened or closed by Escape counts in the
        // same frame.
        if (Input.WentDown(Key.Escape))
            OnBack();
        MirelSession.ModalOpen = MirelModal.Top is not null;
        screen!.Tick();
        flow!.Tick();
    }

    /// <summary>
    /// Remembered for the next frame's OnBack, since the Escape that ends editing may have cleared
    /// Editing by the time OnFrame runs.
    /// </summary>
    protected override void OnLateFrame() => fieldFocusedLastFrame = built && (classic.userInput.Editing || classic.passInput.Editing);

    /// The first Escape leaves a field, the next one asks about quitting.
    void OnBack()
    {
        // Escape doesn't close the update dialog. With that on top, it goes on to the question
        // about quitting.
        if (MirelModal.Top is { } top && top != screen!.Dialogs.updateModal)
            top.RequestClose();
        else if (!MirelTheme.HasMouse || !fieldFocusedLastFrame)
            screen!.Dialogs.AskToQuit();
    }

    protected override void OnDisable() => MirelSession.ModalOpen = false;

    protected override void OnDestroy()
    {
        MirelAudio.StopIntro();
        // The classic screen may never have been bound, hence the null check despite the field's
        // type.
        if (!string.IsNullOrEmpty(classic?.Session.userID))
            MirelSession.UserSignedOut = false;
        if (Game.Playing)
            MirelBadgeArt.ReleaseHero();
    }
}
