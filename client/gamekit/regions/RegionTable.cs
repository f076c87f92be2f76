using System.Globalization;
using Salon.Engine;
using Salon.Engine.Audio;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.GameKit;

/// A table whose bets lie on regions. It keeps its own balance: stakes leave it as they are laid, wins and top-ups are added.
public abstract partial class RegionTable : TableLogic
{
    public const string NoHand = "0", specifier = "F2";

    public RegionBoard Board = null!;
    public ChipTray Chips = null!;
    public TableSign Sign = null!;
    public RollingNumber totalBetLabel = null!;
    public AudioClip? ClickSound, FeltSound, CollectSound, SpinSound, TryAgainSound;

    protected RegionTable() => Bets = new(OnBetsChanged);

    public BetRegions Regions { get; } = new();

    public RegionBets Bets { get; }

    public UiView uiView { get; private set; } = null!;

    protected RegionDisplay Display { get; private set; } = null!;

    /// An alert is up, or a screen that tells of a win or a loss.
    public bool bMsgDirty => Alerts.IsUp || Display.ShowsScreen;

    /// Chips that the house has added, and the player has yet to take.
    public double RefreshAmt { get; private set; }

    public bool IsRefreshChips => RefreshAmt > 0;

    public bool IsTimerGame => Rounds is not null;

    public override bool IsAtRest => totalBetPlaced == 0 && !stakesAreOut && WinningAmount == 0 && !IsRefreshChips;

    protected abstract RegionTexts Texts { get; }

    /// How long the player reads that the link is lost.
    protected virtual double FarewellSeconds => 2;

    public static RegionTable? OfScene() => Find.ByTag("GameController")?.Get<RegionTable>();

    /// Whole amounts have no decimals, others two.
    public static string MoneyText(double amount) =>
        double.IsInteger(amount) ? NumberText.Of(amount) : amount.ToString(specifier, CultureInfo.InvariantCulture);

    protected override void OnStart()
    {
        base.OnStart();
        Init();
    }

    void Init()
    {
        uiView = Node.Get<UiView>()!;
        Display = new(uiView, Sign, totalBetLabel);
        OnPostInit();
        Board.ResetResult();
        networkManager.OnPostInitGame();
    }

    protected override void SetAlertTypes(TableAlert alerts) => alerts
        .WhileUp(NewAlert.IsDropped)
        .With(AlertKind.Notice, 1.5)
        .With(AlertKind.LinkLost, FarewellSeconds, () => networkManager.reLoadLoginScreen())
        .With(AlertKind.Farewell, 3, LeaveRoom);

    protected override void OnLinkLost() => showAlertBox(NetworkAlert, AlertKind.LinkLost);

    /// A passing alert gives way to whatever is being said.
    public void ShowAlert(string message)
    {
        if (!bMsgDirty)
            ShowTweenLabel(message);
    }

    void HideAlertBox()
    {
        if (Alerts.Kind == AlertKind.Notice)
            Alerts.Hide();
    }

    /// Says the objection, if there is one.
    bool Passes(string? objection)
    {
        if (objection is not null)
            ShowAlert(objection);
        return objection is null;
    }

    bool TopUpWaits() => !Passes(IsRefreshChips ? RegionTexts.AcceptTopUp : null);

    protected sealed override void Hear(string command, NetObject told)
    {
        switch (command = command.ToUpperInvariant())
        {
            case "REFRESHCHIPS":
                OnReceivedRefreshChips(Math.Round(told.Amount("refreshAmount"), 2));
                break;
            case "BETDETAILS":
                ReadAsFarAsPossible(command + ": ", () => Board.HearLimits(told));
                break;
            case "PAYOUTDETAILS":
                ReadAsFarAsPossible(command + ": ", () => Board.HearPayouts(told));
                break;
            default:
                HearRound(command, told);
                break;
        }
    }

    /// command: in capitals.
    protected abstract void HearRound(string command, NetObject told);

    /// For what no money depends on: what was read before a bad value stays.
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

    void OnReceivedRefreshChips(double refreshamt)
    {
        if (refreshamt == 0)
            return;
        RefreshAmt += refreshamt;
        if (!IsGameInProgress)
            buttons.EnableRefreshButton(true);
    }

    public void RefreshButtonClicked()
    {
        if (!isWindowOpened)
            AddRefreshAmount();
    }

    void AddRefreshAmount()
    {
        AddWin(RefreshAmt);
        RefreshAmt = 0;
        buttons.EnableRefreshButton(false);
    }
}
