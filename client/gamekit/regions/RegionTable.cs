using Salon.Engine;
using Salon.Engine.Audio;
using Salon.Net;

namespace Salon.Client.GameKit;

/// A table whose bets are placed on regions. It keeps its own balance: it subtracts stakes as they are placed, and adds wins
/// and top-ups.
public abstract partial class RegionTable : TableLogic
{
    public const string NoHand = "0";

    public RegionBoard Board = null!;
    public ChipTray Chips = null!;
    public TableSign Sign = null!;
    public Label HandIdLabel = null!;
    public RollingNumber totalBetLabel = null!;

    /// Visible for a moment after a win.
    public Node WinScreen = null!;

    public AudioClip? ClickSound, FeltSound, CollectSound, SpinSound, TryAgainSound;

    protected RegionTable() => Bets = new(OnBetsChanged);

    public BetRegions Regions { get; } = new();

    public RegionBets Bets { get; }

    public UiView uiView { get; private set; } = null!;

    protected RegionDisplay Display { get; private set; } = null!;

    /// True while an alert is visible or an outcome is new. The player isn't invited to bet then.
    public bool bMsgDirty => Alerts.IsUp || Display.ShowsScreen;

    public bool IsTimerGame => Rounds is not null;

    public override bool IsAtRest => totalBetPlaced == 0 && !areStakesOut && WinningAmount == 0 && !isRefreshChips;

    protected abstract RegionTexts Texts { get; }

    /// How long the alert for a lost connection is visible, in seconds.
    protected virtual double LinkLostSeconds => 2;

    public static RegionTable? OfScene() => Find.ByTag("GameController")?.Get<RegionTable>();

    protected override void OnStart()
    {
        base.OnStart();
        Init();
    }

    void Init()
    {
        uiView = Node.Get<UiView>()!;
        Display = new(HandIdLabel, totalBetLabel, Sign, WinScreen);
        Display.ResetHandDetailsLabels();
        Display.HideWinScreen();
        OnPostInit();
        Board.ResetResult();
        networkManager.OnPostInitGame();
    }

    protected override void SetAlertTypes(TableAlert alerts) => alerts
        .WhileUp(NewAlert.IsDropped)
        .With(AlertKind.Notice, 1.5)
        .With(AlertKind.LinkLost, LinkLostSeconds, () => networkManager.reLoadLoginScreen())
        .With(AlertKind.Closing, 3, LeaveRoom);

    protected override void OnLinkLost() => showAlertBox(NetworkAlert, AlertKind.LinkLost);

    /// Hides only a notice. hideAlertBox hides any alert except the one for a lost connection.
    void HideAlertBox()
    {
        if (Alerts.Kind == AlertKind.Notice)
            Alerts.Hide();
    }

    /// Shows the objection, if there is one. Returns true if there is none.
    bool Passes(string? objection)
    {
        if (objection is not null)
            ShowTweenLabel(objection);
        return objection is null;
    }

    bool TopUpWaits() => !Passes(isRefreshChips ? RegionTexts.AcceptTopUp : null);

    protected sealed override void Handle(string command, NetObject message)
    {
        switch (command = command.ToUpperInvariant())
        {
            case "REFRESHCHIPS":
                HandleTopUp(message, isResultHere: false, isResultDue: IsGameInProgress);
                break;
            case "BETDETAILS":
                ReadAsFarAsPossible(command + ": ", () => Board.HandleLimits(message));
                break;
            case "PAYOUTDETAILS":
                ReadAsFarAsPossible(command + ": ", () => Board.HandlePayouts(message));
                break;
            default:
                HandleRound(command, message);
                break;
        }
    }

    /// command: in upper case.
    protected abstract void HandleRound(string command, NetObject message);

    /// For values that don't affect money. If one can't be read, those before it are kept.
    public static void ReadAsFarAsPossible(string complaint, Action read)
    {
        try
        {
            read();
        }
        catch (Exception error) when (error is InvalidCastException or FormatException or OverflowException or KeyNotFoundException
            or IndexOutOfRangeException)
        {
            Log.Warning(complaint + error.Message);
        }
    }

    void PlayAudio(AudioClip? clip)
    {
        var source = Node.Get<AudioSource>()!;
        source.Clip = clip;
        source.Loop = true;
        source.Play();
    }

    void StopAudio() => Node.Get<AudioSource>()!.Stop();

    public void RefreshButtonClicked()
    {
        if (!isWindowOpened)
            RefreshChips();
    }
}
