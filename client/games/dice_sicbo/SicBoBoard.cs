/*
 * Turns the house's messages into the state of a sic bo table: dice, winning regions, limits and
 * payouts. HandleResult stores the faces and collects the winners without showing them; ShowResult
 * later publishes the total and lights the collected regions, and ResetResult empties both. Limits
 * and payouts go to the regions and refill the rules list. ScoreChanged and PayoutsTold tell the
 * scene's labels to read the new values, so the properties are set before the signals are invoked.
 */
using Salon.Client.Dice;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using SkiaSharp;
using static Salon.Client.DiceSicBo.SicBoBetRegion.BetType;

namespace Salon.Client.DiceSicBo;

/// Reads the house's messages to a sic bo table, and marks the regions that have won.
public sealed class SicBoBoard : DiceBoard
{
    /// <summary>
    /// SUM is missing here because the limits of the totals come from SicBoRules, not from the
    /// message.
    /// </summary>
    static readonly (SicBoBetRegion.BetType Type, string Min, string Max)[] limitKeys =
    [
        (ONE_DICE, "minsinglebet", "maxsinglebet"), (DOUBLE_DICE, "mindoublebet", "maxdoublebet"),
        (PAIR_COMBINATION, "minpaircombinationbet", "maxpaircombinationbet"), (TRIPLE_DICE, "mintriplebet", "maxtriplebet"),
        (ANY_TRIPLE_DICE, "minanytriplebet", "maxanytriplebet"), (SMALL_BIG, "minsmallbigbet", "maxsmallbigbet"),
    ];

    /// <summary>
    /// Collects the winners of one round. Marks are added and never replaced, so ResetResult has to
    /// run between two rounds, or the old winners would light up again.
    /// </summary>
    readonly List<BetRegion> dictWinnings = [];

    /// The rules' own payouts until the house has sent its payouts.
    public SicBoPayouts Payouts { get; private set; } = SicBoRules.Payouts;

    public Signal PayoutsTold { get; } = new();

    /// The total of the three dice; null while there is no result.
    public int? TotalScore { get; private set; }

    public Signal ScoreChanged { get; } = new();

    /// <summary>
    /// Handles a round's result. A comment other than "0" refuses the round before anything is read
    /// from it.
    /// </summary>
    public void HandleResult(NetObject message)
    {
        if (CommentOf(message) != "0")
        {
            Table.RefuseRound("Internal server problem occured please try again");
            return;
        }
        // Both values are read before the game starts playing, so a failure here leaves no round
        // half begun.
        var (hand, win) = (message.GetUtfString("handid"), message.Amount("winamount"));
        if (!StartPlayingGame())
            return;
        // The faces and marks are read in a step of their own, apart from the win, which is held
        // afterwards.
        RegionTable.ReadAsFarAsPossible("SetResults() - ", () => SetResults(message));
        Table.HoldWin(hand, win);
    }

    void SetResults(NetObject message)
    {
        SetFaces([message.GetInt("result1"), message.GetInt("result2"), message.GetInt("result3")]);
        // This comes before the first Mark, so a key of the wrong type stops the reading while the
        // list of winners is still untouched. The faces are already set by then.
        CheckWinsByKind(message);
        // Distinct keeps a repeated face from being marked twice: dice 3, 3 and 5 mark the regions
        // 3 and 5.
        foreach (var face in Results.Distinct())
            Mark(ONE_DICE, face);
        // Doubles and triples are numbered by face from 1, so both 0 and -1 mean that none has
        // won.
        if (message.GetInt("pairwinpositions") is > 0 and var pair)
            Mark(DOUBLE_DICE, pair);
        foreach (var position in message.GetIntArray("paircombinationwinpositions") ?? [])
            Mark(PAIR_COMBINATION, position);
        if (message.GetInt("tripletpositions") is > 0 and var triple)
        {
            Mark(TRIPLE_DICE, triple);
            // "Any triple" has a single region, at position 0, and wins with each triple.
            Mark(ANY_TRIPLE_DICE, 0);
        }
        // Here 0 is a real position, small, so the "none" case is left to Mark, which skips -1.
        Mark(SMALL_BIG, message.GetInt("smallbigpos"));
        Mark(SUM, message.GetInt("totalwinpositions"));
    }

    /// Some houses send these keys. They aren't shown, but if one has the wrong type, the winning positions aren't trusted either.
    static void CheckWinsByKind(NetObject message)
    {
        foreach (var key in (string[])["winon_onedice", "winon_twodice_comb"])
            message.GetIntArray(key);
        foreach (var key in (string[])["winon_smallbig", "winon_twodice", "winon_tripledice", "winon_anytripledice", "winon_total"])
            message.GetInt(key);
    }

