/*
 * Holds the sign-out dialog and the sign-out itself. OpenExit shows the dialog if LobbyState
 * allows leaving, and SignOut locks the lobby and hands over to the classic LobbyScript.
 * LobbyScreen also passes SignOut to the pages, so it can run without the dialog being open.
 */
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Asks before the player is signed out.
sealed class ExitDialog
{
    readonly NodeRect layer;
    readonly LobbyScript lobby;
    readonly LobbyState state;
    Button exitLeave = null!;

    public ExitDialog(NodeRect layer, LobbyScript lobby, LobbyState state)
    {
        (this.layer, this.lobby, this.state) = (layer, lobby, state);
        BuildExitModal();
    }

    /// <summary>
    /// Rebuild replaces the dialog and its buttons, so callers must read these properties anew and
    /// not keep the values.
    /// </summary>
    public MirelModal exitModal { get; private set; } = null!;
    public Button exitStay { get; private set; } = null!;

    public void OpenExit()
    {
        if (!state.MayLeave || exitModal.IsOpen)
            return;
        exitModal.Open();
        Keys.Offer(exitStay);
    }

    public void SignOut()
    {
        if (state.signingOut)
            return;
        // Set first, so that a second click or a call from the pages does nothing, and joins and
        // Escape are refused from here on.
        state.signingOut = true;
        MirelAudio.Click(0.35f);
        exitStay.Interactable = exitLeave.Interactable = false;
        // Session data is settled before Exit, which starts to leave the lobby. The next lobby
        // resets this flag in its OnCreate.
        MirelSession.UserSignedOut = true;
        MirelSession.ForgetBalance();
        lobby.Exit();
    }

    /// Rebuilds the dialog with the current art, unless it is open.
    public void Rebuild()
    {
        if (exitModal.IsOpen)
            return;
        exitModal.Node.Destroy();
        BuildExitModal();
    }

    void BuildExitModal()
    {
        exitModal = MirelModal.Create(layer, new(460, 260), "LEAVE THE SALON?");
        var text = MirelWidgets.Label(
            "Text", exitModal.Panel, "You'll be signed out and returned to the sign-in screen.", MirelTheme.Body, MirelTheme.TextSecondary,
            Anchor.MiddleCenter);
        MirelWidgets.Place(text.Rect, new(0.5f, 1), new(0.5f, 1), new(0, -90), new(380, 56));
        exitStay = AddChoice("STAY", MirelButtonKind.Secondary, -100);
        exitStay.Clicked.Add(() => MirelAudio.Click(0.35f));
        // Bound to the dialog that exists now, which is why the buttons are built again together
        // with it.
        exitStay.Clicked.Add(exitModal.Close);
        exitLeave = AddChoice("SIGN OUT", MirelButtonKind.Danger, 100);
        exitLeave.Clicked.Add(SignOut);
        Keys.Chain([exitStay, exitLeave]);
    }

    Button AddChoice(string word, MirelButtonKind kind, float x)
    {
        var choice = MirelButton.Create(exitModal.Panel, kind, word, new(184, 60));
        choice.Node.Name = word;
        // Centres at -100 and 100 with a width of 184 leave 16 units between the two buttons.
        MirelWidgets.Place(choice.Rect, new(0.5f, 0), new(0.5f, 0), new(x, 28), new(184, 60));
        // Makes the button easier to hit by adding height only, 72 instead of 60, so the two areas
        // don't overlap.
        HitPad.Add(choice.Rect, new(184, 72));
        return choice.Button;
    }
}
