using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Wheel;

/// The strip of results and the rows of the history window.
public abstract partial class OneWheelTable
{
    /// The cells of the strip, the oldest first.
    public HistoryCell[] m_prevResults = [];

    public ResultStrip? strip;
    public RowList history = null!;

    /// The history as it is written: row, hand, stake, win and result.
    public Label m_lNoLabel = null!, LbHandId = null!, m_lPlayLabel = null!, m_lWonLabel = null!, LblWinningHand = null!;

    public int m_prevResultCount { get; private set; }

    protected HistoryColumns Columns { get; private set; } = null!;

    void pastResult()
    {
        foreach (var past in networkManager.gamePastResult.Where(past => past.Length > 0))
            UpdatePastHistoryBar(past.Trim());
    }

    void UpdatePastHistoryBar(string res)
    {
        if (ResultNumbers.TryRead(res) is [var number, var bonus] && IsNumber(number) && PastBonus(bonus) is { } known)
            UpdateHistoryBar(number, known);
        else
            Log.Warning("exception came in pastresult");
    }

    /// An unknown bonus counts as the highest.
    protected virtual int? PastBonus(int bonus) => Math.Min(bonus, bonusStrings.Length - 1);

    protected void HistoryContent(WheelResult result)
    {
        var stake = StakeOf(result);
        var tag = HasBonus(result.Bonus) ? BonusText(result.Bonus) : "";
        var name = getResultName(result.Number);
        Columns.Add($"{Columns.Rows + 1}", result.Hand, NumberText.Of(stake), NumberText.Of(result.Win), Tagged(HistoryTag(result.Bonus)));
        var tablet = TabletOf(result.Number);
        RowCell[] told = NamesResults ? [tablet, Tagged(tag)] : [tablet with { Bonus = tag }];
        history.Add([$"{Columns.Rows}", result.Hand, .. told, stake, result.Win]);

        string Tagged(string bonus) => HasBonus(result.Bonus) ? $"{name} ({bonus})" : name;
    }

    protected virtual string HistoryTag(int bonus) => BonusText(bonus);

    protected virtual Tablet StripTablet(int number, int bonus) =>
        TabletOf(number) with { Bonus = HasBonus(bonus) ? BonusText(bonus) : "" };

    protected void UpdateHistoryBar(int number, int bonus)
    {
        var tablet = StripTablet(number, bonus);
        strip?.Add(tablet);
        if (m_prevResults.Length == 0)
            return;
        if (m_prevResultCount < m_prevResults.Length)
        {
            m_prevResults[m_prevResultCount++].Node.Active = true;
        }
        else
        {
            for (var i = 1; i < m_prevResults.Length; i++)
                m_prevResults[i - 1].SetResult(m_prevResults[i]);
        }
        FillCell(m_prevResults[m_prevResultCount - 1], number, bonus);
    }

    protected virtual void FillCell(HistoryCell cell, int number, int bonus) =>
        cell.SetResult($"{number}", BonusText(bonus), TabletOf(number).Color.ToColor());
}
