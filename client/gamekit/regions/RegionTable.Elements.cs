/*
 * Sets the table's buttons, pictures and labels through uiView, and makes four of the buttons
 * blink. Leave, History and Game Rules are enabled or disabled in place, while the others go
 * through Show, which skips an element that the view doesn't have. Each blinking button has its
 * own iterator, which swaps two pictures by way of Blink; StartOnce starts it and StopRoutine ends
 * it by name. uiView must be set before any of these methods is called.
 */
using Salon.Engine;
using static Salon.Client.GameKit.RegionElement;

namespace Salon.Client.GameKit;

/// What the table does to each of its elements. The keys of the house are greyed; all other buttons come and go.
public abstract partial class RegionTable
{
    const double BlinkSeconds = 0.4;

    public UiView uiView { get; private set; } = null!;

    void EnableLeaveTableButton(bool enabled) => uiView.SetElementButtonEnabled(Btn_LeaveRoom, enabled);

    void EnableHistoryButton(bool enabled) => uiView.SetElementButtonEnabled(Btn_History, enabled);

    void EnableGameRulesButton(bool enabled) => uiView.SetElementButtonEnabled(Btn_GameRules, enabled);

    void EnablePlayButton(bool enabled) => Show(Btn_PlayGame, enabled);

    void EnableRebetButton(bool enabled) => Show(Btn_Rebet, enabled);

    void EnableClearButton(bool enabled) => Show(Btn_ClearBet, enabled);

    void EnableDoubleButton(bool enabled) => Show(Btn_DoubleBet, enabled);

    void EnableUndoButton(bool enabled) => Show(Btn_Undo, enabled);

    void EnableRedoButton(bool enabled) => Show(Btn_Redo, enabled);

    void EnableRefreshButton(bool enabled) => Show(Btn_Refresh, enabled);

    void SetRefreshSprite(Sprite? sprite) => SetSprite(Btn_Refresh, sprite);

    void SetRebetSprite(Sprite? sprite) => SetSprite(Btn_Rebet, sprite);

    void SetDoubleSprite(Sprite? sprite) => SetSprite(Btn_DoubleBet, sprite);

    void SetReplaySprite(Sprite? sprite) => SetSprite(Btn_PlayGame, sprite);

    bool IsRefreshButtonEnabled() => uiView.IsElementButtonEnabled(Btn_Refresh);

    /// <summary>
    /// The state is read back from the view, as no field here holds it. ClearBet asks this before
    /// it acts, so the C key obeys the button's state just as a click does.
    /// </summary>
    bool IsClearButtonEnabled() => uiView.IsElementButtonEnabled(Btn_ClearBet);

    bool IsDoubleButtonEnabled() => uiView.IsElementButtonEnabled(Btn_DoubleBet);

    /// Not every table has every element.
    void Show(RegionElement element, bool shown)
    {
        if (uiView.Has(element))
            uiView.SetElementActive(element, shown);
    }

    void SetSprite(RegionElement element, Sprite? sprite)
    {
        if (uiView.Has(element))
            uiView.SetElementSprite(element, sprite);
    }

    void ResetHandDetailsLabels()
    {
        SetHandId("");
        // -1 stands for blank, whereas 0 would be written as an amount.
        SetTotalBetLabel(-1);
        SetWinningAmount(-1);
    }

    void SetHandId(string handid) => uiView.SetElementText(Lbl_HandId, handid);

    void SetTotalBetLabel(double betamt) => uiView.SetElementText(Lbl_BetAmt, betamt == -1 ? "" : MoneyText(betamt));

    /// -1 leaves it blank.
    protected void SetWinningAmount(double winamt)
    {
        uiView.SetElementText(Lbl_WinAmt, winamt == -1 ? "" : MoneyText(winamt));
        // The sign has only two states: a win of 25 lights it, while 0 and -1 both clear it,
        // although the label still shows the 0.
        if (winamt > 0)
            Sign.ShowWin(winamt);
        else
            Sign.ClearWin();
    }

    void StartBlinkRefresh()
    {
        EnableRefreshButton(true);
        StartOnce(nameof(BlinkRefresh), BlinkRefresh());
    }

    void StopBlinkRefresh()
    {
        EnableRefreshButton(false);
        StopRoutine(nameof(BlinkRefresh));
    }

    void StartBlinkRebet()
    {
        EnableRebetButton(true);
        StartOnce(nameof(BlinkRebet), BlinkRebet());
        // Also hides the Play button, so that Rebet takes its place. StartBlinkReplay doesn't do
        // the reverse.
        StopBlinkReplay();
    }

    void StopBlinkRebet()
    {
        EnableRebetButton(false);
        StopRoutine(nameof(BlinkRebet));
    }

    /// <summary>
    /// Unlike the other three, this pair leaves visibility alone; EnableDoubleButton decides that.
    /// </summary>
    void StartBlinkDouble() => StartOnce(nameof(BlinkDouble), BlinkDouble());

    void StopBlinkDouble() => StopRoutine(nameof(BlinkDouble));

    public void StartBlinkReplay()
    {
        EnablePlayButton(true);
        StartOnce(nameof(BlinkReplay), BlinkReplay());
    }

    void StopBlinkReplay()
    {
        EnablePlayButton(false);
        StopRoutine(nameof(BlinkReplay));
    }

    /// <summary>
    /// StartRoutine is given no name, so the one passed here must be that of the iterator method,
    /// by which IsRunning and StopRoutine find it. If the blink is already running, the new
    /// iterator is dropped; none of its code has run yet, and the rhythm isn't disturbed.
    /// </summary>
    void StartOnce(string name, IEnumerator<Wait> blink)
    {
        if (!IsRunning(name))
            StartRoutine(blink);
    }

    IEnumerator<Wait> BlinkRefresh()
    {
        foreach (var wait in Blink(SetRefreshSprite, "Refresh_Green", "Refresh_Red"))
            yield return wait;
    }

    IEnumerator<Wait> BlinkRebet()
    {
        foreach (var wait in Blink(SetRebetSprite, "rebet1", "rebet2"))
            yield return wait;
    }

    IEnumerator<Wait> BlinkDouble()
    {
        foreach (var wait in Blink(SetDoubleSprite, "double", "double_mo"))
            yield return wait;
    }

    IEnumerator<Wait> BlinkReplay()
    {
        foreach (var wait in Blink(SetReplaySprite, "Roll1", "Roll2"))
            yield return wait;
    }

    /// A button blinks only where the table's atlas has its two pictures.
    IEnumerable<Wait> Blink(Action<Sprite?> show, string first, string second)
    {
        var atlas = Node.Get<SpriteAtlas>()!;
        // Has no end of its own: the first picture is set at 0 s, the second at 0.4 s, the first
        // again at 0.8 s, until the routine is stopped. The picture set last then remains.
        for (var isFirst = true; ; isFirst = !isFirst)
        {
            show(atlas.GetSpriteOfName(isFirst ? first : second));
            yield return Wait.Seconds(BlinkSeconds);
        }
    }
}