    /// Marks a region as a winner. Position -1 means that none has won.
    void Mark(SicBoBetRegion.BetType type, int position)
    {
        if (position == -1)
            return;
        var region = Table.Regions.GetBetRegion((int)type, position);
        // The exception is thrown before Add runs, so an unknown position adds nothing. Regions
        // marked earlier stay in the list, and the marks after it are not reached.
        dictWinnings.Add(region ?? throw new KeyNotFoundException($"There is no {type} {position}"));
    }

    protected override SKColor ColorOf(int total) => SicBoPrint.Floor;

    public override void ShowResult()
    {
        base.ShowResult();
        // Without faces the total is null rather than 0, which lets the scene show a dash.
        SetTotalScore(HasFaces ? Results.Sum() : null);
        HighlightResults();
    }

    void HighlightResults()
    {
        foreach (var region in dictWinnings)
            HighlightBetRegion(region);
    }

    public override void ResetResult()
    {
        base.ResetResult();
        dictWinnings.Clear();
        SetTotalScore(null);
    }

    void SetTotalScore(int? score)
    {
        TotalScore = score;
        ScoreChanged.Invoke();
    }

    public override void UpdateHistory()
    {
        // Without a hand there is no round to record.
        if (Table.HandId != RegionTable.NoHand)
            AddHistoryRow();
    }

    public override void HandleLimits(NetObject message)
    {
        Table.MinBetLimit = message.GetDouble("minbet");
        Table.MaxBetLimit = message.GetDouble("maxbet");
        foreach (var (type, min, max) in limitKeys)
            Table.Regions.SetBetDetails((int)type, message.GetDouble(min), message.GetDouble(max));
        // The index in TotalMaxima is the position of the total's region, so the table must have a
        // region for each entry. The minimum is the same for all totals.
        foreach (var (position, max) in SicBoRules.TotalMaxima.Index())
            Table.Regions.GetBetRegion((int)SUM, position)!.SetBetDetail(SicBoRules.TotalMin, max);
        // The lines quote the table's limits, so they are built after the new ones are set.
        Table.GameRules.Rows.Fill(RuleLines());
    }

    public override void HandlePayouts(NetObject message)
    {
        var totals = message.GetDoubleArray("total") ?? [];
        var pays = new SicBoPayouts(
            [message.GetDouble("onedice1match"), message.GetDouble("onedice2match"), message.GetDouble("onedice3match")],
            message.GetDouble("double"), message.GetDouble("anydouble"), message.GetDouble("triple"), message.GetDouble("anytriple"),
            message.GetDouble("small"), message.GetDouble("big"), [.. totals]);
        // A region takes the payout for one matching die. Those for two and three dice appear in
        // the rules list and on the board's band.
        Table.Regions.SetPayoutDetails((int)ONE_DICE, pays.OneDie[0]);
        Table.Regions.SetPayoutDetails((int)DOUBLE_DICE, pays.Double);
        Table.Regions.SetPayoutDetails((int)PAIR_COMBINATION, pays.Pair);
        Table.Regions.SetPayoutDetails((int)TRIPLE_DICE, pays.Triple);
        Table.Regions.SetPayoutDetails((int)ANY_TRIPLE_DICE, pays.AnyTriple);
        // The order follows the positions: small is 0 and big is 1.
        Table.Regions.SetPayoutDetails((int)SMALL_BIG, [pays.Small, pays.Big]);
        Table.Regions.SetPayoutDetails((int)SUM, totals);
        // RuleLines and the listeners of PayoutsTold read this property, so it must change before
        // they run.
        Payouts = pays;
        Table.GameRules.Rows.Fill(RuleLines());
        PayoutsTold.Invoke();
    }

    /// <summary>
    /// Builds the rules list from the current payouts and limits. The number after each kind is its
    /// first position: 1 where positions are die faces, otherwise 0.
    /// </summary>
    public List<RowCell[]> RuleLines() =>
    [
        RuleLine("Small or big", (int)SMALL_BIG, 0, Payouts.Small, Payouts.Big),
        RuleLine("Face on one die", (int)ONE_DICE, 1, Payouts.OneDie[0]),
        RuleLine("Face on two dice", (int)ONE_DICE, 1, Payouts.OneDie[1]),
        RuleLine("Face on three dice", (int)ONE_DICE, 1, Payouts.OneDie[2]),
        RuleLine("Two faces", (int)PAIR_COMBINATION, 0, Payouts.Pair),
        RuleLine("Double", (int)DOUBLE_DICE, 1, Payouts.Double),
        RuleLine("Any triple", (int)ANY_TRIPLE_DICE, 0, Payouts.AnyTriple),
        RuleLine("Triple", (int)TRIPLE_DICE, 1, Payouts.Triple),
        .. TotalLines((int)SUM, SicBoRules.LowestTotal, Payouts.Totals),
        ["All bets together", $"{NumberText.Of(Table.MinBetLimit)} – {NumberText.Of(Table.MaxBetLimit)}", ""],
    ];
}
