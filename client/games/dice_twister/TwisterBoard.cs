/*
 * Turns the house's messages into what a dice twister table shows. HandleDice starts a roll, and
 * HoldWin keeps the win and the flags until ShowResult, which lights winners only once both dice
 * and win are there. UpdateHistory then records the throw. HandleLimits and HandlePayouts update
 * the regions and rebuild the rule lines, which read the stored payouts and MaxStraightPlays.
 */
using System.Globalization;
using Salon.Client.Art;
using Salon.Client.Dice;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using SkiaSharp;
using static Salon.Client.DiceTwister.DiceTwisterBetRegion.BetType;

namespace Salon.Client.DiceTwister;

/// Reads the house's messages to a dice twister table, lights the regions that have won, and shows the last throws.
public sealed class TwisterBoard : DiceBoard
{
    public const int ThrowsKept = 8;

    /// <summary>
    /// Starts with the rules' own payouts, so that RuleLines works before HandlePayouts has run.
    /// </summary>
    TwisterPayouts payouts = TwisterRules.Payouts;

    /// The message whose flags name the winners. At the timed table it may arrive before the dice do.
    NetObject? flags;

    /// <summary>
    /// Set by TwisterScene after the board is created; AddThrow needs it.
    /// </summary>
    public ResultStrip PreviousResultsLabel = null!;

    /// <summary>
    /// Invoked once the new limits are stored, because the listeners read them from the table.
    /// </summary>
    public Signal LimitsTold { get; } = new();

    /// The number of faces that may have bets at the same time.
    public int MaxStraightPlays { get; private set; }

    /// <summary>
    /// Returns null if the bet is allowed. Only a face without a stake counts as new: with a
    /// maximum of 3 and bets on 1, 2 and 5, a chip on 6 is refused but another on 5 is not. Until
    /// limits arrive the maximum is 0, so each new face is refused.
    /// </summary>
    public override string? Objection(BetRegion region)
    {
        var isNewFace = region.BetInfo.betType == (int)STRAIGHT && region.Stake <= 0;
        return isNewFace && Table.Bets.betsPlaced.Count(bet => bet.BetInfo.betType == (int)STRAIGHT) >= MaxStraightPlays
            ? $"Player can place max {MaxStraightPlays} Straight bets"
            : null;
    }

    /// Starts the roll. Returns false if the message is a repeat, or if no result is expected.
    public bool HandleDice(NetObject message)
    {
        if (!StartPlayingGame())
            return false;
        // All three numbers are parsed before SetFaces is called, so a bad one can't leave a throw
        // half set.
        RegionTable.ReadAsFarAsPossible("exceptin while result processing ", () => SetFaces(
            [Number(message.GetUtfString("dice1result")), Number(message.GetUtfString("dice2result")),
                Number(message.GetUtfString("dice3result"))]));
        return true;
    }

    /// Reads hand and win. The balance isn't used, but a message without it can't be trusted.
    public static (string? Hand, double Amount) WinOf(NetObject message)
    {
        message.AmountInText("realchips");
        return (message.GetUtfString("handid"), message.AmountInText("winamount"));
    }

    /// message: has the flags of the winners.
    public void HoldWin((string? Hand, double Amount) win, NetObject message)
    {
        // ShowResult uses flags without a null check once isMRCame is true, so they are stored
        // before the table learns of the win.
        flags = message;
        Table.HoldWin(win.Hand, win.Amount);
    }

    protected override SKColor ColorOf(int total) => TwisterPrint.TabletColor(total);

    public override void ShowResult()
    {
        base.ShowResult();
        if (Table.isMRCame && HasFaces)
            RegionTable.ReadAsFarAsPossible("Check MR Results:  ", () => LightWinners(flags!));
    }

    /// Lights the faces that the house names. All other regions light only if they have a bet.
    void LightWinners(NetObject message)
    {
        // Only the last character of each item counts, as the face. A missing flag is treated as
        // "none" and gives an empty list.
        var faces = (message.GetUtfString("facesflag") ?? "none").Split(',').Where(item => item != "none")
            .Select(item => Number($"{item[^1]}")).ToList();
        // Intersect drops duplicates and faces that weren't thrown: 4-4-2 with flags for 4 and 6
        // lights only face 4, once.
        foreach (var face in Results.Intersect(faces))
            HighlightBetRegion(Table.Regions.GetBetRegion((int)STRAIGHT, face)!);
        // The index in RangeFlags serves as the region's position, so that list must keep the
        // order of TwisterPlan's tiles: high 0, mid 1, low 2.
        LightUnderBet(HI_MID_LOW, TwisterRules.RangeFlags.IndexOf(message.GetUtfString("hmlflag")?.ToLowerInvariant() ?? ""));
        LightUnderBet(EVEN_ODD, TwisterRules.ParityFlags.IndexOf(message.GetUtfString("eomflag")?.ToLowerInvariant() ?? ""));
        // The number is used as a position among the totals, where 0 is the lowest total.
        if (message.GetUtfString("totalflag") is not "none" and var total)
            LightUnderBet(TOTAL, Number(total));
    }

