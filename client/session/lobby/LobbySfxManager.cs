/*
 * Switches all sound on or off, remembers the choice and slides the sound panel. Each change goes
 * through Mute, which sets the shared flag, then the global volume, and then tells the subscribers
 * of sysAudioBrodcaster. SwapSprite reads that flag for the icon and the music, so it has to
 * follow Mute. The panel's slide is separate and depends only on isOpened and slideStart.
 */
using System.Numerics;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Session;

/// <summary>
/// Receives the new state, where true means that sound is off.
/// </summary>
public delegate void TurnOffOrOnWholeSysAudio(bool isMutedForAll);

/// The switch for all sound, and the lobby's music.
public sealed class LobbySfxManager : Component
{
    const string Preference = "isMuted";
    const string Opening = "SoundPanelScrollanim", Closing = "SoundPanelCloseScrollAnim";
    const double SlideSeconds = 0.35;

    public static bool isMutedForAll;

    public Node panel = null!;

    /// The panel's positions while closed and open.
    public NodeRect currentRectTransform = null!;
    public NodeRect updateRectTransform = null!;

    public Picture Btn = null!;

    public Sprite? muteSprite;
    public Sprite? UnmuteSprite;
    public AudioSource maineMenuAudioSource = null!;

    Animator panelAnimator = null!;
    Vector2 slideStart;

    public bool isOpened { get; private set; }

    /// <summary>
    /// Flag and subscribers are static and outlive the component, so they are cleared on a reset.
    /// </summary>
    static LobbySfxManager() => Statics.OnReset(() => (isMutedForAll, sysAudioBrodcaster) = (false, null));

    public static event TurnOffOrOnWholeSysAudio? sysAudioBrodcaster;

    /// Restores the player's setting, before the first sound.
    public static void Restore() => Mute(Preferences.GetInt(Preference) == 1);

    protected override void OnCreate() => panelAnimator = Node.Add<Animator>()
        .State(Opening, SlideSeconds, fraction => Slide(updateRectTransform, fraction))
        .State(Closing, SlideSeconds, fraction => Slide(currentRectTransform, fraction));

    protected override void OnStart()
    {
        Restore();
        SwapSprite();
    }

    public void TurnAudioOnOrOff()
    {
        Mute(!isMutedForAll);
        SwapSprite();
        // Stored as 1 for muted, the value that Restore compares with.
        Preferences.Set(Preference, isMutedForAll ? 1 : 0);
        Preferences.Save();
    }

    public void OpenAndClosedPanel()
    {
        // Starts from where the panel is now, so a click halfway through opening closes it from
        // there without a jump.
        slideStart = panel.Rect!.AnchoredPosition;
        // isOpened still holds the old state here and is flipped afterwards.
        panelAnimator.Play(isOpened ? Closing : Opening);
        isOpened = !isOpened;
    }

    public void SwapSprite()
    {
        Btn.Sprite = isMutedForAll ? muteSprite : UnmuteSprite;
        if (isMutedForAll)
            maineMenuAudioSource.Stop();
        else
            maineMenuAudioSource.Play();
    }

    void Slide(NodeRect place, float fraction) =>
        panel.Rect!.AnchoredPosition = Vector2.Lerp(slideStart, place.AnchoredPosition, Ease.OutCubic.At(fraction));

    static void Mute(bool mute)
    {
        isMutedForAll = mute;
        AudioListener.Volume = mute ? 0 : 1;
        sysAudioBrodcaster?.Invoke(mute);
    }
}
