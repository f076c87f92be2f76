/*
 * Mutes or unmutes the sound and runs the small panel where the player chooses. OnStart copies the
 * session's setting once and applies it; later choices go through Mute, which changes isMuted but
 * not the copy. The panel's state is in isOpened, which the delayed TurnOffPanel reads again when
 * it runs.
 */
using Salon.Client.Session;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.GameKit;

/// The sound switch of a table. It starts with the lobby's setting and affects this table only.
public sealed class SfXManager : Component
{
    const double MoveSeconds = 0.5;

    public Node panel = null!;
    public Node panelBg = null!;
    public Node baseImage = null!;
    public Node panelStartPos = null!;
    public Node panelEndPos = null!;
    public Picture Btn = null!;
    public Sprite? muteSprite;
    public Sprite? UnmuteSprite;

    AudioListener? audioListener;
    bool isMutedForAll;

    public bool isMuted { get; private set; }
    public bool isOpened { get; private set; }

    protected override void OnEnable() => audioListener = Find.ByTag("MainCamera")?.Get<AudioListener>();

    protected override void OnStart()
    {
        isMutedForAll = NetworkManager.isMuted;
        TurnAudioOnOrOff();
        // Comes after the audio call because it picks the picture from isMuted.
        SwapSprite();
    }

    /// <summary>
    /// Not a toggle: it goes back to the setting copied at the start, whatever has been chosen
    /// since.
    /// </summary>
    public void TurnAudioOnOrOff() => Mute(isMutedForAll);

    public void KeepAudioOn()
    {
        Mute(false);
        ClosePanel();
    }

    public void KeepAudioOff()
    {
        Mute(true);
        ClosePanel();
    }

    public void SwapSprite() => Btn.Sprite = isMuted ? muteSprite : UnmuteSprite;

    public void OpenAndClosedPanel()
    {
        isOpened = !isOpened;
        Tweens.Kill(panel);
        if (isOpened)
        {
            // ClosePanel leaves the panel at its end position, so each opening puts it back first.
            panel.Position = panelStartPos.Position;
            panel.Active = panelBg.Active = true;
        }
        panel.ScaleTo(isOpened ? 1 : 0, MoveSeconds);
        baseImage.ScaleTo(isOpened ? new(0.5f, 0.5f, 1) : System.Numerics.Vector3.One, MoveSeconds);
    }

    public void ClosePanel()
    {
        isOpened = false;
        Tweens.Kill(panel);
        panel.MoveTo(panelEndPos.Position, MoveSeconds).Eased(Ease.Linear);
        baseImage.ScaleTo(1, MoveSeconds);
        After(0.2, TurnOffPanel);
    }

    /// <summary>
    /// Reads isOpened afresh, so a panel reopened within the 0.2 s delay keeps its background.
    /// </summary>
    public void TurnOffPanel() => panelBg.Active = isOpened;

    void Mute(bool mute)
    {
        isMuted = mute;
        // The listener may be missing or destroyed by now; the volume is set either way.
        if (audioListener.IfAlive() is { } listener)
            listener.Enabled = !mute;
        AudioListener.Volume = mute ? 0 : 1;
    }
}
