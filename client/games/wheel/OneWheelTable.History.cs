/*
 * Turns results into tablets on the strip and rows in the history window. A timed table starts by
 * passing its past results, which arrive as texts, to the same UpdateHistoryBar that Settle uses
 * for a new one. Settle adds a row only for a round in which the player had a hand.
 */
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Wheel;

/// The strip of results and the rows of the history window.
public abstract partial class OneWheelTable
{
    public ResultStrip? m_prevResults;
    public RowList history = null!;

    void pastResult()
    {
        foreach (var past in networkManager.gamePastResult.Where(past => past.Length > 0))
            UpdatePastHistoryBar(past.Trim());
    }

    void UpdatePastHistoryBar(string res)
    {
        // The text must give exactly two numbers, the first below the wheel's field count. Any
        // other text is logged and skipped, and the loop goes on.
        if (ResultNumbers.TryRead(res) is [var number, var bonus] && IsNumber(number) && PastBonus(bonus) is { } known)
            UpdateHistoryBar(number, known);
        else
            Log.Warning("exception came in pastresult");
    }

    /// An unknown bonus counts as the highest.
    protected virtual int? PastBonus(int bonus) => Format.TellsMultiplier ? bonus : Math.Min(bonus, bonusStrings.Length - 1);

    protected void HistoryContent(WheelResult result)
    {
        var tag = HasBonus(result.Bonus) ? BonusText(result.Bonus) : "";
        var tablet = TabletOf(result.Number);
        var name = getResultName(result.Number);
        // The bonus goes in brackets after the name, or onto the tablet if the table shows no
        // names.
        RowCell[] message = NamesResults ? [tablet, tag == "" ? name : $"{name} ({tag})"] : [tablet with { Bonus = tag }];
        history.Add([$"{history.Rows.Count + 1}", result.Hand, .. message, StakeOf(result), result.Win]);
    }

    protected virtual Tablet StripTablet(int number, int bonus) =>
        TabletOf(number) with { Bonus = HasBonus(bonus) ? BonusText(bonus) : "" };

    protected void UpdateHistoryBar(int number, int bonus) => m_prevResults?.Add(StripTablet(number, bonus));
}
