/*
 * Builds the lobby's layers and parts on one canvas, and passes frames, key presses and layout
 * changes on to them. Build comes first: it makes the layers, dialogs, pages and join flow, and
 * calls BuildLayout, which is repeated when the metrics, the menu or the art change. After that
 * MirelLobbySkin calls Tick and LateTick in each frame. The parts share State, which tells whether
 * a join, a sign-out or a baking of art is under way.
 */
using Salon.Client.Crash;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Assembles the lobby's parts, and updates them in order each frame.
sealed class LobbyScreen(Component skin, Canvas canvas, LobbyCurtain curtain, LobbyScript lobby)
{
    readonly NetworkManager? nm = Find.ByTag("NetworkManager")?.Get<NetworkManager>();
    NodeRect ground = null!, toastLayer = null!;
    NodeRect? chrome, frame;
    LobbyHeader header = null!;
    ExitDialog exit = null!;
    /// The crash game covered the lobby at the end of the last frame, so it gets the key presses.
    bool isCovered;

    public LobbyState State { get; } = new();
    public MirelLobbyMetrics Metrics { get; private set; }
    public MirelSafeRoot Safe { get; private set; } = null!;
    public MirelToast Toast { get; private set; } = null!;
    public LobbyPages Pages { get; private set; } = null!;
    public JoinFlow? Join { get; private set; }
    public PasswordDialog? Password { get; private set; }

    MirelLobbyMetrics FreshMetrics => MirelLobbyMetrics.For(Safe.SafeWidth, canvas.Rect.Height, Safe.BottomInset);

    public void Build()
    {
        BuildGround();
        Safe = MirelSafeRoot.Create(canvas, "SafeRoot");
        var modalLayer = MirelLobbyUi.Layer("Modals", canvas.Rect);
        toastLayer = MirelLobbyUi.Layer("Toasts", canvas.Rect);
        Toast = MirelToast.Create(toastLayer, Safe.BottomInset);
        if (MirelTheme.HasMouse)
            MirelFocusRing.Create(MirelLobbyUi.Layer("Focus", canvas.Rect));

        // The order matters. Header and pages take methods of the exit dialog, JoinFlow subscribes
        // to Pages.View in its constructor, and BuildLayout uses the toast, the pages and the
        // header.
        exit = new(modalLayer, lobby, State);
        header = new(skin, lobby, nm, State, exit.OpenExit);
        Pages = new(Safe.Rect, lobby, nm, State, exit.SignOut);
        Join = new(this, curtain, nm);
        BuildLayout();
        Password = new(modalLayer, lobby);
        Password.AdoptPassword();
        // With no rooms in the model yet, the pages watch for the menu and the layout is built
        // again when it arrives.
        if (Pages.Model.IsEmpty)
            skin.StartRoutine(Pages.WatchMenu(arrived: BuildLayout));
    }

    public void Relayout()
    {
        if (!FreshMetrics.SameLayout(Metrics))
            BuildLayout();
    }

    public void Rebuild(bool hasNewArt)
    {
        BuildLayout();
        if (!hasNewArt)
            return;
        // The toast and the exit dialog are outside the chrome and the frame, so BuildLayout
        // doesn't renew their pictures.
        Toast.Node.Destroy();
        Toast = MirelToast.Create(toastLayer, Safe.BottomInset);
        exit.Rebuild();
    }

    public void PlayIntro()
    {
        var intro = Pages.BeginMotion();
        MirelLobbyUi.FadeIn(intro, chrome, 0, 0.4);
        MirelLobbyUi.Enter(intro, header.Rect, 0, new(0, -24), 0.4);
        Pages.Enter(intro);
    }

    public void Tick()
    {
        header.PollState();
        Password!.TickPassword();
        if (Input.WentDown(Key.Escape) && !isCovered)
            OnBack();
        Join!.TickJoin();
    }

    public void LateTick()
    {
        header.Sound.PaintMuted();
        // Updated after Tick has read it, so the Escape that closes the crash game isn't also
        // taken as a step back in the lobby.
        isCovered = TamberInAppController.isOpen;
        if (MirelTheme.HasMouse && !isCovered && Selection.Current is { } selected)
            GuardSelection(selected);
        Password!.NoteFocus();
    }

    void BuildGround()
    {
        ground = MirelLobbyUi.Layer("Ground", canvas.Rect);
        MirelWidgets.Backdrop(ground, lobby: true);
        MirelWidgets.Pattern(ground);
        var air = MirelLobbyUi.Layer("Air", ground);
        MirelBeam.Add(air, 0.04f);
        MirelGoldDust.Create(air, 12, MirelTheme.Gold300);
    }

    void BuildLayout()
    {
        // Motion is completed before the nodes that it moves are destroyed.
        Pages.CompleteMotion();
        MirelWidgets.Kill(chrome);
        MirelWidgets.Kill(frame);
        Metrics = FreshMetrics;
        chrome = MirelLobbyUi.Layer("Chrome", canvas.Rect);
        // Moves the new chrome to the place right after the ground, and so ahead of the safe root,
        // dialogs and toasts in the order of children.
        chrome.Node.Index = ground.Node.Index + 1;
        frame = MirelLobbyUi.Layer("Frame", Safe.Rect);
        Toast.SetBottomInset(Safe.BottomInset);
        Pages.Build(frame, Metrics);
        header.BuildHeader(chrome, frame, Metrics, Safe.Inset);
    }

    void OnBack()
    {
        // As && binds tighter than ||, a focused password field stops Escape only where there is a
        // mouse. While leaving is barred, Escape doesn't close a dialog either.
        if (!State.MayLeave || State.sharpening || MirelTheme.HasMouse && Password!.FieldFocusedLastFrame)
            return;
        if (MirelModal.Top is { } top)
            top.RequestClose();
        else
            exit.OpenExit();
    }

    /// Keeps the keyboard focus inside an open dialog, and off the hidden classic lobby.
    void GuardSelection(Node selected)
    {
        if (MirelModal.Top is { } top)
        {
            // Focus goes to STAY in the exit dialog, so that Enter doesn't sign the player out by
            // accident, and to the first empty field in the password dialog. Any other dialog just
            // loses the outside selection.
            if (!selected.IsWithin(top.Node))
                Keys.Select(top == exit.exitModal ? exit.exitStay : top == Password!.passModal ? Password.FirstEmptyField : null);
        }
        else if (!selected.IsWithin(canvas.Node))
            Keys.Select(Pages.FirstControl);
    }
}
