/*
 * Turns a header button into the switch for all lobby sound. A click flips the shared mute flag
 * through LobbySfxManager; Poll then notices that the flag differs from shownMuted and redraws
 * icon and tooltip. Adopt must run before Poll and PaintMuted, as it supplies the button they work
 * on.
 */
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The header's button for turning all sound on and off.
sealed class SoundButton
{
    const double DoubleClick = 0.3;

    MirelButton soundButton = null!;
    MirelPress soundPress = null!;
    Picture soundRing = null!;
    bool? shownMuted;
    /// <summary>
    /// Starts well in the past, so a click at time 0 is not taken for the second half of a double
    /// click.
    /// </summary>
    double soundToggledAt = -10;

    public void Adopt(MirelButton button)
    {
        (soundButton, soundPress, soundRing) = (button, button.Node.Get<MirelPress>()!, button.Node.Child("Ring")!.Get<Picture>()!);
        button.Button.Clicked.Add(ToggleSound);
        ApplySound();
    }

    public void Poll()
    {
        if (LobbySfxManager.isMutedForAll == shownMuted)
            return;
        // A change within a second of an accepted click is put down to that click. Later ones are
        // logged, with the selected control as a clue to the cause.
        if (Time.RealNow - soundToggledAt > 1)
            Log.Warning($"[Mirel] lobby mute changed to {LobbySfxManager.isMutedForAll} outside the SOUND control "
                + $"(selected: {Selection.Current?.Name ?? "none"})");
        ApplySound();
    }

    /// Called late in the frame, to override the colours that the button sets itself.
    public void PaintMuted()
    {
        // While sound is on, the button's own colours stand.
        if (shownMuted != true)
            return;
        soundButton.IconImage!.Color = soundPress.IsHovered ? MirelTheme.Gold300 : MirelTheme.TextMuted;
        soundRing.Color = MirelTheme.Gold300.WithAlpha(soundPress.IsHovered ? 0.9f : 0.15f);
    }

    void ApplySound()
    {
        var muted = LobbySfxManager.isMutedForAll;
        shownMuted = muted;
        soundButton.IconImage!.Sprite = MirelTheme.Icon(muted ? MirelIcon.VolumeOff : MirelIcon.VolumeUp);
        if (MirelTheme.HasMouse)
            soundButton.SetTooltip(muted ? "SOUND OFF" : "SOUND ON");
        soundButton.Refresh();
    }

    void ToggleSound()
    {
        // Drops the second click of a double click, which would undo the first. Dropped clicks do
        // not restart the wait: of clicks at 0, 0.2 and 0.4 seconds, the first and third count.
        if (Time.RealNow - soundToggledAt < DoubleClick || Find.ByType<LobbySfxManager>() is not { } sound)
            return;
        soundToggledAt = Time.RealNow;
        sound.TurnAudioOnOrOff();
        MirelAudio.Click(0.35f);
    }
}
