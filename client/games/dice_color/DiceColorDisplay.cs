using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.DiceColor;

/// Shows a result: in the strip, on the colours that have won, on the sign and in the history.
public sealed class DiceColorDisplay : Component
{
    string[] winningFaces = [];

    /// The glow around the dish.
    public Node youWinSprite = null!;

    public TableSign Sign = null!;
    public ResultStrip diceColorResults = null!;
    public RowList History = null!;

    public static Tablet TabletOf(int[] dice) =>
        Tablet.Of(Painted.Get($"color throw {ResultNumbers.Write(dice)}", density => ColorFanPainter.PaintThrow(dice, density)));

    /// face: "face1" to "face6".
    public bool HasWon(string face) => winningFaces.Contains(face);

    public void Show(ColorResult result, double staked)
    {
        var dice = TabletOf(result.Faces);
        winningFaces = result.WinningFaces;
        youWinSprite.Active = result.Win > 0;
        diceColorResults.Add(dice);
        Sign.ShowResult(dice);
        Sign.ShowOutcome(result.Win, staked);
        History.Add($"{History.Rows.Count + 1}", result.Hand, dice, staked, result.Win);
    }

    public void ResetTotalResult()
    {
        winningFaces = [];
        youWinSprite.Active = false;
        Sign.Clear();
    }

    protected override void OnStart() => ResetTotalResult();
}
