/*
 * Shows text fields and checkboxes in their various states. Field and Checkbox make a captioned
 * cell, add the engine's control, set its value and pass it to Adopt, which returns the kit's
 * wrapper. Build then uses that wrapper to set the state on show, such as an error or a visible
 * password.
 */
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

public sealed class FieldPage : KitPage
{
    protected override void Build(NodeRect page)
    {
        Field(page, "empty", 60, 100, "");
        Field(page, "written", 480, 100, "marguerite");
        // Editing begins in the Writer's OnStart, not while the page is being built.
        Field(page, "focused", 900, 100, "marguerite").Node.Add<Writer>();
        Field(page, "error", 60, 250, "margarite").SetError(punch: false);
        Field(page, "password", 480, 250, "secret", password: true);
        Field(page, "password shown", 900, 250, "secret", password: true).ToggleEye();

        Checkbox(page, "off", 60, 400, on: false);
        Checkbox(page, "on", 480, 400, on: true);
        var disabled = Checkbox(page, "disabled", 900, 400, on: true);
        disabled.Toggle.Interactable = false;
        // The flag is set on the engine's toggle, so the wrapper is refreshed afterwards.
        disabled.Refresh();
    }

    internal static MirelField Field(NodeRect page, string state, float x, float y, string text, bool password = false)
    {
        var cell = Cell(page, state, x, y, 320, 64);
        var input = cell.Node.Add<TextField>();
        input.Kind = password ? TextKind.Password : TextKind.Standard;
        input.TextLabel = MirelWidgets.Rect("Text", cell).Node.Add<Label>();
        input.Placeholder = MirelWidgets.Rect("Placeholder", cell).Node.Add<Label>();
        // Kind, labels and text are all in place before Adopt takes the input over.
        input.Text = text;
        string name = password ? "Password" : "User name";
        var caption = MirelWidgets.Label("Caption", cell, name, MirelTheme.Label, MirelTheme.TextSecondary, Anchor.LowerLeft);
        // Reaches from 28 to 8 units above the field, the same gap of 8 that Cell leaves above its
        // caption.
        caption.Rect.At(0, -28, 320, 20);
        return MirelField.Adopt(input, password ? MirelIcon.Key : MirelIcon.Person, name, password, caption);
    }

    /// Puts the field into editing.
    sealed class Writer : Component
    {
        protected override void OnStart() => Node.Get<TextField>()!.BeginEdit();
    }

    internal static MirelCheckbox Checkbox(NodeRect page, string state, float x, float y, bool on)
    {
        var cell = Cell(page, state, x, y, 320, 44);
        var toggle = cell.Node.Add<Toggle>();
        // Set before Adopt, so the wrapper starts out with the right value.
        toggle.SetQuietly(on);
        return MirelCheckbox.Adopt(toggle, null, "Remember me");
    }
}
