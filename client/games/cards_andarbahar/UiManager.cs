/*
 * Shows the state of the betting table without keeping any bets itself. CoreGameManager calls in
 * to switch buttons and show the play amount, while alerts are passed back to the table for
 * display. Whether a rebet is on offer is asked of the table at each call, and that answer
 * silences both the plain alert overload and the win message.
 */
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;
using Salon.Rules.CardsAndarBahar;

namespace Salon.Client.CardsAndarBahar;

public enum Buttons { Rebet, Clear, History, Rules, Exit, All }

/// The table's labels and buttons, its alerts and the strip of recent results.
public sealed class UiManager : Component
{
    static UiManager? _instance;

    public CoreGameManager table = null!;
    public RollingNumber PlayAmtText = null!;
    public TableSign WinAmountText = null!;
    public Node rebetBtn = null!, clearBtn = null!;
    public Button historyBtn = null!, rulesBtn = null!, exitBtn = null!;
    /// Newest first.
    public List<AndarBaharResult> Results = [];

    static UiManager() => Statics.OnReset(() => _instance = null);

    public static UiManager? Instance
    {
        get
        {
            // An instance that has been destroyed counts as missing, so callers get null here and
            // must check for it.
            if (_instance.IfAlive() is null)
                Log.Warning("no instance found");
            return _instance.IfAlive();
        }
    }

    protected override void OnCreate() => _instance = this;

    /// Returns whether the rebet is offered.
    public bool GetActiveStatus() => table.IsRebetOffered;

    public void SetPlayAmout(double? playAmt) => PlayAmtText.Show(playAmt);

    public void GetWinAmount(string winAmount)
    {
        // Needs the round's bets to be still in place, because OfferRebet empties them and
        // totalBet drops to 0. The win must exceed the stake: with 100 bet, a win of 100 shows
        // nothing and 190 is announced.
        if (table.totalBet > 0 && !GetActiveStatus() && Money.TryRead(winAmount, out var won) && won > table.totalBet)
            table.Alerts.ShowWin("Congratulation!!\n You Won " + winAmount);
    }

    /// Shows an alert, unless the rebet is being offered.
    public void ShowAlertBox(string msg)
    {
        if (!GetActiveStatus())
            ShowAlertBox(msg, AlertKind.Notice);
    }

    public void ShowAlertBox(string msg, AlertKind type) => table.showAlertBox(msg, type);

    public void CloseAlertBox() => table.hideAlertBox();

    /// Enables or disables buttons of the upper rail. Disabled ones stay visible, but dark.
    public void EnableDisableBtn(bool flag, params ReadOnlySpan<Buttons> buttons)
    {
        foreach (var button in buttons)
        {
            // Rebet and Clear are switched through their node's Active flag, the other three
            // buttons through Interactable.
            if (button is Buttons.Rebet or Buttons.All)
                rebetBtn.Active = flag;
            if (button is Buttons.Clear or Buttons.All)
                clearBtn.Active = flag;
            if (button is Buttons.History or Buttons.All)
                historyBtn.Interactable = flag;
            if (button is Buttons.Rules or Buttons.All)
                rulesBtn.Interactable = flag;
            if (button is Buttons.Exit or Buttons.All)
                exitBtn.Interactable = flag;
        }
    }

    public void SetPreviousResult(IEnumerable<string> result)
    {
        // Take keeps the index within Results. The first empty entry ends the loop, and the
        // remaining places keep what they showed.
        foreach (var (index, entry) in result.Take(Results.Count).TakeWhile(entry => entry != "").Index())
        {
            var parts = HelperFunction.SplitResult2(entry);
            DisplayResult(parts[0], parts.ElementAtOrDefault(1), index);
        }
    }

    /// <summary>
    /// A number other than 0 means Bahar; 0 and text that is not a number both give Andhar.
    /// </summary>
    public void DisplayResult(string side, string? card, int index) =>
        Results[index].Show(int.TryParse(side, out var number) && number != 0 ? BetPos.Bahar : BetPos.Andhar, card);
}
