/*
 * Moves the lobby's own password panel into a dialog layer, has a PasswordForm restyle it, and can
 * put it back. AdoptPassword must run first, because it creates the form that the rest works on.
 * After that TickPassword has to be called repeatedly: it compares the panel's Shown flag and the
 * status label's text with the values last seen, and turns differences into resets and messages. A
 * submit that awaits an answer starts a busy state, which ends when a visible answer arrives or
 * the panel opens or closes.
 */
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The classic password panel as a Mirel dialog. The classic lobby still validates, asks the house, and shows the result
/// or that there was no response.
sealed class PasswordDialog(NodeRect layer, LobbyScript lobby)
{
    PasswordForm? form;
    (Node Parent, int Index)? passHome;
    /// <summary>
    /// The label text already dealt with. TickPassword reacts when the label differs from it, so
    /// whoever shows a text at once must store it here too.
    /// </summary>
    string passLast = "";
    bool passOpen, passBusy;
    Tween? passCloseSeq;

    public MirelModal? passModal => form?.passModal;
    public bool FieldFocusedLastFrame { get; private set; }

    public Control? FirstEmptyField =>
        form?.passFields.FirstOrDefault(candidate => string.IsNullOrWhiteSpace(candidate.Input.Text))?.Input
            ?? (Control?)form?.passUpdate?.Button;

    /// <summary>
    /// If the panel has no "bg" box, form stays null and TickPassword does nothing, but passHome is
    /// already set, so the move can still be undone.
    /// </summary>
    public void AdoptPassword()
    {
        if (lobby.changepass is not { } panel)
            return;
        // Taken before SetParent, which changes the parent and position that UndoPasswordAdopt has
        // to restore.
        passHome = (panel.Parent!, panel.Index);
        panel.SetParent(layer.Node, keepPlace: false);
        panel.Rect!.Stretch();
        ShowClassicParts(false);
        if (panel.Child("bg")?.Rect is not { } passBox)
            return;
        form = new(passBox, lobby);
        form.passModal.CloseRequest = ClosePassword;
        form.passUpdate?.Button.Clicked.Add(OnPasswordSubmitted);
        foreach (var field in form.passFields)
        {
            field.UserEdited += _ => OnPasswordEdited();
            // The classic panel has already handled Enter.
            field.Input.Submitted.Add(_ => OnPasswordSubmitted());
        }
    }

    public void UndoPasswordAdopt()
    {
        if (passHome is not var (parent, index))
            return;
        lobby.changepass.SetParent(parent, keepPlace: false);
        // The index is a place among the parent's children, so it is set after the parent is back.
        lobby.changepass.Index = index;
        ShowClassicParts(true);
    }

    public void TickPassword()
    {
        if (form is null)
            return;
        // Flips passOpen and passes on the new value in one step, so one change of Shown is
        // handled once.
        if (lobby.changepass.Shown != passOpen)
            OnShownOrHidden(passOpen = !passOpen);
        if (!passOpen)
            return;
        if (lobby.passupdatetext.Text != passLast)
        {
            var answer = PasswordStatus.Map(passLast = lobby.passupdatetext.Text);
            // A text that maps to a hidden status, such as a cleared label, leaves the busy state
            // running.
            if (answer.Visible)
                EndPasswordBusy();
            form.ShowPasswordStatus(answer, punch: true);
        }
    }

    public void NoteFocus() => FieldFocusedLastFrame = passOpen && Selection.Current?.Get<TextField>() is { Editing: true };

    /// <summary>
    /// Switches components, not nodes, so the fields stay usable and the label's text can still be
    /// read while it is not drawn.
    /// </summary>
    void ShowClassicParts(bool on)
    {
        lobby.changepass.Get<Picture>()?.Enabled = on;
        lobby.changepass.Get<Dialog>()?.Enabled = on;
        lobby.passupdatetext.Enabled = on;
    }

    void OnShownOrHidden(bool shown)
    {
        // Stops a closing animation that is still running, so that it does not go on over a panel
        // just reopened. The label's present text then counts as seen, which keeps an old result
        // from appearing again.
        passCloseSeq?.Kill();
        passLast = lobby.passupdatetext.Text;
        EndPasswordBusy();
        form!.Reset();
        if (shown && MirelTheme.HasMouse)
            Keys.Select(FirstEmptyField);
    }

    void OnPasswordSubmitted()
    {
        if (passBusy)
            return;
        MirelAudio.Click(0.35f);
        form!.HidePasswords();
        // A failed check is shown straight from the label instead of waiting for the next tick.
        // Storing the text in passLast keeps TickPassword from showing it a second time.
        if (PasswordStatus.Validate(lobby.currentpassword.Text, lobby.newpassword.Text, lobby.confirmnewpassword.Text) is not null)
            form.ShowPasswordStatus(PasswordStatus.Map(passLast = lobby.passupdatetext.Text), punch: true);
        else if (lobby.AwaitsPasswordAnswer)
            BeginPasswordBusy();
    }

    /// The classic lobby has cleared its label, so the same result twice in a row is noticed as well.
    void BeginPasswordBusy()
    {
        (passBusy, passLast) = (true, "");
        form!.ShowPasswordStatus(PasswordStatus.Hidden, punch: false);
        form.passUpdate?.Button.Interactable = false;
        form.passUpdate?.SetBusy("UPDATING");
    }

    void EndPasswordBusy()
    {
        passBusy = false;
        form!.passUpdate?.Button.Interactable = true;
        form.passUpdate?.SetIdle();
    }

    void OnPasswordEdited()
    {
        // During an update the slot is already hidden, so edits leave it alone.
        if (!passBusy)
            form!.passSlot.Hide(instant: false);
    }

    void ClosePassword()
    {
        // A second request during the animation is ignored, so it is not restarted and cancelPass
        // is not put off.
        if (passCloseSeq is { IsRunning: true })
            return;
        var passBox = form!.passModal.Panel;
        passCloseSeq = Fades.RealSequence(form.passModal)
            .Append(passBox.Node.ScaleTo(0.96f, 0.18).Eased(Ease.InQuad))
            .Join(MirelLobbyUi.Group(passBox).FadeTo(0, 0.18))
            .Then(lobby.cancelPass);
    }
}