    void LightUnderBet(DiceTwisterBetRegion.BetType type, int position)
    {
        // The pattern also rejects null, so a position without a region lights nothing.
        if (Table.Regions.GetBetRegion((int)type, position) is { Stake: > 0 } region)
            HighlightBetRegion(region);
    }

    public override void UpdateHistory()
    {
        if (HasFaces)
            AddThrow([.. Results]);
        // A timed table adds a row only if it has a hand; the plain table adds one each time.
        if (!Table.IsTimerGame || Table.HandId != RegionTable.NoHand)
            AddHistoryRow();
    }

    /// Shows earlier throws, such as "4-2-6", oldest first.
    public void pastResult(IEnumerable<string> results)
    {
        foreach (var result in results.Where(result => result.Length > 0))
        {
            // Numbers after the third are ignored. An entry that is too short or has an impossible
            // face, such as "4-2" or "4-2-7", is logged, and the rest are still read.
            if (ResultNumbers.TryRead(result) is { Length: >= 3 } dice && dice[..3].All(ThreeDice.IsFace))
                AddThrow(dice[..3]);
            else
                Log.Warning("exception came in pastresult");
        }
    }

    void AddThrow(int[] dice)
    {
        // The picture's name contains the dice in order, so 4-2-6 and 6-2-4 are different
        // pictures.
        var picture = Painted.Get($"twister throw {ResultNumbers.Write(dice)}", density => TwisterPrint.PaintThrow(dice, density));
        PreviousResultsLabel.Add(Tablet.Of(picture));
    }

    public override void HandleLimits(NetObject message)
    {
        var min = Table.MinBetLimit = message.GetDouble("MINBET");
        var max = Table.MaxBetLimit = message.GetDouble("MAXBET");
        MaxStraightPlays = message.GetInt("MAXSTRAIGHTPLAYS");
        LimitsTold.Invoke();
        foreach (var type in (DiceTwisterBetRegion.BetType[])[STRAIGHT, HI_MID_LOW, EVEN_ODD])
            Table.Regions.SetBetDetails((int)type, min, max);
        // Totals share the minimum, but their maximum comes from the rules and not from the
        // message.
        Table.Regions.SetBetDetails((int)TOTAL, min, TwisterRules.TotalMax);
        Table.GameRules.Rows.Fill(RuleLines());
    }

    public override void HandlePayouts(NetObject message)
    {
        // The slices rely on the order of Keys: 0 to 2 are a face on one, two and three dice, 3 to
        // 5 the ranges, and the rest the parities.
        double[] pays = [.. TwisterPayouts.Keys.Select(message.GetDouble)];
        var totals = message.GetDoubleArray("total") ?? [];
        // The face regions show only the payout for one die; the other two appear in the rule
        // lines.
        Table.Regions.SetPayoutDetails((int)STRAIGHT, pays[0]);
        Table.Regions.SetPayoutDetails((int)HI_MID_LOW, pays[3..6]);
        Table.Regions.SetPayoutDetails((int)EVEN_ODD, pays[6..]);
        Table.Regions.SetPayoutDetails((int)TOTAL, totals);
        payouts = new([.. pays[..3]], [.. pays[3..6]], [.. pays[6..]], [.. totals]);
        Table.GameRules.Rows.Fill(RuleLines());
    }

    public List<RowCell[]> RuleLines() =>
    [
        RuleLine("Face on one die", (int)STRAIGHT, 1, payouts.Face[0]),
        RuleLine("Face on two dice", (int)STRAIGHT, 1, payouts.Face[1]),
        RuleLine("Face on three dice", (int)STRAIGHT, 1, payouts.Face[2]),
        ["Faces at once", $"up to {MaxStraightPlays}", ""],
        RuleLine("High or low", (int)HI_MID_LOW, 0, payouts.Ranges[0], payouts.Ranges[2]),
        RuleLine("Mid", (int)HI_MID_LOW, 1, payouts.Ranges[1]),
        RuleLine("All even or all odd", (int)EVEN_ODD, 0, payouts.Parities[0], payouts.Parities[1]),
        RuleLine("Mix", (int)EVEN_ODD, 2, payouts.Parities[2]),
        .. TotalLines((int)TOTAL, TwisterRules.LowestTotal, payouts.Totals),
    ];

    /// <summary>
    /// Throws on null as on any text that isn't a whole number.
    /// </summary>
    static int Number(string? text) => int.Parse(text ?? "", CultureInfo.InvariantCulture);
}
