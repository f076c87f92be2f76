using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.GameKit;

/// Messages and sounds for the player.
public abstract partial class TableLogic
{
    protected const string NetworkAlert = "Please Wait Network is not Responding";

    /// For bets that couldn't be sent because of a stall, and are returned.
    public const string UnsentAlert = "Play request did not reach the server in time,Play amount not deducted";

    /// For a Stop button that is pressed while the wheel turns.
    public const string LastSpinAlert = "Autoplay ends with this spin!";

    ChipVoice? chipVoice;
    int refusalSoundedIn = -1;

    public AlertBox? alert;

    public TableAlert Alerts { get; private set; } = null!;

    void StartAlerts()
    {
        Alerts = new TableAlert(this, alert);
        SetAlertTypes(Alerts);
    }

    protected abstract void SetAlertTypes(TableAlert alerts);

    /// Returns whether the house's comment says that the bets came too late. Such bets are not charged.
    protected static bool IsTooLate(string? comment) =>
        string.Equals(comment, "Request Arrived At Invalid Time", StringComparison.OrdinalIgnoreCase);

    public void showAlertBox(string msg, AlertKind type) => Alerts.Show(msg, type);

    /// Tells the player why something isn't possible. Replaces any temporary message.
    public void ShowTweenLabel(string label, AlertKind type = AlertKind.Notice)
    {
        if (Alerts.Refuse(label, type))
            SoundRefusal();
    }

    /// Tells the player why his bets have come back.
    protected void ExplainReturn(string why = UnsentAlert)
    {
        if (Alerts.ExplainReturn(why))
            SoundRefusal();
    }

    /// Sounds once, even if several chips are refused together.
    protected void SoundRefusal()
    {
        if (refusalSoundedIn == Time.FrameCount)
            return;
        refusalSoundedIn = Time.FrameCount;
        Sound("ModernUI/Audio/mirel_error");
    }

    /// For an action that is repeated while a key or button is held: the first refusal ends that. Returns whether the player
    /// was refused it.
    public bool WasRefused(Action action)
    {
        var before = Alerts.Refusals;
        action();
        return Alerts.Refusals > before;
    }

    /// Hides any alert except the one for a lost connection.
    public void hideAlertBox()
    {
        if (Alerts.Kind != AlertKind.LinkLost)
            Alerts.Hide();
    }

    /// Hides any alert.
    public void HideAlertBoxDirectly() => Alerts.Hide();

    /// Plays one of the house's sounds, by path.
    protected void Sound(string path) => Play(Resources.Load<AudioClip>(path));

    protected void Play(AudioClip? clip)
    {
        if (clip is null)
            return;
        if (ChipVoice.Handles(clip))
            (chipVoice ??= new(Node)).Play(clip);
        else
            Node.Get<AudioSource>()?.PlayOnce(clip);
    }

    protected void SoundWin(double won, double staked)
    {
        if (staked != 0)
            Sound(WinSound(won, staked));
    }

    /// Returns the path of a win's sound. The larger the win relative to the stake, the higher the melody climbs.
    public static string WinSound(double won, double staked)
    {
        var times = won / staked;
        var figure = times < 2 ? 1 : times < 6 ? 2 : times < 18 ? 3 : times < 36 ? 4 : 5;
        return won > 0 ? $"Table/win_{figure}" : "Table/nothing";
    }
}
