using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.DiceColor;

/// Shows a result: its row among the last ones, the colours that have won, win or loss, and its line in the history.
public sealed class DiceColorDisplay : Component
{
    /// Named "face1" to "face6". The house names those that are switched on.
    public List<Picture> faces = [];

    public Node tryAgainSprite = null!, youWinSprite = null!;

    /// Oldest first.
    public List<DiceColorResult> diceColorResults = [];

    /// Result, play, won, number and hand.
    public HistoryColumns History = null!;

    public TableSign Sign = null!;
    public ResultStrip Strip = null!;
    public RowList HistoryRows = null!;

    int m_indexCount;

    public static Tablet TabletOf(int[] dice) =>
        Tablet.Of(Painted.Get($"color throw {ResultNumbers.Write(dice)}", density => ColorFanPainter.PaintThrow(dice, density)));

    public void Show(ColorResult result, double staked)
    {
        var row = TabletOf(result.Faces);
        HighResultColorNew([.. result.Faces.Select(DiceColorResult.AssingColor)]);
        Strip.Add(row);
        Sign.ShowResult(row);
        HighlighteResult(result);
        History.Add(string.Join(' ', result.Colors), NumberText.Of(staked), result.WinText, $"{History.Rows + 1}", result.Hand);
        HistoryRows.Add(History.Rows, result.Hand, row, staked, result.Win);
    }

    public void ResetTotalResult()
    {
        faces.ForEach(face => face.Enabled = false);
        tryAgainSprite.Active = youWinSprite.Active = false;
        Sign.Clear();
    }

    void HighResultColorNew(Color[] colors)
    {
        if (m_indexCount < diceColorResults.Count)
        {
            m_indexCount++;
        }
        else
        {
            for (var i = 1; i < m_indexCount; i++)
                diceColorResults[i - 1].SetResult(diceColorResults[i]);
        }
        diceColorResults[m_indexCount - 1].SetResult(colors[0], colors[1], colors[2]);
    }

    void HighlighteResult(ColorResult result)
    {
        faces.ForEach(face => face.Enabled = result.WinningFaces.Contains(face.Name));
        var hasLost = result.WinText == DiceColorRules.NoWin;
        tryAgainSprite.Active = hasLost;
        youWinSprite.Active = !hasLost;
        if (hasLost)
            Sign.Say("TRY AGAIN");
        else
            Sign.ShowWin(result.Win);
    }

    protected override void OnStart() => ResetTotalResult();
}
