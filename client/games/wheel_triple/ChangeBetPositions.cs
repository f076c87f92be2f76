using Salon.Client.Digits;
using Salon.Engine;
using Salon.Rules.WheelTriple;

namespace Salon.Client.WheelTriple;

/// Selects the hundred that the triple board shows. Its cells and their spots take other numbers; the bets stay.
public sealed class ChangeBetPositions : Component
{
    const float ColumnsApart = 0.015f;
    const double LightSeconds = 0.14;

    public TWGameManager gameLogic = null!;

    /// The board's cells, and their spots in the same order.
    public DigitCell[] lblContents = [];
    public TripleWheelBets[] tripleWheelBets = [];

    public TripleWheelBets[] tripleWheelColoumBets = [], tripleWheelRowBets = [], tripleWheelRandomBets = [];

    /// For each tab: its light, and the mark that shows that there are stakes in its hundred.
    public Picture[] numberbg = [], marks = [];

    static ChangeBetPositions() => Statics.OnReset(() => tripleRange = pastRange = 0);

    /// The hundred that is shown, and the previous one.
    public static int tripleRange { get; private set; }

    public static int pastRange { get; private set; }

    protected override void OnStart() => InitialBetsRange();

    void InitialBetsRange()
    {
        tripleRange = pastRange = 0;
        foreach (var (tab, light) in numberbg.Index())
            light.DrawnAlpha = tab == 0 ? 1 : 0;
        MarkStaked([]);
    }

    /// range: 0, 100 ... 900.
    public void BetNumbersRange(int range)
    {
        if (range == tripleRange && range != gameLogic.resultValue)
            return;
        gameLogic.HideResult();
        if (range == tripleRange)
            return;
        pastRange = tripleRange;
        tripleRange = range;
        changeBG();
        Renumber(range);
        gameLogic.toggleBetsBasedOnBetPos();
    }

    public void MarkStaked(HashSet<int> hundreds)
    {
        foreach (var (tab, mark) in marks.Index())
            mark.Enabled = hundreds.Contains(100 * tab);
    }

    void changeBG()
    {
        foreach (var (range, alpha) in (ReadOnlySpan<(int, float)>)[(pastRange, 0), (tripleRange, 1)])
        {
            var light = numberbg[range / 100];
            Tweens.Kill(light);
            Tweens.To(light, () => light.DrawnAlpha, value => light.DrawnAlpha = value, alpha, LightSeconds);
        }
    }

    void Renumber(int range)
    {
        foreach (var (i, cell) in lblContents.Index())
        {
            var name = tripleWheelBets[i].Node.Name = $"{range + i}";
            cell.Renumber(gameLogic.Board.Find(TripleRules.TripleType, name)!, name.PadLeft(3, '0'), i % 10 * ColumnsApart);
        }
        foreach (var (i, column) in tripleWheelColoumBets.Index())
            column.Node.Name = $"{range + i}";
        foreach (var spot in tripleWheelBets.Concat(tripleWheelColoumBets).Concat(tripleWheelRowBets).Concat(tripleWheelRandomBets))
            spot.tabGroup = (TripleWheelBets.TripleTabGroup)range;
    }
}
