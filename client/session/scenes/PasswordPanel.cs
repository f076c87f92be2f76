/*
 * Builds the window for a new password, inactive at first, and drives it with two components.
 * Dialog starts the fade and the zoom and focuses a field whenever the panel is enabled, and calls
 * cancelPass on Escape. Enter in a field and the Update button both lead to
 * LobbyScript.updatePassword, and a refusal comes back through PasswordRefused to Dialog.Ask,
 * which focuses a field again. AnswerInk watches the answer line and recolours it.
 */
using System.Text.RegularExpressions;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Session;

/// The lobby's window for changing the password.
static class PasswordPanel
{
    const float Width = 428, Height = 464, Side = 44;

    public static void Add(Node canvas, LobbyScript lobby)
    {
        var panel = lobby.changepass = Hall.AddScrim(canvas, "changepass");
        // Dialog's OnEnable takes the FadeGroup from its own node, so both must be on the panel.
        panel.Add<FadeGroup>();

        var window = panel.AddWindow("bg", Width, Height, "title", "PASSWORD");
        var dialog = panel.Add<Dialog>(dialog => (dialog.Window, dialog.Cancel) = (window, lobby.cancelPass));
        lobby.PasswordRefused.Wire(dialog.Ask);

        lobby.currentpassword = AddRow(window, "currentpassword", "CURRENT PASSWORD", 92);
        lobby.newpassword = AddRow(window, "newpassword", "NEW PASSWORD", 166);
        lobby.confirmnewpassword = AddRow(window, "confirmnewpassword", "REPEAT THE NEW PASSWORD", 240);
        foreach (var field in (TextField[])[lobby.currentpassword, lobby.newpassword, lobby.confirmnewpassword])
            field.Submitted.Wire(_ => lobby.updatePassword());

        lobby.passupdatetext = window.AddWords("passupdatetext", Words.Value, Words.ValueInk);
        lobby.passupdatetext.Rect.At(Width / 2 - 160, 312, 320, 44);
        lobby.passupdatetext.Node.Add<AnswerInk>();

        var update = SalonButton.Add(window, "updateButton", "Update", style: ButtonStyle.Gold);
        update.Rect.At(Side, 366, 164, 52);
        update.Clicked.Wire(lobby.updatePassword);
        var cancel = SalonButton.Add(window, "cancelButton", "Cancel");
        // The first button ends at 44 + 164 = 208 and this one starts at 428 - 44 - 164 = 220,
        // which leaves 12 units between them.
        cancel.Rect.At(Width - Side - 164, 366, 164, 52);
        cancel.Clicked.Wire(lobby.cancelPass);
        panel.Active = false;
    }

    static TextField AddRow(Node window, string name, string caption, float y)
    {
        var row = Node.WithRect(name + "Row", window);
        // A row is 64 high and the next one starts 74 further down, so 10 units stay free between
        // them.
        row.Rect!.At(Side, y, Width - 2 * Side, 64);
        row.AddWords("Caption", Words.Caption, Words.CaptionInk, caption, Anchor.MiddleLeft).Rect.At(2, 0, 300, 16);
        var field = SalonField.Add(row, name, "", TextKind.Password);
        field.KeepsKeyboard = true;
        field.Rect.At(0, 20, Width - 2 * Side, 44);
        return field;
    }
}

/// Shows success in the same colour as the tables do, and everything else as an error.
sealed class AnswerInk : Component
{
    string seen = "";

    protected override void OnLateFrame()
    {
        var label = Node.Get<Label>()!;
        if (label.Text == seen)
            return;
        seen = label.Text;
        var isGood = seen.Contains("=#11F02E", StringComparison.OrdinalIgnoreCase);
        // Only Drawn loses the tags. If Text lost them, the next frame would take it for a new
        // text without the success colour and show it as an error. Null undoes an earlier
        // replacement.
        label.Drawn = isGood ? Regex.Replace(seen, "<[^>]*>", "") : null;
        label.Color = isGood ? Palette.LiveText.ToColor() : Hall.ErrorInk;
    }
}

/// A window over the screen. It zooms in, focuses its first field, and closes on Escape.
sealed class Dialog : Component
{
    const float SmallScale = 0.94f;
    const double FadeSeconds = 0.22, GrowSeconds = 0.26;

    public Node Window = null!;
    public Action Cancel = null!;

    /// Focuses a field again. Not before the next frame, as the Enter that submitted it still ends the editing in this one.
    public void Ask(TextField field) => After(0, field.EditUnlessTyping);

    protected override void OnEnable()
    {
        Node.GetInChildren<TextField>()?.BeginEdit();
        var fade = Node.Get<FadeGroup>()!;
        // The last fade left the alpha at 1, so each opening has to start from 0 again.
        fade.Alpha = 0;
        Tweens.To(this, () => fade.Alpha, alpha => fade.Alpha = alpha, 1, FadeSeconds);
        Window.LocalScale = new(SmallScale, SmallScale, 1);
        Window.ScaleTo(1, GrowSeconds).Eased(Ease.OutCubic);
    }

    protected override void OnFrame()
    {
        if (Input.WentDown(Key.Escape))
            Cancel();
    }
}
