using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.GameKit;

/// What the player is told in words and sounds.
public abstract partial class TableLogic
{
    protected const string NetworkAlert = "Please Wait Network is not Responding";

    /// For bets that a stall kept from being sent, and that come back.
    public const string UnsentAlert = "Play request did not reach the server in time,Play amount not deducted";

    ChipVoice? chipVoice;

    public AlertBox? alert;

    public TableAlert Alerts { get; private set; } = null!;

    void StartAlerts()
    {
        Alerts = new TableAlert(this, alert);
        SetAlertTypes(Alerts);
    }

    protected abstract void SetAlertTypes(TableAlert alerts);

    /// The comment by which the house says that bets came after their time. Nothing is charged for them.
    protected static bool IsTooLate(string? comment) =>
        string.Equals(comment, "Request Arrived At Invalid Time", StringComparison.OrdinalIgnoreCase);

    public void showAlertBox(string msg, AlertKind type) => Alerts.Show(msg, type);

    /// Tells the player why something can't be.
    public void ShowTweenLabel(string label, AlertKind type = AlertKind.Notice)
    {
        if (Alerts.Show(label, type))
            Sound("ModernUI/Audio/mirel_error");
    }

    /// Hides any alert but that of a lost link.
    public void hideAlertBox()
    {
        if (Alerts.Kind != AlertKind.LinkLost)
            Alerts.Hide();
    }

    /// Hides any alert.
    public void HideAlertBoxDirectly() => Alerts.Hide();

    /// A sound of the house, by its path.
    protected void Sound(string path) => Play(Resources.Load<AudioClip>(path));

    protected void Play(AudioClip? clip)
    {
        if (clip is null)
            return;
        if (ChipVoice.Speaks(clip))
            (chipVoice ??= new(Node)).Play(clip);
        else
            Node.Get<AudioSource>()?.PlayOnce(clip);
    }

    protected void SoundWin(double won, double staked)
    {
        if (staked != 0)
            Sound(WinSound(won, staked));
    }

    /// The more a win brings for the stake, the higher its figure climbs.
    public static string WinSound(double won, double staked)
    {
        var times = won / staked;
        var figure = times < 2 ? 1 : times < 6 ? 2 : times < 18 ? 3 : times < 36 ? 4 : 5;
        return won > 0 ? $"Table/win_{figure}" : "Table/nothing";
    }
}
