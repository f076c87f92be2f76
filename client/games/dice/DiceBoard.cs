using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.Dice;

/// A board whose result is shown by three ivory dice.
public abstract class DiceBoard : RegionBoard
{
    readonly List<BetRegion> highlighted = [];

    public DiceRollScript[] Dice = [];

    /// The faces of the dice; -1 while there is no result.
    public int[] Results { get; } = [-1, -1, -1];

    public override bool IsRolling => Dice.Any(die => die.isRolling);

    protected bool HasFaces => Results.All(ThreeDice.IsFace);

    public static Tablet TabletOf(int face) => ThreeDice.IsFace(face)
        ? Tablet.Of(Painted.Get($"die face {face}", density => DieFacePainter.Paint(face, 26, density)))
        : new Tablet("?", default);

    /// Returns the house's comment on the bets: "0" unless it has refused them.
    public static string CommentOf(NetObject message)
    {
        var comment = "0";
        RegionTable.ReadAsFarAsPossible("comment: ", () => comment = message.GetUtfString("comment")?.Trim() ?? "0");
        return comment;
    }

    /// Returns the colour of the tablet on which the sign shows a total.
    protected abstract SKColor ColorOf(int total);

    public override void ShowResult()
    {
        if (HasFaces)
            Table.Sign.ShowResult(new Tablet($"{Results.Sum()}", ColorOf(Results.Sum())));
    }

    public override void ResetResult()
    {
        Table.Sign.ShowResult(null);
        Array.Fill(Results, -1);
        ResetHighlights();
    }

    void ResetHighlights()
    {
        highlighted.ForEach(region => region.Highlight = RegionLight.Off);
        highlighted.Clear();
    }

    /// Returns false if the message is a repeat, or if no result is expected.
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

    protected void HighlightBetRegion(BetRegion region)
    {
        region.Highlight = region.Stake > 0 ? RegionLight.Paid : RegionLight.Won;
        highlighted.Add(region);
    }

    protected void AddHistoryRow()
    {
        var rows = Table.History.Rows;
        // The house doesn't send what a player staked before he left and came back.
        var staked = Table.totalBetPlaced > 0 ? (RowCell)Table.totalBetPlaced : "–";
        rows.Add($"{rows.Rows.Count + 1}", Table.HandId, Results.Select(TabletOf).ToArray(), staked, Table.WinningAmount);
    }

    /// Returns a line of the rules: a region's limits, and what a stake of 10 returns there.
    protected RowCell[] RuleLine(string bet, int type, int position, params double[] payouts)
    {
        var limits = Table.Regions.GetBetRegion(type, position)?.BetInfo is { maxRegionLimit: > 0 } info
            ? $"{NumberText.Of(info.minRegionLimit)} – {NumberText.Of(info.maxRegionLimit)}"
            : "";
        return [bet, limits, string.Join(" / ", payouts.Distinct().Select(GameRules.WinText))];
    }

    /// Returns a line for each pair of totals with equal odds: the lowest and the highest, and so on inwards.
    protected IEnumerable<RowCell[]> TotalLines(int type, int lowest, IReadOnlyList<double> payouts) =>
        from low in Enumerable.Range(0, payouts.Count / 2)
        let high = payouts.Count - 1 - low
        select RuleLine($"Total {lowest + low} or {lowest + high}", type, low, payouts[low], payouts[high]);
}
