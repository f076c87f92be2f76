/*
 * Opens and closes the history and rules windows, fills the history list, and shows which numbers
 * and stake belong to the spot under the pointer. StartWindows has to run first, because it
 * creates the TableWindows object that the window methods and isWindowopend use. That object
 * receives two callbacks, which put the bet buttons aside and bring them back. Spots report the
 * pointer through PointAt and PointAway, which raise NumbersPointedAt and drive the tooltip.
 */
using System.Collections.Immutable;
using System.Numerics;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// The windows, and the tooltip of a bet.
public abstract partial class RouletteTable
{
    public PointerTip? tooltip;
    public Canvas parentCanvas = null!;
    public Node? m_gRulesWindow;
    public Node? m_CUICamera;

    public RowList history = null!;
    public RowList RulesRows = null!;

    Node? m_gHistory;
    SpotTip? tip;
    RouletteSpot? pointedAt;

    /// Raised with the numbers that the spot under the pointer covers, or with none when the pointer leaves.
    public Signal<ImmutableArray<int>> NumbersPointedAt { get; } = new();

    protected TableWindows Windows { get; private set; } = null!;

    public bool isWindowopend => Windows.IsOpen;

    void StartWindows()
    {
        m_gHistory = Find.ByName("HistoryWindow");
        Windows = new TableWindows(m_CUICamera, PutActionsAside, BringActionsBack);
        foreach (var window in new[] { m_gHistory, m_gRulesWindow, tooltip?.Node })
        {
            if (window is not null)
                window.Active = false;
        }
        // Without a tooltip in the scene, tip stays null and showToolTip and hideToolTip do
        // nothing.
        tip = tooltip is null ? null : new SpotTip(tooltip, parentCanvas);
    }

    public void ShowHistory() => OpenWindow(m_gHistory);

    public void ShowRules()
    {
        // Runs before the window opens, and also when OpenWindow then refuses.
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

    /// <summary>
    /// While isRefreshChips is set, the player gets only a message and no window opens. A null
    /// window is ignored silently.
    /// </summary>
    void OpenWindow(Node? window)
    {
        if (isRefreshChips)
            ShowTweenLabel("Accept Refresh Amount", Kind.Prompts);
        else if (window is not null)
        {
            HideNotice();
            Windows.Open(window);
        }
    }

    void PutActionsAside()
    {
        Buttons.PutAside();
        if (Kind.WindowsBarClicks)
            DisableClick();
    }

    void BringActionsBack()
    {
        if (Kind.WindowsBarClicks)
            EnableClick();
        // OffersRebet is read now, not when the buttons were put aside, so a round that changed in
        // between counts.
        Buttons.BringBack(OffersRebet);
    }

    /// Whether the previous round's bets may be offered now.
    protected virtual bool OffersRebet => bIsRebetNSpinOn;

    protected void SetWindowButtons(bool usable) => ButtonHistory.Interactable = ButtonRules.Interactable = usable;

    /// Unknown values are shown as a dash.
    protected void HistoryContent(int? number, double? staked, double won, string hand)
    {
        const string unknown = "–";
        RowCell result = number is { } drawn ? results.TabletOf(drawn) : unknown;
        RowCell stake = staked is { } amount ? amount : unknown;
        // Rows are numbered from 1: with four rows present, the new one gets 5. A stake of 0 is
        // shown as a number; only null gives the dash.
        history.Add(history.Rows.Count + 1, hand, result, stake, won);
    }

    public void PointAt(RouletteSpot spot)
    {
        pointedAt = spot;
        NumbersPointedAt.Invoke(spot.Numbers);
        // The covered numbers are announced even while the placed bets are hidden; only the
        // tooltip is held back.
        if (!Placed.AreHidden)
            showToolTip(spot.Staked, spot.Node.Position);
    }

    public void PointAway()
    {
        pointedAt = null;
        NumbersPointedAt.Invoke([]);
        hideToolTip();
    }

    public void showToolTip(double staked, Vector3 place) => tip?.Show(staked, place);

    public void hideToolTip() => tip?.Hide();
}
