using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Dice;

/// A board whose result is three ivory dice.
public abstract class DiceBoard : RegionBoard
{
    readonly List<BetRegion> highlighted = [];

    public DiceRollScript[] Dice = [];

    /// The faces; -1 while there are none.
    public int[] Results { get; } = [-1, -1, -1];

    public override int Pieces => Results.Length;

    protected bool HasFaces => Results.All(ThreeDice.IsFace);

    public static Tablet TabletOf(int face) => ThreeDice.IsFace(face)
        ? Tablet.Of(Painted.Get($"die face {face}", density => DieFacePainter.Paint(face, 26, density)))
        : new Tablet("?", default);

    public override void ResetResult()
    {
        Array.Fill(Results, -1);
        ResetHighlights();
    }

    void ResetHighlights()
    {
        highlighted.ForEach(region => region.Highlight = null);
        highlighted.Clear();
    }

    /// False for a message that answers nothing, or repeats itself.
    protected bool StartPlayingGame()
    {
        if (!Table.BeginRoll())
            return false;
        foreach (var die in Dice)
            die.StartRolling();
        return true;
    }

    protected void SetFaces(int[] faces)
    {
        for (var i = 0; i < Results.Length; i++)
            Dice[i].Result = Results[i] = faces[i];
    }

    protected void HighlightBetRegion(BetRegion region, Color color)
    {
        region.Highlight = color;
        highlighted.Add(region);
    }

    /// gap: stands before each text.
    protected void AddHistoryRow(string gap = "")
    {
        var rows = Table.History.Rows;
        string[] texts =
        [
            $"{rows.Rows.Count + 1}", Table.HandId, string.Join("     ", Results), NumberText.Of(Table.totalBetPlaced),
            NumberText.Of(Table.WinningAmount),
        ];
        Table.History.UpdateHistory([.. texts.Select(text => gap + text)]);
        rows.Add(texts[0], Table.HandId, Results.Select(TabletOf).ToArray(), Table.totalBetPlaced, Table.WinningAmount);
    }

    /// A line of the rules: what a region takes, and what a stake of 10 brings there.
    protected RowCell[] RuleLine(string bet, int type, int position, params double[] payouts)
    {
        var limits = Table.Regions.GetBetRegion(type, position)?.BetInfo is { maxRegionLimit: > 0 } info
            ? $"{NumberText.Of(info.minRegionLimit)} – {NumberText.Of(info.maxRegionLimit)}"
            : "";
        return [bet, limits, string.Join(" / ", payouts.Distinct().Select(GameRules.WinText))];
    }

    /// The lowest total shares a line with the highest, and so on inwards.
    protected IEnumerable<RowCell[]> TotalLines(int type, int lowest, IReadOnlyList<double> payouts) =>
        from low in Enumerable.Range(0, payouts.Count / 2)
        let high = payouts.Count - 1 - low
        select RuleLine($"Total {lowest + low} or {lowest + high}", type, low, payouts[low], payouts[high]);
}
