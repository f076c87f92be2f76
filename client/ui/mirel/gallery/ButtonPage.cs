/*
 * Lays out the kit's buttons with one column per state and one row per kind or size, and adds
 * cells below for a long label, a tooltip and keyboard focus. A state is a caption with an action.
 * Show creates the button in a captioned cell and then runs the action on it.
 */
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

public sealed class ButtonPage : KitPage
{
    /// <summary>
    /// The position in this list is the column on the page.
    /// </summary>
    static readonly (string Name, Action<MirelButton> Set)[] states =
    [
        ("idle", _ => { }),
        ("hovered", button => button.SimulateHover(true)),
        ("pressed", button => button.Node.Get<MirelPress>()!.ScaleTo(0.97f, 0, Ease.Linear)),
        ("busy", button => button.SetBusy("WAIT")),
        ("success", button => button.SetSuccess("DONE")),
        ("disabled", button => Disable(button)),
    ];

    protected override void Build(NodeRect page)
    {
        for (int i = 0; i < states.Length; i++)
        {
            // The sixth column starts at 60 + 5 * 196 = 1040 and ends at 1216.
            float x = 60 + 196 * i;
            Show(page, states[i], MirelButtonKind.Foil, "SIGN IN", x, 80, 176, 68);
            Show(page, states[i], MirelButtonKind.Foil, "PLAY", x, 200, 176, 48, MirelIcon.Ticket);
            Show(page, states[i], MirelButtonKind.Secondary, "CANCEL", x, 300, 176, 56);
            Show(page, states[i], MirelButtonKind.Danger, "SIGN OUT", x, 408, 176, 56, MirelIcon.Power);
            // An offset of 60 centres the 56 wide button in its 176 wide column.
            Show(page, states[i], MirelButtonKind.Icon, null, x + 60, 520, 56, 56, MirelIcon.VolumeUp);
        }
        Show(page, ("letters closed up to fit", _ => { }), MirelButtonKind.Foil, "ENTERING THE SALON", 60, 624, 256, 52);
        Show(page, ("", button => { button.SetTooltip("sound off"); button.SimulateHover(true); }
        ),
            MirelButtonKind.Icon, null, 480, 616, 56, 56, MirelIcon.VolumeOff);
        var focused = Show(page, ("focused by keys", _ => { }), MirelButtonKind.Secondary, "CANCEL", 844, 620, 176, 56);
        focused.Node.Add<Focused>();
        MirelFocusRing.Create(page).Keyboard = true;
    }

    static MirelButton Show(
        NodeRect page, (string Name, Action<MirelButton> Set) state, MirelButtonKind kind, string? text,
        float x, float y, float width, float height, MirelIcon icon = MirelIcon.None)
    {
        var cell = Cell(page, state.Name, x, y, width, height);
        var button = MirelButton.Create(cell, kind, text, Size(width, height), icon);
        state.Set(button);
        return button;
    }

    static void Disable(MirelButton button)
    {
        button.Button.Interactable = false;
        // Comes after the flag, so that the refresh sees the new value.
        button.Refresh();
    }

    sealed class Focused : Component
    {
        /// <summary>
        /// Selecting is left to OnStart, as Build adds this component before it creates the focus
        /// ring.
        /// </summary>
        protected override void OnStart() => Selection.Current = Node;
    }
}
