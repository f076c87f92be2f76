using System.Collections.Immutable;
using System.Numerics;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Roulette;

/// The tooltip of a bet, the windows, and the buttons that are shown and hidden.
public abstract partial class RouletteTable
{
    public PointerTip? tooltip;
    public Canvas parentCanvas = null!;
    public Node? m_gRulesWindow;
    public Node? m_CUICamera;

    public RowList history = null!;
    public RowList RulesRows = null!;

    Node? m_gHistory;
    bool actionsPutAside;
    SpotTip? tip;

    /// Raised with the numbers that the spot under the pointer covers, or with none when the pointer leaves.
    public Signal<ImmutableArray<int>> NumbersPointedAt { get; } = new();

    protected TableWindows Windows { get; private set; } = null!;

    public bool isWindowopend => Windows.IsOpen;

    /// Hides the message about a refused chip, if it is one that may go when the next chip is placed.
    public void HideRefusal()
    {
        if (Alerts.IsUp && Alerts.Kind == AlertKind.Refusal)
            Alerts.Hide();
    }

    /// Called when the player has moved on. A message that explains why the table closes stays.
    void HideNotice()
    {
        if (Alerts.IsUp && Alerts.Kind is (AlertKind.Notice or AlertKind.Refusal))
            Alerts.Hide();
    }

    protected void Refuse(string message) => ShowTweenLabel(message, RefusalType);

    void StartWindows()
    {
        m_gHistory = Find.ByName("HistoryWindow");
        Windows = new TableWindows(m_CUICamera, PutActionsAside, BringActionsBack);
        foreach (var window in new[] { m_gHistory, m_gRulesWindow, tooltip?.Node })
        {
            if (window is not null)
                window.Active = false;
        }
        tip = tooltip is null ? null : new SpotTip(tooltip, parentCanvas);
    }

    public void ShowHistory() => OpenWindow(m_gHistory);

    public void ShowRules()
    {
        updatePayoutsDetails();
        OpenWindow(m_gRulesWindow);
    }

    /// Overridden by tables whose rules show the payouts that the house has sent.
    protected virtual void updatePayoutsDetails()
    {
    }

    public void HideHistory() => Windows.Close(m_gHistory!);

    public void HideRules() => Windows.Close(m_gRulesWindow!);

    public void closeWindows() => Windows.Close();

    void OpenWindow(Node? window)
    {
        if (isRefreshChips)
            ShowTweenLabel("Accept Refresh Amount", RebetRefusalType);
        else if (window is not null)
        {
            HideNotice();
            Windows.Open(window);
        }
    }

    protected virtual void PutActionsAside()
    {
        var shown = IsClearOffered;
        HideActions();
        actionsPutAside = shown;
        IsRebetOffered = false;
    }

    /// Whether the previous round's bets may be offered now.
    protected virtual bool OffersRebet => bIsRebetNSpinOn;

    protected virtual void BringActionsBack()
    {
        if (OffersRebet)
            IsRebetOffered = true;
        else if (actionsPutAside)
            ShowActions();
        actionsPutAside = false;
    }

    /// Whether the player may clear the cloth.
    protected bool IsClearOffered { get; set => clearButton.Active = field = value; }

    /// Shows the buttons that apply to the bets on the cloth.
    protected virtual void ShowActions()
    {
        IsClearOffered = true;
        doubleButton.Active = true;
        doubleButton.Get<BlinkEffect>()?.StartBlinkEffect();
        doubleButton.Get<tweenButton>()?.StartTweening();
    }

    protected virtual void HideActions()
    {
        actionsPutAside = false;
        IsClearOffered = false;
        CalmDoubleButton();
        doubleButton.Active = false;
    }

    protected void CalmDoubleButton()
    {
        doubleButton.Get<BlinkEffect>()?.StopBlinkEffect();
        doubleButton.Get<tweenButton>()?.StopTweening();
    }

    protected void SetWindowButtons(bool usable) => ButtonHistory.Interactable = ButtonRules.Interactable = usable;

    /// Unknown values are shown as a dash.
    protected void HistoryContent(int? number, double? staked, double won, string hand)
    {
        const string unknown = "–";
        RowCell result = number is { } drawn ? results.TabletOf(drawn) : unknown;
        RowCell stake = staked is { } amount ? amount : unknown;
        history.Add(history.Rows.Count + 1, hand, result, stake, won);
    }

    public virtual void PointAt(RouletteSpot spot)
    {
        NumbersPointedAt.Invoke(spot.Numbers);
        showToolTip(spot.Staked, spot.Node.Position);
    }

    public void PointAway()
    {
        NumbersPointedAt.Invoke([]);
        hideToolTip();
    }

    public void showToolTip(double staked, Vector3 place) => tip?.Show(staked, place);

    public void hideToolTip() => tip?.Hide();

    protected override void OnFrame()
    {
        tip?.FollowPointer();
        if (Input.WentDown(Key.D) && doubleButton.Shown)
            DoubleBet();
        FitWheelToScreen();
        if (arrivedNumber is not { } number)
            return;
        arrivedNumber = null;
        SpinTo(number);
    }

    protected override void OnStep()
    {
        base.OnStep();
        if (Input.WentDown(Key.C) && clearButton.Shown)
            ClearAllBet();
    }
}
