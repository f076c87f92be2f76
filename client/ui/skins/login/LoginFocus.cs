using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Keeps the keyboard on the card's controls.
sealed class LoginFocus(ClassicLogin classic)
{
    (bool Remember, bool Submit)? linked;
    Control? lastSelected;

    public bool IsFilled => !IsBlank(classic.UserInput) && !IsBlank(classic.PassInput);

    Control FirstEmpty =>
        IsBlank(classic.UserInput) ? classic.UserInput
        : IsBlank(classic.PassInput) ? classic.PassInput
        : classic.Submit.Interactable ? classic.Submit
        : classic.UserInput;

    /// Tab leads round what can be used.
    public void Link()
    {
        var usable = (classic.Remember is { Interactable: true }, classic.Submit.Interactable);
        if (usable == linked)
            return;
        linked = usable;
        Control[] all = [.. ((Control?[])[classic.UserInput, classic.PassInput, classic.Remember, classic.Submit]).OfType<Control>()];
        Array.ForEach(all, Keys.PassBy);
        Keys.Chain(Array.FindAll(all, control => control.Interactable), sideways: false);
    }

    /// Keys that came before the card was there have their field already.
    public void Begin()
    {
        if (MirelTheme.HasMouse && (Selection.Current?.Get<TextField>() is not { Editing: true, Text: not "" } || classic.Session.Originalpass != ""))
            Keys.Select(FirstEmpty);
    }

    public void KeepSelection(bool isBusy)
    {
        if (!MirelTheme.HasMouse || MirelModal.Top is not null)
            return;
        if (Selection.Current is not { } selected)
        {
            if (!isBusy)
                Keys.Select(lastSelected is { CanInteract: true } ? lastSelected : FirstEmpty);
        }
        else if (selected.Get<Control>() is { } control && selected.IsWithin(classic.Card))
            lastSelected = control;
    }

    public void DropFieldFocus()
    {
        if (Selection.Current == classic.UserInput.Node || Selection.Current == classic.PassInput.Node)
            Selection.Current = null;
    }

    public void FocusMarkedField(FieldMark marks)
    {
        if (!MirelTheme.HasMouse || MirelModal.Top is not null)
            return;
        var isPassword = marks.HasFlag(FieldMark.Password) || !marks.HasFlag(FieldMark.Username) && !IsBlank(classic.UserInput);
        var field = isPassword ? classic.PassInput : classic.UserInput;
        lastSelected = field;
        field.BeginEdit();
    }

    static bool IsBlank(TextField field) => string.IsNullOrWhiteSpace(field.Text);
}
