using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.Digits;

/// Showing a result: in the hub, on the board, in the sign, among the last five and in the history.
public abstract partial class DigitTable
{
    public RowList history = null!;
    public PastResults PastResults = null!;

    /// The colour of a result's tablet.
    public SKColor ResultColor;

    protected virtual RowCell HistoryCell(Tablet result) => result;

    protected static string Figures(WheelResult result) => string.Concat(result.Numbers);

    /// A multiplier that the table doesn't know is shown as the highest.
    void pastResult()
    {
        var places = wheelPanel.Spins.Length;
        foreach (var past in networkManager.gamePastResult.Where(past => past.Length > 0))
        {
            if (ResultNumbers.TryRead(past.Trim()) is [var number, var bonus] && number < Math.Pow(10, places))
                PastResults.Add($"{number}".PadLeft(places, '0'), BonusText(Math.Min(bonus, bonusStrings.Length - 1)));
            else
                Log.Warning("exception came in pastresult");
        }
    }

    protected override void Settle(WheelResult result)
    {
        var (figures, word) = (Figures(result), BonusText(result.Bonus));
        var tablet = new Tablet(figures, ResultColor, Bonus: result.Bonus > 0 ? word : "");
        lastWin!.ShowResult(tablet);
        PastResults.Add(figures, word);
        wheelPanel.Hub.AnimationCombineResult(figures, word);
        Numbers.ShowWinners(result);
        Sound("ModernUI/Audio/mirel_settle");
        if (IsTimed && !result.HasHand)
            return;
        var stake = StakeOf(result);
        history.Add($"{history.Rows.Count + 1}", result.HandText, HistoryCell(tablet), stake ?? (RowCell)"–", result.Win);
        lastWin.ShowOutcome(result.Win, result.HasHand ? stake : 0);
        SoundWin(result.Win, stake ?? 1);
    }

    /// The stake of an earlier visit is only known if the house sends it.
    protected double? StakeOf(WheelResult result) => (result.Stake ?? prevBetTotal) is > 0 and var stake ? stake : null;

    protected override void EndResult()
    {
        if (Shown is null)
            return;
        base.EndResult();
        HideResult();
        wheelPanel.stopBlinkResultFrame();
        wheelPanel.Hub.StopAnimationCombineResult();
    }

    /// Turns off the light of the winning cells.
    public void HideResult() => Numbers.HideWinners();
}
