/*
 * Builds the eye button inside the right end of a field and hands its clicks to the owner's
 * toggle. It keeps no revealed state of its own, so the owner must call Show after each change to
 * swap the icon.
 */
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// The button at the end of a password field that shows and hides the password.
sealed class FieldEye
{
    readonly Picture eyeIcon;

    public FieldEye(NodeRect field, Action toggle)
    {
        var rect = MirelWidgets.Place(MirelWidgets.Rect("Eye", field), new(1, 0.5f), new(0.5f, 0.5f), new(-32, 0), new(56, 56));
        HitPad.Add(rect, new(72, 72));
        eyeIcon = MirelWidgets.Icon(rect, MirelIcon.Visibility, 24, MirelTheme.TextMuted);
        Button = rect.Node.Add<Button>();
        Button.Transition = Transition.None;
        Button.Navigation.Automatic = false;
        Button.Clicked.Add(toggle);
        HoverRelay.Add(rect.Node).Changed += on => eyeIcon.Color = on ? MirelTheme.Gold300 : MirelTheme.TextMuted;
    }

    public Button Button { get; }

    /// <summary>
    /// The icon stands for what the next click does: VisibilityOff while the password can be read.
    /// </summary>
    public void Show(bool revealed) => eyeIcon.Sprite = MirelTheme.Icon(revealed ? MirelIcon.VisibilityOff : MirelIcon.Visibility);
}
