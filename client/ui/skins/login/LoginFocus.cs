using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Keeps the keyboard focus on the card's controls.
sealed class LoginFocus(ClassicLogin classic)
{
    (bool Remember, bool Submit)? linked;
    Control? lastSelected;

    public bool IsFilled => !IsBlank(classic.userInput) && !IsBlank(classic.passInput);

    Control FirstEmpty =>
        IsBlank(classic.userInput) ? classic.userInput
        : IsBlank(classic.passInput) ? classic.passInput
        : classic.Submit.Interactable ? classic.Submit
        : classic.userInput;

    /// Tab cycles through the controls that can be used.
    public void Link()
    {
        var usable = (classic.Remember is { Interactable: true }, classic.Submit.Interactable);
        if (usable == linked)
            return;
        linked = usable;
        Control[] all = [.. ((Control?[])[classic.userInput, classic.passInput, classic.Remember, classic.Submit]).OfType<Control>()];
        Array.ForEach(all, Keys.SkipWithKeyboard);
        Keys.Chain(Array.FindAll(all, control => control.Interactable), sideways: false);
    }

    /// Keeps the focus if the player is already typing.
    public void Begin()
    {
        var isWriting = Selection.Current?.Get<TextField>() is { Editing: true, Text: not "" } && classic.Session.Originalpass == "";
        if (MirelTheme.HasMouse && !isWriting)
            Keys.Select(FirstEmpty);
    }

    public void KeepSelection(bool isBusy)
    {
        if (!MirelTheme.HasMouse)
            return;
        if (MirelModal.Top is { } dialog)
            KeepInside(dialog);
        else if (Selection.Current is not { } selected)
        {
            if (!isBusy)
                RestoreSelection();
        }
        else if (selected.Get<Control>() is { } control && selected.IsWithin(classic.Card))
            lastSelected = control;
    }

    /// The session opens the update dialog without an event, perhaps while the player is typing.
    static void KeepInside(MirelModal dialog)
    {
        if (Selection.Current?.IsWithin(dialog.Node) != true && dialog.Node.GetInChildren<MirelButton>() is { } first)
            Keys.Offer(first.Button);
    }

    void RestoreSelection() => Keys.Select(lastSelected is { CanInteract: true } ? lastSelected : FirstEmpty);

    /// If it fails, the focus goes to the first empty field, unless the player has selected something meanwhile.
    public void AttemptBegins()
    {
        lastSelected = null;
        if (Selection.Current == classic.userInput.Node || Selection.Current == classic.passInput.Node)
            Selection.Current = null;
    }

    static bool IsBlank(TextField field) => string.IsNullOrWhiteSpace(field.Text);
}
