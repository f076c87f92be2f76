/*
 * Runs the lobby skin from its first black frame to its end or its fallback. OnStart starts two
 * routines: Open waits for a stable screen, bakes the art, builds the LobbyScreen and reveals it,
 * while BuildWatchdog calls Fail if that takes too long. Fail and a missing LobbyScript both lead
 * to Restore, which brings the classic canvases back and destroys this node. Once built is set,
 * OnFrame follows the window's size and ticks the screen, and Sharpen bakes again when the canvas
 * needs a higher density.
 */
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The lobby in the Mirel look. The hidden classic lobby keeps working, and everything the player does goes through it. If
/// the skin can't be built, the classic lobby comes back.
public sealed class MirelLobbySkin : Component
{
    const double BuildLimit = 15;
    /// Seconds without a change of the window's size before sharper art is baked.
    const double RestsAfter = 0.4;
    const float MinWidth = 960, BakeBudget = 50;

    HiddenCanvases hidden = null!;
    Canvas canvas = null!;
    LobbyCurtain curtain = null!;
    LobbyScreen? screen;
    bool built, failed, layoutDirty, sharpenFailed;
    /// <summary>
    /// Infinity means that no baking is due.
    /// </summary>
    double sharpenAt = double.PositiveInfinity;

    protected override void OnCreate()
    {
        MirelSession.UserSignedOut = false;
        SkinLog.Progress("lobby: awake");
        hidden = new(Node.Scene);
        canvas = MirelTheme.NewCanvas("QelMirelLobbyCanvas", 50, Node).AtLeast(MinWidth);
        // The curtain sorts above the lobby's canvas, 90 over 50, and is black from the start, so
        // the lobby isn't seen while it is built.
        curtain = new(MirelTheme.NewCanvas("QelMirelLobbyCurtain", 90, Node).AtLeast(MinWidth));
        Node.Add<DragThresholdScope>();
    }

    protected override void OnStart()
    {
        // Only after the classic sound switch has started its music, or the music would start again.
        MirelAudio.AdoptLobbyLoop(Find.ByType<LobbySfxManager>()?.maineMenuAudioSource, 0.5f);
        MirelTheme.CheckResources();
        if (Find.ByType<LobbyScript>() is not { } lobby)
        {
            Restore();
            return;
        }
        // Started before Open, so the limit also covers the waiting and the baking.
        StartRoutine(BuildWatchdog());
        StartRoutine(Open(lobby));
    }

    IEnumerator<Wait> Open(LobbyScript lobby)
    {
        SkinLog.Progress("lobby: start");
        yield return Wait.Frame;
        SkinLog.Progress("lobby: original menu built");
        yield return StartRoutine(MirelTheme.WaitForStableScreen());
        SkinLog.Progress("lobby: screen stable");
        yield return Bake(Fail);
        // An error in the baking has already called Fail, and then nothing is built.
        if (!failed && SkinLog.Try(() => Build(lobby)) is { } error)
            Fail(error);
        if (failed)
            yield break;
        var (m, model) = (screen!.Metrics, screen.Pages.Model);
        Log.Info($"[Mirel] lobby {Screen.Width}x{Screen.Height} {m.Width} ({m.W:0}u), {model.Live.Count} live, {model.Soon.Count} soon, "
            + $"from {MirelSession.LastScene ?? "start"}, {MirelSession.Stamp}");
        Reveal();
        StartRoutine(MirelLiteTier.Probe());
    }

    IEnumerator<Wait> BuildWatchdog()
    {
        var giveUp = Time.ClockSeconds + BuildLimit;
        while (!built && !failed && Time.ClockSeconds < giveUp)
            yield return Wait.Frame;
        if (!built)
            Fail(new TimeoutException("[Mirel] lobby not built after 15 s"));
    }

    Routine Bake(Action<Exception> onError) =>
        StartRoutine(MirelTheme.Guard(MirelArt.Prepare(lobby: true, canvas.ScaleFactor, BakeBudget), onError));

    void Build(LobbyScript lobby)
    {
        screen = new(this, canvas, curtain, lobby);
        screen.Build();
        screen.Safe.Changed += _ => layoutDirty = true;
        // Set last, so that OnFrame and OnLateFrame don't use a half-built screen and the watchdog
        // doesn't stop too early.
        built = true;
    }

    void Reveal()
    {
        var isFirst = !MirelSession.LobbyIntroPlayed;
        MirelSession.LobbyIntroPlayed = true;
        curtain.FadeCurtain(0, isFirst ? 0.4 : 0.25);
        // The intro itself runs inside this condition, after the checks for a first visit and for
        // effects. If it throws, its motion is completed and the skin stays, as the lobby is
        // already built.
        if (!isFirst || MirelLiteTier.Active || !MirelFx.CanTween || SkinLog.Try(screen!.PlayIntro) is not { } error)
            return;
        SkinLog.Error(error);
        screen.Pages.CompleteMotion();
    }

    void Fail(Exception error)
    {
        // Both Open and the watchdog can report a failure, and only the first one counts.
        if (failed)
            return;
        (built, failed) = (false, true);
        SkinLog.Error(error);
        Log.Warning("[Mirel] lobby skin failed to build; the original lobby is back");
        // Done before Restore, which destroys this node. If building stopped before the password
        // dialog was made, there is nothing to undo.
        SkinLog.Error(SkinLog.Try(() => screen?.Password?.UndoPasswordAdopt()));
        Restore();
    }

    void Restore()
    {
        hidden.Restore();
        Node.Destroy();
    }

    protected override void OnFrame()
    {
        if (!built)
            return;
        FollowWindow(screen!);
        screen!.Tick();
    }

    protected override void OnLateFrame()
    {
        if (built)
            screen!.LateTick();
    }

    void FollowWindow(LobbyScreen shown)
    {
        if (shown.State.sharpening)
            return;
        shown.Safe.Refresh(force: false);
        // Every change moves the deadline. With changes at 0, 0.3 and 0.6 seconds, the baking
        // starts at 1.0 at the earliest.
        if (layoutDirty)
        {
            (layoutDirty, sharpenAt) = (false, Time.RealNow + RestsAfter);
            shown.Relayout();
        }
        // A join or a sign-out puts the baking off without cancelling it, since sharpenAt keeps
        // its value.
        if (Time.RealNow < sharpenAt || shown.State.joining || shown.State.signingOut)
            return;
        sharpenAt = double.PositiveInfinity;
        // After one failed baking, sharpenFailed prevents another try for as long as this lobby
        // lives.
        if (!sharpenFailed && MirelArt.Density < MirelArt.DensityFor(canvas.ScaleFactor))
            StartRoutine(Sharpen(shown));
    }

    IEnumerator<Wait> Sharpen(LobbyScreen shown)
    {
        shown.State.sharpening = true;
        curtain.Drop();
        yield return Bake(error =>
        {
            SkinLog.Error(error);
            sharpenFailed = true;
        });
        // The error is caught here so that the next two lines still run. Otherwise the lobby would
        // stay black and locked.
        SkinLog.Error(SkinLog.Try(() => shown.Rebuild(hasNewArt: !sharpenFailed)));
        shown.State.sharpening = false;
        curtain.FadeCurtain(0, 0.25);
    }

    protected override void OnDestroy() => MirelLobbyTiles.ReleaseCameos();
}
