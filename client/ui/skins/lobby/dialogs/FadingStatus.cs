/*
 * Shows and hides one status slot with a short motion. Show and Hide share motion and stop it
 * first, so a fade-out that is still running can't switch off a newer message.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// A status line that is visible only while it has a message.
sealed class FadingStatus
{
    readonly NodeRect rect;
    readonly FadeGroup group;
    /// <summary>
    /// The resting place, read once. Show returns to it before each rise, as an interrupted one
    /// leaves the slot off its place.
    /// </summary>
    readonly Vector2 place;
    Tween? motion;

    /// rect: a status slot's, already in place.
    public FadingStatus(NodeRect rect)
    {
        (this.rect, place, group) = (rect, rect.AnchoredPosition, MirelLobbyUi.Group(rect));
        group.TakesPointer = false;
        Hide(instant: true);
    }

    public void Show(PasswordStatusInfo info)
    {
        motion?.Kill();
        // Hidden or partly faded counts as fresh and rises anew. A fully visible line just changes
        // its message in place.
        var isFresh = !rect.Node.Active || group.Alpha < 0.999f;
        rect.Node.Active = true;
        rect.AnchoredPosition = place;
        // The message must not be null here, as Cut reads its length.
        rect.Node.Get<MirelStatusSlot>()!.ShowMessage(info.Tone, info.Icon, StatusSlots.Cut(info.Message!), null, instant: isFresh);
        if (!isFresh)
            return;
        var rise = Fades.RealSequence(group);
        MirelLobbyUi.Enter(rise, rect, 0, new(0, -6), 0.22);
        motion = rise;
    }

    public void Hide(bool instant)
    {
        motion?.Kill();
        if (instant)
            rect.Node.Active = false;
        else if (rect.Node.Active)
            motion = group.FadeTo(0, 0.16).Then(() => rect.Node.Active = false);
    }
}
