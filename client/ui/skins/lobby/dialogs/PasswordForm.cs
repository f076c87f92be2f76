/*
 * Gives the existing password box its new look: it is resized, wrapped in a modal, and its text
 * fields and buttons are adopted where they are instead of being replaced, so the lobby script
 * goes on reading the same inputs. The constructor does the whole layout once and links the
 * controls for keyboard movement. Afterwards PasswordDialog drives the form through
 * ShowPasswordStatus, HidePasswords and Reset. Buttons are found by name and may be missing, which
 * is why passUpdate can be null.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The visible part of the password dialog: the classic box, fields and buttons, restyled by the kit.
sealed class PasswordForm
{
    /// <summary>
    /// The fields are centred in the box: 52 + 456 = 508, which leaves 52 on the right as well.
    /// </summary>
    const float PassW = 560, PassH = 540, PassX = 52, PassFieldW = 456;

    readonly NodeRect passBox;

    public PasswordForm(NodeRect passBox, LobbyScript lobby)
    {
        // Set before the fields and buttons are adopted, since both helpers read this field.
        this.passBox = MirelWidgets.Centre(passBox, Vector2.Zero, new(PassW, PassH));
        ClassicLook.Hide(passBox.Node, "title", "Rule");
        passModal = MirelModal.Adopt(passBox, new(PassW, PassH), "CHANGE PASSWORD");
        MirelLobbyUi.Text("Hint", passBox, "Minimum 6 characters", MirelTheme.BodyS, MirelTheme.TextMuted, Anchor.MiddleCenter, PassX, 84,
            PassFieldW, 22);
        // The order is a rule: the index gives both the row's height on the panel and the bit that
        // ShowPasswordStatus tests.
        passFields =
        [
            AdoptField(lobby.currentpassword, 0, "CURRENT PASSWORD", "Your current password"),
            AdoptField(lobby.newpassword, 1, "NEW PASSWORD", "At least 6 characters"),
            AdoptField(lobby.confirmnewpassword, 2, "CONFIRM NEW PASSWORD", "Repeat the new password"),
        ];
        passSlot = new(MirelLobbyUi.At(StatusSlots.Plain(passBox, default).Rect, PassX, 392, PassFieldW, 48));
        passUpdate = AdoptButton("updateButton", 288, MirelButtonKind.Foil, "UPDATE");
        var passCancel = AdoptButton("cancelButton", 64, MirelButtonKind.Secondary, "CANCEL");
        // Only Cancel gets the click sound here. PasswordDialog plays it for Update in its submit
        // handler, so adding it there would sound twice.
        passCancel?.Button.Clicked.Add(Click);
        // OfType drops a missing button, so the chain then simply ends earlier.
        Keys.Chain(
            [.. passFields.Select(field => field.Input), .. ((Control?[])[passUpdate?.Button, passCancel?.Button]).OfType<Control>()]);
    }

    public MirelModal passModal { get; }
    /// Current, new, confirmation.
    public MirelField[] passFields { get; }
    public MirelButton? passUpdate { get; }
    public FadingStatus passSlot { get; }

    public void ShowPasswordStatus(PasswordStatusInfo info, bool punch)
    {
        foreach (var (i, field) in passFields.Index())
        {
            // The field's index picks its bit: index 2, the confirmation, is tested against the
            // flag of value 4. EmptyOnes also marks whichever fields are blank now. Fields that
            // match neither are cleared, so errors from an earlier status do not linger.
            if (info.Fields.HasFlag((PasswordField)(1 << i))
                || info.Fields.HasFlag(PasswordField.EmptyOnes) && string.IsNullOrWhiteSpace(field.Input.Text))
                field.SetError(punch);
            else
                field.ClearError();
        }
        if (info.Visible)
            passSlot.Show(info);
        else
            passSlot.Hide(instant: false);
    }

    public void HidePasswords() => Array.ForEach(passFields, field => field.ResetEye());

    public void Reset()
    {
        passSlot.Hide(instant: true);
        Array.ForEach(passFields, field => field.ClearError());
        HidePasswords();
    }

    static void Click() => MirelAudio.Click(0.35f);

    MirelField AdoptField(TextField input, int index, string captionText, string placeholder)
    {
        // Rows are 92 apart, so their tops are 116, 208 and 300.
        var y = 116 + 92 * index;
        Label? caption = null;
        // A field may sit in a row of its own or directly in the box. In a row, the row goes to y
        // and the field 24 below its top; otherwise the field itself goes to y + 24. Both end at
        // the same height, 232 for the second field, but only a row can supply a caption.
        if (input.Node.Parent is { Rect: { } row } && row != passBox)
        {
            MirelLobbyUi.At(row, PassX, y, PassFieldW, 84);
            MirelLobbyUi.At(input.Rect, 0, 24, PassFieldW, 60);
            caption = row.Node.Children.Select(child => child.Get<Label>()).OfType<Label>().FirstOrDefault();
        }
        else
            MirelLobbyUi.At(input.Rect, PassX, y + 24, PassFieldW, 60);
        if (caption is not null)
        {
            (caption.Text, caption.Tracking) = (captionText, 0);
            MirelLobbyUi.At(MirelWidgets.Restyle(caption, MirelTheme.Label, MirelTheme.TextSecondary, Anchor.MiddleLeft).Rect, 2, 0,
                PassFieldW - 2, 20);
        }
        ClassicLook.RemoveLook(input);
        var field = MirelField.Adopt(input, MirelIcon.Lock, placeholder, eyeToggle: true, caption);
        field.Eye!.Clicked.Add(Click);
        return field;
    }

    MirelButton? AdoptButton(string name, float x, MirelButtonKind kind, string word)
    {
        // Hidden children are searched too, so a button is found even while the panel is not
        // showing.
        if (passBox.Node.GetAllInChildren<Button>(hidden: true).Find(candidate => candidate.Name == name) is not { } button)
            return null;
        // Cancel covers 64 to 272 and Update 288 to 496, which leaves 16 between them and 64 at
        // either side.
        MirelLobbyUi.At(button.Rect, x, 452, 208, 60);
        return MirelButton.Adopt(button, ClassicLook.RemoveLook(button), kind, word);
    }
}
