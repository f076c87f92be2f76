using System.Numerics;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// What one sees of the password dialog: the classic box, fields and buttons, dressed by the kit.
sealed class PasswordForm
{
    const float PassW = 560, PassH = 540, PassX = 52, PassFieldW = 456;

    readonly NodeRect box;

    public PasswordForm(NodeRect box, LobbyScript lobby)
    {
        this.box = MirelWidgets.Centre(box, Vector2.Zero, new(PassW, PassH));
        ClassicLook.Hide(box.Node, "title", "Rule");
        Modal = MirelModal.Adopt(box, new(PassW, PassH), "CHANGE PASSWORD");
        MirelLobbyUi.Text("Hint", box, "Minimum 6 characters", MirelTheme.BodyS, MirelTheme.TextMuted, Anchor.MiddleCenter, PassX, 84, PassFieldW, 22);
        Fields =
        [
            AdoptField(lobby.currentpassword, 0, "CURRENT PASSWORD", "Your current password"),
            AdoptField(lobby.newpassword, 1, "NEW PASSWORD", "At least 6 characters"),
            AdoptField(lobby.confirmnewpassword, 2, "CONFIRM NEW PASSWORD", "Repeat the new password"),
        ];
        Status = new(MirelLobbyUi.At(StatusSlots.Plain(box, default).Rect, PassX, 392, PassFieldW, 48));
        Update = AdoptButton("updateButton", 288, MirelButtonKind.Foil, "UPDATE");
        var cancel = AdoptButton("cancelButton", 64, MirelButtonKind.Secondary, "CANCEL");
        cancel?.Button.Clicked.Add(Click);
        Keys.Chain([.. Fields.Select(field => field.Input), .. ((Control?[])[Update?.Button, cancel?.Button]).OfType<Control>()]);
    }

    public MirelModal Modal { get; }
    /// Current, new, confirmation.
    public MirelField[] Fields { get; }
    public MirelButton? Update { get; }
    public FadingStatus Status { get; }

    public void Show(PasswordStatusInfo info, bool punch)
    {
        foreach (var (i, field) in Fields.Index())
        {
            if (info.Fields.HasFlag((PasswordField)(1 << i)) || info.Fields.HasFlag(PasswordField.EmptyOnes) && string.IsNullOrWhiteSpace(field.Input.Text))
                field.SetError(punch);
            else
                field.ClearError();
        }
        if (info.Visible)
            Status.Show(info);
        else
            Status.Hide(instant: false);
    }

    public void HidePasswords() => Array.ForEach(Fields, field => field.ResetEye());

    public void Reset()
    {
        Status.Hide(instant: true);
        Array.ForEach(Fields, field => field.ClearError());
        HidePasswords();
    }

    static void Click() => MirelAudio.Click(0.35f);

    MirelField AdoptField(TextField input, int index, string captionText, string placeholder)
    {
        var y = 116 + 92 * index;
        Label? caption = null;
        if (input.Node.Parent is { Rect: { } row } && row != box)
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
            MirelLobbyUi.At(MirelWidgets.Restyle(caption, MirelTheme.Label, MirelTheme.TextSecondary, Anchor.MiddleLeft).Rect, 2, 0, PassFieldW - 2, 20);
        }
        ClassicLook.Undress(input);
        var field = MirelField.Adopt(input, MirelIcon.Lock, placeholder, eyeToggle: true, caption);
        field.Eye!.Clicked.Add(Click);
        return field;
    }

    MirelButton? AdoptButton(string name, float x, MirelButtonKind kind, string word)
    {
        if (box.Node.GetAllInChildren<Button>(hidden: true).Find(candidate => candidate.Name == name) is not { } button)
            return null;
        MirelLobbyUi.At(button.Rect, x, 452, 208, 60);
        return MirelButton.Adopt(button, ClassicLook.Undress(button), kind, word);
    }
}
