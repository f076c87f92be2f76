/*
 * Shows one message at a time in a panel that Create builds once and leaves inactive. Show stops
 * the running sequence, fits the panel to the text and starts a new one, so the latest message
 * replaces the one before. SetBottomInset keeps the resting height, baseY, in step with the safe
 * area.
 */
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// A short notice at the bottom of the lobby that rises, stays a moment and fades.
public sealed class MirelToast : Component
{
    /// <summary>
    /// Sides is the text's inset on the left and right together, 52 + 20, as set in Create.
    /// </summary>
    const float MaxWidth = 560, Sides = 72, Lift = 24;

    FadeGroup group = null!;
    Picture icon = null!;
    Label text = null!;
    float baseY;
    Sequence? seq;

    public static MirelToast Create(NodeRect parent, float bottomInset)
    {
        var panel = MirelWidgets.Place(MirelWidgets.Rect("Toast", parent), new(0.5f, 0), new(0.5f, 0), default, new(MaxWidth, 56));
        var toast = panel.Node.Add<MirelToast>();
        toast.group = panel.Node.Add<FadeGroup>(group => (group.TakesPointer, group.Interactable, group.Alpha) = (false, false, 0));
        MirelWidgets.Elevation(panel, MirelTheme.E1);
        MirelLobbyUi.Plate(panel, 10, MirelTheme.Surface3.WithAlpha(0.96f), 0.4f);
        toast.icon = MirelWidgets.Icon(panel, MirelIcon.Info, 20, MirelTheme.Gold300);
        MirelWidgets.Place(toast.icon.Rect, new(0, 0.5f), new(0.5f), new(30, 0), new(20));
        toast.text = MirelLobbyUi.Caption("Text", panel, "", MirelTheme.Body, MirelTheme.TextPrimary, Anchor.MiddleLeft);
        toast.text.Rect.Stretch(52, 6, 20, 6);
        toast.SetBottomInset(bottomInset);
        panel.Node.Active = false;
        return toast;
    }

    public void SetBottomInset(float inset)
    {
        baseY = inset + Lift;
        // A running sequence has its own goal and isn't disturbed, so the new height then counts
        // from the next Show. A message that is held is no longer moving and follows at once.
        if (seq is not { IsRunning: true })
            Rect.AnchoredPosition = new(0, baseY);
    }

    public void Show(string? message, MirelIcon iconId, bool holdForever) => Show(message, iconId, MirelTheme.Gold300, holdForever);

    public void Show(string? message, MirelIcon iconId, Color iconColor, bool holdForever)
    {
        seq?.Kill();
        Node.Active = true;
        (icon.Sprite, icon.Color, text.Text) = (MirelTheme.Icon(iconId), iconColor, message ?? "");
        // The text has 560 - 72 = 488 units. A text of 300 gives a panel of 372 by 56, while one
        // of 500 wraps in a panel of 560 by 80.
        text.Wraps = text.PreferredWidth > MaxWidth - Sides;
        Rect.SizeDelta = text.Wraps ? new(MaxWidth, 80) : new(text.PreferredWidth + Sides, 56);
        (group.Alpha, Rect.AnchoredPosition) = (0, new(0, baseY - 16));
        seq = Fades.RealSequence(this).Append(group.FadeTo(1, 0.22)).Join(Rect.AnchoredTo(new(0, baseY), 0.22).Eased(Ease.OutCubic));
        // Without tweens the rise is completed at once, and the message stays until the next Show.
        if (!MirelFx.CanTween)
            seq.Kill(complete: true);
        else if (!holdForever)
            seq.Wait(2.2).Append(group.FadeTo(0, 0.18)).Then(() => Node.Active = false);
    }
}
